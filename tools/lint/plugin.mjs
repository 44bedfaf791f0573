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

/** A hidden page gets no ticks. A number that each tick lowers then shows too much time to a player who comes back. */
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
/** What is called beans is in the server's units, wherever it comes from. */
const BEANS = /^(beans|jackpots?)$/;
const COUNT = new RegExp(`^(item|prop)?(count|cnt)$|${BEANS.source}`, 'i');
/** What is called so has an id, whether it is read there or not. */
const AWARD = /(award|cost|item|prize|reward|have|held)s?$/i;
const WRITERS = /^(String|addComma|formatNumber|getNum)/;

/** The award whose count it is: `cost` of `cost.count`, `awards` of `awards[0].count`. */
const ownerOf = ({ object }) => nameOf(object?.computed ? object.object : object);

/** What an expression may come to, past its guards: `a?.count ?? 0` is `a.count` or 0. */
function valuesOf(node) {
  const { type, expression, left, right, consequent, alternate, callee } = node ?? {};
  if (type === 'LogicalExpression') return [left, right].flatMap(valuesOf);
  if (type === 'ConditionalExpression') return [consequent, alternate].flatMap(valuesOf);
  if (type === 'CallExpression' && callee.object?.name === 'Math') return node.arguments.flatMap(valuesOf);
  return expression ? valuesOf(expression) : [node];
}

/** A count becomes text as it stands: alone, in a template, or by a function that only writes it shorter. */
function writtenIn({ type, expressions, callee, arguments: given, left, right }) {
  if (type === 'TemplateLiteral') return expressions.flatMap(valuesOf);
  if (type === 'CallExpression') return WRITERS.test(nameOf(callee)) ? valuesOf(given[0]) : [];
  return nameOf(left) === 'string' ? valuesOf(right) : [];
}

/** Beans are multiplied for display on some channels. Code that knows its prop lets the prop's own rate decide. */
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
      if (BEANS.test(nameOf(node)) || AWARD.test(ownerOf(node))) return true;
      const name = node.type === 'Identifier' ? node.name : `${nameOf(node.object)}.`;
      for (let around = functionAround(node); around; around = functionAround(around.parent))
        if (known.get(around)?.has(name)) return true;
      return false;
    };
    /** What a function is given side by side belongs together, as `(propId, count)` do. */
    const noteParameters = ({ params }) => {
      const names = params.map(param => nameOf(param.left ?? param));
      if (!names.some(name => ID.test(name))) return;
      for (const param of params) if (COUNT.test(nameOf(param.left ?? param))) note(param, nameOf(param.left ?? param));
    };
    const check = node => written.push(...writtenIn(node).filter(part => part && COUNT.test(nameOf(part))));
    return {
      ObjectPattern(node) {
        if (!node.properties.some(({ key }) => ID.test(nameOf(key)))) return;
        for (const { key, value } of node.properties)
          if (COUNT.test(nameOf(key))) note(node, nameOf(value.left ?? value));
      },
      FunctionDeclaration: noteParameters,
      FunctionExpression: noteParameters,
      ArrowFunctionExpression: noteParameters,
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
            message:
              'Write what a prop counts with `awardCountText`, and beans with `amountText`: they have a display rate.',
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

/** A load may end after the player has chosen something else, and a row of a list may have been used again. */
const latePictures = {
  create(context) {
    /** By function, the variables that hold what it has waited for. */
    const loaded = new Map();
    const given = [];
    const isLoad = node =>
      valuesOf(node).some(value => value?.type === 'AwaitExpression' && value.argument.type === 'CallExpression');
    return {
      VariableDeclarator({ id, init }) {
        const around = functionAround(id);
        if (isLoad(init)) loaded.set(around, (loaded.get(around) ?? new Set()).add(nameOf(id)));
      },
      AssignmentExpression({ left, right }) {
        if (nameOf(left) === 'spriteFrame' && left.object.object?.type === 'ThisExpression')
          given.push(...valuesOf(right));
      },
      'Program:exit'() {
        for (const node of given)
          if (isLoad(node) || loaded.get(functionAround(node))?.has(nameOf(node)))
            context.report({
              node,
              message: 'Let the sprite wait for it: pass the sprite on, or use `showWhenLoaded`.',
            });
      },
    };
  },
};

/** Which page of the mall sells a thing is known in one place, so nobody is sent to one that doesn't. */
const mallDoors = {
  create: context => ({
    CallExpression(node) {
      if (/^(open|pop)/.test(nameOf(node.callee)) && node.arguments.some(argument => nameOf(argument) === 'MALL'))
        context.report({
          node,
          message:
            'Say what the player lacks: `GameUtil.offerBeans(price)`, `openMallFor(propId)`, `openTopUp` for a VIP level, `openMallForAny` for any purchase.',
        });
    },
  }),
};

/** Where packs cost money, no exchange for coupons is ever answered. */
const bothPurchases = {
  create: context => ({
    CallExpression(node) {
      if (nameOf(node.callee) === 'listen' && nameOf(node.arguments[0]) === 'TICKET_MALL_EXCHANGE')
        context.report({ node, message: 'Use `whenBought`: this misses what is bought for money.' });
    },
  }),
};

/** 25 hours would read as one. */
const wholeDays = {
  create: context => ({
    CallExpression(node) {
      if (nameOf(node.callee) === 'converSecondTime' && /^h/.test(node.arguments[1]?.value ?? 'h'))
        context.report({ node, message: 'Write it with `waitText`: this drops whole days.' });
    },
  }),
};

/** The last press is still on its way when the time to answer a call is over. */
const lateAnswers = {
  create: context => ({
    CallExpression(node) {
      if (nameOf(node.callee) === 'after' && nameOf(node.arguments[0]?.object) === 'CallLasts')
        context.report({ node, message: 'Wait for `SLOWEST_ANSWER_MS` longer.' });
    },
  }),
};

export default {
  meta: { name: 'house' },
  rules: {
    floors,
    'distinct-paths': distinctPaths,
    'named-messages': namedMessages,
    'counts-by-clock': countsByClock,
    'late-pictures': latePictures,
    'shown-counts': shownCounts,
    'marked-beans': markedAmounts,
    'mall-doors': mallDoors,
    'both-purchases': bothPurchases,
    'whole-days': wholeDays,
    'late-answers': lateAnswers,
  },
};
