/*
 * Hosts the tabs of this view and keeps their red points current. Loading hooks up the followers
 * of ranks and treasure before it asks for the rank dots, and each call of switchTagDelegate asks
 * for them again. The view's mask is hidden first and is shown and hidden through the two mask
 * methods.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, bind, Node } from '@game/engine';
import { ChangeSubMsgMap, ChangeSubViewEnum } from './newSkin/ChangeData';
import { followRanks, followTreasure } from './pageRequests';
import { storedRanks, WanPaoViewConstantVals } from './WanPaoData';

/** A plainer main view of the bow play, with pages of its own. No room opens it. */
export class WanPaoPlayLayer extends ActivityBaseLayerComponent {
  /** The dot of the treasure tab. */
  redPoint = bind(Node);
  dayRedPoint = bind(Node);
  weekRedPoint = bind(Node);

  override defaultTag: number = ChangeSubViewEnum.QIFANG;
  protected override isLoginMsg = false;
  protected override msgMap = ChangeSubMsgMap;

  override onLoad(): void {
    this.hideMask();
    super.onLoad();
    followRanks(this);
    followTreasure(this, isDue => (this.redPoint.active = isDue));
    this.askRankDots();
  }

  clickClose(): void {
    this.onClickClose();
  }

  clickRule(): void {
    open(WanPaoViewConstantVals.RuleLayer);
  }

  showMask(): void {
    this.node.get('mask').active = true;
  }

  hideMask(): void {
    this.node.get('mask').active = false;
  }

  protected override switchTagDelegate(chosen: Node): void {
    // Exactly the chosen tab keeps its open look, which must be active before its clip is played.
    for (const tab of this.tagList.children) tab.get('dl_open').active = tab === chosen;
    chosen.get('dl_open', Animation).play();
    this.askRankDots();
  }

  /**
   * The request carries the rank indexes that the server gave out last, read afresh at each call.
   */
  private askRankDots(): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_PAGE_RP, buildProto.HouYiPageRpInfoReq, storedRanks());
  }
}
