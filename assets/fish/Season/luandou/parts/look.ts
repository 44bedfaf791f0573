import { seasonLook } from '@game/common/data/seasons';
import type { Pair } from '@game/engine';

export const look = seasonLook(1006);
export const res = 'fish/Season/luandou/res';

/** The picture that the page's views lie on. */
export const FIELD: Pair = [730, 336];
