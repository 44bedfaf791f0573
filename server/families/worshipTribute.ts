/*
 * Registers the commands and hooks of an event in which players give up items on one day and get
 * back a larger share on the next. The lasting link between the two days is the `offers` state: an
 * offering writes slot numbers under today's number, and `takeShares` pays and deletes them a day
 * later, either at the player's request or in the letter at the day's end. Crowd and share sizes
 * are not stored but worked out from the company's dice whenever they are needed. A sign-in, a bag
 * for players who run short and a red point hang on the same kit.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { AiShenSignAwardEnum } from '@game/common/data/worship';
import { DAY_MS, secondsToMidnight, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { type Kit, Refusal } from '../feature';
import { awardName } from './awards';
import { claims, ClaimStatus } from './claims';
import { brassMissiles, diamonds, discountOf, freezes, lamps, locks } from './goods';

/**
 * The order matters: saved offers hold only the position here, counted from 1. Reordering the list
 * while offers are open would pay players for something that they never gave.
 */
const TRIBUTES = [score(5000), diamonds(10), locks(5)];
const BAG = {
  cid: 'DJ_40201',
  name: '姻缘福袋',
  price: 10,
  awards: [diamonds(20), locks(10)],
  limit: { times: 3, per: 'day' },
} as const;
const BAG_WORTH_PERCENT = discountOf(BAG).fanLi;
/** The day's shares are taken until ten to midnight. */
const CLOSING_SECONDS = 600;
/**
 * `none` isn't the lowest number. On the last day a player without offerings is reported as
 * `some`, because `none` is kept for days on which he can still offer.
 */
const TributeState = { some: 1, none: 2, all: 3 };

/**
 * The id doubles as the goal, so the award with id 5 needs a `loginDays` count of 5.
 */
const SIGN_DAYS = [
  { id: 1, awards: [locks(3)] },
  { id: 3, awards: [freezes(3), diamonds(5)] },
  { id: 5, awards: [lamps(2), diamonds(10)] },
  { id: 7, awards: [brassMissiles(2), score(10_000)] },
].map(day => ({ ...day, need: day.id }));

const SIGN_STATUS = {
  [ClaimStatus.CLAIMABLE]: AiShenSignAwardEnum.TAKE,
  [ClaimStatus.UNFINISHED]: AiShenSignAwardEnum.UN_TAKE,
  [ClaimStatus.CLAIMED]: AiShenSignAwardEnum.ALREADY_TAKE,
};

const RULE = [
  '1. 活动期间登录，可领取签到奖励。',
  '2. 每天可用三种道具各求一次姻缘，投入的道具全部进入奖池，爱神还会额外添上一份。',
  '3. 次日23点50分前可瓜分所参与的奖池，所得不少于自己的投入；未瓜分的通过邮件发放。',
  '4. 活动最后一天只能瓜分，不能求姻缘。',
].join('\n');

