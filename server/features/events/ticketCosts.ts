/*
 * Pays players in stages for the tickets they spend. Each entry of `EDITIONS` becomes an activity
 * with a page command, which lists the stages with the player's progress, and an award command,
 * which claims one of them. Both editions read the same `spent` tally and differ in the period
 * they count over, so the same spending can move both. In this code just the scenario and the cue
 * add to that tally.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { claims } from '../../families/claims';
import {
  brassMissiles,
  chests,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  locks,
  silverMissiles,
} from '../../families/goods';
import { pricesFor } from '../../families/prices';
import { feature } from '../../feature';

interface Edition {
  type: number;
  name: string;
  home: number;
  award: number;
  /** Without this, the count goes on for the whole run. */
  per?: 'day';
  tips: string;
  rule: string;
  /** The tickets that each stage needs, and what it pays. */
  stages: [tickets: number, ...awards: Award[]][];
  /** The tickets that were spent in the activity's own scenario. */
  sample: number;
}

const EDITIONS: Edition[] = [
  {
    type: 316,
    name: '每日消耗',
    home: CmdCode.TICKET_COST_HOME,
    award: CmdCode.TICKET_COST_AWARD,
    per: 'day',
    tips: '每日0点重新计算',
    rule: '1. 活动期间，每天消耗的点券达到要求即可领奖。\n2. 每档奖励每天各领一次。\n3. 在商城购物、购买礼包等消耗的点券均计入。',
    stages: [
      [10, score(1000), locks(2)],
      [50, score(4000), freezes(5)],
      [200, score(15_000), lamps(5), diamonds(5)],
      [600, score(40_000), brassMissiles(1), diamonds(15)],
      [2000, score(120_000), silverMissiles(1), diamonds(60)],
    ],
    sample: 220,
  },
  {
    type: 320,
    name: '累计消耗',
    home: CmdCode.MULTI_TICKET_COST_HOME,
    award: CmdCode.MULTI_TICKET_COST_AWARD,
    tips: '活动期间的消耗全部累计，越多越划算',
    rule: '1. 活动期间累计消耗的点券达到要求即可领奖。\n2. 每档奖励各领一次。\n3. 在商城购物、购买礼包等消耗的点券均计入。',
    stages: [
      [100, score(8000), locks(5)],
      [500, score(30_000), lamps(10), diamonds(10)],
      [2000, score(120_000), brassMissiles(3), diamonds(30)],
      [6000, score(350_000), silverMissiles(3), chests(3)],
      [20_000, score(1_000_000), goldMissiles(3), diamonds(400)],
    ],
    sample: 820,
  },
];

/**
 * Limits the count to the kind that `spend` records, so other goods under `spent` are left out.
 */
const OF_TICKETS = { kinds: [PropId.TICKET] };

/** The activities of the centre that pay for spending tickets. */
export const ticketCosts = feature('ticketCosts', owner => {
  const { tally } = owner.world;
  const spend = (player: Player, tickets: number) => tally.add(player, 'spent', tickets, { kind: PropId.TICKET });

  for (const { type, name, home, award, per, tips, rule, stages, sample } of EDITIONS) {
    const activity = owner.activity({
      type,
      name,
      centre: true,
      // `goals` is declared further down and needs the kit of this activity, so it can be read
      // only inside a function that runs later. Reading it here at once would throw.
      redPoints: (player): boolean => goals.isDue(player),
      scenario: { arrange: player => spend(player, sample) },
    });
    const kit = owner.during(activity);
    // The tickets needed double as the id of a goal. The award command sends that number back, so
    // the needs must differ within an edition.
    const goals = claims(kit, {
      key: `${type}`,
      per,
      goals: stages.map(([need, ...awards]) => ({ id: need, need, awards })),
      // Type 316 counts by the day, while 320 has no `per` and counts over its activity. After the
      // sample of 220 tickets, 316 has reached the stages of 10, 50 and 200, but not 600.
      progress: player => tally.count(player, per ?? activity, 'spent', OF_TICKETS),
    });

    kit.onPlayer(home, { reply: buildProto.TkCostHomeResp }, ({ player, reply }) =>
      reply({
        playRule: pricesFor(owner.world, player).spending(rule),
        actTime: activity.timeText(player),
        tips,
        itemList: goals.rows(player).map(({ done, need, ...row }) => ({ ...row, doneCount: done, tickets: need })),
      }),
    );
    const messages = { request: buildProto.TkCostAwardReq, reply: buildProto.TkCostAwardResp };
    // The claim stands first in the literal, so `totalScore` is read after it and includes any
    // score it has just paid.
    kit.onPlayer(award, messages, ({ player, request, reply }) =>
      reply({ awards: goals.claim(player, request.tickets), totalScore: player.wallet.score }),
    );
  }

  owner.cue('spend tickets', (player, tickets = 1000) => spend(player, tickets), 'how many');
});
