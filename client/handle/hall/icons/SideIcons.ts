/*
 * Connects the hall's two columns of activity icons to server replies and client events. The
 * `left` flag of an icon list decides which column is rebuilt from it. A change of red points or
 * an expiry goes first to the icon scripts, then to the left groups and the right column. The
 * constructor builds the columns, but nothing is heard until `load` has run.
 */
import type { ActivityEntrance } from '@game/client/handle/layerScript/Activity/ActivityEntrance';
import type { RedPointChange } from '@game/client/util/events';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { FixIphoneXPos } from '@game/client/util/screen/FixIphoneXPos';
import { buildProto, CmdCode, type LoginServerSideIconsResp } from '@game/common/proto';
import { clock, type EventListener, events } from '@game/engine';
import type { HallPrefabButtons } from '../screen/HallPrefabButtons';
import { askActivityIcons, isOn } from '@game/client/util/shorthands';
import { HallActIconListScript } from './HallActIconListScript';
import { LeftColumn } from './LeftColumn';
import { RightColumn } from './RightColumn';

/** Keeps both columns of activity icons alive: their lists, their panels and their red points. */
export class SideIcons {
  readonly left: LeftColumn;
  private readonly right: RightColumn;
  /**
   * The result of the last search for icons and the frame it was made in; -1 marks it as out of
   * date.
   */
  private found = { inFrame: -1, icons: [] as HallActIconListScript[] };

  constructor(private readonly screen: HallPrefabButtons) {
    this.left = new LeftColumn(screen);
    this.right = new RightColumn(screen);
  }

  load(): void {
    const { screen } = this;
    // The methods are handed over unbound, so `this` is put back at each call.
    const on = <Name extends string>(name: Name, handle: EventListener<Name>) =>
      events.on(name, (...args) => handle.apply(this, args), screen);
    for (const column of [screen.leftActNode, screen.rightActNode]) column.component(FixIphoneXPos).enabled = false;
    screen.leftActNode.active = isOn('feature_roomshortcut_left');
    screen.rightActNode.active = isOn('feature_roomshortcut_right');
    screen.leftActNode.on('scrollBegan', () => screen._leftActIconGroup.hideActGroup(), screen);
    screen.listen(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, buildProto.LoginServerSideIconsResp, list =>
      this.activityIconListResp(list),
    );
    on(ConstantVals.HALLACTICONCLICK, this.leftActIconClick);
    on(ConstantVals.HALL_RIGHT_ACTICON_CLICK, this.hallRightActIconClick);
    on(ConstantVals.CHANGEACTRP, this.onSetActRedPoint);
    on(ConstantVals.SENDACTIVITYRP, () => this.right.lightButton());
    on(ConstantVals.ACTIVITYICON_TIMEDOWN, this.onExpired);
    on(ConstantVals.CONNECTION_LOGINSUCESS, this.notifyConnectionLoginSucess);
  }

  private activityIconListResp(list: LoginServerSideIconsResp): void {
    (list.left ? this.left : this.right).rebuild(list);
    // The rebuilt column may hold other icons than a search earlier in this frame found, so the
    // next event has to search again.
    this.found.inFrame = -1;
  }

  private leftActIconClick({ type }: { type?: number } = {}): void {
    const groups = this.screen._leftActIconGroup;
    // The wanted state is the opposite of the present one, so a second tap on the same type folds
    // its group. Without a type, or with 0, nothing happens.
    if (type) groups.operationActGroupNode(this.screen.leftActListLay.node, !groups.getActGoupAcitve(type), type);
  }

  /** Every tap on an icon comes here, with its type; any but a group's own folds the left panels too. */
  private hallRightActIconClick(isShown: boolean, type = 0): void {
    const groups = this.screen._leftActIconGroup;
    this.right.showPanel(isShown);
    if (!groups.isGroup(type)) groups.hideActGroup();
  }

  /** An icon that was never shown, as behind the list of rooms, doesn't listen yet. So it is told here and below. */
  private onSetActRedPoint(change: RedPointChange): void {
    for (const icon of this.allIcons()) icon.notifyOperationActIconRedPoint(change.type, change.rp);
    this.screen._leftActIconGroup.checkActGroupRedPoint(Number(change.type));
    this.right.onRedPoint(change);
  }

  private onExpired(type: number): void {
    // These entrances are scripts of another kind, which `allIcons` doesn't find. They are looked
    // up by class name, as the class is imported here only as a type.
    const entrances = this.screen.p_specialActivityNode.getComponentsInChildren<ActivityEntrance>('ActivityEntrance');
    for (const icon of [...this.allIcons(), ...entrances]) icon.notifyActIconTimeDown(type);
    this.screen._leftActIconGroup.checkActGroupRedPoint(type);
    this.right.onExpired(type);
  }

  private notifyConnectionLoginSucess(): void {
    const lists = [this.screen.leftActListLay, this.screen.rightActListLay];
    // One child in either column is enough to skip the request; the lists are asked for again only
    // when both are empty.
    if (lists.every(({ node }) => node.children.length === 0)) askActivityIcons();
  }

  /** Looked for once in a frame, since one reply brings the red points of a hundred activities. */
  private allIcons(): HallActIconListScript[] {
    if (this.found.inFrame !== clock.frame)
      this.found = {
        inFrame: clock.frame,
        icons: this.screen.node.getComponentsInChildren(HallActIconListScript),
      };
    // An icon can be destroyed between two calls in the same frame, so the remembered list is
    // filtered at each call.
    return this.found.icons.filter(({ isValid }) => isValid);
  }
}
