/*
 * Replaces the hall's left column whenever a new list comes from the server. rebuild empties the
 * column and both groups at once, then starts each icon without waiting for the one before, so the
 * order number that travels with a record decides its place, not the moment its picture arrives. A
 * record ends as a top left entrance, a month card, a common or animated icon in the column, or an
 * offer inside the gift group.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { ActivityAnimationLeftList, ActivityAtLeftTop, ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { LoginServerSideIcon, LoginServerSideIconsResp } from '@game/common/proto';
import { Button, guard, host, type Node } from '@game/engine';
import { askWeb, entriesWith } from '../askWeb';
import type { HallPrefabButtons } from '../screen/HallPrefabButtons';
import { isOn, open } from '@game/client/util/shorthands';
import { rememberActivities } from './activityLists';
import { IconMaker } from './IconMaker';
import { addTopLeftEntrance } from './topLeftEntrance';

const Type = { monthCard: 110, novice: 247, firstPay: 346, follow: 500 };
const FOLLOW_ICON = '/fish/activity/500/guanzhuyouli';
const FIRST_PAY_TYPES = [Type.firstPay, 351];

export const findActByType = (type: number, { icons }: LoginServerSideIconsResp): boolean =>
  icons.some(icon => icon.type === type);

/** When a listed activity is of no use to this player, or on this host. */
const IS_LEFT_OUT: Partial<Record<number, (list: LoginServerSideIconsResp) => boolean>> = {
  // True means left out: 218 gives way while 247 is in the same list.
  218: list => findActByType(Type.novice, list),
  220: () => GameUtil.bWXApp() || host.device.native,
  221: () => GameUtil.userInfo.mobilePhone !== '',
  234: () => MySdk.ins.getIsQzone() && MySdk.ins.getAccountFix() !== 'QQIOS',
  242: () => host.device.native,
};

/** Builds the left column from the server's list: adverts first, then the offers and the groups, then the activities. */
export class LeftColumn {
  private maker?: IconMaker;

  constructor(private readonly screen: HallPrefabButtons) {}

  rebuild(list: LoginServerSideIconsResp): void {
    const { _leftActIconGroup: groups, leftActListLay: layout } = this.screen;
    const { czlb, freeIcon } = GameUtil.globalDataInfo.groupActId;
    // Taken from the whole list, since the loop below skips both types. A list with only 351
    // counts too, and its icon is still made as 346.
    const isFirstPay = FIRST_PAY_TYPES.some(type => findActByType(type, list));
    // Must come before the new maker: pictures still loading for the old list then yield null and
    // cannot land in the new column.
    this.maker?.retire();
    // Kept in a local as well, so that the loads started here stay tied to this list when a later
    // rebuild replaces the field.
    const maker = (this.maker = new IconMaker(this.screen));
    layout.node.destroyAllChildren();
    groups.clearIcon(czlb);
    groups.clearIcon(freeIcon);
    rememberActivities(list);
    list.icons.forEach((record, index) => {
      if (FIRST_PAY_TYPES.includes(record.type) || IS_LEFT_OUT[record.type]?.(list)) return;
      // Orders start at 1, behind the adverts, whose orders are negative. Skipped records merely
      // leave gaps.
      guard(`the icon of activity ${record.type}`, () => this.addIcon(maker, record, index + 1));
    });
    if (isFirstPay && isOn('game_notify_limitsatch')) void groups.createFirstIcon(Type.firstPay, layout);
    void groups.createGroupIcon(czlb, { layout, isFirstPay });
    void this.queryAdIcon(maker);
  }

  /** Unless the column has a node of that name already. */
  leftActNodeAddChild(icon: Node | null, order: number): void {
    // Checked when the icon is ready, not when its load starts, because two records of one type
    // can be loading together. The later one is destroyed, as nothing else holds it.
    const list = this.screen.leftActListLay.node;
    if (icon && list.child(icon.name)) icon.destroy();
    else if (icon) list.addChild(icon, order);
  }

  private async addIcon(maker: IconMaker, record: LoginServerSideIcon, order: number): Promise<void> {
    const { type } = record;
    const [entrance, animated] = [ActivityAtLeftTop[type], ActivityAnimationLeftList[type]];
    if (entrance) return addTopLeftEntrance(this.screen, record, entrance);
    if (type === Type.monthCard) return this.addMonthCard(maker, order);
    if (type === Type.follow) this.leftActNodeAddChild(await maker.fromPrefab(FOLLOW_ICON), order);
    const icon = await (animated ? maker.fromPrefab(animated.icon, record, animated.scale) : maker.plain(record));
    const { leftGiftGroupList, groupActId } = GameUtil.globalDataInfo;
    // A missing icon goes this way too, and leftActNodeAddChild ignores null.
    if (!icon || !leftGiftGroupList.has(type)) return this.leftActNodeAddChild(icon, order);
    this.screen._leftActIconGroup.addIconToLeftGroupExpand(icon, order, groupActId.czlb, animated?.posYInHall);
  }

  private async addMonthCard(maker: IconMaker, order: number): Promise<void> {
    const icon = await maker.fromPrefab('/fish/activity/110/flk');
    // Without an icon the empty object leaves node undefined, and the lines below do nothing.
    const { node } = icon?.get('btnNode').getOrAddComponent(Button) ?? {};
    node?.on('click', () => open(ViewConstantVals.MONTHCARD), this.screen);
    this.leftActNodeAddChild(icon, order);
  }

  /** The icons of other games, fetched once in a session. */
  private async queryAdIcon(maker: IconMaker): Promise<void> {
    const state = GameUtil.globalDataInfo;
    // A failed or empty reply leaves this empty, so the next rebuild asks again.
    if (state.adIconInfo.length === 0) {
      const reply = await askWeb('GameSpread/getLists', {
        uid: GameUtil.userInfo.dwUserID,
        spreadid: ConstantVals.channelId,
      });
      if (reply?.code === 0) state.adIconInfo = entriesWith(reply.data, 'game_icon_url', 'game_name', 'game_url');
    }
    await this.addAdIcon(maker);
  }

  private async addAdIcon(maker: IconMaker): Promise<void> {
    const adverts = GameUtil.globalDataInfo.adIconInfo;
    for (const [index, advert] of adverts.entries()) {
      const icon = await maker.advert(advert);
      // Three adverts get -3, -2 and -1, which keeps their order and puts them ahead of the
      // activities. They bypass leftActNodeAddChild because they all keep the prefab's name, and
      // its check would let just one of them in.
      if (icon) this.screen.leftActListLay.node.addChild(icon, index - adverts.length);
    }
  }
}
