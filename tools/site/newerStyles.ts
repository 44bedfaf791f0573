import { type ChildNode, type Container, type Declaration, parse } from 'postcss';
import { type Feature, isOldEnough, partsOf, readBrowserData } from './oldestBrowsers.ts';

/** Nothing is missed where these are unknown, such as a pointer's shape on a phone. */
const FINERY = ['cursor', 'overscroll-behavior'];
const PREFIXES = ['-webkit-', '-moz-'];

/**
 * One line for each rule and declaration of a style sheet that not all of the oldest browsers know. A newer value may
 * follow an older one of the same property, and what stands in `@supports` has been asked for.
 */
export function findNewerStyles(css: string): string[] {
  const { 'at-rules': atRules, properties, selectors, types } = readBrowserData().css;
  const common = commonWords(types);
  const problems: string[] = [];

  function hasNewerPart({ prop, value, parent }: Declaration): boolean {
    const property = properties[prop] ?? {};
    const prefixes = PREFIXES.filter(prefix => parent!.some(other => 'prop' in other && other.prop === prefix + prop));
    const parts = wordsIn(value.replace(/#\w+/g, '')).map(word => property[word] ?? common.get(word));
    return [property, ...parts].some(part => isNewer(part, prefixes));
  }

  function isUnknown(node: ChildNode): boolean {
    if (node.type === 'atrule')
      return [atRules[node.name], ...wordsIn(node.params).map(word => atRules.media[word])].some(part => isNewer(part));
    if (node.type === 'rule') return wordsIn(node.selector, /(?<=:)[a-z-]+/g).some(word => isNewer(selectors[word]));
    if (node.type !== 'decl' || node.prop.startsWith('-') || FINERY.includes(node.prop)) return false;
    const earlier = node.parent!.nodes.slice(0, node.parent!.index(node));
    const hasOlder = earlier.some(other => other.type === 'decl' && other.prop === node.prop && !hasNewerPart(other));
    return !hasOlder && hasNewerPart(node);
  }

  function check(container: Container): void {
    container.each(node => {
      if (isUnknown(node)) problems.push(`"${node.toString().slice(0, 80)}" in a style sheet`);
      else if ('nodes' in node && !(node.type === 'atrule' && node.name === 'supports')) check(node as Container);
    });
  }
  check(parse(css));
  return problems;
}

const wordsIn = (text: string, pattern = /[a-z][a-z-]*/gi): string[] => text.match(pattern) ?? [];

const isNewer = (part: unknown, prefixes?: string[]) =>
  Boolean((part as Feature)?.__compat) && !isOldEnough(part as Feature, prefixes);

/** The functions and units, which any property may have. Some units share an entry, whose description names them. */
function commonWords(types: Record<string, Feature>): Map<string, Feature> {
  const words = new Map<string, Feature>();
  for (const [name, type] of partsOf({ types, ...types }).flatMap(([, group]) => partsOf(group))) {
    for (const word of [name, ...wordsIn(type.__compat?.description ?? '', /(?<=<code>)[a-z]+(?=<\/code>)/g)]) {
      if (!words.has(word) || isOldEnough(type)) words.set(word, type);
    }
  }
  return words;
}
