import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

interface IconSet {
  icons: Record<string, { body: string } | undefined>;
  aliases: Record<string, { parent: string; hFlip?: boolean } | undefined>;
  width: number;
}

const GLYPH_MARK = /<glyph set="([^"]*)" name="([^"]*)"\/>/g;
const sets = new Map<string, IconSet>();

/** Read only when something must be drawn: the larger set takes a second to parse. */
function iconSet(name: string): IconSet {
  const file = createRequire(import.meta.url).resolve(`@iconify-json/${name}/icons.json`);
  const set: IconSet = sets.get(name) ?? JSON.parse(readFileSync(file, 'utf8'));
  sets.set(name, set);
  return set;
}

/** Replaces the marks that recipes leave by the glyphs' drawings. */
export function fillGlyphs(svg: string): string {
  return svg.replace(GLYPH_MARK, (_, set: string, name: string) => drawing(set, name));
}

function drawing(setName: string, name: string): string {
  const { icons, aliases, width } = iconSet(setName);
  const [icon, alias] = [icons[name], aliases[name]];
  if (icon) return icon.body.replaceAll(' fill="currentColor"', '');
  if (!alias) throw new Error(`${setName} has no "${name}"; similar: ${similarNames(name, icons) || 'nothing'}`);
  const parent = drawing(setName, alias.parent);
  return alias.hFlip ? `<g transform="matrix(-1 0 0 1 ${width} 0)">${parent}</g>` : parent;
}

/** By the pairs of letters that two names share, which leaves a wrong letter and another order of words their neighbours. */
function similarNames(name: string, icons: IconSet['icons']): string {
  const pairs = pairsOf(name);
  const likeness = (other: string) => {
    const others = pairsOf(other);
    return (2 * [...pairs].filter(pair => others.has(pair)).length) / (pairs.size + others.size);
  };
  return Object.keys(icons)
    .map(other => ({ other, alike: likeness(other) }))
    .filter(({ alike }) => alike > 0.3)
    .sort((a, b) => b.alike - a.alike)
    .slice(0, 6)
    .map(({ other }) => other)
    .join(', ');
}

const pairsOf = (name: string) => new Set(Array.from(name.slice(1), (letter, index) => name[index] + letter));
