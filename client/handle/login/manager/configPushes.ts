import { isInRoom } from '@game/client/util/shorthands';
import { assets, events, guard, log, Prefab, SpriteFrame } from '@game/engine';
import { Declarations } from '@game/common/Declarations';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode, type ClientConfigItem, type SystemConfigResp } from '@game/common/proto';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { currentSkin } from '@game/client/util/hallSkin';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { push, type Push } from './push';

/** What the server configures. */
export const configPushes: Push[] = [
  push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, ({ config }) =>
    config.forEach(applyEntry),
  ),
  push(CmdCode.GET_SYSTEM_CONFIG, buildProto.SystemConfigResp, loadSystemConfigs),
  push(CmdCode.GAME_SERVER_PUSH_FISH_CONFIG, buildProto.GameServerFishTypeInfo, ({ configs }) => {
    for (const { fishType, lockPriority } of configs) GameUtil.fishLockSort.set(fishType, lockPriority);
  }),
  push(
    CmdCode.AISHEN_FISH_RATE,
    buildProto.PushCupidInfoResp,
    ({ rate }) => (GameUtil.globalDataInfo.AiShenRate = rate),
  ),
];

/** Keys that do more than being stored. */
const EFFECTS = new Map<string, (value: string) => void>([
  ['user_buy_month_card', addMonthCardProps],
  [ConstantVals.NEWYEARSKINSWITCHNAME, preloadHall],
  ['weChat_iosPayA', switchWeChatPay],
  ['giftShoppingKey', () => events.emit(ConstantVals.HALLSHOWBOTTOMBTN)],
  ['numeric_bigger', addPropMultipliers],
]);

/** What takes in each system configuration. A feature lists its own by name in a `systemConfigs.ts`. */
const LOADERS = Declarations.of(
  'system configuration',
  import.meta.glob<Record<string, (config: never) => void>>('/client/**/systemConfigs.ts', {
    import: 'systemConfigs',
    eager: true,
  }),
);
/** A configuration under a name that nobody has declared is read as this one. */
const WING_MALL = 'cannon_wing_mall_config';

function applyEntry({ key, value }: ClientConfigItem): void {
  GameUtil.setValForKey(key, value);
  // One malformed value must not cost the entries behind it.
  guard(`the configuration "${key}"`, () => EFFECTS.get(key)?.(value));
}

function loadSystemConfigs({ itemList }: SystemConfigResp): void {
  for (const { configName, configJson } of itemList) {
    const config = parseJson<never>(configJson);
    if (!config) return log.error('系统配置解析失败:', configName);
    (LOADERS.find(configName) ?? LOADERS.find(WING_MALL))?.(config);
  }
}

function addMonthCardProps(value: string): void {
  if (isInRoom()) return;
  for (const [id, count] of Object.entries<number>(JSON.parse(value))) {
    BackpackManager.addBackPackCountAndRefresh(Number(id), Number(count));
  }
}

function addPropMultipliers(value: string): void {
  for (const [id, multiplier] of Object.entries<number>(JSON.parse(value).itemBigger ?? {})) {
    PropmultManager.addPropMult(Number(id), Number(multiplier));
  }
}

function switchWeChatPay(value: string): void {
  if (!value || !GameUtil.bWXApp()) return;
  const switches: { isOpen?: boolean; isOpenService?: boolean } | undefined = JSON.parse(value)[ConstantVals.version];
  if (!switches) return;
  GameUtil.globalDataInfo.weChatGameIosPayIsClose = !switches.isOpen;
  GameUtil.globalDataInfo.weChatGameIosPayServiceIsClose = !switches.isOpenService;
}

/** Nobody holds what is loaded here: the hall takes it, and lets it go when it ends. */
function preloadHall(): void {
  // The configuration also comes when a lost line is back.
  if (isInRoom()) return;
  const platform = PlatformAPI.instance;
  if (!platform.hasNewYearSkin()) return void assets.load(platform.getHallMiddlePrefabPath(), Prefab);
  if (platform.isReleaseCache()) return;
  const { screen, middle, background } = currentSkin();
  for (const path of [screen, middle]) void assets.load(path, Prefab);
  if (background) void assets.load(background, SpriteFrame);
}
