import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';
import { Match3Board } from './Match3Board';

/** The board's lower left corner, in the hero's view. */
export const BOARD_CORNER = { x: -480, y: -280 };
/** In the place of a round's delay: the board rests after that round until it is told to go on. */
export const PAUSE = -1;

const USUAL_WAIT = 1;
const REST_SECONDS = 0.2;

/** The hero play's board. It plays one game, starts once and resumes once. */
export class XXLMapScript extends Match3Board {
  private _downT = 0.3;

  override onLoad(): void {
    super.onLoad();
    this.node.position = BOARD_CORNER;
    events.once(ConstantVals.SEASON_NOTIFYXXLCREATEMAP, this.notifyXXlCreateMap, this);
    events.once(ConstantVals.SEASON_NOTIFYXXLSTARTGAME, this.notifyXXlStartGame, this);
    events.once(ConstantVals.SEASON_NOTIFYXXLCONTINUEXC, this.notifyXXlContinueXc, this);
  }

  notifyXXlStartGame(delays: readonly number[]): void {
    this._delayTAry = delays;
    void this.clickXcButton();
  }

  notifyXXlContinueXc(): void {
    if (this._delayTAry) void this.clickXcButton();
  }

  /** Plays round after round, up to the pause or the end. */
  async clickXcButton(): Promise<void> {
    while ((await this.playRound(USUAL_WAIT, this._downT)) && this._delayTAry?.[this.index - 1] !== PAUSE)
      await this.wait(this._downT + REST_SECONDS);
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    SEASON_NOTIFYXXLCREATEMAP: [text: string, isTextForm?: boolean];
    SEASON_NOTIFYXXLSTARTGAME: [delays: readonly number[]];
  }
}
