/**
 * Must match the folder under which art.ts files its pictures.
 */
export const ART = 'fish/game/specialPlay/luckyCrap/res/';
