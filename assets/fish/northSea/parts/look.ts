/*
 * Builds the picture paths of the North Sea screens, following the order of MONSTERS.
 */
import { MONSTERS } from '@game/common/data/northSea';

export const LOOK = 'fish/northSea';
export const RES = `${LOOK}/res/`;

/** That picture of each monster. */
export const ofEachMonster = (picture: 'title' | 'head' | 'card') =>
  MONSTERS.map(({ kind }) => `${RES}${picture}${kind}`);
