/*
 * Builds the hall's right column from the server's list and keeps the activity button's red point
 * in step with it. rebuild retires the previous maker, empties column and panel, resets the shared
 * flags and then starts the loads: parents at the head, single activities in list order, grouped
 * ones in a panel behind one icon. Red point changes and expiries come in later through onRedPoint
 * and onExpired, and both end in lightButton, which works the state out afresh.
 */
import type { RedPointChange } from '@game/client/util/events';
import { ActivityAnimationRightList, ActivityChilderList, ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { LoginServerSideIcon, LoginServerSideIconsResp } from '@game/common/proto';
import { guard, log, type Node, ScrollView } from '@game/engine';
import type { HallPrefabNodes } from '../screen/HallPrefabNodes';
import { isOn } from '@game/client/util/shorthands';
import { hasDuePage } from '../../layerScript/Activity/centre/rows';
import { parentsIn, rememberActivities, standInFor } from './activityLists';
import { HallActIconListScript } from './HallActIconListScript';
import { HallRightActPanelGroupScript } from './HallRightActPanelGroupScript';
import { IconMaker } from './IconMaker';

const GROUP_FOLDER = '/fish/room/act_Icon/groupAct';
const Type = { withoutIcon: 102, privateRoomCard: 215, hammer: 224 };
/**
 * Below 0, the order of the first single activity.
 */
const HEAD_OF_LIST = -1;

/**
 * actGroup is turned into text because channelId is compared as a string.
 */
const isGrouped = ({ actGroup }: LoginServerSideIcon) => `${actGroup}` === ConstantVals.channelId;

/** Builds the right column from the server's list, with a panel for the activities that are grouped. */
export class RightColumn {
  private maker?: IconMaker;
  /**
   * Null until a list with grouped activities arrives; after that the same panel is emptied and
   * filled again.
   */
  private _rightGroupPanelComponent: HallRightActPanelGroupScript | null = null;

  constructor(private readonly screen: HallPrefabNodes) {}

  private get list(): Node {
    return this.screen.rightActListLay.node;
  }

  rebuild(reply: LoginServerSideIconsResp): void {
    const parents = parentsIn(reply);
    const shown = reply.icons.filter(({ type }) => hasIcon(type) && !parents.includes(type));
    this.maker?.retire();
    const maker = (this.maker = new IconMaker(this.screen));
    this.list.destroyAllChildren();
    this._rightGroupPanelComponent?.clearIcon();
    this.showPanel(false);
    // Reset before the loads start; make sets it again once the icon of 224 is there.
    GameUtil.globalDataInfo.QQLOpen = false;
    // The icons just destroyed no longer count, so the button goes dark unless a page of the
    // centre is due.
    this.lightButton();
    rememberActivities(reply);

    const add = (record: LoginServerSideIcon, order: number) =>
      guard(`the icon of activity ${record.type}`, async () => {
        const icon = await this.make(maker, record);
        if (icon) this.list.addChild(icon, order);
      });
    for (const type of parents) add(standInFor(type), HEAD_OF_LIST);
    // forEach hands over the index in the filtered list as the order, so hidden and grouped
    // records leave no gaps.
    shown.filter(record => !isGrouped(record)).forEach(add);
    if (shown.some(isGrouped)) guard('the group of activities', () => this.addGroup(maker, shown.filter(isGrouped)));
  }

  showPanel(isShown: boolean): void {
    const panel = this._rightGroupPanelComponent;
    if (!panel) return;
    // Hiding also reports the dot and renews the position, which depends on where the list stands
    // at that moment.
    panel.node.active = isShown;
    panel.checkRedPoint();
    panel.reSetPosition(this.screen.rightActNode, this.list);
  }

  onRedPoint(change: RedPointChange): void {
    // The panel's icons must take the change before lightButton reads their dots.
    this._rightGroupPanelComponent?.checkRedPoint(change);
    this.lightButton();
  }

  /** The expired icon has gone by now. */
  onExpired(type: number): void {
    // A type that is not open has nothing to take back, so a second call for it ends here.
    if (!GameUtil.getActIsOpen(type)) return;
    GameUtil._activityIconList = GameUtil._activityIconList.filter(icon => icon.type !== type);
    if (type === Type.hammer) GameUtil.globalDataInfo.QQLOpen = false;
    this._rightGroupPanelComponent?.checkRedPoint();
    this.lightButton();
  }

  private icons(): HallActIconListScript[] {
    return [...HallActIconListScript.allIn(this.list), ...(this._rightGroupPanelComponent?.icons ?? [])];
  }

  /** The activity button is lit by the pages of the centre that it opens, and by this column's icons. */
  lightButton(): void {
    this.screen.actRedPointNode.active = hasDuePage() || this.icons().some(({ redPointNode }) => redPointNode.active);
  }

  private async make(maker: IconMaker, record: LoginServerSideIcon): Promise<Node | null> {
    const row = ActivityAnimationRightList[record.type];
    const icon = await (row ? maker.fromPrefab(row.prefabs, record, row.scale) : maker.plain(record));
    if (!icon) return null;
    if (row?.contentSize) icon.setSize(row.contentSize.width, row.contentSize.height);
    // Only ever lights the button. The icon is not in the list yet, so lightButton would miss it,
    // and assigning false would put out a dot that another activity has lit.
    if (GameUtil.getActRedPoint(record.type)) this.screen.actRedPointNode.active = true;
    if (record.type === Type.hammer) GameUtil.globalDataInfo.QQLOpen = true;
    return icon;
  }

  private async addGroup(maker: IconMaker, members: LoginServerSideIcon[]): Promise<void> {
    const panel = await this.panel();
    if (!panel) return;
    // One after the other, since pushNode gives no order and the icons stand as they were added.
    for (const record of members) {
      const icon = await this.make(maker, record);
      if (icon) panel.pushNode(icon);
    }
    // Null as well when a newer list has retired the maker; that list then brings its own group
    // icon.
    const groupIcon = await maker.fromPrefab(`${GROUP_FOLDER}/groupActIcon`);
    if (!groupIcon) return;
    this.list.addChild(groupIcon, HEAD_OF_LIST);
    panel.reSetLayoutSize();
    // Must follow addChild: the dot is reported again here, and the group's icon can hear it only
    // once it is in the column.
    this.showPanel(false);
    this.screen.rightActNode.component(ScrollView).scrollToTop();
  }

  private async panel(): Promise<HallRightActPanelGroupScript | null> {
    const place = { parent: this.screen.rightActNode.parent, sameName: 'keep' } as const;
    const made = await this.screen.spawnScript(`${GROUP_FOLDER}/groupActPanel`, HallRightActPanelGroupScript, place);
    // A panel already held wins over the result of this call, and if there is neither, null ends
    // addGroup.
    return (this._rightGroupPanelComponent ??= made);
  }
}

function hasIcon(type: number): boolean {
  // The switch matters for 215 alone; the other types pass this line whatever it says.
  const isHiddenCard = type === Type.privateRoomCard && !isOn('room_privateroom_btn');
  if (isHiddenCard) log.info('私人房卡隐藏了啊!...');
  return !isHiddenCard && type !== Type.withoutIcon && !ActivityChilderList[type];
}
