import { timeOfText } from '@game/common/days';
import { host, log } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { LocalDataManager } from '../LocalDataManager';
import { serverNow } from '../math/serverTime';
import { BackpackItemInfo } from '../records/BackpackItemInfo';
import { propCatalogue } from '../records/propCatalogue';
import { gameState, type LevelRow } from './gameState';

type ChatLimitKey = `${string}_${'levelLimit' | 'vipLimit'}`;

const PROP_KEY = /^i_+\d+$/;
/** Where local storage keeps when the new-year skin ends. */
const NEW_YEAR_END = 'NEW_YEAR_END';

function parseList<Row>(text: string): Row[] {
  const rows: unknown = JSON.parse(text);
  if (!Array.isArray(rows)) throw new TypeError('A list was expected');
  return rows;
}

function parseRecord(text: string): Record<string, unknown> {
  const record: unknown = JSON.parse(text);
  if (typeof record !== 'object' || !record || Array.isArray(record)) throw new TypeError('A record was expected');
  return { ...record };
}

function storeAsText(key: string, value: unknown): void {
  gameState.kvMap.set(key, typeof value === 'string' ? value : JSON.stringify(value));
}

/** Entries that are taken apart when they arrive, and not kept under their own key. */
const READERS = new Map<string, (text: string) => void>(
  Object.entries({
    'flags.csv'(text: string) {
      for (const { key, value } of parseList<{ key: string; value: unknown }>(text)) storeAsText(key, value);
    },
    'chat.csv'(text: string) {
      for (const row of parseList<{ channel: string; levelLimit: number; vipLimit: number }>(text)) {
        gameState.kvMap.set(`${row.channel}_levelLimit`, row.levelLimit).set(`${row.channel}_vipLimit`, row.vipLimit);
      }
    },
    'xp.csv'(text: string) {
      if (text) gameState.levelArray = parseList<LevelRow>(text);
    },
    fishZIndex(text: string) {
      const entries = Object.entries(text ? parseRecord(text) : {});
      gameState.globalDataInfo.fishZIndex = Object.fromEntries(entries.map(([kind, z]) => [kind, Number(z)]));
    },
    rightOutFish(text: string) {
      if (text) gameState.globalDataInfo.rightOutFish = new Set(text.split(',').map(kind => parseInt(kind, 10)));
    },
  }),
);

function takeEntry(key: string, text: string): void {
  if (PROP_KEY.test(key)) {
    const prop = BackpackItemInfo.fromConfig(parseRecord(text));
    propCatalogue.set(prop.nID, prop);
  }
  const isForThisBuild = key === `${ConstantVals.version}_${ConstantVals.channelId}`;
  const reader = READERS.get(key);
  if (isForThisBuild) for (const [name, value] of Object.entries(parseRecord(text))) storeAsText(name, value);
  else if (reader) reader(text);
  else gameState.kvMap.set(key, text);
}

/** Takes one entry of the server's configuration. A malformed one is logged and left out. */
export function setValForKey(key: string, text: string): void {
  try {
    takeEntry(key, text);
  } catch (error) {
    log.error(`${key} erro`, error);
  }
}

/** The empty text for a key that the server never sent. */
export function getValForKey(key: ChatLimitKey): number | '';
export function getValForKey(key: string): string;
export function getValForKey(key: string): string | number {
  return gameState.kvMap.get(key) ?? '';
}

/** Null when the value is absent or malformed. */
export function getClientNeedJson<T = Record<string, unknown>>(key: string): T | null {
  const text = getValForKey(key);
  try {
    return text ? JSON.parse(text) : null;
  } catch (error) {
    log.error(`${key} erro`, error);
    return null;
  }
}

/** 0 for a switch that the server never sent. */
export function getFeatureShowNumber(key: string): number {
  const text = getValForKey(key);
  return text === 'true' ? 1 : parseInt(text, 10) || 0;
}

export function getFeatureShow(key: string): boolean {
  return getFeatureShowNumber(key) !== 0;
}

/** One of the player's own switches, by its storage key. All of them start on. */
export function getIsSetOpenByKey(key: string): boolean {
  return LocalDataManager.getValueByKey<boolean>(key) ?? true;
}

export function getLevelArray(): LevelRow[] {
  return gameState.levelArray;
}

function listsThisChannel(channels: unknown, separator: string): boolean {
  return String(channels ?? '')
    .split(separator)
    .some(channel => channel.trim() === ConstantVals.channelId);
}

export function getHitStatusShow(): boolean {
  const config = getClientNeedJson('hit_effect_config');
  if (config) log.info(config);
  return Number(config?.open) === 1 && !listsThisChannel(config?.closeChannel, ',');
}

/** The value lists the builds that hide the daily gift (1) or show it, as "version_channel_flag" joined by "#". */
export function bGameShowDayGift(): boolean {
  const config = getClientNeedJson('everyDayLimit');
  if (!config) return false;
  const namesThisBuild = (text: string) => text.includes(ConstantVals.version) && text.includes(ConstantVals.channelId);
  if (!namesThisBuild(getValForKey('everyDayLimit'))) return Number(config.default) !== 1;
  const entry = String(config.channel).split('#').find(namesThisBuild);
  return entry !== undefined && parseInt(entry.split('_')[2], 10) !== 1;
}

/** Whether it is time for the new-year skin. Stored for the next start, which chooses its scenes sooner than this. */
export function getIsNweYearSkin(): boolean {
  const { NEWYEARSKINSWITCHNAME: key } = ConstantVals;
  if (!getValForKey(key)) host.storage.setItem(key, '0');
  const config = getClientNeedJson(key);
  if (!config) return false;
  const [start, end] = [config.startTime, config.endTime].map(date => timeOfText(String(date)));
  const isOn = start < serverNow() && serverNow() < end && !listsThisChannel(config.channel, ':');
  if (isOn) {
    host.storage.setItem(key, '1');
    host.storage.setItem(NEW_YEAR_END, String(end));
  }
  return isOn;
}

/** Whether an earlier run has left word of the new-year skin. That may have been long ago. */
export function startsInNewYearSkin(): boolean {
  const end = Number(host.storage.getItem(NEW_YEAR_END) ?? Infinity);
  return host.storage.getItem(ConstantVals.NEWYEARSKINSWITCHNAME) === '1' && serverNow() < end;
}

export function onCheckIsAutoFireProp(propId: number | string): boolean {
  return String(getClientNeedJson('auto_fire_limit')?.items).split(',').includes(String(propId));
}

export function getTicketIsOpen(): boolean {
  return getFeatureShow(ConstantVals.feature_isShowGiftTicket);
}

export function getLQShopOpen(): boolean {
  return getFeatureShow(ConstantVals.feature_lq_shop);
}

export function onGetShareOpen(): boolean {
  return getFeatureShow('feature_share');
}

export function bHidePay(): boolean {
  return getFeatureShow('feature_hide_pay');
}

/** Whether this channel asks its players to bind a phone. */
export function getKlBindPhone(): boolean {
  return listsThisChannel(getValForKey('bind_phone_channels'), ',');
}

/** The award for binding a phone, in the server's units. */
export function getBindPhoneAwardNum(): number {
  return Number(getValForKey('bind_phone_award')) || 0;
}
