/*
 * Adds to the shared play layer a button that opens the page on elixirs, and the crediting of a
 * box that the other seat has opened.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import type { QingLongOpenTreasureBoxResp } from '@game/common/proto';
import { events } from '@game/engine';
import { FourSymbolsUI } from '../../FourSymbolsUI';
import { AzureDragonSubIndex, AzureDragonViewConstantVals } from '../AzureDragonConfig';

/** The play's layer in the azure dragon's room. */
export class AzureDragonUI extends FourSymbolsUI {
  onClickTreasureInfo(): void {
    open(AzureDragonViewConstantVals.MainLayer, AzureDragonSubIndex.Messenger);
  }

  protected override onBoxOpened(opened: QingLongOpenTreasureBoxResp): void {
    const { chairId, awards, totalScore: score } = opened;
    // An own box is left to the base class, and a box without any score needs no update of the
    // other seat's display.
    const isOthersScore = !GameUtil.isMyChair(chairId) && GameUtil.getAwardAllScore(awards) > 0;
    if (isOthersScore) events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, chairId });
    super.onBoxOpened(opened);
  }
}
