import { amountOf, PropId } from '@game/common/data/props';

/** The short ways to write the props that most gifts hold. */
export const diamonds = amountOf(PropId.DIAMOND);
export const locks = amountOf(PropId.LOCK);
export const freezes = amountOf(PropId.FREEZE);
export const lamps = amountOf(PropId.LAMP);
export const lasers = amountOf(PropId.DOUBLE_LASER);
export const chests = amountOf(PropId.LUCKY_CHEST);
export const brassMissiles = amountOf(PropId.BRASS_MISSILE);
export const silverMissiles = amountOf(PropId.SILVER_MISSILE);
export const goldMissiles = amountOf(PropId.GOLD_MISSILE);
