import type { Plugin } from 'vite';
import { onlyForPlayers } from './builds.ts';
import { findNewerStyles } from './newerStyles.ts';
import { type BrowserData, isOldEnough, partsOf, readBrowserData } from './oldestBrowsers.ts';
import { allNodes, parseScript, type SyntaxNode } from './syntax.ts';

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
const ASKED_FOR_FIRST = [
  'Error.captureStackTrace',
  'Intl.Segmenter',
  'OffscreenCanvas.OffscreenCanvas',
  'Uint8Array.fromHex',
  'connection',
  'getBattery',
];
/** They give iterators, whose newer methods are called like those of lists. */
const ITERATING = ['entries', 'keys', 'matchAll', 'values'];

/**
 * Fails a build whose scripts or styles, a library's included, hold syntax, call methods or ask for looks that the oldest
 * browsers don't know. A method that some object of the same scripts has, as a stand-in does, is taken for that one.
 */
export function oldBrowsersPlugin(): Plugin {
  return {
    name: 'old-browsers',
    apply: onlyForPlayers,
    generateBundle(_options, bundle) {
      const files = Object.values(bundle);
      const scripts = files.flatMap(file => (file.type === 'chunk' ? [[file.fileName, file.code]] : []));
      const styles = files.flatMap(file =>
        file.type === 'asset' && file.fileName.endsWith('.css') ? findNewerStyles(String(file.source)) : [],
      );
      const problems = [...findNewer(Object.fromEntries(scripts)), ...styles];
      if (problems.length > 0) this.error(`The oldest browsers don't know this:\n${problems.join('\n')}`);
    },
  };
}

/** One line for each thing in the scripts that the oldest browsers don't know. */
export function findNewer(scripts: Record<string, string>): string[] {
  const newer = newerNames(readBrowserData());
  const [problems, used, own] = [[] as string[], new Map<string, string>(), new Set<string>()];
  for (const [file, code] of Object.entries(scripts)) {
    const place = (index: number) => `${file}: …${code.slice(Math.max(0, index - 60), index + 60)}…`;
    const lookBehind = LOOK_BEHIND.exec(code);
    if (lookBehind) problems.push(`a look-behind in ${place(lookBehind.index)}`);
    try {
      for (const node of allNodes(parseScript(code))) {
        if (node.type === 'StaticBlock') problems.push(`a static block in ${place(node.start)}`);
        const name = namesOf(node)?.find(each => newer.has(each));
        if (name && !used.has(name)) used.set(name, place((node.property ?? node).start));
        if (node.key?.name) own.add(node.key.name);
        if (node.id?.name) own.add(`${node.id.name}.${node.id.name}`);
        if (node.type === 'AssignmentExpression') namesOf(node.left!)?.forEach(each => own.add(each));
      }
    } catch (error) {
      const { message, pos } = error as { message: string; pos: number };
      problems.push(`"${message}" in ${place(pos)}`);
    }
  }
  const missing = [...used].filter(([name]) => !own.has(name) && !ASKED_FOR_FIRST.includes(name));
  return [...problems, ...missing.map(([name, where]) => `"${name}" in ${where}`)];
}

/** A used member, such as "toSorted"; first as "Iterator.from" where the script itself tells whose it is. */
function namesOf({ type, computed, object, property, callee }: SyntaxNode): string[] | undefined {
  if (type === 'NewExpression' && callee!.name) return [`${callee!.name}.${callee!.name}`];
  if (type !== 'MemberExpression' || computed) return undefined;
  const { name } = property!;
  const source = object!.callee;
  const isIterator = ITERATING.includes(source?.property?.name ?? '') && source!.object!.name !== 'Object';
  return [`${isIterator ? 'Iterator' : object!.name}.${name}`, name!];
}

/** The members that not all of the oldest browsers have, and the names alone that none of their interfaces has. */
function newerNames({ javascript: { builtins }, api }: BrowserData): Set<string> {
  const [newer, known] = [new Set<string>(), new Map<string, boolean>()];
  for (const [owner, feature] of [...partsOf(builtins), ...partsOf(api)]) {
    for (const [key, member] of partsOf(feature)) {
      if (!member.__compat) continue;
      const name = key.replace(/_static$/, '');
      const isKnown = isOldEnough(member);
      if (!isKnown) newer.add(`${owner}.${name}`);
      if (owner in builtins || INTERFACES.test(owner)) known.set(name, known.get(name) || isKnown);
    }
  }
  for (const [name, isKnown] of known) if (!isKnown) newer.add(name);
  return newer;
}
