import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, bindAll, Label } from '@game/engine';

/** Announces an event's boss, with the times at which it comes next. */
export abstract class ShowTimesTips extends WebsocketComponent {
  override start(): void {
    // A shot takes the tips away and is fired all the same, so this is no button.
    const ground = this.node.get('dismiss');
    ground.swallowsTouches = false;
    ground.on('touchEnd', this.onClick, this);
    this.node.get('banner', Animation).play();
  }

  onClick(): void {
    PopDataLayer.of(this).close();
  }

  protected fill(labels: Label[], { dayShowTimes }: { dayShowTimes: string[] }): void {
    labels.forEach((label, i) => (label.string = dayShowTimes[i] || label.string));
  }
}

export class NeZhaTips extends ShowTimesTips {
  p_lbAry = bindAll(Label);

  override async onLoad(): Promise<void> {
    this.fill(this.p_lbAry, await this.fetchLoginData(CmdCode.NE_ZHA_MAIN_PAGE, buildProto.NeZhaMainPageResp));
  }
}

export class NianShouTips extends ShowTimesTips {
  timeArray = bindAll(Label);

  override async onLoad(): Promise<void> {
    this.fill(
      this.timeArray,
      await this.fetchLoginData(CmdCode.ZHUI_JI_ZHAN_MAIN_PAGE, buildProto.ZhuiJiZhanMainPageResp),
    );
  }
}
