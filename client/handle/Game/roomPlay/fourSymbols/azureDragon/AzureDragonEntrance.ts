/*
 * Supplies the boss timer of the base class with the dragon's fish kind, its notices and its
 * server message. Requests leave through `askStatus`, and the replies reach `showStatus` through
 * the listener set in `onLoad`.
 */
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { BossTimerEntrance } from '../BossTimerEntrance';
import { AzureDragonEvent, AzureDragonViewConstantVals } from './AzureDragonConfig';

/** The panel of the azure dragon's room. */
export class AzureDragonEntrance extends BossTimerEntrance {
  protected readonly bossKind = FISHNAMETYPE.AZUREDRAGON;
  protected readonly notices = AzureDragonViewConstantVals;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.QING_LONG_REMAIN_TIME_INFO, buildProto.QingLongBossInfoResp, ({ bossStatus, remainTime }) =>
      this.showStatus(bossStatus, remainTime),
    );
    // A catch makes the running countdown obsolete, so the state is asked for anew.
    events.on(AzureDragonEvent.AzureDragonBeCatched, this.askStatus, this);
    this.askStatus();
  }

  clickMainLayer(): void {
    open(AzureDragonViewConstantVals.MainLayer);
  }

  protected askStatus(): void {
    this.sendGameMsg(CmdCode.QING_LONG_REMAIN_TIME_INFO);
  }
}
