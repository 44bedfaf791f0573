/*
 * Fills the pop-up of war awards and rules, and switches between its two pages. BossWarRuleView
 * sends the one query, and BossWarAwardItemView, which sends none, listens for the same reply. The
 * reply's ranked awards become prop cells in layouts, while its tips and rules become label texts.
 * BossWarAwardView touches none of that data and only changes which page is seen.
 */
import { awardCountText } from '@game/client/util/amountText';
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type BossWarRankAward, buildProto, CmdCode, type LabourUnionBossAwardsResp } from '@game/common/proto';
import { bind, bindAll, Label, Layout, Node, Prefab } from '@game/engine';

const RANK_GROUPS = 4;

/** The pop-up with the war's awards and its rules. Both pages are always loaded, and one reply fills both. */
export class BossWarAwardView extends ResourceKeepComponent {
  p_awardToggle = bind(Node);
  p_ruleToggle = bind(Node);
  p_awardNode = bind(Node);
  p_ruleNode = bind(Node);

  /**
   * The page name comes with the click, and a value other than 'award' shows the rules.
   */
  toogleClick(_event: unknown, page: string): void {
    this.visibleNode(page === 'award');
  }

  visibleNode(showsAwards: boolean): void {
    this.setNodeHide(this.p_awardToggle, this.p_awardNode, !showsAwards);
    this.setNodeHide(this.p_ruleToggle, this.p_ruleNode, showsAwards);
  }

  /** A page that can't be seen still takes touches, so it also goes behind the other. */
  setNodeHide(toggle: Node, page: Node, isHidden: boolean): void {
    toggle.get('checkmark').active = !isHidden;
    page.opacity = isHidden ? 0 : 255;
    page.zIndex = isHidden ? 0 : 1;
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}

export class BossWarAwardItemView extends WebsocketComponent {
  /** One for each award of the first place. */
  lay_1nd_list = bindAll(Layout);
  /** The second place, the third, and all after them. */
  lay_rank_list = bindAll(Layout);
  lay_ext = bind(Layout);
  pre_item = bind(Prefab);
  lb_ext_name = bind(Label);
  p_ruleTips = bind(Label);

  override onLoad(): void {
    // Heard once, because addCell only appends: a second reply would put a second set of cells
    // beside the first.
    this.once(CmdCode.LABOUR_UNION_BOSS_QUERY_AWARD, buildProto.LabourUnionBossAwardsResp, this.reciveBossQueryAward);
  }

  reciveBossQueryAward({ rankAwards, killerExtAwards, awardTips }: LabourUnionBossAwardsResp): void {
    for (const group of rankAwards.slice(0, RANK_GROUPS)) this.setAwardData(group);
    for (const { id, count } of killerExtAwards) {
      // The count is written into the label's text, and the cell itself gets 0.
      this.addCell(this.lay_ext, id, 0);
      this.lb_ext_name.string = `${BackpackManager.getPropNameForId(id)} × ${awardCountText(id, count)}`;
    }
    this.p_ruleTips.string = awardTips;
  }

  setAwardData({ rank, awards }: BossWarRankAward): void {
    const [second, third, band] = this.lay_rank_list;
    GameUtil.propSortByQuality(awards).forEach(({ id, count }, place) => {
      // First place spreads its sorted awards over separate layouts, one by index, and an award
      // beyond the last layout is dropped. The other places stack all their awards in one layout:
      // three awards of rank '2' become three cells in second. A rank other than '1', '2' or '3'
      // falls to band.
      const layout = rank === '1' ? this.lay_1nd_list.at(place) : rank === '2' ? second : rank === '3' ? third : band;
      if (layout) this.addCell(layout, id, count);
    });
  }

  private addCell({ node }: Layout, id: number, count: number): void {
    node.addChild(this.pre_item.instantiate()).component(PropFrameScript).onSetProp(id, count);
  }
}

export class BossWarRuleView extends WebsocketComponent {
  p_ruleLabel = bind(Label);

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_BOSS_QUERY_AWARD, buildProto.LabourUnionBossAwardsResp, this.reciveBossQueryAward);
    // Sent after the listener is in place, so that the reply can't be missed.
    this.sendLoginMsg(CmdCode.LABOUR_UNION_BOSS_QUERY_AWARD);
  }

  reciveBossQueryAward({ playRules: [rules = ''] }: LabourUnionBossAwardsResp): void {
    // Removes the opening div with exactly this font colour, and the closing ones. A div with
    // another colour would stay visible in the text. An empty playRules gives an empty label.
    this.p_ruleLabel.string = rules.replace(/<div fontcolor=#FFEFC8>|<*\/div>/g, '');
  }
}
