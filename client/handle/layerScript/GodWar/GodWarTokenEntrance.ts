/*
 * Keeps a button's progress bar and marker in step with the player's token. The first state is
 * requested on load; after that, replies and the local GodWarFishScoreUpdate event feed the same
 * method, so both must carry the token's max, exp and needExp.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GodFightShenQiButtonResp } from '@game/common/proto';
import { bind, events, Node, ProgressBar } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';
import { canRise, tokenProgress } from './GodWarToken';

/** Fills with the player's own catches, as far as his token is on its way to the next level. */
export class GodWarTokenEntrance extends WebsocketComponent {
  rpNode = bind(Node);
  /** Holds the bar. */
  lvPro = bind(Node);

  set LvPro(progress: number) {
    this.lvPro.component(ProgressBar).progress = progress;
  }

  override onLoad(): void {
    events.on(GodWarDataConfig.event.GodWarFishScoreUpdate, this.setGodWarShenQiScore, this);
    this.listen(CmdCode.GOD_FIGHT_SHEN_QI, buildProto.GodFightShenQiButtonResp, this.setGodWarShenQiScore);
    this.sendGameMsg(CmdCode.GOD_FIGHT_SHEN_QI);
  }

  setGodWarShenQiScore(token: GodFightShenQiButtonResp): void {
    // With exp 30 and needExp 120 the bar stands at 0.25 and the marker is off; at 120 the bar is
    // full and the marker on. At the top level the bar is full with the marker off.
    this.LvPro = tokenProgress(token);
    this.rpNode.active = canRise(token);
  }

  clickBtnCb(): void {
    open(ViewConstantVals.GODWAR_TOKEN);
  }
}
