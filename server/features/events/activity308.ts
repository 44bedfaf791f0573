/*
 * Hands out one prize per level from a limited stock that the players of a server share.
 * `statusOf` works out what a prize is to a player from his claimed levels, the remaining stock
 * and his level, and the red point, the page, `claim` and the leftover mail all go by its answer.
 * Whatever is handed out passes through `take`, which updates the player's own list and the shared
 * count together. If one changed without the other, the displayed stock and the claim records
 * would drift apart.
 */
import { LevelStatus, Outcome } from '@game/common/data/activity308';
import { type Award, amountOf, PropId, score } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { brassMissiles, diamonds, lamps, silverMissiles, worthOf } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { pricesFor } from '../../families/prices';
import { feature, Refusal } from '../../feature';

/** `pace` is the share of the stock that other players take during the event. */
interface Prize {
  limitLevel: number;
  stock: number;
  /**
   * A value above 1 empties the stock before the end: at 1.4 it is gone after 1 / 1.4, or about
   * 71%, of the run. At 0.5, half of the stock is still there for real claims on the last day.
   */
  pace: number;
  award: Award;
}

const PRIZES: Prize[] = [
  { limitLevel: 5, stock: 2000, pace: 1.4, award: score(5000) },
  { limitLevel: 10, stock: 1000, pace: 0.9, award: lamps(20) },
  { limitLevel: 20, stock: 500, pace: 0.8, award: diamonds(50) },
  { limitLevel: 30, stock: 200, pace: 0.7, award: brassMissiles(6) },
  { limitLevel: 40, stock: 100, pace: 0.6, award: silverMissiles(4) },
  { limitLevel: 50, stock: 50, pace: 0.5, award: amountOf(PropId.GOLD_MISSILE)(3) },
];

const RULE = [
  '1. 活动期间，达到指定等级即可领取对应奖励，每个等级限领1次。',
  '2. 每个等级的奖励数量有限，先到先得，领完为止。',
  '3. 开炮捕鱼可获得经验，提升等级。',
].join('<br/>');

/** Awards for reaching a level, each in a limited number for all players together. */
export const activity308 = feature('activity308', kit => {
  const event = kit.activity({
    type: 308,
    name: '升级有奖',
    side: 'right',
    // The callback reads `event` and `claimedBy`, which are assigned further down, so it must not
    // be called until this setup has finished.
    redPoints: player => PRIZES.some(prize => statusOf(player, prize) === LevelStatus.CLAIMABLE),
  });
  const run = kit.during(event);
  const claimedBy = run.state(() => ({ levels: [] as number[] }));
  /** How many players of this server have claimed, by level. */
  const claims = run.shared((): Partial<Record<number, number>> => ({}));

  function remaining(player: Player, { limitLevel, stock, pace }: Prize): number {
    const run = event.runOf(player);
    // The share of the run that is over, from 0 at the start to 1 at the end. A player without a
    // run counts as being at the end.
    const passed = run ? 1 - (event.secondsLeft(player) * 1000) / (run.days * DAY_MS) : 1;
    // Simulated takers and real claims both reduce the stock. Halfway through, the level 10 prize
    // has lost floor(1000 * 0.9 * 0.5) = 450 pieces, so after 30 real claims 520 remain. The two
    // together can exceed the stock, hence the floor at zero, which `statusOf` compares with
    // exactly.
    return Math.max(0, stock - Math.floor(stock * pace * passed) - (claims()[limitLevel] ?? 0));
  }

  function statusOf(player: Player, prize: Prize): number {
    // This test comes first so that a prize the player already has stays claimed after the stock
    // runs out. An empty stock in turn outranks the level, so a low-level player also sees that a
    // prize is gone.
    if (claimedBy(player).levels.includes(prize.limitLevel)) return LevelStatus.CLAIMED;
    if (remaining(player, prize) === 0) return LevelStatus.ALL_TAKEN;
    return player.level >= prize.limitLevel ? LevelStatus.CLAIMABLE : LevelStatus.NOT_REACHED;
  }

  /** The first prize that the player can claim, or else the first that is still ahead of him. */
  const prizeToShow = (player: Player): Prize | undefined =>
    [LevelStatus.CLAIMABLE, LevelStatus.NOT_REACHED]
      .map(status => PRIZES.find(prize => statusOf(player, prize) === status))
      .find(prize => prize !== undefined);

  // A closed event and an empty stock are ordinary outcomes that the client gets as a status. An
  // unknown level, a level not yet reached and a second claim are refused with an exception
  // instead.
  function claim(player: Player, limitLevel: number) {
    const prize = PRIZES.find(it => it.limitLevel === limitLevel);
    if (!event.isOpen(player)) return { status: Outcome.OVER };
    const status = prize && statusOf(player, prize);
    if (status === LevelStatus.ALL_TAKEN) return { status: Outcome.ALL_TAKEN };
    if (!prize || status !== LevelStatus.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    const award = take(player, prize);
    player.wallet.give(award);
    return { status: Outcome.CLAIMED, awards: [award] };
  }

  // Books the claim but leaves delivery to the caller: `claim` puts the award in the wallet, while
  // the leftovers hand it on for the mail. Call it only after `statusOf` has said CLAIMABLE, since
  // nothing is checked here.
  function take(player: Player, { limitLevel, award }: Prize): Award {
    claimedBy(player).levels.push(limitLevel);
    claims()[limitLevel] = (claims()[limitLevel] ?? 0) + 1;
    return award;
  }

  // Booking each prize as it is collected means that a second pass over the same player finds it
  // CLAIMED and yields nothing.
  mailLeftovers(run, undefined, player =>
    PRIZES.flatMap(prize => (statusOf(player, prize) === LevelStatus.CLAIMABLE ? take(player, prize) : [])),
  );

  run.onPlayer(
    CmdCode.LEVEL_UP_WIN_AWARD_PAGE_INFO,
    { reply: buildProto.LevelUpWinAwardPageInfoResp },
    ({ player, reply }) =>
      reply({
        tasks: PRIZES.map(prize => ({
          limitLevel: prize.limitLevel,
          taskStatus: statusOf(player, prize),
          awardRemainingCount: remaining(player, prize),
          awards: [prize.award],
          price: pricesFor(kit.world, player).amount(worthOf([prize.award])),
        })),
        currentShowLevel: prizeToShow(player)?.limitLevel,
        remainingMins: Math.floor(event.secondsLeft(player) / 60),
        rules: RULE,
      }),
  );
  // This command also answers after the end, with a status that says so.
  kit.onPlayer(
    CmdCode.LEVEL_UP_WIN_AWARD_GET_AWARD,
    { request: buildProto.LevelUpWinAwardGetRewardReq, reply: buildProto.LevelUpWinAwardGetRewardResp },
    ({ player, request, reply }) => reply(claim(player, request.limitLevel)),
  );

  kit.cue(
    'let others take all awards of a level',
    (_player, level = PRIZES[0].limitLevel) => {
      const prize = PRIZES.find(({ limitLevel }) => limitLevel === level);
      if (!prize) throw new Refusal('No award waits at that level');
      // Claims equal to the whole stock bring `remaining` to zero at any moment of the run,
      // whatever the simulated takers have left.
      claims()[level] = prize.stock;
    },
    'level',
  );
});
