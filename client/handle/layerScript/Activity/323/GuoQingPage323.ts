import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { events } from '@game/engine';
import { type ActType, GuoQingView323 } from './GuoQingDefine323';

/** A page of the hub, which hands it the replies to its own command. */
export abstract class GuoQingPage323<Data> extends ResourceKeepComponent {
  /** The last reply. */
  data: Data | null = null;

  protected abstract readonly actType: ActType;

  protected abstract refreshUI(data: Data): void;

  override onLoad(): void {
    events.on(GuoQingView323.ActEvent.RECV_GUOQING_DATA_323, this.setData, this);
  }

  setData(page: ActType, reply: unknown): void {
    if (page !== this.actType) return;
    this.data = reply as Data;
    this.refreshUI(this.data);
  }

  protected askAgain(): void {
    events.emit(GuoQingView323.ActEvent.REQ_GUOQING_DATA_323, this.actType);
  }
}
