/*
 * Holds the picture and sound paths that the season's other files build on.
 */
import { seasonLook } from '@game/common/data/seasons';

export const look = seasonLook(1007);
export const res = 'fish/Season/season_1007/image';
export const soundOf = (name: string): string => `fish/Season/season_1007/${name}`;
