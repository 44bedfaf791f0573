/*
 * At the end of each day the event is open, draws winners from the day's wishers, weighted by how
 * often they wished, and mails prizes by place. Real players and made-up ones share one pool. The
 * winners' ids are kept in a shared record keyed by day, which the list page reads back for the
 * last three days. The other page shows the player's own wishes, the rules and sample prizes.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import { rulesOf } from '../../../core/markup';
import { awardName } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, goldMissiles, silverMissiles } from '../../../families/goods';
import { prizeAt, type Prizes, sendPrizes, tiersOf } from '../../../families/rank';

const TOPIC = 'seaGodRoad.lottery';
const WINNERS = 10;
const DAYS_LISTED = 3;
/** The made-up players who take part, and how often each has wished. */
const COMPANY = 60;
const THEIR_WISHES = [5, 60] as const;

/**
 * The number in front is the last place of its tier: place 1, places 2 to 3, then 4 to 10.
 */
const PRIZES: Prizes = [
  [1, goldMissiles(2), score(100_000)],
  [3, silverMissiles(1), diamonds(50)],
  [WINNERS, brassMissiles(1), score(5000)],
];

const prizeLines = tiersOf(PRIZES).map(({ first, last, awards }) => {
  const places = first === last ? first : `${first}至${last}`;
  return `第${places}名：${awards.map(awardName).join('、')}`;
});

const RULES = rulesOf(
  '每次向海神许愿，都会获得当日海神赐福的一次机会，许愿越多，得奖机会越大。',
  `每日0点从当日许愿的玩家中抽出${WINNERS}位幸运儿，奖励通过邮件发放。`,
  ...prizeLines,
);

/** A draw among all players who have wished that day. */
export function lottery(kit: EventKit, wishesOf: (player: Player) => number) {
  const { accounts, company, dice } = kit.world;
  /** The ids of each day's winners, in their order. */
  const draws = kit.shared((): Record<number, number[]> => ({}), { key: 'lottery' });

  function draw(): number[] {
    const habits = company.dice(TOPIC);
    // The weight is the wish count itself, so at each pick a player with 30 wishes has six times
    // the chance of one with 5. Real players who made none are filtered out.
    const pool = [
      ...company.some(TOPIC, COMPANY).map(({ userId: id }) => ({ id, weight: habits.integer(...THEIR_WISHES) })),
      ...accounts.players.map(player => ({ id: player.id, weight: wishesOf(player) })),
    ].filter(({ weight }) => weight > 0);
    return Array.from({ length: WINNERS }, () => {
      const winner = dice.weighted(pool);
      // Taking the winner out keeps anyone from winning twice. The lookup is by identity, so it
      // needs the very object from the pool.
      pool.splice(pool.indexOf(winner), 1);
      return winner.id;
    });
  }

  kit.when('dayEnds', () => {
    if (!kit.occasion.isOpen()) return;
    const winners = draw();
    draws()[kit.world.today()] = winners;
    const places = winners.map((userId, index) => ({ userId, rank: index + 1 }));
    sendPrizes(kit.world, '海神赐福', places, PRIZES);
  });

  /** The winners of a day. For a day on which this server didn't run, they are made up. */
  function winnersOf(daysAgo: number): number[] {
    // Days before the event began give an empty list rather than made-up winners.
    if (daysAgo > kit.occasion.daysPast()) return [];
    const day = kit.world.today() - daysAgo;
    return draws()[day] ?? company.some(`${TOPIC} winners`, WINNERS, day).map(({ userId }) => userId);
  }

  kit.page(CmdCode.HAI_SHEN_FU_CAI_PAGE, buildProto.HaiShenFuCaiPageResp, player => ({
    wishCount: wishesOf(player),
    openTime: '每日0点',
    awardTips: `每日抽出${WINNERS}位幸运儿，奖励邮件送达`,
    playRule: RULES,
    awards: [1, 2, WINNERS].flatMap(place => prizeAt(place, PRIZES)),
  }));

  kit.page(CmdCode.HAI_SHEN_FU_CAI_LIST, buildProto.HaiShenFuCaiListResp, () => {
    // The three names match DAYS_LISTED; raising the constant alone would drop the further days.
    const [day1List, day2List, day3List] = range(1, DAYS_LISTED).map(daysAgo =>
      winnersOf(daysAgo).map((id, index) => {
        const winner = company.find(id);
        return { rank: index + 1, avatar: winner?.avatar, name: winner?.nickname };
      }),
    );
    return { day1List, day2List, day3List };
  });
}
