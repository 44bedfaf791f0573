import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type ShanHaiBaoZangPageResp } from '@game/common/proto';
import { bind, Button, events, Handler, Label, type Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { CreditLadderPage, type Ladder } from '../../../Activity/kit/CreditLadderPage';
import { showRule } from '../../notices';
import {
  ShanHaiConfig,
  ShanHaiItemId,
  ShanHaiNotifyEvent,
  ShanHaiSubContentIndex,
  ShanHaiSubMsgMap,
} from '../../ShanHaiConstanVals';
import { onPackBought } from '../../../Activity/kit/onPackBought';

const { upgradePropPrice, upgradePropDesc } = ShanHaiConfig;
const MILESTONES = [10, 20, 30];

/** The ladder of treasure credit, and the card that opens its paid rewards. */
export class ShanHaiTreasure extends CreditLadderPage<ShanHaiBaoZangPageResp> {
  upgradeTipPrefab = bind(Prefab);
  buyBtnSprite = bind(Sprite);
  buyBtnSpriteFrame = bind(SpriteFrame);
  override subIndex = ShanHaiSubContentIndex.Treasure;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Treasure];

  private upgradeTip?: Node;

  private get upgradePropCode(): string {
    return this.data?.libaoId ?? '';
  }

  private get upgradePropCredit(): number {
    return this.data?.liBaoAward.findLast(({ id }) => id === ShanHaiItemId.Credit)?.count ?? 0;
  }

  override onLoad(): void {
    super.onLoad();
    onPackBought(this, packId => {
      if (packId !== this.upgradePropCode) return;
      this.onClickCloseUpgradeTip();
      this.refresh();
    });
  }

  onClickGetCredit(): void {
    events.emit(ShanHaiNotifyEvent.ShanHaiSwitchToTag, ShanHaiSubContentIndex.TrialTask);
  }

  onClickRule(): void {
    showRule(this.pageData.data.rule);
  }

  onClickUpgrade(): void {
    if (this.pageData.data.isUpgrade) return;
    this.onClickCloseUpgradeTip();
    const tip = (this.upgradeTip = this.upgradeTipPrefab.instantiate());
    const platform = PlatformAPI.instance;
    tip.get('confirmBtn', Button).onClick = Handler.of<ShanHaiTreasure>(this, 'onClickBuyUpgrade');
    for (const name of ['cancelBtn', 'closeBtn'])
      tip.get(name, Button).onClick = Handler.of<ShanHaiTreasure>(this, 'onClickCloseUpgradeTip');
    for (const name of ['priceLayout', 'creditLayout']) platform.minusOneFontSize(tip.get(name));
    const price = platform.conversionMoneyAddMoneyName(upgradePropPrice, this.upgradePropCode);
    tip.get('priceLayout/priceLabel', Label).string = price;
    tip.get('creditLayout/creditLabel', Label).string = `${this.upgradePropCredit}积分`;
    const highlights = MILESTONES.flatMap(level => this.levelDatas[this.getLevelIndex(level)]?.paid[0] ?? []);
    GameUtil.setAwardIconComponent(tip.get('rewardLayout').children, highlights);
    this.node.parent?.parent?.addChild(tip);
  }

  onClickCloseUpgradeTip(): void {
    this.upgradeTip?.destroy();
  }

  onClickBuyUpgrade(): void {
    const cid = this.upgradePropCode;
    GameUtil.buyShop(() => GameUtil.Pay(upgradePropPrice, upgradePropDesc, cid), {
      cid,
      giftCount: PlatformAPI.instance.conversionMoney(upgradePropPrice, cid),
      propCount: 1,
      propName: upgradePropDesc,
      image: SPECIALSHOPICONPATH.haohuajifen,
    });
  }

  protected override initView(data: ShanHaiBaoZangPageResp): void {
    super.initView(data);
    GameUtil.converMoneyImage(data.libaoId, this.buyBtnSprite, this.buyBtnSpriteFrame);
  }

  protected ladderOf(data: ShanHaiBaoZangPageResp): Ladder {
    return {
      rule: data.rules,
      level: data.level,
      credit: data.points,
      creditToNextLevel: data.pointsShift,
      maxLevel: data.points === data.pointsShift,
      isUpgrade: data.hasBoughtLiBao,
      levelDatas: data.levelAwardAndReceiveStatus.map(entry => ({
        level: entry.level,
        freeState: entry.nornalAwardReceiveStatus,
        free: entry.normalAwards[0],
        paidState: entry.specialAwardReceiveStatus,
        paid: entry.specialAwards,
      })),
    };
  }

  protected levelText(level: number): string {
    return `${level}级`;
  }

  protected creditText(credit: number, creditToNextLevel: number): string {
    return `${credit}-${creditToNextLevel}`;
  }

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
