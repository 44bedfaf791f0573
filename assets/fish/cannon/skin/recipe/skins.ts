/*
 * Holds the table of the cannon skins' colours and named forms, and turns a kind and a stage into
 * a finished Skin. A row stores only names for its tube, leaf, body and mount; the drawing code
 * looks the forms up, so a Skin is plain data to read. skinOf copies the row, adds the kind and
 * stage, and lets the stage recolour the copy last. The part modules are imported for their types
 * alone, so those imports vanish at run time, and the tubes can use the Skin type in turn without
 * a loop between loaded modules.
 */
import { toneFrom, tones, type Tone } from '@game/assets/art';
import type { Look } from '@game/client/handle/Game/cannon/skinPaths';
import type { HullName } from './hulls';
import type { LeafName } from './leaves';
import type { MountName } from './mounts';
import type { TubeName } from './tubes';

/** What makes a skin its own. */
export interface Skin {
  /** It also names the figurehead and what the skin has at its sides. */
  kind: number;
  /** The colour of its hull, the metal of its fittings, and the light of its shots. */
  hull: string;
  /**
   * A tone rather than one colour, because the tubes need several parts of it: they blend its top
   * and bottom into a single metal, and outline bands, orbs and mouths with its edge. From stage 3
   * on, gold takes its place whatever the row says.
   */
  trim: Tone;
  /**
   * It tints the heads, tails and glows of shots, the halo and broad cords of the net, and the
   * slits, orbs and muzzle fire of the tubes. No stage changes it, so shots and nets keep their
   * colours as the skin rises.
   */
  light: string;
  /**
   * A key of TUBES, checked by the compiler, so a row can't name a form that has no drawing there.
   * Skins may share a form and differ in colour, as kinds 1, 13 and 17 do with 'cannon'.
   */
  tube: TubeName;
  /** The shape of the fins that a higher stage spreads, and of the rim of its net. */
  leaf: LeafName;
  /**
   * Among the shots this colours only the blades of a 'wheel'; flying leaves and the net's weights
   * take `light` instead. Both stage 2 and stage 3 replace it, so the row's own value shows only
   * below stage 2. Kind 11, for example, fires a wheel with '#c9d6e8' blades that turn '#ff5a4a'
   * at stage 2.
   */
  leafColor: string;
  /** What carries its figurehead. */
  body: HullName;
  /** What it stands on. */
  mount: MountName;
  /** The emoji in its net and on its skill's icon. */
  crest: string;
  /** A comet unless this names a leaf, or an emoji that flies. */
  shot?: { leaf: LeafName } | { emoji: string } | 'wheel';
  /**
   * No row sets this; skinOf fills it in from the look. The colours in a Skin from skinOf already
   * allow for it, so applying the stage's colours again would be a second change.
   */
  stage?: number;
}

/**
 * These are shared objects, not copies: the rows with gold trim point at the same tone, and skinOf
 * hands it out again from stage 3 on. Altering a part of it in place would alter all those skins
 * at once.
 */
const { gold, silver, bronze } = tones;
/**
 * Built from a single colour, like the trims that call toneFrom within their rows, but named
 * because kinds 5, 17, 18 and 31 share it.
 */
const iron = toneFrom('#565070');

