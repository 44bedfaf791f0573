/*
 * Asks for the gains on the pack named by `dj` and writes them as percentages into the badge's
 * labels. The name is either set by the host before `onLoad` or sent later through
 * `SHENQI_GAINS_EVENT`, and `showGains` takes only replies that bear it. The panel is opened and
 * closed by taps alone.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { isOn } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type ShenQiGainQueryResp } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, type Point } from '@game/engine';
import { firstGainOf } from './ShenQiBonusView';
import { SQConstanVals } from './ShenQiConstanvals';

export const SHENQI_GAINS_EVENT = 'shenqi_gains_event';

declare module '@game/engine' {
  interface GlobalEvents {
    [SHENQI_GAINS_EVENT]: [name: string, remember: boolean];
  }
  interface NamedComponents {
    ShenQiBonusInfoViewV2: ShenQiBonusInfoViewV2;
  }
}

/** A pack's badge, with what artifacts, cannons and wings add to it. */
export class ShenQiBonusInfoViewV2 extends WebsocketComponent {
  p_bonusInfoLbs = bindAll(Label);
  p_panelNode = bind(Node);

  dj = '';
  viewType = 0;

  override onLoad(): void {
    if (!isOn('feature_shenqi')) return void (this.node.active = false);
    this.listen(CmdCode.SHEN_QI_GAIN_QUERY, buildProto.ShenQiGainQueryResp, this.showGains);
    events.on(SHENQI_GAINS_EVENT, this.reqLiBaoGainsByInfo, this);
    if (this.dj) this.reqLiBao(this.dj);
  }

  reqLiBaoGainsByInfo(name: string, remember: boolean): void {
    // Without `remember` the request still goes out, but `dj` stays, so this badge ignores the
    // reply unless that name is the one it already holds.
    if (remember) this.dj = name;
    this.reqLiBao(name);
  }

  reqLiBao(name: string): void {
    this.sendLoginMsg(CmdCode.SHEN_QI_GAIN_QUERY, buildProto.ShenQiGainQueryReq, { name });
  }

  setNodeInfo(position?: Point): void {
    // The host's position wins, then the one configured for `viewType`, then the middle.
    this.node.position = position ?? SQConstanVals.posConfig[this.viewType]?.pos ?? { x: 0, y: 0 };
  }

  setPanelNodePos(position?: Point): void {
    if (position) this.p_panelNode.position = position;
  }

  onClickInfo(): void {
    this.p_panelNode.active = !this.p_panelNode.active;
  }

  onClickHidePanel(): void {
    this.p_panelNode.active = false;
  }

  private showGains({ name, sqGains, cannonGains, wingGains }: ShenQiGainQueryResp): void {
    if (name !== this.dj) return;
    const gains = [sqGains.at(0), cannonGains, wingGains];
    // The labels must lie in the order of `gains`: artifacts, cannons, wings. A gain is a
    // fraction, so 0.125 shows as 13%, and a missing one as 0%.
    this.p_bonusInfoLbs.forEach((label, index) => (label.string = `${Math.round(firstGainOf(gains[index]) * 100)}%`));
  }
}
