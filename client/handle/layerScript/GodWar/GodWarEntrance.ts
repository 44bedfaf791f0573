/*
 * Keeps the player's weekly score and the jackpot current on the room's entrance panel. Numbers
 * arrive in two ways: as answers to a request repeated every two seconds, and with each catch that
 * the server reports in between. The main page's answer only decides the red point, and a click
 * opens the hub.
 */
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { wholeAmountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Label } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';

const POLL_SECONDS = 2;

/** The god war's panel in a camp's room: the player's score of the week, and the jackpot. */
export class GodWarEntrance extends RoomPlayEntrance {
  p_scoreLb = bind(Label);
  poolScore = bind(Label);

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.GOD_FIGHT_SCORE_INFO, buildProto.GodFightScoreInfo, ({ weekScore, jackpot }) => {
      this.p_scoreLb.string = String(weekScore);
      this.showJackpot(jackpot);
    });
    // Catches of other players arrive here too. They move the shared jackpot, so it is written
    // before the check on the user id; the weekly score and the event below concern the player's
    // own catches alone.
    this.listen(CmdCode.GOD_FIGHT_FISH_DIE, buildProto.GodFightFishDieResponse, caught => {
      this.showJackpot(caught.jackpot);
      if (caught.userId !== GameUtil.userInfo.dwUserID) return;
      this.p_scoreLb.string = String(caught.weekScore);
      if (caught.shenQiInfo) events.emit(GodWarDataConfig.event.GodWarFishScoreUpdate, caught.shenQiInfo);
    });
    this.listen(CmdCode.GOD_FIGHT_MAIN_PAGE, buildProto.GodFightGameMainPageResponse, ({ rp }) => {
      // One flagged tab is enough to light the entrance: `[0, 0, 1]` gives a red point, `[0, 0]`
      // none.
      this.RedPoint = rp.includes(1);
    });
    keepAsking(this, CmdCode.GOD_FIGHT_MAIN_PAGE);
    // Asked once directly, because the schedule first fires after its interval and the panel would
    // stay unfilled for two seconds.
    this.getScoreInfo();
    this.schedule(this.getScoreInfo, POLL_SECONDS);
  }

  clickMainLayer(): void {
    open(ViewConstantVals.GODWAR_MAINVIEW);
  }

  getScoreInfo(): void {
    this.sendGameMsg(CmdCode.GOD_FIGHT_SCORE_INFO);
  }

  private showJackpot(jackpot: number): void {
    this.poolScore.string = wholeAmountText(jackpot);
  }
}