// oxfmt-ignore
const SKINS: Record<number, Omit<Skin, 'kind'>> = {
  [-1]: { hull: '#d8281e', trim: gold, light: '#ffc23c', tube: 'arrow', leaf: 'flame', leafColor: '#ff8a1c', body: 'armour', mount: 'fire', crest: 'sun' },
  1: { hull: '#2492ee', trim: gold, light: '#ffd23c', tube: 'cannon', leaf: 'fin', leafColor: '#ffc233', body: 'prow', mount: 'helm', crest: 'anchor' },
  2: { hull: '#10bf9c', trim: silver, light: '#62ffdc', tube: 'flask', leaf: 'cloud', leafColor: '#6fe8f5', body: 'urn', mount: 'shell', crest: 'water-wave' },
  3: { hull: '#dfe7f5', trim: toneFrom('#ff7a24'), light: '#3fe0ff', tube: 'rails', leaf: 'blade', leafColor: '#46587e', body: 'armour', mount: 'armour', crest: 'robot', shot: { leaf: 'blade' } },
  4: { hull: '#d8341c', trim: gold, light: '#ffb02e', tube: 'horn', leaf: 'feather', leafColor: '#ffae1c', body: 'cup', mount: 'fire', crest: 'sun-with-face', shot: { leaf: 'feather' } },
  5: { hull: '#26315c', trim: iron, light: '#8cff6a', tube: 'flask', leaf: 'flame', leafColor: '#5fe07a', body: 'urn', mount: 'stars', crest: 'ghost', shot: { leaf: 'flame' } },
  6: { hull: '#2a3fb8', trim: silver, light: '#fff04a', tube: 'coil', leaf: 'bolt', leafColor: '#ffdf2e', body: 'armour', mount: 'clouds', crest: 'high-voltage', shot: { leaf: 'bolt' } },
  7: { hull: '#159a66', trim: gold, light: '#7dffd8', tube: 'jaws', leaf: 'cloud', leafColor: '#eafcff', body: 'scaly', mount: 'clouds', crest: 'dragon-face' },
  8: { hull: '#f0e4dc', trim: bronze, light: '#ff9a7a', tube: 'jaws', leaf: 'fin', leafColor: '#ff6a4a', body: 'scaly', mount: 'shell', crest: 'carp-streamer', shot: { leaf: 'petal' } },
  9: { hull: '#dc2a2a', trim: gold, light: '#ffe14a', tube: 'staff', leaf: 'cloud', leafColor: '#ffd966', body: 'keg', mount: 'clouds', crest: 'monkey-face', shot: { emoji: 'peach' } },
  10: { hull: '#c8182e', trim: gold, light: '#ffd84a', tube: 'horn', leaf: 'petal', leafColor: '#ffc21a', body: 'urn', mount: 'hoard', crest: 'person-with-skullcap', shot: { emoji: 'coin' } },
  11: { hull: '#39465e', trim: toneFrom('#e8402e'), light: '#ff5a4a', tube: 'jaws', leaf: 'blade', leafColor: '#c9d6e8', body: 'armour', mount: 'drum', crest: 'axe', shot: 'wheel' },
  12: { hull: '#f06aae', trim: gold, light: '#ffb0e4', tube: 'lute', leaf: 'petal', leafColor: '#4fd6c4', body: 'cup', mount: 'lotus', crest: 'bell', shot: { emoji: 'musical-notes' } },
  13: { hull: '#e8485a', trim: gold, light: '#ffd23c', tube: 'cannon', leaf: 'petal', leafColor: '#ff6a5a', body: 'urn', mount: 'hoard', crest: 'cat-face', shot: { emoji: 'coin' } },
  14: { hull: '#ff5a9a', trim: gold, light: '#ffb0d8', tube: 'arrow', leaf: 'petal', leafColor: '#ff9cc8', body: 'cup', mount: 'garden', crest: 'heart-with-arrow', shot: { emoji: 'red-heart' } },
  15: { hull: '#0f6fd0', trim: gold, light: '#6af0ff', tube: 'trident', leaf: 'fin', leafColor: '#35d8e8', body: 'shell', mount: 'shell', crest: 'dolphin', shot: { leaf: 'shard' } },
  16: { hull: '#fff2f8', trim: gold, light: '#fff0a0', tube: 'arrow', leaf: 'feather', leafColor: '#ffffff', body: 'cup', mount: 'plumes', crest: 'dove', shot: { leaf: 'feather' } },
  17: { hull: '#5a3a24', trim: iron, light: '#ffb04a', tube: 'cannon', leaf: 'fin', leafColor: '#f0e6d0', body: 'prow', mount: 'helm', crest: 'skull-and-crossbones', shot: { emoji: 'bomb' } },
  18: { hull: '#443a78', trim: iron, light: '#ffd06a', tube: 'jaws', leaf: 'blade', leafColor: '#ffe8c0', body: 'mane', mount: 'crag', crest: 'tiger-face', shot: { emoji: 'paw-prints' } },
  19: { hull: '#e8281e', trim: gold, light: '#ff8a3a', tube: 'staff', leaf: 'flame', leafColor: '#ffb02e', body: 'cup', mount: 'fire', crest: 'lotus', shot: 'wheel' },
  20: { hull: '#ffb81c', trim: gold, light: '#ffe14a', tube: 'jaws', leaf: 'cloud', leafColor: '#fff2d8', body: 'mane', mount: 'drum', crest: 'red-envelope', shot: { emoji: 'firecracker' } },
  21: { hull: '#12804a', trim: gold, light: '#8affb0', tube: 'trident', leaf: 'blade', leafColor: '#3ad88a', body: 'armour', mount: 'clouds', crest: 'crescent-moon', shot: { leaf: 'blade' } },
  22: { hull: '#2a9088', trim: gold, light: '#9ad0ff', tube: 'arrow', leaf: 'feather', leafColor: '#dfe9ff', body: 'roof', mount: 'plumes', crest: 'yin-yang', shot: { leaf: 'feather' } },
  23: { hull: '#e4ecfc', trim: toneFrom('#ff5a2a'), light: '#9ae8ff', tube: 'rails', leaf: 'shard', leafColor: '#ff7a3a', body: 'crystal', mount: 'cog', crest: 'crossed-swords', shot: { leaf: 'shard' } },
  24: { hull: '#1f6a9a', trim: bronze, light: '#e07aff', tube: 'horn', leaf: 'antler', leafColor: '#4ad0dc', body: 'shell', mount: 'shell', crest: 'octopus', shot: { emoji: 'anchor' } },
  25: { hull: '#0a4aa8', trim: gold, light: '#5ae0ff', tube: 'jaws', leaf: 'fin', leafColor: '#3ab8f5', body: 'scaly', mount: 'shell', crest: 'dragon', shot: { emoji: 'droplet' } },
  26: { hull: '#58c85a', trim: tones.pink, light: '#ffc0e0', tube: 'lute', leaf: 'petal', leafColor: '#ff8ac0', body: 'cup', mount: 'garden', crest: 'hibiscus', shot: { emoji: 'cherry-blossom' } },
  27: { hull: '#8a2ad8', trim: tones.go, light: '#ffe84a', tube: 'horn', leaf: 'shard', leafColor: '#ff4a6a', body: 'keg', mount: 'stars', crest: 'top-hat', shot: { emoji: 'joker' } },
  28: { hull: '#3a4a80', trim: silver, light: '#8ae8ff', tube: 'trident', leaf: 'feather', leafColor: '#5a6aa8', body: 'armour', mount: 'armour', crest: 'gem-stone', shot: { leaf: 'shard' } },
  29: { hull: '#2ad0c8', trim: tones.pink, light: '#e8d0ff', tube: 'flask', leaf: 'fin', leafColor: '#c8a0ff', body: 'shell', mount: 'shell', crest: 'spiral-shell', shot: { emoji: 'musical-note' } },
  30: { hull: '#46506e', trim: gold, light: '#ff9a3a', tube: 'rails', leaf: 'flame', leafColor: '#ff6a24', body: 'armour', mount: 'cog', crest: 'rocket', shot: { emoji: 'fire' } },
  31: { hull: '#5a3ab8', trim: iron, light: '#fff06a', tube: 'coil', leaf: 'bolt', leafColor: '#ffd83a', body: 'rocket', mount: 'cog', crest: 'gear', shot: { leaf: 'bolt' } },
  32: { hull: '#3a2a9a', trim: silver, light: '#ffd0f0', tube: 'lute', leaf: 'feather', leafColor: '#8a8af5', body: 'crystal', mount: 'stars', crest: 'milky-way', shot: { emoji: 'star' } },
  33: { hull: '#8a1420', trim: gold, light: '#ff6a4a', tube: 'trident', leaf: 'flame', leafColor: '#e8342a', body: 'armour', mount: 'drum', crest: 'horse-face', shot: { leaf: 'blade' } },
  34: { hull: '#1f8a4a', trim: tones.purple, light: '#d0ff5a', tube: 'flask', leaf: 'antler', leafColor: '#4ad06a', body: 'scaly', mount: 'crag', crest: 'snake', shot: { emoji: 'eye' } },
  35: { hull: '#2f78e0', trim: gold, light: '#ffffff', tube: 'horn', leaf: 'feather', leafColor: '#7ad0ff', body: 'keg', mount: 'clouds', crest: 'rainbow', shot: { emoji: 'glowing-star' } },
  36: { hull: '#c8d4ec', trim: tones.blue, light: '#7af0ff', tube: 'trident', leaf: 'cloud', leafColor: '#a8c8ff', body: 'roof', mount: 'clouds', crest: 'dog-face', shot: { leaf: 'bolt' } },
  37: { hull: '#2a2e3a', trim: silver, light: '#d8e8f0', tube: 'brush', leaf: 'cloud', leafColor: '#8a94a8', body: 'urn', mount: 'lotus', crest: 'paintbrush', shot: { emoji: 'lotus' } },
  38: { hull: '#ff8a2a', trim: tones.go, light: '#ffd0a0', tube: 'carrot', leaf: 'petal', leafColor: '#6ad84a', body: 'rocket', mount: 'garden', crest: 'rabbit-face', shot: { emoji: 'carrot' } },
  39: { hull: '#3a8ae0', trim: tones.blue, light: '#b8ecff', tube: 'cannon', leaf: 'cloud', leafColor: '#ffffff', body: 'mane', mount: 'ice', crest: 'snow-capped-mountain', shot: { emoji: 'ice' } },
  40: { hull: '#b8202a', trim: bronze, light: '#ff6a24', tube: 'pagoda', leaf: 'flame', leafColor: '#ff5a1e', body: 'roof', mount: 'fire', crest: 'fire', shot: { leaf: 'flame' } },
  41: { hull: '#f0402a', trim: gold, light: '#ffd88a', tube: 'pagoda', leaf: 'petal', leafColor: '#ffb84a', body: 'roof', mount: 'drum', crest: 'red-paper-lantern', shot: { emoji: 'dango' } },
  42: { hull: '#6cc8ff', trim: silver, light: '#d4f6ff', tube: 'arrow', leaf: 'shard', leafColor: '#a8e6ff', body: 'crystal', mount: 'ice', crest: 'snowman', shot: { emoji: 'snowflake' } },
  43: { hull: '#1f8a3c', trim: tones.red, light: '#c8ff7a', tube: 'candy', leaf: 'antler', leafColor: '#f4f8ff', body: 'mane', mount: 'ice', crest: 'deer', shot: { emoji: 'christmas-tree' } },
  44: { hull: '#8a2ad8', trim: gold, light: '#ff7ae0', tube: 'rocket', leaf: 'shard', leafColor: '#ff6ac0', body: 'rocket', mount: 'stars', crest: 'glowing-star', shot: { emoji: 'firecracker' } },
  45: { hull: '#b0281e', trim: bronze, light: '#ffe680', tube: 'jaws', leaf: 'flame', leafColor: '#c8641c', body: 'mane', mount: 'crag', crest: 'lion', shot: { emoji: 'crown' } },
  46: { hull: '#1f9a90', trim: tones.teal, light: '#7affe0', tube: 'flask', leaf: 'fin', leafColor: '#4ad8c0', body: 'shell', mount: 'hoard', crest: 'otter', shot: { emoji: 'gem-stone' } },
  47: { hull: '#4a5a88', trim: silver, light: '#ffc04a', tube: 'rails', leaf: 'antler', leafColor: '#ff7a4a', body: 'armour', mount: 'armour', crest: 'crab', shot: { emoji: 'bomb' } },
  48: { hull: '#1fa04a', trim: gold, light: '#fff0a0', tube: 'cannon', leaf: 'feather', leafColor: '#ffd23c', body: 'urn', mount: 'plumes', crest: 'trophy', shot: { emoji: 'soccer-ball' } },
  49: { hull: '#7a2ad0', trim: gold, light: '#fff6c8', tube: 'pagoda', leaf: 'cloud', leafColor: '#fff0c0', body: 'roof', mount: 'lotus', crest: 'crown', shot: { emoji: 'glowing-star' } },
  50: { hull: '#e4ecfc', trim: gold, light: '#6af0ff', tube: 'rails', leaf: 'blade', leafColor: '#3a62d8', body: 'armour', mount: 'cog', crest: 'robot', shot: { leaf: 'bolt' } },
};

