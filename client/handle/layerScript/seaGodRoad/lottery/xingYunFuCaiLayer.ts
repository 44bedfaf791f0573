/*
 * Shows the daily draw: how many wishes count today, when it opens, and its awards. A reply fills
 * the labels and the award icons, and the two buttons open the rule from that reply or the list of
 * winners, which fetches its own data.
 */
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { open } from '@game/client/util/shorthands';
import type { HaiShenFuCaiPageResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node, Sprite } from '@game/engine';
import { EventPage } from '../../Activity/kit/EventPage';
import { SeaGodRoadMsgMap, SeaGodSubContentIndex, SeaGodViewConstantVals } from '../SeaGodRoadConstanVals';
import { showRule } from '../SeaGodRoadRule';

const HIGHEST_SHOWN = 99;

/** The daily draw among all who have wished. */
export class xingYunFuCaiLayer extends EventPage<HaiShenFuCaiPageResp> {
  todayCntLab = bind(Label);
  more99Node = bind(Node);
  timeLab = bind(Label);
  descLab = bind(Label);
  midNode = bind(Node);
  override subIndex = SeaGodSubContentIndex.XingYunFuCai;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.XingYunFuCai];

  onClickBtnEvent(_event: ClickEvent, button: 'rule' | 'winners'): void {
    // The button's name comes with the click, and anything other than rule opens the winners.
    if (button === 'rule') showRule(this.data?.playRule);
    else open(SeaGodViewConstantVals.NameListLayer);
  }

  protected initView({ wishCount, openTime, awardTips, awards }: HaiShenFuCaiPageResp): void {
    // The number and the node for larger counts exclude each other: 99 is written out, 100 leaves
    // the label empty and turns the node on.
    this.more99Node.active = wishCount > HIGHEST_SHOWN;
    this.todayCntLab.string = wishCount > HIGHEST_SHOWN ? '' : String(wishCount);
    this.timeLab.string = `开奖时间:${openTime} `;
    this.descLab.string = `${awardTips} `;
    awards.forEach(({ id, count }, index) => {
      // Award 0 goes to icon_0 and so on. An award without a node is skipped and the following
      // ones are still tried.
      const slot = this.midNode.find(`icon_${index}`);
      if (!slot) return;
      slot.active = true;
      void BackpackManager.setSpriteFrameForItemId(this, id, slot.get('sp', Sprite), true);
      slot.get('cntBg/cntLab', Label).string = `${getNumStrToInteger(shownCount({ id, count }))} `;
    });
  }
}
