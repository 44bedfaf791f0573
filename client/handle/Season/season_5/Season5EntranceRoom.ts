/*
 * Fills one label on a room panel with a score and opens the straw boats' view on a click. The
 * score comes in by two ways, the server's page and a client event, and both end in setActScore,
 * so whichever came last is what stands there.
 */
import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { Season5Config } from './Season5Data';

/** The panel of the straw boats: the player's score in the season's rank. */
export class Season5EntranceRoom extends RoomPlayEntrance {
  p_scoreLb = bind(Label);
  p_redPoint = bind(Node);

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.SEASON_CCJJ_ENTER_PAGE, buildProto.SeasonCcjjEnterPageRes, ({ rankScore }) =>
      this.setActScore(rankScore),
    );
    keepAsking(this, CmdCode.SEASON_CCJJ_ENTER_PAGE);
    // The payload goes to the label unparsed, so a sender may pass a number or a finished text.
    events.on(ConstantVals.SEASON_ACT_SCOREUPDATE, this.setActScore, this);
  }

  clickMainLayer(): void {
    open(Season5Config.SubViewConfig.CCJJ);
  }

  setActScore(score: number | string): void {
    this.p_scoreLb.string = String(score);
  }
}
