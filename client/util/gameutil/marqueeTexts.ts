/*
 * Builds the lines of the marquee from templates in the server's configuration. A getter finds the
 * template by fish, VIP level or prize, and its `concat` partner fills in the names and amounts.
 * Null comes back all the way when there is no template, so callers must be ready for it.
 */
import { amountText } from '@game/client/util/amountText';
import { rnd } from '../math/draws';
import { gameState } from './gameState';

/** Ids come as numbers from the configuration and as texts from broadcasts. */
type Id = number | string;

const templates = () => gameState.globalDataInfo.messageConfig;
/**
 * Lets 7 match '7'.
 */
const isSame = (a: Id, b: Id) => String(a) === String(b);

/** Fills the first `{name}` of each name, in one pass: a nickname that looks like a placeholder stays as it is. */
function fill(template: string | null | undefined, values: Record<string, Id>): string | null {
  // An empty template counts as missing too.
  if (!template) return null;
  // Each value is taken out once used, so in '{vip} {vip}' the second stays as written, as does a
  // name without a value.
  const unused = new Map(Object.entries(values));
  return template.replace(/\{(\w+)\}/g, (placeholder, name) => {
    const value = unused.get(name) ?? placeholder;
    unused.delete(name);
    return String(value);
  });
}

export function getConfigByFishType(fishId: Id): string[] | null {
  return templates().fishConfig?.itemList.find(item => isSame(item.fishId, fishId))?.msgList ?? null;
}

export function getConfigByVip(vip: Id): string | null {
  return templates().vipLoginConfig?.itemList.find(item => isSame(item.vip, vip))?.msg ?? null;
}

export function getConfigByPrize(prizeType: Id): string | null {
  // One entry can serve several prize types.
  return (
    templates().mallConfig?.itemList.find(item => item.prizeType.some(type => isSame(type, prizeType)))?.msg ?? null
  );
}

export function concatFishConfig(
  fishId: Id,
  roomName: string,
  username: string,
  score: number | string,
): string | null {
  // Without messages the pick below is undefined, and `fill` turns that into null.
  const choices = getConfigByFishType(fishId) ?? [];
  const gamescore = amountText(Number(score));
  return fill(choices[rnd(0, choices.length - 1)], { roomName, username, gamescore });
}

export function concatVipConfig(vip: Id, username: string): string | null {
  return fill(getConfigByVip(vip), { username, vip });
}

export function concatPrizeConfig(prizeType: Id, username: string, value: Id): string | null {
  return fill(getConfigByPrize(prizeType), { username, value });
}
