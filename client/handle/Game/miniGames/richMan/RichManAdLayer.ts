import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';

/** The dice board's advert after a login. Its poster lets the queue of adverts go on. */
export class RichManAdLayer extends WebsocketComponent {
  p_time = bind(Label);

  override onLoad(): void {
    const { activityInfo } = PopDataLayer.of(this).data as { activityInfo: { id: number } };
    closeViews(ViewConstantVals.ACTIVITY);
    this.listen(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityResp, ({ timeStr }) => {
      this.p_time.string = timeStr;
    });
    GameUtil.sendActQuery(activityInfo.id);
  }

  /** The queue waits for the board, or its next pop-up would cover it. */
  gotoClick(): void {
    const unlocker = this.node.component(DestroyUnLockPopViewList);
    open(ViewConstantVals.RICHMAN, { unLockPopViewAdList: unlocker.unLockPopViewAdList });
    unlocker.unLockPopViewAdList = false;
    this.close();
  }

  close(): void {
    closeViews(ViewConstantVals.RICHMANAD);
  }
}
