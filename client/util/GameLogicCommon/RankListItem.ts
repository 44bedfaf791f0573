import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { type Award, wasSent } from '@game/common/proto';
import { bind, bindAll, bindOptional, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { BackpackManager } from '../BackpackManager';
import type { RankRecord } from '../Components/rows/records';
import { GameUtil } from '../GameUtil';
import { getNumStrKeepPointTwo } from '../math/amounts';

/** A number, which some views hand over as a text. */
type Figure = number | string;
type Awards = readonly Award[];

interface OwnStanding {
  percentage?: string;
  /** A place beyond it counts as not ranked. */
  rankLength?: number;
  name?: string;
  head?: string;
  award?: Awards;
}

const PLACES_WITH_PICTURE = 3;
const NOT_RANKED = -1;

const scoreText = (score: Figure) => (Number(score) < 10_000 ? `${score}` : getNumStrKeepPointTwo(Number(score)));

function show(node: Node | null | undefined, isShown: boolean): void {
  if (node) node.active = isShown;
}

/** A row of an event's rank list, or the own row below it. Every call draws at once, so a view may touch it up. */
export class RankListItem extends ResourceKeepComponent {
  /** The pictures of the first three places. */
  p_rankIconSpAry = bindAll(SpriteFrame);
  p_rankIcon = bindOptional(Sprite);
  p_rankLb = bind(Label);
  p_head = bindOptional(Sprite);
  p_name = bind(Label);
  p_score = bind(Label);
  p_awardAry = bindAll(Node);
  p_percentageLb = bindOptional(Label);
  p_percentageNode = bindOptional(Node);
  /** The marks "not ranked" and "no award". */
  p_wsbNode = bindOptional(Node);
  p_wjlNode = bindOptional(Node);
  p_nobleLv = bindOptional(Node);
  /** Award counts read "5w" in place of "5万". */
  bW = false;

  /** What `refreshInfo` draws. */
  rank: Figure = 0;
  head = '';
  nickName = '';
  score: Figure = 0;
  award?: Awards;
  private percentage = '';
  private nobleLv?: number;

  /** Without a head the row shows the player's own. Extras that are left out stay as they were. */
  setInfo(
    nickName: string,
    score: Figure,
    rank: Figure,
    head?: string | null,
    award?: Awards,
    { percentage = this.percentage }: Pick<OwnStanding, 'percentage'> = {},
  ): void {
    Object.assign(this, { nickName, score, rank, head: head ?? '', award, percentage });
    this.refreshInfo();
  }

  /** A record without a noble level is a commoner's. */
  setProtoData(record: RankRecord): void {
    const { nickname = '', points = 0, rank, awards } = record;
    this.nobleLv = wasSent(record, 'nobleLv') ? record.nobleLv : undefined;
    this.setInfo(nickname, points, rank, null, awards);
  }

  /** The variants with a 1 are for prefabs without a place picture. */
  setProtoData1(record: RankRecord): void {
    this.setProtoData(record);
    this.noRankIcon();
  }

  setMyProtoData(record: RankRecord): void {
    this.setOwnRecord({ ...record, nobleLv: undefined });
  }

  setMyProtoData1(record: RankRecord): void {
    this.setOwnRecord(record);
    this.noRankIcon();
  }

  setToRank(from: number, to: number): void {
    this.p_rankLb.string = `${from}-${to}`;
  }

  refreshInfo(): void {
    const rank = Number(this.rank);
    const hasPicture = rank <= PLACES_WITH_PICTURE;
    if (hasPicture && this.p_rankIcon) this.p_rankIcon.spriteFrame = this.p_rankIconSpAry[rank - 1] ?? null;
    this.setRankIconAndLb(hasPicture);
    this.p_rankLb.string = `${this.rank}`;
    this.showHead(this.head);
    this.p_name.string = this.nickName;
    this.p_score.string = scoreText(this.score);
    this.showPercentage(this.percentage);
    this.setAwardIndo(this.award);
    // This also hides the mark, which a reused row would keep over the awards of its next player.
    if (this.award) show(this.p_wjlNode, this.award.length === 0);
    this.showNoble();
  }

  /** Draws the player's own standing. What is left out stays as it is drawn. */
  refreshMyInfo(rank: Figure, score: Figure, standing: OwnStanding = {}): void {
    const { rankLength = Infinity, name, head, percentage, award } = standing;
    const isRanked = Number(rank) >= 0 && Number(rank) <= rankLength;
    show(this.p_wsbNode, !isRanked);
    this.p_rankLb.node.active = isRanked;
    this.p_rankLb.string = `${rank}`;
    this.p_score.string = scoreText(score);
    if (name) this.p_name.string = name;
    if (head) this.showHead(head);
    if (percentage !== undefined) this.showPercentage(percentage);
    if (award) this.setAwardIndo(award);
    show(this.p_wjlNode, award?.length === 0);
  }

  setAwardIndo(awards: Awards = []): void {
    this.p_awardAry.forEach((cell, index) => {
      const award = awards.at(index);
      const icon = this.getNodeByNameList(cell, ['icon', 'sp'])?.getComponent(Sprite);
      const count = this.getNodeByNameList(cell, ['count', 'cnt', 'lb'])?.getComponent(Label);
      cell.active = Boolean(award && icon && count);
      if (!award || !icon || !count) return;
      cell.name = `${award.id}`;
      void BackpackManager.setSpriteFrameForItemId(this, award.id, icon, true);
      count.string = awardCountText(award.id, award.count, this.bW);
    });
  }

  /** Where there is no place picture, the first three places show their number too. */
  noRankIcon(): void {
    if (!this.p_rankIcon && this.p_rankLb.string !== `${NOT_RANKED}`) this.p_rankLb.node.active = true;
  }

  setRankIconAndLb(showsPicture: boolean): void {
    show(this.p_rankIcon?.node, showsPicture);
    this.p_rankLb.node.active = !showsPicture;
  }

  getNodeByNameList(node: Node, names: readonly string[]): Node | null {
    return names.map(name => node.child(name)).find(Boolean) ?? null;
  }

  private setOwnRecord(record: RankRecord): void {
    this.setProtoData(record);
    show(this.p_wsbNode, record.rank === NOT_RANKED);
    show(this.p_wjlNode, !this.award?.length);
  }

  private showHead(head: string): void {
    if (this.p_head) GameUtil.newLoadHead(this, this.p_head, head);
  }

  private showPercentage(text: string): void {
    if (this.p_percentageLb) this.p_percentageLb.string = text;
    show(this.p_percentageNode, text !== '');
  }

  private showNoble(): void {
    const icon = this.nobleLv === undefined ? '' : HonourNobleUtil.getNobleInfoByLv(this.nobleLv).icon;
    // This also hides the badge, which a reused row would keep from its last player.
    show(this.p_nobleLv, icon !== '');
    if (icon && this.p_nobleLv) void this.loadSpriteFrame(icon, this.p_nobleLv.getComponent(Sprite));
  }
}
