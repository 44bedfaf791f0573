import { rememberActivities } from '@game/client/handle/hall/icons/activityLists';
import { ActivityIconItemScript } from '@game/client/handle/layerScript/Activity/ActivityIconItemScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { LoginServerSideIcon, LoginServerSideIconsResp } from '@game/common/proto';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { act, Button, type Node } from '@game/engine';
import type { GameButtonLayer } from '../GameButtonLayer';
import { planIcon, type Slot } from './iconPlans';
import { makeIcon } from './makeIcon';

/** The list's greatest width. While it is closed, it lies that far to the left. */
export const LIST_WIDTH = 415;
const SLIDE_IN = act.moveTo(0.25, { x: 0, y: 0 });
const SLIDE_OUT = act.sequence(
  act.moveTo(0.25, { x: -LIST_WIDTH, y: 0 }),
  act.call(list => (list.active = false)),
);

/** The icons of the running activities, their red points, and the list that slides out from the activity button. */
export class ActivityList {
  /** Some icon in the list has a red point. */
  _actRedPointStatus = false;
  isOpen = false;

  /** What the last build made. A rebuild leaves all else alone: fixed buttons, placeholders, the seasons' entrances. */
  private icons: { node: Node; type: number }[] = [];

  constructor(private readonly layer: GameButtonLayer) {}

  load(): void {
    const { layer } = this;
    layer.hear(ConstantVals.GAME_ACTIVITY_LISTVIEW_HIDE, list => this.notifyActivityListViewHide(list));
    layer.hear(ConstantVals.GAMEACTIVITYEVENT, request => this.onRefreshActivityList(request?.refresh));
    layer.hear(ConstantVals.CHANGEACTRP, () => this.onSetActRedPoint());
    layer.hear(ConstantVals.NOTIFY_REDPOINTREFRESH, () => this.lightButton());
    layer.hear(ConstantVals.CLOSEAISHENLV, type => this.setAct403Icon(type));
    layer.hear(ConstantVals.ACTIVITYICON_TIMEDOWN, type => this.retire(type));
    layer.activityItemLay.node.on('sizeChanged', () => this.fitToIcons(), layer);
    GameUtil.globalDataInfo.bShowGameActivityList = false;
  }

  start(): void {
    this.activityIconInfoResp();
  }

  toggle(): void {
    const button = this.layer.activiytBtnRedPointNode.parent?.getComponent(Button);
    if (button) void GameUtil.onDealBtnStatus(button, 1000);
    this.activeVisible(!this.isOpen);
  }

  setActRP(isShown: boolean): void {
    this.layer.activiytBtnRedPointNode.active = isShown;
  }

  /** Builds the icons afresh from the two lists that the hall keeps. */
  activityIconInfoResp(): void {
    const { layer } = this;
    if (!GameUtil.getFeatureShow('game_notify_icons')) layer.everyDayTask.node.active = false;
    for (const { node } of this.icons) node.destroy();
    this.icons = [];
    layer.leftColumn.destroyTeHuiLibaoChilder();
    for (const [order, activity] of this.listed.entries()) void this.addIcon(activity, order);
  }

  /**
   * Takes one side's list, whichever feature has asked for it. Something may be sold out, or offered to this player.
   */
  takeList(list: LoginServerSideIconsResp): void {
    const typesListed = () => this.listed.map(({ type }) => type).join();
    const before = typesListed();
    rememberActivities(list);
    if (typesListed() !== before) this.activityIconInfoResp();
  }

  private get listed(): LoginServerSideIcon[] {
    return [...GameUtil.globalDataInfo.leftActShowInGame, ...GameUtil._activityIconList];
  }

  private async addIcon(activity: LoginServerSideIcon, order: number): Promise<void> {
    const { layer, icons } = this;
    const plan = planIcon(activity);
    const icon = plan && (await makeIcon(layer, activity.type, plan));
    if (!icon) return;
    if (!layer.isValid || icons !== this.icons) return icon.destroy();
    icons.push({ node: icon, type: activity.type });
    icon.name = `act_${activity.type}`;
    this.place(icon, 'slot' in plan ? plan.slot : 'list', order);
    this.onSetActRedPoint();
  }

  /** The order is the icon's z-order, so the list doesn't depend on which load ends first. */
  private place(icon: Node, slot: Slot, order: number): void {
    const { layer } = this;
    if (slot === 'offers') return layer.leftColumn.addTeHuiLibaoNode(icon);
    const parents = { list: layer.activityItemLay.node, specialRow: layer._act403Node, offersNode: layer._347GiftNode };
    parents[slot].addChild(icon, order);
  }

  private onSetActRedPoint(): void {
    for (const { node, type } of this.icons)
      if (node.isValid) node.getComponent(ActivityIconItemScript)?.setRedPoint(GameUtil.getActRedPoint(type));
    this.lightButton();
  }

  /** Lights the activity button for whatever stands in the list, which may never have been unfolded. */
  private lightButton(): void {
    const inList = this.icons.filter(({ node }) => node.isValid && node.parent === this.layer.activityItemLay.node);
    // A large entrance shows the point that the manager knows.
    this._actRedPointStatus = inList.some(({ node, type }) =>
      node.getComponent(ActivityIconItemScript)
        ? GameUtil.getActRedPoint(type)
        : RedPointManager.getRedPointByKey(`ACT_${type}`),
    );
    this.setActRP(this._actRedPointStatus || this.layer.online.getOnileAwardRedPointStatus());
  }

  /** Icons go by themselves, but not those of a list that was never unfolded: they haven't loaded, and hear nothing. */
  private retire(type: number): void {
    for (const { node } of this.icons) if (node.getComponent(ActivityIconItemScript)?.type === type) node.destroy();
  }

  private setAct403Icon(type: number): void {
    for (const icon of this.layer._act403Node.children) if (icon.name === `act_${type}`) icon.destroy();
  }

  private notifyActivityListViewHide({ visible }: { visible: boolean }): void {
    this.activeVisible(visible);
  }

  private onRefreshActivityList(fromStart?: boolean): void {
    if (fromStart) this.layer.activityScrollView.scrollToLeft();
    this.activeVisible(true);
  }

  private activeVisible(isOpen: boolean): void {
    const { node: list } = this.layer.activityScrollView;
    this.isOpen = GameUtil.globalDataInfo.bShowGameActivityList = isOpen;
    list.active ||= isOpen;
    this.layer.activityItemLay.updateLayout();
    this.fitToIcons();
    list.stopAllActions();
    list.run(isOpen ? SLIDE_IN : SLIDE_OUT);
  }

  /** A short list covers no more of the sea than its icons do. */
  private fitToIcons(): void {
    const { activityScrollView, activityItemLay } = this.layer;
    activityScrollView.node.width = Math.min(LIST_WIDTH, activityItemLay.node.width);
  }
}
