/*
 * Keeps the room's panel in step with the boss's status on the server. Loading subscribes to the
 * replies and then sends the first query; later queries come from the query event or from
 * `askStatus`, and all of them go out through `queryInfo`.
 */
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { BossTimerEntrance } from '../BossTimerEntrance';
import { RoseFinchConstanVals, RoseFinchRule } from './RoseFinchConstanVals';

const [LATER_QUERY, FIRST_QUERY] = [0, 1];

/** The panel of the rose finch's room. */
export class RoseFinchEntrance extends BossTimerEntrance {
  protected readonly bossKind = FISHNAMETYPE.ROSEFINCH;
  protected readonly notices = RoseFinchConstanVals;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.ZHU_QUE_BOSS_INFO, buildProto.ZhuQueBossInfoResp, ({ bossStatus, remainSecs }) =>
      this.showStatus(bossStatus, remainSecs),
    );
    // The rule comes with the weapon storage's page, whichever view asked for it, and each new
    // page overwrites it.
    this.listen(
      CmdCode.ZHU_QUE_WU_KU_PAGE,
      buildProto.ZhuQueWuKuResp,
      ({ playRule }) => (RoseFinchRule.rule = playRule),
    );
    events.on(RoseFinchConstanVals.RosefinchQueryFishTime, this.notifyRosefinchQueryFishTime, this);
    // Sent last, so that the listener for its reply is already in place.
    this.queryInfo(FIRST_QUERY);
  }

  queryInfo(queryType: number): void {
    this.sendGameMsg(CmdCode.ZHU_QUE_BOSS_INFO, buildProto.ZhuQueBossInfoReq, { queryType });
  }

  notifyRosefinchQueryFishTime(): void {
    this.askStatus();
  }

  clickMainLayer(): void {
    open(RoseFinchConstanVals.MainLayer);
  }

  protected askStatus(): void {
    this.queryInfo(LATER_QUERY);
  }
}
