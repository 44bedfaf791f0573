import { FIGURE_PICTURES } from '@game/assets/fish/fish/species/puppet';
import type { Look } from './acts';

export const RES = 'fish/paoTaiSkill/res/';

/** The figure of each skill (the kind of a fish, or one of `heroes.ts`), and the colour of its lights. */
// oxfmt-ignore
const THEMES: Record<number, [hero: number | string, color: string]> = {
  112: [182, '#3fe0ff'], 113: [202, '#ffb02e'], 114: ['ghost', '#8cff6a'], 115: [154, '#ffe84a'], 116: [211, '#7dffd8'],
  117: [94, '#ff9a7a'], 118: [115, '#ffd23c'], 120: ['wealthGod', '#ffd23c'], 122: [214, '#ff5a4a'], 123: [114, '#ffb0e4'],
  124: [111, '#ffd23c'], 126: [112, '#ff8ac0'], 129: [91, '#4ad0ff'], 130: [150, '#fff0a0'], 131: [71, '#ffb04a'],
  132: [135, '#ffb03a'], 133: [221, '#ff7a2a'], 134: [210, '#ffc83a'], 135: [157, '#5aff9a'], 136: [188, '#9ad0ff'],
  137: [219, '#c8a0ff'], 138: [195, '#d06aff'], 139: [201, '#5ae0ff'], 140: [212, '#ffa0d0'], 141: [169, '#ffd86a'],
  142: [153, '#8ae8ff'], 143: [192, '#d8b8ff'], 144: [181, '#ff8a2a'], 145: [183, '#ffe03a'], 146: [185, '#ffb8e8'],
  147: [197, '#ff5a3a'], 148: [152, '#b0ff4a'], 149: [149, '#ffe8a0'], 150: [222, '#7af0ff'], 151: [190, '#a8d8e8'],
  152: [129, '#ffa84a'], 153: [228, '#b8ecff'], 154: [187, '#ff6a24'], 155: [155, '#ffc86a'], 156: [168, '#8adcff'],
  157: [194, '#c8ff7a'], 158: [170, '#ff7ae0'], 159: [86, '#ffc83a'], 160: [191, '#6affd8'], 161: [95, '#ffa03a'],
  162: [139, '#ffe06a'], 163: [104, '#ffe08a'],
};

export const colorOf = (skillId: number): string => THEMES[skillId][1];

export function heroPicture(skillId: number, layer: string): string {
  const [hero] = THEMES[skillId];
  return `${typeof hero === 'number' ? FIGURE_PICTURES : RES}${hero}/${layer}`;
}

/** What is shown larger than this has a picture of twice the side. */
export const SMALL_SIDE = 130;

export const isLarge = ({ size }: Look): boolean => Math.max(...[size].flat()) > SMALL_SIDE;

export const pathOf = (look: Look): string =>
  look.picture.includes('/') ? look.picture : `${RES}${isLarge(look) ? 'large' : 'small'}/${look.picture}`;

export const titlePath = (skillId: number): string => `${RES}title/${skillId}`;
