/*
 * Fits the treasure page of the hunt into the common credit ladder and sells the card for its paid
 * rewards. The base class drives the page: it takes the reply as `ladderOf` translates it, and the
 * claims as requests from `claimOf` and `claimAll`. The offer of the card is a separate node that
 * is kept in `upgradeTip`, and a purchase of this page's pack closes it.
 */
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type ShanHaiBaoZangPageResp } from '@game/common/proto';
import { bind, events, type Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { CreditLadderPage, type Ladder } from '../../../Activity/kit/CreditLadderPage';
import { buyCard, type LadderCard, makeCardOffer } from '../../../Activity/kit/ladderCard';
import { levelOf } from '../../../Activity/kit/LadderRows';
import { showRule } from '../../notices';
import {
  ShanHaiConfig,
  ShanHaiItemId,
  ShanHaiNotifyEvent,
  ShanHaiSubContentIndex,
  ShanHaiSubMsgMap,
} from '../../ShanHaiConstanVals';
import { whenBought } from '@game/client/util/Components/buy/whenBought';

const { upgradePropPrice, upgradePropDesc } = ShanHaiConfig;

/** The ladder of treasure credit, and the card that opens its paid rewards. */
export class ShanHaiTreasure extends CreditLadderPage<ShanHaiBaoZangPageResp> {
  upgradeTipPrefab = bind(Prefab);
  buyBtnSprite = bind(Sprite);
  buyBtnSpriteFrame = bind(SpriteFrame);
  override subIndex = ShanHaiSubContentIndex.Treasure;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Treasure];

  private upgradeTip?: Node;

  /**
   * Built anew at each use, so the offer and the purchase both take the pack of the latest page.
   * Before a page has come, the code is empty and the credit 0.
   */
  private get card(): LadderCard {
    const { libaoId = '', liBaoAward = [] } = this.data ?? {};
    // The pack's awards may hold other goods, too; just the last entry of credit counts, and a
    // pack without one gives 0.
    const upgradePropCredit = liBaoAward.findLast(({ id }) => id === ShanHaiItemId.Credit)?.count ?? 0;
    return { upgradePropCode: libaoId, upgradePropPrice, upgradePropDesc, upgradePropCredit };
  }

  override onLoad(): void {
    super.onLoad();
    // Other packs can be bought while this page is open, so the id is compared before the offer is
    // closed.
    whenBought(this, packId => packId === this.data?.libaoId && this.onClickCloseUpgradeTip());
  }

  onClickGetCredit(): void {
    events.emit(ShanHaiNotifyEvent.ShanHaiSwitchToTag, ShanHaiSubContentIndex.TrialTask);
  }

  onClickRule(): void {
    showRule(this.pageData.data.rule);
  }

  onClickUpgrade(): void {
    if (this.pageData.data.isUpgrade) return;
    // Closes an offer that is still open, since `upgradeTip` can hold just one.
    this.onClickCloseUpgradeTip();
    const tip = (this.upgradeTip = makeCardOffer(this, this.card));
    GameUtil.setAwardIconComponent(tip.get('rewardLayout').children, this.rows.highlights);
    // The offer hangs two levels above this node and not below it, so it has to be closed through
    // `upgradeTip`.
    this.node.parent?.parent?.addChild(tip);
  }

  onClickCloseUpgradeTip(): void {
    this.upgradeTip?.destroy();
  }

  onClickBuyUpgrade(): void {
    buyCard(this.card);
  }

  protected override initView(data: ShanHaiBaoZangPageResp): void {
    super.initView(data);
    GameUtil.converMoneyImage(data.libaoId, this.buyBtnSprite, this.buyBtnSpriteFrame);
  }

  /**
   * The reply's names differ from the ladder's. The top level has no flag of its own: it is taken
   * as reached when `points` equals `pointsShift`, so 50 of 100 is still below it.
   */
  protected ladderOf(data: ShanHaiBaoZangPageResp): Ladder {
    return {
      rule: data.rules,
      level: data.level,
      credit: data.points,
      creditToNextLevel: data.pointsShift,
      maxLevel: data.points === data.pointsShift,
      isUpgrade: data.hasBoughtLiBao,
      levelDatas: data.levelAwardAndReceiveStatus.map(levelOf),
    };
  }

  protected levelText(level: number): string {
    return `${level}级`;
  }

  protected creditText(credit: number, creditToNextLevel: number): string {
    return `${credit}-${creditToNextLevel}`;
  }

  /**
   * Claims one reward of one level; the type is 0 for the free row and 1 for the paid one.
   */
  protected claimOf(levelShift: number, isFree: boolean) {
    return request(
      CmdCode.SHAN_HAI_BAO_ZANG_GET_AWARD,
      buildProto.ShanHaiBaoZangGetAwardResp,
      buildProto.ShanHaiBaoZangGetAwardReq,
      { levelShift, type: isFree ? 0 : 1 },
    );
  }

  protected claimAll() {
    return request(CmdCode.SHAN_HAI_BAO_ZANG_GET_ALL_AWARD, buildProto.ShanHaiBaoZangGetAllAwardResp);
  }
}
