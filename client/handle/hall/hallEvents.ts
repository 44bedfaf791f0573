import { ConstantVals } from '@game/client/util/ConstantVals';
import { events, type Node } from '@game/engine';

export type HallMode =
  | 'classic'
  | 'club'
  | 'personal'
  | 'arena'
  | 'matches'
  | 'smallGame'
  | 'fourSymbols'
  | 'bossPlay'
  | 'season'
  | 'godWar';

/** How much of the lobby screen a hall mode leaves in sight. */
export interface ScreenState {
  /** The side icons and the buttons of the main area. */
  bVisible: boolean;
  /** A feature's own room list, which keeps the left side only. */
  isSpecView?: boolean;
  isShowSeasonIcon?: boolean;
}

export function chooseMode(type: string): void {
  events.emit(ConstantVals.HALLROOMITEMCLICK, { type });
}

export function arrangeScreen(state: ScreenState): void {
  events.emit(ConstantVals.HIDEHALLPREFABSOMEBTN, state);
}

export function showBottomButtons(isShown: boolean): void {
  events.emit(ConstantVals.SET_HALLPREFAB_BOTTOM_BUTTONS_ACTIVE, isShown);
}

declare module '@game/engine' {
  interface GlobalEvents {
    HALLROOMITEMCLICK: [choice?: { type?: string }];
    NOTIFY_CLICKMECHA: [roomIndex: number];
    HIDEHALLPREFABSOMEBTN: [ScreenState];
    HIDETOPBOTTOMNODE: [isShown: boolean];
    SET_HALLPREFAB_BOTTOM_BUTTONS_ACTIVE: [isShown: boolean];
    HALLFORBIDDENBGEVENT: [isBlocked?: boolean];
    HALLACTICONCLICK: [icon?: { type?: number; target?: Node; aId?: number }];
    HALL_RIGHT_ACTICON_CLICK: [isShown: boolean, type?: number];
    HALL_RIGHT_ACTICON_REDPOINT: [isRed: boolean];
    CHECKCZLBRP: [type: number];
    NOTIFY_OPERATION_ACTICON_REDPOINT: [type: number | string, isRed?: boolean];
  }
}
