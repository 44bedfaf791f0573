/*
 * Opens the notice, settings and customer-service views, and decides whether the service button
 * shows at all. That decision is made on load and again at each SERVICEOPENHTTPEVENT, because the
 * switches it reads may arrive after the scene is up.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, events, Node } from '@game/engine';

/** The notice, customer-service and settings buttons of the login scene. */
export class LoginTopLayerView extends ResourceKeepComponent {
  serviceBtn = bind(Node);

  override onLoad(): void {
    events.on(ConstantVals.SERVICEOPENHTTPEVENT, this.serviceBtnOpenEvent, this);
    this.serviceBtnOpenEvent();
  }

  serviceBtnOpenEvent(): void {
    const switches = GameUtil.globalDataInfo.serviceOpenHttpStr;
    // Until the switches arrive, the button counts as offered. After that only the string '1'
    // keeps it, so a number 1 would hide it, and a true getIsQzone hides it in either case.
    const isOffered = !switches || switches.service_btn_control.kefu_rukou === '1';
    this.serviceBtn.active = isOffered && !MySdk.ins.getIsQzone();
  }

  noticeClick(): void {
    void PopLayerManger.popView(ViewConstantVals.NOTICEVIEW, { notice: true, isLogin: true });
  }

  settingClick(): void {
    void PopLayerManger.popView(ViewConstantVals.SETTINGVIEW);
  }

  customServiceClick(): void {
    if (PlatformAPI.instance.weChatTrue()) MySdk.ins.wxService();
    else void PopLayerManger.popView(ViewConstantVals.CUSTOMSERVICEVIEW);
  }
}
