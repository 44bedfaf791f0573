import { RoomPlayEntrance } from '@game/client/handle/Game/roomPlay/RoomPlayEntrance';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import type { MessageType } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';

/** What a play's panel asks for when it loads. */
interface Status {
  cmd: number;
  reply: MessageType<{ score: number; rp: number }>;
}

/** The panel of a season's play: its score, its red point and the way to its main view. */
export abstract class SeasonPlayEntrance extends RoomPlayEntrance {
  p_scoreLb = bind(Label);
  p_redPoint = bind(Node);

  protected abstract readonly status: Status;
  protected abstract readonly mainView: ViewDescriptor;

  override onLoad(): void {
    super.onLoad();
    this.listen(this.status.cmd, this.status.reply, ({ score, rp }) => {
      this.setActScore(score);
      this.p_redPoint.active = rp !== 0;
    });
    keepAsking(this, this.status.cmd);
    events.on(ConstantVals.SEASON_ACT_SCOREUPDATE, this.setActScore, this);
  }

  clickMainLayer(): void {
    open(this.mainView);
  }

  setActScore(score: number | string): void {
    this.p_scoreLb.string = String(score);
  }
}
