/*
 * Answers a caught lucky carp with an offer, and opens the table if the player accepts. Both views
 * get the same way to take the stake, which ends the game at the server and reports its win. The
 * game's begin and end messages go to handlers inherited from TablePlayLayer.
 */
import { score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type UserCatchedLuckyCarpResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { playInView } from '../../playInView';
import { TablePlayLayer } from '../TablePlayLayer';
import { views } from './views';

/** Offers the lucky carp's bet, and opens its table for a player who takes it. */
export class luckyCarpLayerScript extends TablePlayLayer {
  p_otherPlayerNode = bind(Node);
  /** 幸运锦鲤玩法延迟时间, in seconds. */
  p_tLuckyCarpFish = 2.5;

  protected readonly fishType = FISHNAMETYPE.LUCKYCARP;
  protected readonly markerPath = '/fish/game/specialPlay/luckyCrap/otherRes/lucky_fish_other';

  protected get markerHolder(): Node {
    return this.p_otherPlayerNode;
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.LUCKY_CARP_FISH_DEAD, buildProto.UserCatchedLuckyCarpResp, wager => {
      void this.play(this.p_tLuckyCarpFish, () => this.offer(wager));
    });
    this.listen(CmdCode.LUCKY_CARP_BEGIN_GAME, null, this.loadMarker);
    this.listen(CmdCode.LUCKY_CARP_END_GAME, buildProto.LuckyCarpEndResp, this.otherEnded);
  }

  private async offer(wager: UserCatchedLuckyCarpResp): Promise<void> {
    // Without a reply the win counts as 0, so playInView gets a score entry either way.
    const takeStake = async () => {
      const end = await this.askGameData(CmdCode.LUCKY_CARP_GAME_OVER, buildProto.LuckyCarpGameOverResp);
      return [score(end?.totalWinScore ?? 0)];
    };
    const isTaken = await playInView(views.LUCKCARPSTARTTIPSVIEW, wager, takeStake);
    // The layer may have gone while the offer was open, so its validity is checked again after the
    // wait.
    if (isTaken && this.isValid) await playInView(views.LUCKCARPVIEW, wager, takeStake);
  }
}
