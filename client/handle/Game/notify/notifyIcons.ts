/*
 * Defines the notification icons as a table of name, picture, feature switch and tap action, and
 * handles the red packets that wait to be opened. The packets sit in one shared list: the packet
 * icon takes from its front, an unopened one returns to its end, and the icon stays while any are
 * left.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import type { GameServerRedPackInfoResp } from '@game/common/proto';
import { events } from '@game/engine';

export interface NotifyIcon {
  name: string;
  image: string;
  /** The feature switch that allows it. */
  feature?: string;
  open(): unknown;
  /** Asked after a tap; without it the icon goes. */
  stays?(): boolean;
}

/**
 * This has to be the stored array itself, since the functions below change it in place.
 */
export const waitingRedPacks = () => GameUtil.globalDataInfo.getRedPackData();

export function dropRedPack(bagId: number): void {
  const waiting = waitingRedPacks();
  const place = waiting.findIndex(({ id }) => id === bagId);
  // Without this check an unknown id would give splice a -1, and the last packet would go instead.
  if (place < 0) return;
  waiting.splice(place, 1);
  events.emit(ConstantVals.NOTIFY_GAME_REDPACK_CHANGE_NUM, 1);
}

export function openOldestRedPack(): void {
  // The packet leaves the list before its view opens, so another tap gets the next one.
  const packet = waitingRedPacks().shift();
  if (packet) void openRedPack(packet);
}

/** A packet that the player leaves unopened waits behind the others until it expires. */
export async function openRedPack(packet: GameServerRedPackInfoResp): Promise<void> {
  const waiting = waitingRedPacks();
  // A truthy answer from the view means that the packet is dealt with and needn't go back.
  if (await PopLayerManger.popView(ViewConstantVals.GETREDPACK, packet)) return;
  waiting.push(packet);
  events.emit(ConstantVals.NOTIFY_GAME_REDPACK_CHANGE_NUM);
}

/**
 * Wrapped in a function so that the view opens on the tap and not while the table is being built.
 */
const opens = (view: ViewDescriptor) => () => PopLayerManger.popView(view);
const always = () => true;

/** The icons, in the order in which the bar shows them. */
export const _icon_patch: readonly NotifyIcon[] = [
  {
    name: ConstantVals.GAME_NOTIFY_ICON_CHAT,
    image: 'fish/gameNotify/icon_duihua',
    open: () => events.emit(ConstantVals.GAME_CHAT_SHOW_VIEW),
  },
  {
    name: ConstantVals.GAME_NOTIFY_ICON_READPACK,
    image: 'fish/gameNotify/zxhb_icon',
    open: openOldestRedPack,
    // The tap has already taken its packet out: with one waiting the icon goes, with two it stays.
    stays: () => waitingRedPacks().length > 0,
  },
  {
    name: ConstantVals.GAME_NOTIFY_ICON_GIFTSHOP,
    image: 'fish/gameNotify/gamenotify_giftShop',
    feature: 'game_notify_exchange',
    open: opens(ViewConstantVals.GAMEGIFTSHOPVIEW),
    stays: always,
  },
  {
    name: ConstantVals.GAME_NOTIFY_ICON_LIMIT,
    image: 'fish/gameNotify/gamenotify-icon-q',
    feature: 'game_notify_limitsatch',
    open: opens(ViewConstantVals.TIMELIMITSALE),
    stays: always,
  },
  {
    name: ConstantVals.GAME_NOTIFY_ICON_ARENA,
    image: 'fish/gameNotify/gamenotify-icon-jjc',
    feature: 'game_notify_arena',
    open: () => GameUtil.openArenaView(),
    stays: always,
  },
  {
    name: ConstantVals.GAME_NOTIFY_ICON_MALL,
    image: 'fish/gameNotify/gamenotify-icon-mail',
    feature: 'game_notify_icons',
    open: opens(ViewConstantVals.MAIL),
  },
  {
    name: ConstantVals.GAME_NOTIFY_ICON_TASK,
    image: 'fish/gameNotify/gamenotify-icon-task',
    feature: 'game_notify_icons',
    open: opens(ViewConstantVals.TASK),
  },
];

export const notifyIconNamed = (name: string) => _icon_patch.find(icon => icon.name === name);
