/*
 * Ranks the hunters and shows how long it is until the week is settled. The base page gets the
 * rows and the player's own entry from rowsOf and ownOf, and showRow adds the colours of the first
 * place. The player's points leave through SEASON_ACT_SCOREUPDATE, which the room's panel listens
 * to.
 */
import { RankPage } from '@game/client/handle/layerScript/Activity/kit/RankPage';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { conveTimeToZh } from '@game/client/util/pure/durations';
import type { ActRankItem, ActRankPage } from '@game/common/proto';
import { bind, events, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { MeChaSubMsgMap, MeChaSubViewEnum } from './MeChaData';

const [FIRST_INK, INK] = ['#AD3500', '#004CAA'];

/** The week's best hunters. The player's own points are passed on to the room's panel. */
export class MeChaRank extends RankPage<ActRankPage, ActRankItem> {
  rankList = bind(List);
  myRank = bind(Node);
  actTime = bind(Label);
  firstBg = bind(SpriteFrame);
  normalBg = bind(SpriteFrame);

  protected page = MeChaSubMsgMap[MeChaSubViewEnum.ZZPH];
  protected override isLoginMsg = false;

  /**
   * Writes the text once; it doesn't count down by itself.
   */
  set ActTime(seconds: number) {
    const { day_str, hour_str, min_str } = conveTimeToZh(seconds);
    this.actTime.string = `${day_str}天${hour_str}小时${min_str}分后结算`;
  }

  protected override get list() {
    return this.rankList;
  }

  protected get ownLine() {
    return this.myRank;
  }

  protected rowsOf(data: ActRankPage) {
    return data.rankList;
  }

  protected ownOf(data: ActRankPage) {
    return data.myRank;
  }

  protected override initView(data: ActRankPage): void {
    super.initView(data);
    this.ActTime = data.remainSeconds;
    // Without an entry of his own nothing is sent, and the panel keeps the number it has.
    if (data.myRank) events.emit(ConstantVals.SEASON_ACT_SCOREUPDATE, data.myRank.points);
  }

  protected override showRow(row: Node, record: ActRankItem, index: number): void {
    super.showRow(row, record, index);
    // Both cases are set, so a row that is filled again for another index doesn't keep the look of
    // the first.
    row.component(Sprite).spriteFrame = index === 0 ? this.firstBg : this.normalBg;
    for (const name of ['nick', 'score']) row.get(name).color = index === 0 ? FIRST_INK : INK;
  }
}
