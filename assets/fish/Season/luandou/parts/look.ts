import { seasonLook } from '@game/common/data/seasons';

export const look = seasonLook(1006);
export const res = 'fish/Season/luandou/res';
