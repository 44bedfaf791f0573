import { range } from '@game/common/range';

/** How the views of a camp look. */
export interface CampLook {
  /** 1 for Odin's camp, 2 for Zeus's. */
  camp: number;
  /** The folder of its pictures. */
  look: string;
  /** The colours of texts on its dark frames, and of their outline. */
  ink: string;
  edge: string;
  /** The colour of what stands out on its paper. */
  accent: string;
  /** The pictures of its arms. */
  arms: { attack: string; defence: string };
}

export const ART = 'fish/GodWar/res';

export const ODIN: CampLook = {
  camp: 1,
  look: 'fish/GodWar/ad',
  ink: '#ffe7ad',
  edge: '#4a1408',
  accent: '#b8341c',
  arms: { attack: 'yhzq', defence: 'hbzx' },
};
export const ZEUS: CampLook = {
  camp: 2,
  look: 'fish/GodWar/zs',
  ink: '#d8f0ff',
  edge: '#0a1c5a',
  accent: '#1c5ac8',
  arms: { attack: 'swqz', defence: 'zszd' },
};
export const CAMPS = [ODIN, ZEUS];

/** The places that the officers' page shows. */
export const OFFICERS = range(1, 10);
