import { Component } from '@game/engine';
import { GameUtil } from '../GameUtil';
import { PopDataLayer } from './PopDataLayer';

/** What a queue's entry adds to the data of the view that it opens. */
export interface QueueFlags {
  unLockPopViewList?: boolean;
  unLockPopViewAdList?: boolean;
}

/** On the root of a view that a queue may open: closing the view lets the queue go on. */
export class DestroyUnLockPopViewList extends Component {
  /** A view that hands the duty on to the next clears its flag. */
  unLockPopViewList = false;
  unLockPopViewAdList = false;

  override onLoad(): void {
    const flags: QueueFlags = Object(PopDataLayer.of(this).data);
    if (flags.unLockPopViewList) this.unLockPopViewList = true;
    if (flags.unLockPopViewAdList) this.unLockPopViewAdList = true;
  }

  override onDestroy(): void {
    if (this.unLockPopViewList) GameUtil.setPopViewListDelayUnLock();
    if (this.unLockPopViewAdList) GameUtil.setPopViewAdListDelayUnLock();
  }
}