/** The love god's own page: a sign-in, and three pools, which take offerings on one day and are shared on the next. */
export function declareTribute(kit: Kit): void {
  const { onPlayer, world, occasion } = kit;
  const { company, tally, mall, clock } = world;
  /** The slots for which the player made an offering, by day. A day is deleted when its share is taken. */
  const offersOf = kit.state(() => ({}) as Record<number, number[] | undefined>, { key: 'offers' });
  const signs = claims(kit, { goals: SIGN_DAYS, progress: player => tally.count(player, occasion!, 'loginDays') });

  // Slots count from 1. For a day without offerings the array is a new one that isn't part of the
  // state, so adding to it would save nothing.
  const offered = (player: Player, daysAgo = 0) => offersOf(player)[world.today() - daysAgo] ?? [];
  // At 23:00 this gives 3600 - 600 = 3000. At 23:55 the difference is negative and becomes 0,
  // which also closes `canShare`.
  const secondsLeft = () => Math.max(0, secondsToMidnight(clock.now()) - CLOSING_SECONDS);
  const canShare = (player: Player) => offered(player, 1).length > 0 && secondsLeft() > 0;

  /** How many players have made an offering. The number of made-up ones grows all day. */
  function seekers(player: Player, slot: number): number {
    // The part of the day that has gone by, from 0 to 1. With a draw of 1000 the crowd is 50 at
    // midnight and 550 at noon. It grows steadily only as long as the dice repeat their draw for
    // the same name.
    const passed = (clock.now() - startOfDay(world.today())) / DAY_MS;
    const others = company.dice(`tribute${slot}`).integer(900, 2400) * (0.05 + passed);
    // Here `slot` is an index from 0, hence the + 1. The player's own offering raises the number
    // that he sees by one.
    return Math.round(others) + Number(offered(player).includes(slot + 1));
  }

  // A factor of 1.5 turns 5 locks into 7.5, rounded up to 8, and even 1.2 gives 6, so no share is
  // below the stake. The page shows this figure and `takeShares` pays it, so both rely on the dice
  // answering alike for one name.
  const shareOf = ({ id, count }: Award): Award => ({
    id,
    count: Math.ceil(count * company.dice(`share${id}`).between(1.2, 2)),
  });

  // Deleting the day is what stops a second payment, by the button or by the letter. The caller
  // has to hand out what it gets, since nothing else remembers the shares.
  function takeShares(player: Player): Award[] {
    const shares = offered(player, 1).map(slot => shareOf(TRIBUTES[slot - 1]));
    delete offersOf(player)[world.today() - 1];
    return shares;
  }

  // The midnight letter holds nothing for players who stayed away that day, but they have paid for their share.
  kit.when('dayEnds', () => {
    // `takeShares` looks at the day before `today()`, so this has to run while `today()` still
    // means the day that is ending. Otherwise it would pay out offerings that were made only hours
    // ago.
    for (const player of world.accounts.players.filter(it => occasion!.isOpen(it))) {
      const awards = takeShares(player);
      const content = ['您还没有瓜分昨日的姻缘奖池，这是您的一份。'];
      if (awards.length > 0) world.post.send(player, { title: '未领取的奖励', content, awards });
    }
  });

  onPlayer(CmdCode.AISHEN_PAGE, { reply: buildProto.AiShenPageResp }, ({ player, reply }) => {
    const today = offered(player);
    const { some, none, all } = TributeState;
    // `shareState` is 0 while a share can be taken and 1 otherwise. The pools shown for tomorrow
    // are the stake times the crowd: 5 locks and 551 seekers make 2755.
    reply({
      leftSeconds: secondsLeft(),
      qyynNum: TRIBUTES.reduce((sum, _, slot) => sum + seekers(player, slot), 0),
      continueDays: tally.count(player, occasion!, 'loginDays'),
      signAwards: signs
        .rows(player)
        .map(({ id, awards, status }) => ({ index: id, awards, status: SIGN_STATUS[status] })),
      // The client lights a red point for `none`, which calls for an offering.
      qyyState: today.length === 0 && !occasion!.isLastDay(player) ? none : today.length < TRIBUTES.length ? some : all,
      shareState: Number(!canShare(player)),
      tomorrowAward: TRIBUTES.map(({ id, count }, slot) => ({
        award: { id, count: count * seekers(player, slot) },
        status: Number(today.includes(slot + 1)),
      })),
      yesterdayAward: TRIBUTES.map((tribute, slot) => ({
        award: shareOf(tribute),
        status: Number(offered(player, 1).includes(slot + 1)),
      })),
      playRule: RULE,
    });
  });

  const sign = { request: buildProto.SignAwardReq, reply: buildProto.SignAwardResp };
  onPlayer(CmdCode.AISHEN_SIGN_AWARD, sign, ({ player, request, reply }) =>
    reply({ award: signs.claim(player, request.index) }),
  );

  // An offering is shared a day later, and after the last day the event's commands are gone.
  function checkDay(player: Player): void {
    if (occasion!.isLastDay(player)) throw new Refusal('活动最后一天不能求姻缘');
  }

  // Without an answer no client opens the form.
  onPlayer(CmdCode.AISHEN_QYY_INFO, { reply: buildProto.QyyInfoResp }, ({ player, reply }) => {
    checkDay(player);
    reply({
      qyy: TRIBUTES.map((award, slot) => ({
        index: slot + 1,
        award,
        status: Number(offered(player).includes(slot + 1)),
      })),
    });
  });

  onPlayer(
    CmdCode.AISHEN_QYY,
    { request: buildProto.QyyReq, reply: buildProto.QyyResp },
    ({ player, request, reply }) => {
      // Repeated slots, slots outside 1 to 3 and those already offered today drop out: [1, 1, 4]
      // becomes [1].
      const slots = [...new Set(request.index)].filter(slot => TRIBUTES[slot - 1] && !offered(player).includes(slot));
      if (slots.length === 0) throw new Refusal(Refusal.INVALID);
      checkDay(player);
      const costs = slots.map(slot => TRIBUTES[slot - 1]);
      // All costs are checked before any is taken, so an offering succeeds as a whole or not at
      // all. Checking them one by one is enough because no two tributes use the same item.
      const short = costs.find(({ id, count }) => player.wallet.count(id) < count);
      // The bag is suggested only if it helps: it holds diamonds and locks but no beans, and its
      // daily limit must not be used up.
      if (short) return reply({ bagId: short.id !== PropId.SCORE && mall.left(player, BAG.cid) > 0 ? BAG.cid : '' });
      player.wallet.take(...costs);
      // Keeps the slots from earlier requests: after [1], an offering of 3 saves [1, 3].
      offersOf(player)[world.today()] = [...offered(player), ...slots];
      reply({ state: 1 });
      // In a room, the client takes offered beans off the seat only when it is told.
      player.pushBelongings();
    },
  );

  onPlayer(CmdCode.AISHEN_SHARE_AWARD, { reply: buildProto.ShareAwardResp }, ({ player, reply }) => {
    // In the last ten minutes the offering stays in the state, and the letter at the day's end
    // delivers it.
    if (!canShare(player)) return reply({ tips: '现在没有可以瓜分的奖励' });
    const shares = takeShares(player);
    player.wallet.give(...shares);
    reply({ tips: `恭喜您瓜分到${shares.map(awardName).join('、')}！` });
    player.pushBelongings();
  });

  kit.offer(BAG);
  kit.when('configure', config => (config.aishen_bag = { [BAG.cid]: `${BAG.limit.times},${BAG_WORTH_PERCENT}` }));
  onPlayer(CmdCode.AISHEN_BAG, { reply: buildProto.AiShenBagResp }, ({ player, reply }) =>
    reply({ libaoId: BAG.cid, limit: BAG.limit.times, left: mall.left(player, BAG.cid), discount: BAG_WORTH_PERCENT }),
  );

  // `canShare` turns false by itself ten minutes before midnight, so an unclaimed share doesn't
  // keep the point lit.
  kit.when('redPoints', (dots, player) => {
    if (occasion!.isOpen(player)) dots.ACT_402 = signs.isDue(player) || canShare(player);
  });
}
