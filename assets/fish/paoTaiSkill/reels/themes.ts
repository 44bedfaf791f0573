/*
 * Holds the look of each cannon skill in one table and turns a skill id, or a picture's look, into
 * a colour or a resource path. The table is private, so other files reach it through the small
 * functions, which index it without a check: an id that has no row, such as 119, throws. Paths are
 * built on RES, except for numbered figures, which lie under FIGURE_PICTURES, and pictures that
 * already carry a path.
 */
import { FIGURE_PICTURES } from '@game/assets/fish/fish/species/puppet';
import type { Scenery } from '../sceneries';
import type { Look } from './acts';

export const RES = 'fish/paoTaiSkill/res/';

/** The figure of each skill (the kind of a fish, or one of `heroes.ts`), the colour of its lights, and its horizon. */
// oxfmt-ignore
const THEMES: Record<number, [hero: number | string, color: string, scenery: Scenery]> = {
  112: [182, '#3fe0ff', 'city'], 113: [202, '#ffb02e', 'peaks'], 114: ['ghost', '#8cff6a', 'graves'],
  115: [154, '#ffe84a', 'peaks'], 116: [211, '#7dffd8', 'clouds'], 117: [94, '#ff9a7a', 'billows'],
  118: [115, '#ffd23c', 'clouds'], 120: ['wealthGod', '#ffd23c', 'palace'], 122: [214, '#ff5a4a', 'ramparts'],
  123: [114, '#ffb0e4', 'palace'], 124: [111, '#ffd23c', 'palace'], 126: [112, '#ff8ac0', 'clouds'],
  129: [91, '#4ad0ff', 'billows'], 130: [150, '#fff0a0', 'temple'], 131: [71, '#ffb04a', 'billows'],
  132: [135, '#ffb03a', 'peaks'], 133: [221, '#ff7a2a', 'clouds'], 134: [210, '#ffc83a', 'palace'],
  135: [157, '#5aff9a', 'bamboo'], 136: [188, '#9ad0ff', 'billows'], 137: [219, '#c8a0ff', 'temple'],
  138: [195, '#d06aff', 'reef'], 139: [201, '#5ae0ff', 'billows'], 140: [212, '#ffa0d0', 'meadow'],
  141: [169, '#ffd86a', 'city'], 142: [153, '#8ae8ff', 'peaks'], 143: [192, '#d8b8ff', 'reef'],
  144: [181, '#ff8a2a', 'city'], 145: [183, '#ffe03a', 'city'], 146: [185, '#ffb8e8', 'clouds'],
  147: [197, '#ff5a3a', 'ramparts'], 148: [152, '#b0ff4a', 'temple'], 149: [149, '#ffe8a0', 'clouds'],
  150: [222, '#7af0ff', 'clouds'], 151: [190, '#a8d8e8', 'bamboo'], 152: [129, '#ffa84a', 'meadow'],
  153: [228, '#b8ecff', 'pines'], 154: [187, '#ff6a24', 'ramparts'], 155: [155, '#ffc86a', 'palace'],
  156: [168, '#8adcff', 'peaks'], 157: [194, '#c8ff7a', 'pines'], 158: [170, '#ff7ae0', 'city'],
  159: [86, '#ffc83a', 'temple'], 160: [191, '#6affd8', 'reef'], 161: [95, '#ffa03a', 'ramparts'],
  162: [139, '#ffe06a', 'stands'], 163: [104, '#ffe08a', 'clouds'], 164: [182, '#6af0ff', 'city'],
};

export const colorOf = (skillId: number): string => THEMES[skillId][1];

export const SCENERY = `${RES}scenery/`;

/**
 * The last part is a key of HORIZONS, so skill 112 gives 'fish/paoTaiSkill/res/scenery/city'.
 */
export const sceneryPicture = (skillId: number): string => SCENERY + THEMES[skillId][2];

/**
 * A numeric hero is looked up among the fish figures, a named one in this skill folder: 114 gives
 * RES + 'ghost/' + layer.
 */
export function heroPicture(skillId: number, layer: string): string {
  const [hero] = THEMES[skillId];
  return `${typeof hero === 'number' ? FIGURE_PICTURES : RES}${hero}/${layer}`;
}

/** What is shown larger than this has a picture of twice the side. */
export const SMALL_SIDE = 130;

/**
 * Wrapping and flattening lets one number and a [width, height] pair take the same way; the longer
 * side decides. Exactly 130 still counts as small.
 */
export const isLarge = ({ size }: Look): boolean => Math.max(...[size].flat()) > SMALL_SIDE;

/**
 * Size chooses the folder only for bare names, so one name can lead to two files.
 */
export const pathOf = (look: Look): string =>
  look.picture.includes('/') ? look.picture : `${RES}${isLarge(look) ? 'large' : 'small'}/${look.picture}`;

export const titlePath = (skillId: number): string => `${RES}title/${skillId}`;
