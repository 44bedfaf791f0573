import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { type CmTxzLevel } from '@game/common/proto';
import { bind, bindOptional, Label, Node, ProgressBar } from '@game/engine';
import type { PassTipsData } from './ActivityBattlePassTips';
import { PassPage, totalsOf } from './PassPage';

/** A pass with one paid line, which a price button on the page sells. */
export abstract class OneLinePassPage<Data extends { libaoId: number }> extends PassPage<Data> {
  p_scoreLb = bind(Label);
  p_progressBar = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_buyBtn = bind(Node);
  /** The preview. */
  p_rightItemNode = bindOptional(Node);
  p_lockNode = bindOptional(Node);

  /** What the purchase's confirmation shows. */
  protected abstract readonly picture: string;
  /** Opened by the price button, which else buys at once. */
  protected tipsView?: ViewDescriptor<PassTipsData>;
  protected override previewsLastLevel = false;

  override onLoad(): void {
    super.onLoad();
    whenBought(this, () => this.tipsView && closeViews(this.tipsView));
  }

  protected get parts() {
    return {
      level: this.p_scoreLb,
      bar: this.p_progressBar,
      barText: this.p_progressLb,
      preview: this.p_rightItemNode ?? undefined,
      locks: this.p_lockNode ? [this.p_lockNode] : [],
    };
  }

  /** The free award keeps its cell, also where a level has none. */
  protected override cellsOf({ lb0awards: [free], lb0state, lb1awards, lb1state }: CmTxzLevel) {
    return [free && { award: free, state: lb0state }, ...lb1awards.map(award => ({ award, state: lb1state }))];
  }

  protected override initView(data: Data): void {
    super.initView(data);
    const { tipsView, picture } = this;
    const tips = { dj: data.libaoId, awardInfo: totalsOf(this.rows.flatMap(level => level.lb1awards)), icon: picture };
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, String(data.libaoId), {
      currentBuyCnt: Number(this.passOf(data).lb1State > 0),
      maxBuyCnt: 1,
      img: picture,
      call: tipsView && (() => open(tipsView, tips)),
    });
  }
}
