import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

export type HallMode =
  | 'classic'
  | 'club'
  | 'personal'
  | 'arena'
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
