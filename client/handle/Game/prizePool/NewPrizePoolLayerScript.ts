/*
 * Shows what the player owns against what the selected stage costs, and passes that stage with its
 * prizes on to the draw's view. Opening asks the server for the pool's state; showPool stores the
 * reply, takes the stages from the button layer and selects a tab. Selecting a tab in turn fills
 * the prizes and bars from those stored amounts, so the amounts have to be set before onClickItem
 * runs. The draw, whether tapped or called by the guide, opens the next view and closes this one.
 */
import { amountText } from '@game/client/util/amountText';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { layers } from '@game/client/handle/Game/layers';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type JuBaoPenStage, type JuBaoPenUserInfo } from '@game/common/proto';
import { bind, bindAll, Button, events, Label, log, Node, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { amountOf, type DrawData, PoolGuide, type Prize, prizesOf } from './prizes';

function fillBar(bar: ProgressBar, own: number, needed: number, text = `${own} / ${needed}`): void {
  // The comparison comes first so that a cost of 0 gives a full bar instead of a division by zero,
  // and a surplus stays at 1. With 60 of 500 the bar stands at 0.12.
  bar.progress = own >= needed ? 1 : own / needed;
  bar.node.get('lab', Label).string = text;
}

/** The prize pool's view: a tab for each stage with its prizes and what it asks for, and the way to the draw. */
export class NewPrizePoolLayerScript extends WebsocketComponent {
  topBtnArr = bindAll(Button);
  itemNodeArr = bindAll(Node);
  sjlqCntLab = bind(Label);
  diamondPro = bind(ProgressBar);
  fishPro = bind(ProgressBar);
  integralPro = bind(ProgressBar);
  beishuLab = bind(Label);
  drawBtn = bind(Button);
  /** Stands in for the draw button on a stage that is met, but lower than the one to draw. */
  drawTipNode = bind(Sprite);
  drawTipSpFArr = bindAll(SpriteFrame);
  exchangeBtn = bind(Button);

  /** Of the highest stage that can be drawn. */
  private _openIndex = 0;
  private _itemData: JuBaoPenStage[] = [];
  private _probDesc = '';
  private _selfGreenDiaCnt = 0;
  private _selfFishCount = 0;
  private _selfScore = 0;
  /** The number and the prizes of the selected tab's stage. */
  private _currStage = -1;
  private _dataInfo: Prize[] = [];
  private _bGuideDraw = false;

  override onLoad(): void {
    // The opener's data may be missing or negative: NaN falls through to 0, and -1 is raised to 0,
    // so the first tab is the fallback until the server names a stage.
    this._openIndex = Math.max(0, Math.trunc(Number(PopDataLayer.of(this, ViewConstantVals.PRIZEPOOL).data)) || 0);
    events.on(ConstantVals.UPDATEUSERINFO, this.showCrystals, this);
    this.showCrystals();
    this.exchangeBtn.node.active = GameUtil.getLQShopOpen();
    events.on(ConstantVals.PRIZEPOOLDRAWAWARD, this.onModuleGuideDraw, this);
    // A draw that was made elsewhere has spent what this view shows.
    this.listen(CmdCode.JU_BAO_PEN_RAFFLE, null, this.onClickClose);
    this.listen(CmdCode.JU_BAO_PEN_INFO, buildProto.JuBaoPenUserInfo, this.showPool);
  }

  override start(): void {
    LoginManger.onDealModuleGuide(PoolGuide.open);
    // The reply isn't used here; the listener set in onLoad draws it, as it does any later pool
    // info.
    void this.askGameData(CmdCode.JU_BAO_PEN_INFO, buildProto.JuBaoPenUserInfo);
  }

  onClickItem(_event: unknown, index: number | string): void {
    // The index may come as a string, hence the conversions. With no stage at that place, as
    // before the pool's data has come, the selection stays as it was.
    const stage = this._itemData.at(Number(index));
    if (!stage) return;
    this._currStage = stage.stage;
    this._dataInfo = prizesOf(stage.awards);
    this.topBtnArr.forEach((tab, place) => (tab.interactable = place !== Number(index)));
    this.showPrizes();
    fillBar(this.diamondPro, this._selfGreenDiaCnt, stage.greenDiamondCost);
    fillBar(this.fishPro, this._selfFishCount, stage.needFishCount);
    this.showPoints(stage.valueCost);
    this.beishuLab.string = String(stage.needFishMultiple);

    // A stage that is met but isn't the one to draw swaps the button for the tip. An unmet stage
    // keeps its button, greyed out. With _openIndex 1 and both lower stages met, tab 0 shows the
    // tip and tab 1 a live button.
    const isPassed = this.isMet(stage) && Number(index) !== this._openIndex;
    this.drawBtn.node.active = !isPassed;
    this.drawBtn.interactable = this.isMet(stage);
    this.drawTipNode.node.active = isPassed;
    this.drawTipNode.spriteFrame = this.drawTipSpFArr[this._openIndex];
  }

  onClickDraw(): void {
    // Looked up by stage number, not by tab index, because _currStage holds the number. While it
    // is still -1 nothing matches and no draw opens.
    const chosen = this._itemData.find(({ stage }) => stage === this._currStage);
    if (!chosen) return;
    const data: DrawData = { dataInfo: this._dataInfo, stage: chosen.stage, bGuide: this._bGuideDraw };
    void PopLayerManger.popView(ViewConstantVals.PRIZEPOOLAWARD, data);
    this.onClickClose();
  }

  onClickExchange(): void {
    void PopLayerManger.popView(ViewConstantVals.GIFTLAYER, { type: 'lq' });
    this.onClickClose();
  }

  onClickIntegralFishMap(): void {
    void PopLayerManger.popView(ViewConstantVals.FISHMAP, { bSpecial: true });
  }

  onClickLotteryProbability(): void {
    void PopLayerManger.popView(ViewConstantVals.LOTTERYPROBABILITY, this._probDesc);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private showCrystals(): void {
    this.sjlqCntLab.string = MathUtil.addComma(GameUtil.userInfo.Spar);
  }

  /**
   * Reaching a cost exactly is enough. This one test decides both the draw button and the tabs'
   * red points, so the two agree.
   */
  private isMet({ greenDiamondCost, valueCost, needFishCount }: JuBaoPenStage): boolean {
    return (
      this._selfGreenDiaCnt >= greenDiamondCost && this._selfScore >= valueCost && this._selfFishCount >= needFishCount
    );
  }

  private showPool(own: JuBaoPenUserInfo): void {
    this._selfGreenDiaCnt = GameUtil.userInfo.greenDiamond = own.greenDiamond;
    this._selfFishCount = own.fishCount;
    this._selfScore = own.value;
    // The last listed stage is taken as the highest. Stage numbers start at 1 and tabs at 0, so
    // stage 2 opens tab 1. An empty list leaves the index from before.
    const highest = own.hightLightStages.at(-1);
    if (highest) this._openIndex = highest - 1;
    // Filled ahead of the early returns, so the points show even without the button layer's data.
    // Selecting a tab below replaces maxValue with that stage's own cost.
    this.showPoints(own.maxValue);
    const buttons = layers.buttons();
    if (!buttons) return log.warn('error gamebuttonlayer null');
    if (!buttons.prizePoolData) return log.warn('error gamebuttonlayer prizepooldata null');

    this._itemData = buttons.prizePoolData.items;
    this._probDesc = buttons.prizePoolData.probDesc;
    this.topBtnArr.forEach(({ node }, index) => {
      node.active = index < this._itemData.length;
      // The check of node.active has to come first: a tab beyond the last stage has no item for
      // isMet to read.
      node.get('red_point').active = node.active && this.isMet(this._itemData[index]);
    });
    // Keeps the player's tab when fresh info arrives. On the first reply _currStage is -1, nothing
    // is found, and the stage to draw is selected.
    const chosen = this._itemData.findIndex(({ stage }) => stage === this._currStage);
    this.onClickItem(null, chosen < 0 ? this._openIndex : chosen);
  }

  private showPrizes(): void {
    this.itemNodeArr.forEach((slot, index) => {
      const prize = this._dataInfo.at(index);
      slot.active = prize !== undefined;
      if (prize) slot.component(PropSlot).show(prize.id, `x${amountOf(prize)}`);
    });
  }

  private showPoints(needed: number): void {
    const texts = [this._selfScore, needed].map(points => amountText(points, true));
    fillBar(this.integralPro, this._selfScore, needed, texts.join('/'));
  }

  private onModuleGuideDraw(): void {
    // Set before the draw opens, since onClickDraw copies the flag into the data of the next view.
    this._bGuideDraw = true;
    this.onClickDraw();
  }
}
