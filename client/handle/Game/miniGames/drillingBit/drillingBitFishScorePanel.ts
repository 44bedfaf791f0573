/*
 * Listens for ordinary and special catches, keeps one running sum of their scores and writes it to
 * a label after each message.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type GameServerFishFishState } from '@game/common/proto';
import { bind, Label } from '@game/engine';

/** Adds up the own catches from the moment that it is shown, which is when the drill is fired. */
export class drillingBitFishScorePanel extends WebsocketComponent {
  p_scoreLb = bind(Label);

  /**
   * Kept in raw units; only the text is converted, and from the whole sum, so that converted parts
   * never have to be added.
   */
  private _fishGetScore = 0;

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, result =>
      this.add(result.gameServerFishFishState),
    );
    this.listen(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishDeathResp, result =>
      this.add(result.gameServerFishFishState, result.fishSpecialScore),
    );
  }

  setScore(score: number): void {
    this.p_scoreLb.string = String(score);
  }

  private add(deaths: readonly GameServerFishFishState[], special = 0): void {
    // The special score is the starting value: deaths of 20 and 30 with 100 extra add 150.
    this._fishGetScore += deaths.reduce((sum, { fishScore }) => sum + fishScore, special);
    this.setScore(PropmultManager.convertNumberByMultRate(this._fishGetScore));
  }
}
