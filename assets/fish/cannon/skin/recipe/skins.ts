import { toneFrom, tones, type Tone } from '@game/assets/art';
import type { Look } from '@game/client/handle/Game/cannon/skinPaths';
import type { LeafName } from './leaves';
import type { TubeName } from './tubes';

/** What makes a skin its own. */
export interface Skin {
  /** The colour of its hull, the metal of its fittings, and the light of its shots. */
  hull: string;
  trim: Tone;
  light: string;
  tube: TubeName;
  /** The shape of its fins, of the ornaments on its base and of the rim of its net. */
  leaf: LeafName;
  leafColor?: string;
  /** The emoji on its barrel. */
  crest: string;
  /** A comet unless this names a leaf, or an emoji that flies. */
  shot?: { leaf: LeafName } | { emoji: string } | 'wheel';
  /** Each stage adds fins. */
  stage?: number;
}

const { gold, silver, bronze } = tones;
const iron = toneFrom('#565070');

// oxfmt-ignore
const SKINS: Record<number, Skin> = {
  1: { hull: '#2492ee', trim: gold, light: '#ffd23c', tube: 'cannon', leaf: 'fin', leafColor: '#ffc233', crest: 'anchor' },
  2: { hull: '#10bf9c', trim: silver, light: '#62ffdc', tube: 'flask', leaf: 'cloud', leafColor: '#6fe8f5', crest: 'water-wave' },
  3: { hull: '#dfe7f5', trim: toneFrom('#ff7a24'), light: '#3fe0ff', tube: 'rails', leaf: 'blade', leafColor: '#46587e', crest: 'robot', shot: { leaf: 'blade' } },
  4: { hull: '#f2601a', trim: gold, light: '#ffb02e', tube: 'horn', leaf: 'feather', leafColor: '#ffae1c', crest: 'sun-with-face', shot: { leaf: 'feather' } },
  5: { hull: '#6a35c8', trim: iron, light: '#8cff6a', tube: 'flask', leaf: 'flame', leafColor: '#5fe07a', crest: 'ghost', shot: { leaf: 'flame' } },
  6: { hull: '#2a3fb8', trim: silver, light: '#fff04a', tube: 'coil', leaf: 'bolt', leafColor: '#ffdf2e', crest: 'high-voltage', shot: { leaf: 'bolt' } },
  7: { hull: '#159a66', trim: gold, light: '#7dffd8', tube: 'jaws', leaf: 'cloud', leafColor: '#eafcff', crest: 'dragon-face' },
  8: { hull: '#4a2a36', trim: bronze, light: '#ff6a24', tube: 'pagoda', leaf: 'flame', leafColor: '#ff5a1e', crest: 'fire', shot: { leaf: 'flame' } },
  9: { hull: '#dc2a2a', trim: gold, light: '#ffe14a', tube: 'staff', leaf: 'cloud', leafColor: '#ffd966', crest: 'monkey-face', shot: { emoji: 'peach' } },
  10: { hull: '#e0203c', trim: gold, light: '#ffd84a', tube: 'horn', leaf: 'petal', leafColor: '#ffc21a', crest: 'person-with-skullcap', shot: { emoji: 'coin' } },
  11: { hull: '#39465e', trim: toneFrom('#e8402e'), light: '#ff5a4a', tube: 'jaws', leaf: 'blade', leafColor: '#c9d6e8', crest: 'wolf', shot: 'wheel' },
  12: { hull: '#f06aae', trim: gold, light: '#ffb0e4', tube: 'lute', leaf: 'petal', leafColor: '#4fd6c4', crest: 'lotus', shot: { emoji: 'cherry-blossom' } },
  15: { hull: '#0f6fd0', trim: gold, light: '#6af0ff', tube: 'trident', leaf: 'fin', leafColor: '#35d8e8', crest: 'dolphin', shot: { leaf: 'shard' } },
  16: { hull: '#fff2f8', trim: gold, light: '#ff9ccc', tube: 'arrow', leaf: 'feather', leafColor: '#ffffff', crest: 'sparkling-heart', shot: { emoji: 'red-heart' } },
  42: { hull: '#6cc8ff', trim: silver, light: '#d4f6ff', tube: 'arrow', leaf: 'shard', leafColor: '#a8e6ff', crest: 'snowman', shot: { emoji: 'snowflake' } },
  43: { hull: '#1f8a3c', trim: tones.red, light: '#c8ff7a', tube: 'cannon', leaf: 'antler', leafColor: '#c98a4a', crest: 'deer', shot: { emoji: 'christmas-tree' } },
  44: { hull: '#8a2ad8', trim: gold, light: '#ff7ae0', tube: 'staff', leaf: 'shard', leafColor: '#ff6ac0', crest: 'glowing-star', shot: { emoji: 'firecracker' } },
};

/** The hull of a staged skin, from stage 2 on. */
const STAGE_HULLS = ['#1668d8', '#e8a010'];

export function skinOf({ kind, stage }: Look): Skin {
  return { ...SKINS[kind], hull: STAGE_HULLS[stage - 2] ?? SKINS[kind].hull, stage };
}
