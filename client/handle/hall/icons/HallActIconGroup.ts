/*
 * Manages the icon groups in the hall's left column. On load each group id is tied to a panel, and
 * later calls reach the panel through that id. Member icons are placed in the panel, while the
 * group's own icon stands in the list and carries the id as its node name, by which the panel
 * finds its place beside it. Calls with an unknown group id leave the panels' contents alone.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, type Layout, Node } from '@game/engine';
import { GameUtil } from '@game/client/util/GameUtil';
import { HallActIconListScript } from './HallActIconListScript';
import { LeftGiftExpandListScript } from './LeftGiftExpandListScript';

const GROUP_ICON = 'fish/room/act_Icon/prefabs/tehuilibao';
const FIRST_PAY_ICON = '/fish/firstRecharge/actIconPre/act_icon';
const PANEL_X = 75;
const MEMBER_SCALE = 0.95;

/** The groups of the left column: their icons, and the panels that these unfold. */
export class HallActIconGroup extends ResourceKeepComponent {
  p_leftGiftExpandNode = bind(Node);
  p_freeIconExpandNode = bind(Node);

  private readonly panels = new Map<number, LeftGiftExpandListScript>();

  /**
   * The group ids must be in globalDataInfo before this runs, because they become the keys of the
   * map.
   */
  override onLoad(): void {
    const { czlb, freeIcon } = GameUtil.globalDataInfo.groupActId;
    this.addPanel(czlb, this.p_leftGiftExpandNode);
    this.addPanel(freeIcon, this.p_freeIconExpandNode);
    // Lifts the gift panel above siblings with a lower zIndex.
    this.p_leftGiftExpandNode.zIndex = 1;
    events.on(ConstantVals.CHECKCZLBRP, this.checkActGroupRedPoint, this);
  }

  isGroup(type: number): boolean {
    return this.panels.has(type);
  }

  getActGoupAcitve(groupId: number): boolean {
    return this.panels.get(groupId)?.node.active ?? false;
  }

  hideActGroup(): void {
    for (const panel of this.panels.values()) {
      panel.click();
      panel.checkRedPoint();
    }
  }

  /** Shows a group's panel beside its icon in the list, and hides the others. */
  operationActGroupNode(list: Node, isShown: boolean, groupId: number): void {
    // Everything is closed first, so hiding a group needs no more than this, and two panels are
    // never left open side by side.
    this.hideActGroup();
    const panel = this.panels.get(groupId)?.node;
    if (!panel || !isShown) return;
    // Falls back to the first icon if the group has none of its own, and to the list's own height
    // if it is empty. With the list at 100 and the icon at -40, the panel goes to 75, 60.
    const icon = list.child(`${groupId}`) ?? list.children.at(0);
    panel.setPosition(PANEL_X, list.y + (icon?.y ?? 0));
    panel.active = true;
  }

  /**
   * Without a given y the icon keeps its own height.
   */
  addIconToLeftGroupExpand(icon: Node, order: number, groupId: number, y = icon.y): void {
    icon.scale = MEMBER_SCALE;
    icon.y = y;
    this.panels.get(groupId)?.addIcon(icon, order);
  }

  clearIcon(groupId: number): void {
    this.panels.get(groupId)?.clearIcon();
  }

  checkActGroupRedPoint(type: number): void {
    const { leftGiftGroupList, leftFreeCoinList, groupActId } = GameUtil.globalDataInfo;
    // Two separate checks, so a type that is in both lists refreshes both groups.
    if (leftGiftGroupList.has(type)) this.checkActGroupRedPointByGrupType(groupActId.czlb);
    if (leftFreeCoinList.has(type)) this.checkActGroupRedPointByGrupType(groupActId.freeIcon);
  }

  checkActGroupRedPointByGrupType(groupId: number): void {
    this.panels.get(groupId)?.checkRedPoint();
  }

  async createGroupIcon(groupId: number, { layout, isFirstPay }: { layout: Layout; isFirstPay: boolean }) {
    // With a first-pay icon the group gets 0 and thus sorts after it, since that icon has -1;
    // otherwise the group takes -1 itself.
    await this.createIcon(GROUP_ICON, groupId, layout, isFirstPay ? 0 : -1);
    // Has to wait for the icon, so that the check finds it in place.
    this.checkActGroupRedPointByGrupType(groupId);
  }

  async createFirstIcon(type: number, layout: Layout): Promise<void> {
    await this.createIcon(FIRST_PAY_ICON, type, layout, -1);
  }

  /**
   * The type as node name lets operationActGroupNode find the icon again, and keeping an icon of
   * the same name avoids duplicates.
   */
  private createIcon(path: string, type: number, { node: parent }: Layout, zIndex: number): Promise<unknown> {
    return this.spawnScript(path, HallActIconListScript, {
      parent,
      zIndex,
      name: `${type}`,
      sameName: 'keep',
      setup: icon => icon.showActivity({ type }),
    });
  }

  private addPanel(groupId: number, node: Node): void {
    // The script gets the id as text, while the map is keyed by the number.
    this.panels.set(groupId, Object.assign(node.component(LeftGiftExpandListScript), { groupId: `${groupId}` }));
  }
}
