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

const ID = /^(item|prop)?id$/i;
const COUNT = /^(item|prop)?(count|cnt)$/i;
const WRITERS = /^(String|addComma|formatNumber|getNum)/;

/** A count becomes text as it stands: alone, in a template, or by a function that only writes it shorter. */
function writtenIn({ type, expressions, callee, arguments: given, left, right }) {
  if (type === 'TemplateLiteral') return expressions;
  if (type === 'CallExpression') return WRITERS.test(nameOf(callee)) ? given.slice(0, 1) : [];
  return nameOf(left) === 'string' ? [right] : [];
}

/** Beans are multiplied for display on some channels. Whoever knows which prop he counts lets its rate decide. */
const shownCounts = {
  create(context) {
    /** By function: the counts that were taken out of an award together with its id, and the awards whose id is read. */
    const known = new Map();
    const written = [];
    const note = (node, name) => {
      const around = functionAround(node);
      known.set(around, (known.get(around) ?? new Set()).add(name));
    };
    const isKnown = node => {
      if (node.object?.type === 'ThisExpression') return false;
      const name = node.type === 'Identifier' ? node.name : `${nameOf(node.object)}.`;
      for (let around = functionAround(node); around; around = functionAround(around.parent))
        if (known.get(around)?.has(name)) return true;
      return false;
    };
    const check = node => written.push(...writtenIn(node).filter(part => part && COUNT.test(nameOf(part))));
    return {
      ObjectPattern(node) {
        if (!node.properties.some(({ key }) => ID.test(nameOf(key)))) return;
        for (const { key, value } of node.properties)
          if (COUNT.test(nameOf(key))) note(node, nameOf(value.left ?? value));
      },
      MemberExpression(node) {
        if (ID.test(nameOf(node)) && node.object.type !== 'ThisExpression') note(node, `${nameOf(node.object)}.`);
      },
      TemplateLiteral: check,
      CallExpression: check,
      AssignmentExpression: check,
      'Program:exit'() {
        for (const node of written.filter(isKnown))
          context.report({
            node,
            message: 'Write what a prop counts with `awardCountText`: beans have a display rate.',
          });
      },
    };
  },
};

const BEANS_AT_ONCE = /^[千万亿]?(幸运)?豆/;
const BARE_BEANS = /\d[千万亿]?(幸运)?豆|幸运豆[x×]\d/;

/** The same for the texts that the server and the tables of props bring: clients know the beans by their marks. */
const markedAmounts = {
  create(context) {
    const report = node =>
      context.report({
        node,
        message: 'Write an amount of beans with `markedBeans` or `awardName`: it has a display rate.',
      });
    return {
      Literal(node) {
        if (BARE_BEANS.test(node.value)) report(node);
      },
      TemplateLiteral(node) {
        node.quasis.forEach(({ value }, index) => {
          const before = node.expressions[index - 1];
          const isBare = before && BEANS_AT_ONCE.test(value.cooked) && nameOf(before.callee) !== 'markedBeans';
          if (isBare || BARE_BEANS.test(value.cooked)) report(node);
        });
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
    'shown-counts': shownCounts,
    'marked-beans': markedAmounts,
  },
};
