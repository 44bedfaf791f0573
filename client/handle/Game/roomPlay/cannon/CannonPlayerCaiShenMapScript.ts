import type { Place } from '@game/common/match3';
import { act, events } from '@game/engine';
import type { CellScript } from '../../miniGames/match3/CellScript';
import { Match3Board } from '../../miniGames/match3/Match3Board';
import { BOARD_MEASURES, CannonPlayerCaiShenData as Data } from './CannonPlayerCaiShenData';

const EDGE_ON = { scaleX: 0, scaleY: 1.3 };

/** The god of wealth's board: its cells lie hidden until the card backs have flipped, and every game tells its end. */
export class CannonPlayerCaiShenMapScript extends Match3Board {
  /** From the end of the reveal to the first removal. */
  flipxDelayT = 0.3;

  override onLoad(): void {
    Object.assign(this.xXLGame, BOARD_MEASURES);
    super.onLoad();
    events.on(Data.CAISHEN_NOTIFYXXLCREATEMAP, this.notifyXXlCreateMap, this);
    events.on(Data.CAISHEN_NOTIFYXXLSTARTGAME, this.notifyXXlStartGame, this);
    events.on(Data.CAISHEN_NOTIFYXXLCLEARCELL, this.notifyClearCell, this);
    events.on(Data.CAISHEN_NOTIFYCARDFLIPX, this.notifyCardFlipx, this);
  }

  override createMap(): void {
    this.unscheduleAll();
    super.createMap();
    for (const { node } of this.cells.flat()) Object.assign(node, EDGE_ON);
  }

  /** This play counts its types from 1. */
  override createCell(type: number, pos: Place): CellScript {
    return super.createCell(type - 1, pos);
  }

  notifyCardFlipx(): void {
    this.scheduleOnce(() => this.notifyXXlStartGame(), Data.flipxT);
  }

  notifyXXlStartGame(waits?: readonly number[]): void {
    this._delayTAry = waits;
    for (const { node } of this.cells.flat()) node.run(act.scaleTo(Data.flipxT, 1));
    this.scheduleOnce(() => this.clickXcButton(), Data.flipxT + this.flipxDelayT);
  }

  notifyClearCell(): void {
    this.clearAllCell();
  }

  async clickXcButton(): Promise<void> {
    while (await this.playRound(Data.xcIntervalT, Data.downT))
      await this.wait(Data.downT + Data.blinkT + Data.downIntervalT);
    events.emit(Data.CAISHEN_NOTIFYXXLEND);
  }
}
