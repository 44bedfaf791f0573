/*
 * Adds an offer to the real-name form: a price, a cannon or wing to try, and the counts of the
 * props. The offer lives in the global data, so start can show one that is already known, and the
 * answer to askForOffer fills the same labels later. Until there is one, setAwardInfo changes
 * nothing. Faults appear as passing tips and not beside the fields.
 */
import { awardCountText } from '@game/client/util/amountText';
import { loadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import { isInHall } from '@game/client/util/shorthands';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type RealNameAward } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { type InputFault, RealNameForm } from './RealNameForm';

const FAULTS: Record<InputFault, string> = {
  noName: '姓名不能为空',
  noNumber: '身份证号码不能为空',
  badNumber: '身份证号码错误',
};

/** The real-name view that shows what verifying brings: its worth, a piece of equipment to try, and the props. */
export class RealNameLayerScript2023 extends RealNameForm {
  p_priceLb = bind(Label);
  p_awardNode = bind(Node);
  p_loadCannon = bind(loadCannon);
  p_wingTipsLb = bind(Label);
  /** Takes the equipment's place where there is none. */
  p_giftNode = bind(Node);

  override onLoad(): void {
    super.onLoad();
    // An offer is requested only in the hall and only while none is stored; later openings reuse
    // the stored one.
    if (!GameUtil.globalDataInfo._realNameAlertResp1 && isInHall()) this.askForOffer();
  }

  override start(): void {
    this.setAwardInfo();
  }

  override onDestroy(): void {
    // Reset when the view goes and not when the answer comes, so a request without an answer
    // doesn't leave the flag set.
    GameUtil.globalDataInfo._realNameAlertSpecialQuery = false;
  }

  protected showFault(fault: InputFault | null): void {
    if (fault) void ResourceLoadUtil.openTips({ str: FAULTS[fault] });
  }

  private askForOffer(): void {
    // Registered before the request is sent, so the answer can't arrive unheard.
    this.listen(CmdCode.REALNAME_ALERT, buildProto.RealNameAlertResp, alert => {
      ResourceLoadUtil.closeLoadLayer();
      ResourceLoadUtil.closeResLoadLayer();
      GameUtil.globalDataInfo._realNameAlertResp1 = alert;
      this.setAwardInfo();
    });
    GameUtil.globalDataInfo._realNameAlertSpecialQuery = true;
    this.sendLoginMsg(CmdCode.REALNAME_ALERT);
  }

  private setAwardInfo(): void {
    const alert = GameUtil.globalDataInfo._realNameAlertResp1;
    if (!alert) return;
    this.p_priceLb.string = `${alert.price}元`;
    if (alert.showEq) this.showEquipment(alert.showEq);
    // The offer carries two lists: one for the login scene and one for everywhere else.
    this.showAwards(GameUtil.getIsLoginScene() ? alert.awardShow : alert.authAwards);
  }

  private showEquipment(id: string): void {
    // An id such as 'CB32' counts as a wing; one without 'CB' is loaded as a cannon.
    const isWing = id.includes('CB');
    this.p_giftNode.active = false;
    this.p_wingTipsLb.string = isWing ? '体验限定翅膀' : '体验限定炮台';
    if (isWing) this.p_loadCannon.loadWing(GameUtil.subWingId(id));
    else void this.p_loadCannon.loadCannon(GameUtil.subCannonId(id), 1, false);
  }

  /**
   * The first entry stands for the equipment and is skipped. An id that is missing or 0 gives way
   * to the icon, while -1 is kept as an id.
   */
  private showAwards([_equipment, ...entries]: RealNameAward[]): void {
    const awards = entries.map(({ id, icon, count }) => ({ id: id || icon, count }));
    const cells = this.p_awardNode.children;
    if (!GameUtil.getIsLoginScene()) return GameUtil.setAwardIconComponent(cells, awards);
    // Before the login there is no catalogue to look the props up in.
    for (const [index, { id, count }] of awards.slice(0, cells.length).entries()) {
      const cell = cells[index].component(AwardIconComponent);
      cell.setIconCustomIdCount(BackpackManager.getIconPath(`${id}`), awardCountText(id, count));
    }
  }
}
