/**
 * Names the folder that `art.ts` draws into; it needs its closing slash.
 */
export const ART = 'fish/game/specialPlay/drillingBitFish/res/';
