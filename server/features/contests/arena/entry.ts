/*
 * Sells entry to the arena: the unlocking, paid once, and the attempts of each day. Both write to
 * the `Career` that the caller supplies, and an attempt can't be bought before the unlocking. The
 * checks that refuse a player run before his payment is taken. The day's counter sets the price,
 * the attempts left and the bonus that a new attempt carries.
 */
import type { Award } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { awardName } from '../../../families/awards';
import { beansTerm, takeEntryFee } from '../../../families/entryFee';
import { powerOf } from '../../../families/power';
import { type Kit, Refusal } from '../../../feature';
import { type Attempt, newAttempt } from './attempts';
import { ATTEMPTS_A_DAY, ENTRY_PRICE, LEAST_SCORE, LEVEL, ROOM, UNLOCK_PRICE } from './terms';

export interface Career {
  isUnlocked: boolean;
  /**
   * The score of the last settled attempt, with its bonuses.
   */
  lastScore: number;
  /**
   * Present from sign-up until the result is reported, even across days.
   */
  attempt?: Attempt;
}

type CareerOf = (player: Player) => Career;

const canUnlock = ({ wallet }: Player) => wallet.count(UNLOCK_PRICE.id) >= UNLOCK_PRICE.count;

/** This is checked before the entry, and before anything is sold that only serves to enter. */
function checkLevel({ level }: Player): void {
  if (level < LEVEL) throw new Refusal(`竞技场需要达到${LEVEL}级才能进入`);
}

/** The right to enter is bought once. */
export function sellUnlocking({ onPlayer }: Kit, careerOf: CareerOf, tellStatus: (player: Player) => void): void {
  onPlayer(CmdCode.LOGIN_ARENA_UNLOCK_CHECK, { reply: buildProto.ArenaUnlockCheckResp }, ({ player, reply }) => {
    checkLevel(player);
    const price = `[fontColor=#d2521b]${awardName(UNLOCK_PRICE)}[/c]`;
    const advice = canUnlock(player) ? '一次解锁，永久有效' : '参赛卡不足，可在比赛或商城中获得';
    reply({
      flag: Number(canUnlock(player)),
      tip: `解锁竞技场需要${price}[br/]${advice}[br/]${beansTerm(LEAST_SCORE)}`,
    });
  });

  onPlayer(CmdCode.LOGIN_ARENA_UNLOCK, {}, ({ player, reply }) => {
    // This comes first, so that a repeated request succeeds without a second payment.
    if (careerOf(player).isUnlocked) return reply();
    checkLevel(player);
    if (!canUnlock(player)) throw new Refusal('解锁竞技场所需物品不足', ErrorCode.ARENA_UNLOCK_ITEM_LOW);
    player.wallet.take(UNLOCK_PRICE);
    careerOf(player).isUnlocked = true;
    // The status is read from `isUnlocked`, so it can be sent only after the flag is set.
    tellStatus(player);
    player.pushBackpack();
    reply();
  });
}

/** Sells a few attempts a day, of which the first is free. A player who signs up again goes on with a waiting one. */
export function sellAttempts({ onPlayer, state, world }: Kit, careerOf: CareerOf) {
  const todayOf = state(() => ({ attempts: 0 }), { key: 'attempts', per: 'day' });
  const attemptsToday = (player: Player) => todayOf(player).attempts;
  const attemptsLeft = (player: Player) => ATTEMPTS_A_DAY - attemptsToday(player);
  const priceOf = (player: Player): Award[] => (attemptsToday(player) === 0 ? [] : [ENTRY_PRICE]);

  function signUp(player: Player): Attempt {
    checkLevel(player);
    if (!careerOf(player).isUnlocked) throw new Refusal('请先解锁竞技场');
    // Testing for 0 is enough: the counter rises by one at a time, and only past this check.
    if (attemptsLeft(player) === 0) throw new Refusal('今日挑战次数已用完');
    takeEntryFee(player, priceOf(player), LEAST_SCORE);
    player.pushBackpack();
    // The price must be worked out before the counter rises. The postfix `++` hands over the old
    // count, so the day's first attempt has 0 earlier ones and the second has 1.
    return newAttempt(powerOf(world, player), todayOf(player).attempts++);
  }

  onPlayer(CmdCode.LOGIN_ARENA_SIGN, { reply: buildProto.LoginServerArenaSignUpResp }, ({ player, reply }) => {
    // `signUp` runs only if no attempt waits, so resuming costs nothing and uses up none of the
    // day's attempts.
    careerOf(player).attempt ??= signUp(player);
    reply({ serverId: ROOM.serverId });
  });

  /** What the next attempt costs. If the player has too few beans to enter, the text says that instead. */
  function priceText(player: Player): string {
    if (player.wallet.score < LEAST_SCORE) return `携带${markedBeans(LEAST_SCORE)}幸运豆`;
    // The free attempt has an empty price list, which joins to an empty string and so falls
    // through to the text for a free entry.
    return priceOf(player).map(awardName).join('') || '首次免费';
  }

  return {
    attemptsLeft,
    attemptsToday,
    priceText,
    hasFreeAttempt: (player: Player) =>
      careerOf(player).isUnlocked &&
      !careerOf(player).attempt &&
      attemptsToday(player) === 0 &&
      player.wallet.score >= LEAST_SCORE,
  };
}
