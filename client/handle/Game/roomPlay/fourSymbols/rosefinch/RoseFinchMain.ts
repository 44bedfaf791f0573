/*
 * Shows the window with its three pages and a rule text that can be folded away. `msgMap` gives
 * the base class the command and the reply type of a page; the messenger's page is marked as local
 * instead.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { markedBeans } from '@game/common/markedBeans';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { THUNDER_MOST_SCORE } from '@game/common/data/roseFinch';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Node, RichText } from '@game/engine';
import { RoseFinchConstanVals, RoseFinchSubContentIndex as Page } from './RoseFinchConstanVals';

const RULES = [
  '1、玩家捕获朱雀掉落火羽,火羽可合成朱雀神雷。',
  '2、玩家捕获老虎、狮子、犀牛、野猪四位圣兽使者,有几率掉落元素,元素合成丹药可获得幸运豆奖励。',
  `3、使用朱雀神雷,可获得最高${markedBeans(THUNDER_MOST_SCORE)}幸运豆。`,
  '4、使用朱雀神雷有几率上榜,单炸奖励越高,越容易上榜,炸的越多,排名越高。',
  '5、青龙闹海和天命玄鸟房间的元素可以互通,退出房间不会清空元素。',
  '6、神雷榜为每日榜单,每日24时通过邮件发放奖励。',
];

/** The rose finch's window: the weapon storage, the messengers' elixirs and the thunder's rank. */
export class RoseFinchMain extends ActivityBaseLayerComponent {
  p_ruleNode = bind(Node);
  richText = bind(RichText);

  protected override isLoginMsg = false;
  protected override msgMap = {
    [Page.WeaponStorage]: { cmdCode: CmdCode.ZHU_QUE_WU_KU_PAGE, resp: buildProto.ZhuQueWuKuResp },
    [Page.Messenger]: { cmdCode: LOCAL_PAGE },
    [Page.Rank]: { cmdCode: CmdCode.ZHU_QUE_RANK_PAGE, resp: buildProto.ZhuQueShenLeiBangResp },
  };

  set RuleText(text: string) {
    this.richText.string = text;
  }

  override onLoad(): void {
    // The opener may name the first page, as the room's treasure button does with Messenger;
    // without data the inherited default stays. It has to be `??` and not `||`, because
    // WeaponStorage is 0 and would otherwise count as no choice.
    this.defaultTag = PopDataLayer.of(this, RoseFinchConstanVals.MainLayer).data ?? this.defaultTag;
    super.onLoad();
    this.RuleText = `<color=#943810>${RULES.join('<br/>')}</color>`;
  }

  ruleClick(): void {
    this.p_ruleNode.active = !this.p_ruleNode.active;
  }
}