/** At stage 2 a skin takes on the light of its shots; at stage 3 its fittings are gold. */
export function skinOf({ kind, stage }: Omit<Look, 'id'> & Partial<Look>): Skin {
  // The row is spread first, so the kind and stage given by the look win. The result is a new
  // object, and the stages below never write to the table. The kind must be -1 or from 1 to 50:
  // for another number the row is undefined, spreading it adds nothing, and the result holds just
  // kind and stage, with no error raised here. The key -1 is an ordinary property found by its
  // text, not a count from the end.
  const skin = { ...SKINS[kind], kind, stage };
  // The later property wins in a spread. Kind 2 has the light '#62ffdc' and the leafColor
  // '#6fe8f5', so at stage 2 its leafColor becomes '#62ffdc' while its trim stays silver. The
  // match is exact, so this change isn't carried on to stage 3.
  if (stage === 2) return { ...skin, leafColor: skin.light };
  // Stages above 3 come here too. Kind 2 then gets gold trim and the leafColor '#ffc21a', but
  // keeps its hull '#10bf9c' and light '#62ffdc'. Kind 10 has both of those golds in its row, so
  // its colours stay as they were. Stage 0 or 1 returns the row's colours unchanged, and so does a
  // missing stage, because undefined > 2 is false.
  return stage > 2 ? { ...skin, trim: gold, leafColor: '#ffc21a' } : skin;
}
