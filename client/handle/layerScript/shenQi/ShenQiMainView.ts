/*
 * Shows an artifact's figure, name and description when the server's page arrives, and shares that
 * reply through `SQConstanVals.currentSqInfo`. The request comes from the base class; this one
 * adds the listener and a panel of rules.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { ArtifactPage } from './ArtifactPage';
import { SQConstanVals } from './ShenQiConstanvals';

/** The page of an ordinary artifact. `ShenQiRightView` raises it. */
export class ShenQiMainView extends ArtifactPage {
  p_leftSqIconNode = bind(Node);
  p_leftSqName = bind(Sprite);
  p_sqInfoLb = bind(Label);
  p_ruleNode = bind(Node);

  protected readonly pageCommand = CmdCode.SHEN_QI_PAGE;

  override onLoad(): void {
    // Comes first because it clears `currentSqInfo`, which the listener below fills.
    super.onLoad();
    this.listen(this.pageCommand, buildProto.ShenQiPageResp, page => {
      SQConstanVals.currentSqInfo = page;
      this.showArtifact(page.sqId, this.p_leftSqIconNode, this.p_leftSqName);
      this.p_sqInfoLb.string = page.sqDesc;
    });
  }

  onClickRule(): void {
    this.p_ruleNode.active = true;
  }

  onClickCloseRule(): void {
    this.p_ruleNode.active = false;
  }
}
