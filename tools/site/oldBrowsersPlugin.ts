import { createRequire } from 'node:module';
import type { Plugin } from 'vite';
import { onlyForPlayers } from './builds.ts';
import { allNodes, parseScript } from './syntax.ts';

/** Whoever has one of these, or a newer one, can play: docs/serving.md promises it. */
const OLDEST: Record<string, number> = { safari: 15.4, chrome: 99, firefox: 115 };

/**
 * What the bundler translates syntax for. Told of Safari 15, it would spell out all class fields, which slows the making
 * of every object, on account of a rare fault: where a function makes a class, that Safari may miss the function's
 * variables in a field's value that has a parenthesis. Nothing else in the syntax came with Safari 16.0.
 */
export const SYNTAX_TARGET = ['chrome99', 'edge99', 'firefox115', 'safari16'];
/** Safari lacked these until 16.4, and a bundler leaves them to the browser. */
const LOOK_BEHIND = /\(\?<[=!]/;

/** The parts of a browser that scripts call here. Those for other purposes have names that features use as well. */
const INTERFACES =
  /^(Abort|Animation|Blob|Canvas|Crypto|DOM|Document|Element|Event|File|Font|HTML|Headers|ImageBitmap|Navigator|Performance|Re(quest|sponse)|URL|WebGL|Window|Worker)/;
/** Libraries look whether these are there before they use them. */
const ASKED_FOR_FIRST = ['Segmenter', 'captureStackTrace', 'connection', 'getBattery'];

/** In the form of `@mdn/browser-compat-data`. */
interface Feature {
  __compat?: { support: Record<string, Support | Support[]> };
  [part: string]: unknown;
}
interface Support {
  version_added?: string | false;
  flags?: unknown;
}

/**
 * Fails a build whose scripts, a library's included, hold syntax or call methods that the oldest browsers don't know.
 * A method that some object of the same scripts has, as a stand-in does, is taken for that one.
 */
export function oldBrowsersPlugin(): Plugin {
  return {
    name: 'old-browsers',
    apply: onlyForPlayers,
    generateBundle(_options, bundle) {
      const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
      const problems = findNewer(Object.fromEntries(chunks.map(({ fileName, code }) => [fileName, code])));
      if (problems.length > 0) this.error(`The oldest browsers can't run this:\n${problems.join('\n')}`);
    },
  };
}

/** One line for each thing in the scripts that the oldest browsers don't know. */
export function findNewer(scripts: Record<string, string>): string[] {
  // Loaded late: only a build needs it, and it is large.
  const newer = newerNames(createRequire(import.meta.url)('@mdn/browser-compat-data'));
  const [problems, used, own] = [[] as string[], new Map<string, string>(), new Set<string>()];
  for (const [file, code] of Object.entries(scripts)) {
    const place = (index: number) => `${file}: …${code.slice(Math.max(0, index - 60), index + 60)}…`;
    const lookBehind = LOOK_BEHIND.exec(code);
    if (lookBehind) problems.push(`a look-behind in ${place(lookBehind.index)}`);
    try {
      for (const node of allNodes(parseScript(code))) {
        if (node.type === 'StaticBlock') problems.push(`a static block in ${place(node.start)}`);
        if (node.type === 'MemberExpression' && !node.computed) {
          const name = node.property!.name!;
          if (newer.has(name) && !used.has(name)) used.set(name, place(node.property!.start));
        }
        const made = node.key ?? (node.type === 'AssignmentExpression' ? node.left!.property : undefined);
        if (made?.name) own.add(made.name);
      }
    } catch (error) {
      const { message, pos } = error as { message: string; pos: number };
      problems.push(`"${message}" in ${place(pos)}`);
    }
  }
  const missing = [...used].filter(([name]) => !own.has(name) && !ASKED_FOR_FIRST.includes(name));
  return [...problems, ...missing.map(([name, where]) => `"${name}" in ${where}`)];
}

/** The names of members that no interface of the oldest browsers has. */
function newerNames({ javascript, api }: { javascript: { builtins: Feature }; api: Feature }): Set<string> {
  const usedInterfaces = Object.entries(api).filter(([name]) => INTERFACES.test(name));
  const members = [javascript.builtins, Object.fromEntries(usedInterfaces)].flatMap(group =>
    Object.values(group).flatMap(part => Object.entries(part as Feature)),
  ) as [string, Feature][];
  const known = new Map<string, boolean>();
  for (const [key, { __compat }] of members) {
    const name = key.replace(/_static$/, '');
    if (__compat) known.set(name, known.get(name) || isOldEnough(__compat.support));
  }
  return new Set([...known].filter(([, isKnown]) => !isKnown).map(([name]) => name));
}

const isOldEnough = (support: Record<string, Support | Support[]>) =>
  Object.entries(OLDEST).every(([browser, oldest]) =>
    [support[browser]]
      .flat()
      .some(({ version_added, flags }) => !flags && Number.parseFloat(version_added || 'no') <= oldest),
  );
