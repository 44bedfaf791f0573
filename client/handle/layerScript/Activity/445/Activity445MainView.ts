import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type DddzzMainPageRes } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity445Config, Activity445SubMsgMap } from './Activity445Data';

/** The winter festival. */
export class Activity445MainView extends EventHub<DddzzMainPageRes> {
  /** The ground of a tab, and that of the chosen one. */
  bgSps = bindAll(SpriteFrame);
  rps = bind(Node);
  actTime = bind(Label);

  protected redPointKey = Activity445Config.ACT_RP_CODE;
  protected mainPage = { cmdCode: CmdCode.DDDZZ_MAIN_PAGE, resp: buildProto.DddzzMainPageRes };
  protected override msgMap = Activity445SubMsgMap;
  protected override switchTagEventName = Activity445Config.Event.CHANGE_VIEW;
  protected override maskEventName = Activity445Config.Event.SET_MASK;

  clickRuleCb(): void {
    if (this.main) open(Activity445Config.SubView.Rule, this.main.rule);
  }

  protected override switchTagDelegate(chosen: Node): void {
    for (const tag of this.tags.getTagNodes()) tag.get('bg', Sprite).spriteFrame = this.bgSps[Number(tag === chosen)];
  }

  protected initView({ actTimeStr, rp }: DddzzMainPageRes): void {
    this.actTime.string = actTimeStr;
    this.showDots(this.rps.children, rp);
  }
}
