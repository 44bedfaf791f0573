import { ThreefoldStatus } from '@game/common/data/centre';
import { score } from '@game/common/data/props';
import { startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { claims, ClaimStatus } from '../../families/claims';
import { chests, diamonds, freezes, lamps, lasers, locks } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';

/** The gift begins after the novice event, which hides its icon. */
const BEGINS_AT_AGE = 8;
const DAYS = 7;

/**
 * The phases begin together. The client speaks of the free gift's end on the day before the phase begins, too, and it
 * opens no panel if the login gift's tab is the first.
 */
const PHASES = {
  bullet: { order: 1, days: DAYS },
  login: { order: 2, days: 3 },
  sail: { order: 3, days: DAYS },
};

const TARGETS = [
  { need: 500, awards: [score(5000), locks(3)] },
  { need: 2000, awards: [score(10_000), freezes(5), lamps(1)] },
  { need: 8000, awards: [score(30_000), diamonds(15), lasers(1)] },
  { need: 30_000, awards: [score(80_000), diamonds(40), chests(1)] },
];
const LOGIN_GIFTS = [score(8888), diamonds(20), chests(1)];
const FREE_GIFT = [score(6000), locks(3), freezes(3), lamps(1)];

const STATUSES = {
  [ClaimStatus.CLAIMED]: ThreefoldStatus.CLAIMED,
  [ClaimStatus.CLAIMABLE]: ThreefoldStatus.CLAIMABLE,
  [ClaimStatus.UNFINISHED]: ThreefoldStatus.CLOSED,
};
const [DONE, REFUSED] = [{ code: 1 }, { code: 0, message: Refusal.NOT_DUE }];

/** Activity 218: a player's second week brings gifts for experience, for three logins, and for coming back the next day. */
export const threefoldGift = feature('threefoldGift', kit => {
  const { world } = kit;
  const activity = kit.activity({
    type: 218,
    name: '新手礼包',
    side: 'left',
    runs: ({ record }) => ({ firstDay: record.joinedDay + BEGINS_AT_AGE, days: DAYS }),
    redPoints: (player): boolean => targets.isDue(player) || logins.isDue(player),
    scenario: { age: BEGINS_AT_AGE + 1, arrange: player => world.tally.add(player, 'experience', 2600) },
  });
  const run = kit.during(activity);
  /** Whether the free gift was promised. A promise of the last day is kept after the activity has ended. */
  const sailOf = kit.state(() => ({ isPromised: false }));
  const experienceOf = (player: Player): number => world.tally.count(player, activity, 'experience');
  const targets = claims(run, {
    key: 'targets',
    goals: TARGETS.map(it => ({ ...it, id: it.need })),
    progress: experienceOf,
  });
  const logins = claims(run, {
    key: 'logins',
    goals: LOGIN_GIFTS.map((gift, day) => ({ id: day + 1, need: 1, awards: [gift] })),
    progress: (player, { id }): number => Number(id === activity.dayOf(player)),
  });
  // Each login gift can be claimed only on its day.
  mailLeftovers(run, 'day', logins.takeAll);

  const minutesUntil = (day: number) => Math.ceil((startOfDay(day) - world.clock.now()) / 60_000);

  /** The minutes left are below 0 until the phase ends. */
  const phaseOf = (player: Player, { order, days }: typeof PHASES.sail) => ({
    order,
    timeLeftMinutes: -Math.max(0, minutesUntil(world.today() - activity.dayOf(player) + 1 + days)),
  });

  run.onPlayer(CmdCode.THREEFOLD_PAGE, { reply: buildProto.ThreefoldGiftResp }, ({ player, reply }) =>
    reply({
      bullet: {
        ...phaseOf(player, PHASES.bullet),
        myExp: experienceOf(player),
        taskList: targets
          .rows(player)
          .map(({ need, status, awards }) => ({ taskExp: need, awardStatus: STATUSES[status], awards })),
      },
      login: {
        ...phaseOf(player, PHASES.login),
        dayIndex: Math.min(activity.dayOf(player), LOGIN_GIFTS.length),
        awardList: logins.rows(player).map(({ status, awards: [gift] }) => ({
          itemId: gift.id,
          itemCount: gift.count,
          awardStatus: STATUSES[status],
        })),
      },
      sail: {
        ...phaseOf(player, PHASES.sail),
        tomorrowAward: FREE_GIFT,
        tomorrowLeftMinutes: minutesUntil(world.today() + 1),
      },
    }),
  );

  function claimFrom(goals: typeof logins | typeof targets, player: Player, id: number) {
    if (!goals.rows(player).some(row => row.id === id && row.status === ClaimStatus.CLAIMABLE)) return REFUSED;
    goals.claim(player, id);
    return DONE;
  }

  run.onPlayer(
    CmdCode.THREEFOLD_BULLET_AWARD,
    { request: buildProto.ThreefoldGetBulletAwardReq, reply: buildProto.CodeAndMessageResp },
    ({ player, request, reply }) => reply(claimFrom(targets, player, request.taskExp)),
  );
  run.onPlayer(CmdCode.THREEFOLD_LOGIN_AWARD, { reply: buildProto.CodeAndMessageResp }, ({ player, reply }) =>
    reply(claimFrom(logins, player, activity.dayOf(player))),
  );

  kit.when('tallied', (player, measure) => {
    if (measure !== 'loginDays') return;
    const sail = sailOf(player);
    if (sail.isPromised)
      world.post.send(player, { title: '起航礼包', content: ['新的一天，祝您满载而归！'], awards: FREE_GIFT });
    sail.isPromised = activity.isOpen(player);
  });
});
