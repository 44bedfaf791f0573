/*
 * Fills two tables under tabs, one of levels and one of VIP levels, which share three heading
 * labels. The tab's index picks the table; `showTable` then swaps the lists and the headings
 * together. The row methods read the same arrays whose lengths set the lists' item counts, so a
 * row's index is also its index in the data.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { EXPERIENCE_PER_MINUTE } from '@game/common/data/vip';
import { Label, List, Node, bind } from '@game/engine';
import { LevelAndVipScript } from './LevelAndVipScript';
import { VipDailyGiftViewConstantVals } from '../vipDailyGift/VipDailyGiftViewConstantVals';

/**
 * The most levels that still turn on the `type1` node: 65 rows get `type1`, 66 get `type2`.
 */
const LONGEST_SHORT_TABLE = 65;

/** What each level takes, and how much faster a VIP gets there. */
export class LevelIntLayerScript extends ResourceKeepComponent {
  p_tagList = bind(TagList);
  title1 = bind(Label);
  title2 = bind(Label);
  title3 = bind(Label);
  levelScroll = bind(List);
  vipScroll = bind(List);

  override onLoad(): void {
    this.p_tagList.setTagSelectEvent((_, index) => (index === 0 ? this.onClickLevelInt() : this.onClickVipInt()));
  }

  override start(): void {
    const { length } = GameUtil.getLevelArray();
    this.levelScroll.numItems = length;
    this.node.get(length > LONGEST_SHORT_TABLE ? 'type2' : 'type1').active = true;
  }

  onClickLevelInt(): void {
    this.showTable(this.levelScroll, ['等级', '所需经验', '称号']);
  }

  onClickVipInt(): void {
    this.showTable(this.vipScroll, ['VIP等级', '每分钟获得经验', '提高比例']);
    this.vipScroll.numItems = EXPERIENCE_PER_MINUTE.length;
  }

  listCallA(row: Node, index: number): void {
    const { level, xp, title } = GameUtil.getLevelArray()[index];
    row.component(LevelAndVipScript).show([level, xp, title]);
  }

  listCallB(row: Node, vip: number): void {
    const gain = EXPERIENCE_PER_MINUTE[vip];
    // VIP 0 is the base and has no rate to show. For the others the gain doubles as the multiple,
    // which holds while VIP 0 earns 1 a minute: a gain of 3 reads "3" and "3倍".
    row.component(LevelAndVipScript).show([`VIP ${vip}`, gain, vip === 0 ? '-' : `${gain}倍`]);
  }

  onClickGoShop(): void {
    open(VipDailyGiftViewConstantVals.MAIN);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.LEVELANDVIPINT);
  }

  private showTable(shown: List, headings: string[]): void {
    // Both lists are set on each call, so whichever was open before, one stays active.
    for (const list of [this.levelScroll, this.vipScroll]) list.node.active = list === shown;
    [this.title1.string, this.title2.string, this.title3.string] = headings;
  }
}
