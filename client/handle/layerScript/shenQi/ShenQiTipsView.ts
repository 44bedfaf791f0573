import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, bindAll, Component, Label, Node } from '@game/engine';
import { SQConstanVals } from './ShenQiConstanvals';
import { StarRow } from './StarRow';

export interface UpgradeResult {
  /** One of `tipsTypeList`. */
  type: number;
  star?: number;
  lastLv?: number;
  currentLv?: number;
}

/** Announces an artifact's new star, its new level, or its activation. */
export class ShenQiTipsView extends Component {
  stars = bind(StarRow);
  /** The page of stars and that of levels. */
  p_showNode = bindAll(Node);
  p_levelLbAry = bindAll(Label);
  /** The titles of an activation and of a star. */
  p_hhcgTitle = bindAll(Node);

  override onLoad(): void {
    const { type, star = 0, lastLv, currentLv } = PopDataLayer.of(this, ViewConstantVals.SHENQITIPSVIEW).data;
    const { strengthen, activeSucess, upStars } = SQConstanVals.tipsTypeList;
    this.p_showNode[0].active = type !== strengthen;
    this.p_showNode[1].active = type === strengthen;
    this.p_hhcgTitle[0].active = type === activeSucess;
    this.p_hhcgTitle[1].active = type === upStars;
    this.stars.show(star);
    [lastLv, currentLv].forEach((level, index) => (this.p_levelLbAry[index].string = `${level ?? ''}`));
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
