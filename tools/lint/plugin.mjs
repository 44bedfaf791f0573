// The project's own rules for the linter.
import { readdirSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { faultOf } from './floors.mjs';

const partsOf = ({ cwd, filename }) => relative(cwd, filename).split(sep);

const floors = {
  create(context) {
    const module = partsOf(context)
      .join('/')
      .replace(/\.tsx?$/, '');
    function check({ source, importKind, exportKind }) {
      const message =
        typeof source?.value === 'string' && faultOf(module, source.value, (importKind ?? exportKind) === 'type');
      if (message) context.report({ node: source, message });
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

const listings = new Map();

function twinOf(folder, name) {
  if (!listings.has(folder)) listings.set(folder, readdirSync(folder));
  return listings.get(folder).find(other => other !== name && other.toLowerCase() === name.toLowerCase());
}

/** On macOS and Windows, two paths that differ only in case are one. */
const distinctPaths = {
  create: context => ({
    Program(node) {
      partsOf(context).forEach((name, depth, parts) => {
        const twin = twinOf(join(context.cwd, ...parts.slice(0, depth)), name);
        if (twin) context.report({ node, message: `"${name}" and "${twin}" differ only in case.` });
      });
    },
  }),
};

/** The bundler leaves out the other features' messages only while each is named on `buildProto` itself. */
const namedMessages = {
  create(context) {
    const isShipped = partsOf(context)[0] === 'client' && !/\.(test|bench)\.tsx?$/.test(context.filename);
    return {
      VariableDeclarator({ init }) {
        if (isShipped && init?.name === 'buildProto')
          context.report({ node: init, message: 'Write `buildProto.Name`: this would load every message.' });
      },
    };
  },
};

const nameOf = node => node?.name ?? node?.property?.name;

function functionAround(node) {
  while (node && !/Function/.test(node.type)) node = node.parent;
  return node;
}

/** A hidden page gets no ticks, so a number that each of them lowers shows too much time to whoever comes back. */
const countsByClock = {
  create(context) {
    const ticks = new Set();
    const lowered = [];
    return {
      CallExpression({ callee, arguments: [callback] }) {
        if (nameOf(callee) === 'schedule') ticks.add(nameOf(callback) ?? callback);
      },
      UpdateExpression(node) {
        if (node.operator === '--' && node.parent.type !== 'ForStatement') lowered.push(node);
      },
      'Program:exit'() {
        for (const node of lowered) {
          const around = functionAround(node);
          const isTick = ticks.has(around) || ticks.has(nameOf(around?.parent.key ?? around?.parent.id));
          if (isTick)
            context.report({
              node,
              message: 'Count down by the clock, with `countDown`, `TimerUtile` or a `Stopwatch`.',
            });
        }
      },
    };
  },
};

export default {
  meta: { name: 'house' },
  rules: {
    floors,
    'distinct-paths': distinctPaths,
    'named-messages': namedMessages,
    'counts-by-clock': countsByClock,
  },
};
