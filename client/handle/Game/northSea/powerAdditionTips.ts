/*
 * Fills a popup from the data it was opened with, showing one of two panels. If both `buy` and
 * `power` are given, `buy` wins; with neither, no panel is switched on here. Both button handlers
 * close the popup through `onClick`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Node } from '@game/engine';

/** Tells what a high combat power grants: an early start of the limited sale, or more bullets in the arena. */
export class powerAdditionTips extends WebsocketComponent {
  buy = bind(Node);
  power = bind(Node);
  buyTips = bind(Label);
  powerTips = bind(Label);
  powerCount = bind(Label);

  override onLoad(): void {
    const { buy, power } = PopDataLayer.of(this, Views.NORTHSEAMONSTER_POWERTIPS).data;
    if (buy) {
      this.buy.active = true;
      // The sign of `beforeSeconds` doesn't matter, and the text wants minutes: -600 gives 10.
      this.buyTips.string = `由于您的战力超过${buy.needPower},可以提前${Math.abs(buy.beforeSeconds) / 60}分钟开启限量抢购`;
    } else if (power) {
      this.power.active = true;
      this.powerTips.string = `由于您的战力超过${power.power},本场比赛可额外获得:`;
      this.powerCount.string = `x${power.addBullet}`;
    }
  }

  onClick(): void {
    PopDataLayer.of(this).close();
  }

  powerClick(): void {
    this.onClick();
  }

  buyClick(): void {
    // The sale is opened first, then this popup is closed.
    open(Views.TIMELIMITSALE);
    this.onClick();
  }
}
