import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { placeOverScene } from '@game/client/util/views/placeOverScene';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Button, events, Label, log } from '@game/engine';
import { ConnectionManger } from './ConnectionManger';
import { WebSocketUtil } from './WebSocketUtil';

/** The view shown while the connection is down: it asks for an attempt every second and in the end logs out. */
export class LoginNetCutScript extends ResourceKeepComponent {
  timeOutLabel = bind(Label);
  loginOut = bind(Button);
  cutTime = 30;

  override onLoad(): void {
    placeOverScene(this);
    ConnectionManger.instance.setReConnectPopStatus(true);
    this.schedule(this.countDown, 1);
    events.on(ConstantVals.CLOSELOGINNETCUTEVENT, this.close, this);
  }

  loginOutEvent(): void {
    events.emit(ConstantVals.RECONNECT_STOP);
    this.loginOut.node.active = false;
    this.close();
    ConnectionManger.loginOut();
  }

  override onDestroy(): void {
    ConnectionManger.instance.setConnectLockStatus(false);
    ConnectionManger.instance.setReConnectPopStatus(false);
    super.onDestroy();
  }

  private countDown(): void {
    if (ConnectionManger.instance.checkCurrentScene(ConstantVals.LONGINSCENENAME)) return this.node.destroy();
    if (WebSocketUtil.getWebSocketUil().isBackGround) return;
    // Each count stands for an attempt, and a hidden page makes none.
    // oxlint-disable-next-line house/counts-by-clock
    this.timeOutLabel.string = `(${this.cutTime--})`;
    log.info('cutTime:', this.cutTime);
    if (this.cutTime > 0) events.emit(ConstantVals.RECONNECT_RUN, 1);
    else this.giveUp();
  }

  /** A player who has looked away meanwhile learns from the login scene why he is there. */
  private giveUp(): void {
    const { SCENE_LOADED, LONGINSCENENAME } = ConstantVals;
    events.once(SCENE_LOADED + LONGINSCENENAME, () => events.emit(ConstantVals.RECONNECT_RUN, 1));
    this.loginOutEvent();
  }

  private close(): void {
    this.unschedule(this.countDown);
    PopLayerManger.closeView(ViewConstantVals.LOGINNETCUTVIEW);
  }
}
