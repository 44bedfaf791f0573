/*
 * Picks the platform class for the host that the game runs in. An ordered table pairs each class
 * with a condition on the device or on the globals, and the search through it ends at the first
 * condition that holds. The result is a class, not an instance, so creating it is left to the
 * caller.
 */
import type { Device, Host } from '@game/engine';
import type { HostSdk } from '@game/client/sdk/HostSdk';
import type { BasePlatform } from './BasePlatform/BasePlatform';
import { H5Platform } from './NQ/H5/H5Platform';
import { IphoneWebPlatform } from './NQ/H5/IphoneWebPlatform';
import { MtPlatform } from './NQ/H5/MtPlatform';
import { SixRoomH5Platform } from './NQ/H5/SixRoomH5Platform';
import { BaiDuPlatform } from './NQ/MiniGame/BaiDuPlatform';
import { HuaWeiPlatform } from './NQ/MiniGame/HuaWeiPlatform';
import { OppoPlatform } from './NQ/MiniGame/OppoPlatform';
import { NativePlatform } from './NQ/Native/NativePlatform';
import { PCPlatform } from './NQ/Native/PCPlatform';
import { WeChatAndroid } from './NQ/WeChat/WeChatAndroid';
import { WeChatIos } from './NQ/WeChat/WeChatIos';
import { TPBasePlatform } from './TP/TPBasePlatform';

type Environment = Pick<Host, 'device' | 'globals'>;
type PlatformClass = new () => BasePlatform;

/** The first rule that holds wins. */
const RULES: [PlatformClass, (environment: Environment) => unknown][] = [
  [TPBasePlatform, ({ globals }) => (globals.MySdk as Partial<HostSdk> | undefined)?.getServerType?.() === 'C'],
  [MtPlatform, ({ globals }) => globals.mt],
  [WeChatIos, ({ device }) => device.shell === 'wechat' && device.os === 'ios'],
  [WeChatAndroid, ({ device }) => device.shell === 'wechat'],
  [BaiDuPlatform, ({ device }) => device.shell === 'baidu'],
  [PCPlatform, ({ device }) => device.native && device.os === 'windows'],
  [OppoPlatform, ({ device }) => device.shell === 'oppo'],
  [HuaWeiPlatform, ({ device }) => device.shell === 'huawei'],
  [SixRoomH5Platform, ({ globals }) => globals.SIXROOMH5],
  [IphoneWebPlatform, ({ device }) => isSmallIphonePage(device)],
  [NativePlatform, ({ device }) => device.native],
];

/**
 * In the order of the rules. `H5Platform` is not among them, since it is the fallback and has no
 * rule.
 */
export const PLATFORM_CLASSES = RULES.map(([platformClass]) => platformClass);

/**
 * A wechat shell on ios meets both WeChat rules and gets `WeChatIos`, which stands first. For the
 * same reason `PCPlatform` must stay above `NativePlatform`, which takes whatever is native.
 */
export function choosePlatform(environment: Environment): PlatformClass {
  return RULES.find(([, holds]) => holds(environment))?.[0] ?? H5Platform;
}

function isSmallIphonePage({ native, shell, userAgent, screen }: Device): boolean {
  const isIphonePage = !native && shell === 'mobileBrowser' && userAgent.includes('iPhone');
  // Both sides must match exactly: an iPhone page of 390 by 844 meets no rule here and ends at
  // `H5Platform`.
  return isIphonePage && screen.width === 375 && screen.height === 667;
}
