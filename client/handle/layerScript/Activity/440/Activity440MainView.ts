/*
 * Frames the festival: the fields name the main page to ask for, the pages behind the tabs and the
 * events by which those pages change tab or set the mask. When the main page arrives, initView
 * writes the period and hands the red dot list to showDots.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type CmMainPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity440Config, Activity440SubMsgMap } from './Activity440Data';

/** The stream-side festival. */
export class Activity440MainView extends EventHub<CmMainPage> {
  rps = bind(Node);
  actTime = bind(Label);
  selectSp = bind(SpriteFrame);

  protected redPointKey = Activity440Config.ACT_RP_CODE;
  protected mainPage = { cmdCode: CmdCode.SMSH_MAIN_PAGE, resp: buildProto.CmMainPage };
  protected override msgMap = Activity440SubMsgMap;
  protected override switchTagEventName = Activity440Config.Event.CHANGE_VIEW;
  protected override maskEventName = Activity440Config.Event.SET_MASK;

  clickRuleCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Before the main page has arrived, the rule view opens with an empty text.
    open(Activity440Config.SubView.Rule, this.main?.rule ?? '');
  }

  protected override switchTagDelegate(chosen: Node): void {
    // Visits every tag, so the one chosen before loses its frame.
    for (const tag of this.tags.getTagNodes())
      tag.get('bg', Sprite).spriteFrame = tag === chosen ? this.selectSp : null;
  }

  protected initView({ actTime, rpList }: CmMainPage): void {
    this.actTime.string = `活动时间:${actTime}`;
    this.showDots(this.rps.children, rpList);
  }
}
