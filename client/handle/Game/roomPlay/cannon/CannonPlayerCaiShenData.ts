import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Point } from '@game/engine';

export const BOARD_MEASURES = { GRID_WIDTH: 6, GRID_HEIGHT: 5, CELL_WIDTH: 76, CELL_HEIGHT: 73, JG: 1, JGY: 1 };

/** The centre of a place, from the board's lower left corner. */
function getPosition(row: number, column: number, { CELL_WIDTH, CELL_HEIGHT, JG, JGY } = BOARD_MEASURES): Point {
  return { x: CELL_WIDTH / 2 + column * (CELL_WIDTH + JG), y: CELL_HEIGHT / 2 + row * (CELL_HEIGHT + JGY) };
}

/** The measures, the pace, the events and the views of the god of wealth's play. */
export const CannonPlayerCaiShenData = {
  ...BOARD_MEASURES,
  getPosition,
  /** Seconds of a fall, and of the rest before the next removal. */
  downT: 0.3,
  downIntervalT: 0.3,
  /** From a removal to its falls. */
  xcIntervalT: 0.7,
  flipxT: 0.15,
  blinkT: 0.3,
  CAISHEN_NOTIFYXXLCREATEMAP: 'CAISHEN_NOTIFYXXLCREATEMAP',
  CAISHEN_NOTIFYXXLSTARTGAME: 'CAISHEN_NOTIFYXXLSTARTGAME',
  CAISHEN_NOTIFYXXLCLEARCELL: 'CAISHEN_NOTIFYXXLCLEARCELL',
  CAISHEN_NOTIFYXXLEND: 'CAISHEN_NOTIFYXXLEND',
  /** The card backs have flipped away. */
  CAISHEN_NOTIFYCARDFLIPX: 'CAISHEN_NOTIFYCARDFLIPX',
  ...viewsIn('/fish/game/roomPlay/cannon/10', {
    CAISHENXXLRESULT: typed<number>('result'),
    CAISHENXXLRULE: typed<string>('rule'),
  }),
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    CAISHEN_NOTIFYXXLCREATEMAP: [text: string];
    CAISHEN_NOTIFYXXLSTARTGAME: [waits?: readonly number[]];
  }
}
