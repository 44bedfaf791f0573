/*
 * Checks that what a player has earned or paid for without claiming it still reaches him when its
 * event, season or day ends. A case usually builds a TestServer in a named scenario, earns
 * something by commands, the tally or scenario cues, cues the end, calls world.today(), and then
 * reads the letters in record.mails. The small deeds at the top and between the tables take the
 * same peer, cue and world, so the tables can pass them to one shared body. Where the exact worth
 * matters, two runs or players are often compared, so that what both get cancels out.
 */
import { ALL } from '@game/common/data/activity211';
import { Option as Trial } from '@game/common/data/activity305';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { Option as Jokers } from '@game/common/data/activity416';
import { Option as Tour } from '@game/common/data/activity432';
import { Draw, Option as Meals } from '@game/common/data/activity433';
import { Option as Dragons } from '@game/common/data/activity447';
import { Option as Welfare } from '@game/common/data/activity450';
import { Play as Garden } from '@game/common/data/activity448';
import { propRecordOf } from '@game/common/data/catalogue';
import { type Award, PropId, score } from '@game/common/data/props';
import { Assistant } from '@game/common/data/league';
import { STAGES, WORSHIP_COMMANDS } from '@game/common/data/worship';
import { Times } from '@game/common/data/times';
import { HeartWishes, HuntOption, WishOption } from '@game/common/data/seaGodRoad';
import { VisitOption } from '@game/common/data/threeVisits';
import { DAY_MS, startOfDay } from '@game/common/days';
import { props } from '@game/common/props/activity345';
import { props as league } from '@game/common/props/league';
import { props as plays } from '@game/common/props/roomPlays';
import { props as borders } from '@game/common/props/headBorders';
import { props as seaGod } from '@game/common/props/seaGodRoad';
import { props as festival } from '@game/common/props/activity405';
import { props as dumplings } from '@game/common/props/activity412';
import { props as boats } from '@game/common/props/activity422';
import { props as flowers } from '@game/common/props/activity448';
import { props as dragonProps } from '@game/common/props/activity447';
import { props as flasks } from '@game/common/props/seasonCamps';
import { props as climbProps } from '@game/common/props/skyClimb';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it, vi } from 'vitest';
import type { World } from '../../core/World';
import { merged } from '../../families/awards';
import { beansOf, diamonds, ownBeansOf } from '../../families/goods';
import { SALE } from '../../families/ofUse';
import { SEASON_VIP_PACK } from '../../families/season';
import { land } from '../../room/catches';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { ManualClock } from '../../testing/ManualClock';
import { TestServer } from '../../testing/TestServer';

/** Sows golden pumpkins, which take half an hour, on the whole field ten minutes before the end. */
function sow(peer: ScriptedPeer, cue: (name: string) => void, { clock, tally }: World): void {
  cue('end the event');
  // The cue has moved the clock to the end of the event, and 600,000 ms back are the ten minutes.
  // The case cues the end a second time after the sowing, when the crop is still far from its half
  // hour.
  clock.leap(-600_000);
  tally.add(peer.player, 'packs', 5);
  peer.send(CmdCode.LABOUR_DAY_PLANT, buildProto.PlantSeedReq, { position: ALL, seedType: 6 });
}
/**
 * Raises the tally without touching the wallet or the mall, so no pack's own awards get among the
 * letters that a case looks at.
 */
const spendTickets = ({ player }: ScriptedPeer, _cue: unknown, { tally }: World) =>
  tally.add(player, 'spent', 200, { kind: PropId.TICKET });
const share = (peer: ScriptedPeer) => peer.send(CmdCode.QUERY_SHOW_CNNON);

function passAllStages(peer: ScriptedPeer, cue: (name: string) => void): void {
  // The cue comes again for every stage, before its five claims. The tens of a task's id hold the
  // stage: the third stage claims 30 to 34. What the last stage leads to is left unclaimed.
  for (let stage = 1; stage <= STAGES; stage++) {
    cue('finish the tasks of 冰火女皇');
    for (let place = 0; place < 5; place++)
      peer.send(WORSHIP_COMMANDS[414].task, buildProto.ChallengeTaskReq, { taskId: 10 * stage + place });
  }
}

/** Ten meals fill a box. */
const orderMeals = (peer: ScriptedPeer) =>
  peer.send(CmdCode.MY_SHOP_OPT, buildProto.MyShopOptReq, { opt: Meals.LOTTERY, params: Draw.ALL });

function travel(peer: ScriptedPeer, cue: (name: string) => void): void {
  // Pays for the tour first and then moves on three times, to places 2, 3 and 4. No command here
  // fetches a gift, so they are still open at the end.
  peer.send(CmdCode.LFT_OPT, buildProto.LeFanTianOptReq, { opt: Tour.START, params: 1 });
  for (let place = 2; place <= 4; place++) cue('earn experience for the tour');
}

/**
 * Sends the ships out and nothing more. No command brings the find home, so the settlement has to
 * do it.
 */
const sendFleet = (peer: ScriptedPeer) =>
  peer.send(CmdCode.HAI_SHEN_TAN_BAO_OPT, buildProto.HaiShenTanBaoOptReq, { mapId: 4, optType: HuntOption.BEGIN });

function offerBall(peer: ScriptedPeer): void {
  // The ball is given right here, so the deed needs nothing from the scenario's wallet. It serves
  // two tables, one that looks for beans in the letters and one that counts them exactly.
  peer.player.wallet.give({ id: dragonProps.BALL.id, count: 1 });
  peer.send(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq, { opt: Dragons.DANCE, params: 1 });
}

function callSmallDragons(peer: ScriptedPeer, _cue: unknown, { dice }: World): void {
  peer.player.wallet.give({ id: dragonProps.CALL.id, count: 2 });
  // Both calls have to bring dragons of the same level, as the case is about the one that the pair
  // would make. The mock isn't undone here, so a weighted throw during the settlement gets level
  // 2, too. The cast to never fits whatever type the mocked method returns.
  vi.spyOn(dice, 'weighted').mockReturnValue({ level: 2 } as never);
  for (const _ of [1, 2])
    peer.send(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq, { opt: Dragons.CALL, params: -1 });
}

/** Reaches a stop, whose credit completes the manual's fourth level. */
function reachStop(_peer: ScriptedPeer, cue: (name: string, value?: number) => void): void {
  cue('earn sea-god credit', 250);
  cue('sail to a stop of the voyage', 9);
  cue('reach the next stop of the voyage');
}

function shieldRabbit(peer: ScriptedPeer, cue: (name: string) => void): void {
  // The shield comes before the production, and no visit follows that would collect what was made.
  peer.send(CmdCode.DEFEND_RABBIT_DO_PROTECT, buildProto.DefendRabbitDoProtectReq, { times: Times.ONCE });
  cue('let the rabbit produce');
}

function climb(_peer: ScriptedPeer, cue: (name: string) => void): void {
  // Cues nine times, as the loop stops before 10, and leaves the prizes of the levels unclaimed.
  for (let level = 1; level < 10; level++) cue('level up');
}

/** Catches the fish in time, and doesn't hand them in. A finished order can't be given up by mistake. */
function catchForTrial(peer: ScriptedPeer, cue: (name: string) => void): void {
  const choose = (optType: number) =>
    peer.send(CmdCode.REFINE_TREASURE_USER_OPT, buildProto.RefineTreasureOptReq, { optType, taskId: 1, taskItemId: 1 });
  choose(Trial.ACCEPT);
  cue('catch the fish of the task');
  // This command must have no effect on the finished order. If it did, the prize that the case
  // looks for would be missing from the mails.
  choose(Trial.GIVE_UP);
}

/** Fulfils a wish on the first day. Only an unfulfilled wish would end after a day. */
function fulfilWish(peer: ScriptedPeer, cue: (name: string) => void): void {
  // The same wish type goes with both commands, so the giving up is aimed at the very wish that
  // was fulfilled, and must not cancel it.
  const send = (cmd: number) => peer.send(cmd, buildProto.UserWishReq, { wishType: 3 });
  send(CmdCode.WISHING_REQ);
  cue('fulfil the wish');
  send(CmdCode.WISHING_GIVE_UP);
}

function fillBounty({ player }: ScriptedPeer, cue: (name: string) => void, { mall }: World): void {
  mall.sell(player, '44901', 1);
  cue('catch the bounty’s fish');
}

/**
 * A payment needs a pack to report. This one has no awards, so whatever turns up later comes from
 * what the event makes of the payment.
 */
const PACK = { cid: 'none', name: '', price: 30, awards: [] };

function pay({ player }: ScriptedPeer, _cue: unknown, { hooks, tally }: World): void {
  // The tally is raised before the hook fires, so that listeners who read it already find this
  // payment counted.
  tally.add(player, 'payments');
  hooks.emit('paid', player, PACK.price, PACK);
}

/** The player signs on none of the days. */
function payOnLastDay(peer: ScriptedPeer, cue: (name: string) => void, world: World): void {
  // Six steps lead from the first day to the seventh without a payment, so the single payment
  // below falls on the last day.
  stayAWeek(peer, cue, world);
  pay(peer, cue, world);
}

/** The second payment of the fourth day brings a chance to make up for the one that is missed. */
const payAllDaysBut = (missed: number) => (peer: ScriptedPeer, cue: (name: string) => void, world: World) => {
  // With day 1 missed, days 2 to 7 are paid for and day 4 twice: seven payments on six days, and
  // the spare one fills the gap. With day 7 missed it is the same for days 1 to 6. Day 4 itself
  // can't be the missed one, as its second payment doesn't depend on the parameter.
  for (let day = 1; day <= 7; day++) {
    if (day > 1) cue('go on a day');
    // The world turns to the new day before the payment, so that the payment counts for that day
    // and not for the one before.
    world.today();
    if (day !== missed) pay(peer, cue, world);
    if (day === 4) pay(peer, cue, world);
  }
};

/**
 * The result is unknown because callers ignore it, which lets a deed be a bare send or tally call.
 * Deeds may also take fewer parameters than the three.
 */
type Deed = (peer: ScriptedPeer, cue: (name: string, value?: number) => void, world: World) => unknown;

const earnDraws = (_peer: ScriptedPeer, cue: (name: string, value?: number) => void) =>
  cue('add to the treasures of activity441', 50);

const seekFate = (peer: ScriptedPeer) => peer.send(CmdCode.AISHEN_QYY, buildProto.QyyReq, { index: [2] });

const waterPlums = (peer: ScriptedPeer) => peer.send(CmdCode.SEASON_WMZK_WATER_ALL);

/**
 * Makes a deed of a single scenario cue, for cases that need no commands of their own.
 */
const after = (name: string) => (_peer: ScriptedPeer, cue: (name: string) => void) => cue(name);

function stayAWeek(_peer: ScriptedPeer, cue: (name: string) => void, world: World): void {
  // Goes from day 1 to day 7 in six steps. Calling today() after each one lets the world see every
  // day by itself, whereas one leap over the week would be a long absence.
  for (let day = 1; day < 7; day++) {
    cue('go on a day');
    world.today();
  }
}

// A row holds what the case is about, its scenario, the deed that earns it and the prop that a
// letter has to contain. A row with an empty deed relies on the scenario alone. The const
// assertion keeps the rows as tuples, so that deed and prop keep their own types.
it.each([
  ['a crop that is still growing', '211', sow, PropId.SCORE],
  ['the seeds that tickets have paid for', '211', spendTickets, PropId.SCORE],
  ['the prize of a share', '209', share, PropId.LOCK],
  ['what waits behind the last stage', '414', passAllStages, PropId.GOLD_MISSILE],
  ['what unclaimed tasks would have brought in a stage', '414', after('finish the tasks of 冰火女皇'), PropId.DIAMOND],
  ['the chores of a newcomer', '450', after('finish the newcomer’s chores'), PropId.LOCK],
  ['a full box of the meal delivery', '433', orderMeals, PropId.BRASS_MISSILE],
  ['the gifts of places that the tour has been paid for', '432', travel, PropId.DIAMOND],
  ['the gifts of a tour that never began', '432', after('earn experience for the tour'), PropId.DIAMOND],
  ['the prize of the seventh day of logins', '341', stayAWeek, PropId.SILVER_MISSILE],
  ['the box for all days of logins', '329', stayAWeek, PropId.SILVER_MISSILE],
  ['a paid day of the sign-in', '212', () => {}, PropId.LAMP],
  ['the grand prize of a week that a paid chance completes', '212', pay, PropId.BRASS_MISSILE],
  ['the best of the missed days that a payment makes up for', '453', payOnLastDay, PropId.BRASS_MISSILE],
  ['the run of paid days that a chance completes', '446', payAllDaysBut(1), PropId.GOLD_MISSILE],
  ['the run that misses only its last day', '446', payAllDaysBut(7), PropId.GOLD_MISSILE],
  ['a complete book', '336', after('find every monster card'), PropId.GOLD_MISSILE],
  ['the leap of a carp that only lacks one help', '343', after('fill the bar of the carp gate'), PropId.GOLD_MISSILE],
  ['a red packet of the dinner', '339', after('do all the chores'), PropId.DIAMOND],
  ['what a fleet at sea has found', '321', sendFleet, seaGod.CREDIT.id],
  ['the level that an unclaimed task would have raised a manual to', '321', reachStop, PropId.DIAMOND],
  ['a complete story', 'adventure', after('get every hero card'), PropId.SILVER_MISSILE],
  ['the thanks for a silk ball', '447', offerBall, PropId.SCORE],
  ['the dragon that two small ones would have made', '447', callSmallDragons, PropId.SCORE],
  ['what the rabbit has made since its last visitor', '322', shieldRabbit, PropId.SCORE],
  ['the robs that tickets have earned', '322', spendTickets, PropId.SCORE],
  ['the prize of a level', '308', climb, PropId.LAMP],
  ['a trial whose fish were caught', '305', catchForTrial, PropId.LOCK],
  ['a fulfilled wish', '216', fulfilWish, PropId.DIAMOND],
  ['the stages and the pool of a bounty', '449', fillBounty, PropId.LOCK],
  ['the share of a pool that was paid into', '403', seekFate, PropId.DIAMOND],
  ['the draws of a treasure hunt', '441', earnDraws, PropId.FREEZE],
  ['what the points of whack-a-mole still buy', '224', after('give whack-a-mole points'), PropId.LUCKY_CHEST],
  ['the cards of a football team', '410', after('bring two top strikers'), PropId.SCORE],
  ['a filled order', '345', after('fill the merchant’s orders'), props.MERIT.id],
] as const)('mails %s that its event has left behind', (_what, scenario, earn, prop) => {
  const server = new TestServer({ scenario });
  const { world } = server.game;
  const peer = server.guest();
  const cue = (name: string, value?: number) => world.scenarios.cue(name, peer.player, value);
  earn(peer, cue, world);
  // Three minutes pass after the deed, so that the end isn't cued at the very moment of earning.
  server.clock.advance(180_000);
  cue('end the event');
  world.today();
  // Letters with another title don't count here, so an award sent for another reason can't make a
  // case pass by chance.
  const mails = peer.player.record.mails.filter(({ title }) => title === '未领取的奖励');
  // The wanted prop may have company: arrayContaining lets other leftovers lie beside it. A prop
  // id of 0 would be falsy and ask for exactly one award of whatever id.
  expect(mails.flatMap(({ awards }) => awards.map(({ id }) => id))).toEqual(
    prop ? expect.arrayContaining([prop]) : [expect.any(Number)],
  );
});

/**
 * Goes through the seven exchanges in rising order, so an earlier one has first call on any cards
 * that a later one needs, too.
 */
const tradeCards = (peer: ScriptedPeer) =>
  [1, 2, 3, 4, 5, 6, 7].forEach(aid =>
    peer.send(CmdCode.YOU_MING_AWARD, buildProto.YouMingAwardReq, {
      awardType: YouMingAwardGetType.collectExchange,
      aid,
    }),
  );

/** Puts some of the prop into the backpack and some into a letter. */
const have =
  (id: number, count: number): Deed =>
  ({ player }, _cue, { post }) => {
    // With a count of 5 the player owns ten: five in the backpack and five in a letter. Both
    // places matter, since the end treats them differently.
    player.wallet.give({ id, count });
    post.send(player, { title: '', content: [], awards: [{ id, count }] });
  };
/**
 * takeBack() runs first, and the number that it returns goes into the wallet. After a deed that
 * put 5 into each place the wallet holds ten, and the claim can spend them all.
 */
const openLetter = ({ player }: ScriptedPeer, { post }: World, id: number) =>
  player.wallet.give({ id, count: post.takeBack(player, id) });

/**
 * merged() has to add up the entries of the same prop first, since find() stops at the first one.
 * This counts plain beans alone, not the worth of other props, and gives 0 when no letter has any.
 */
const beansIn = (mails: readonly { awards: readonly Award[] }[]) =>
  merged(mails.flatMap(({ awards }) => awards)).find(({ id }) => id === PropId.SCORE)?.count ?? 0;

/** At the end, the backpack has sold what lay in it, but not what came by letter. */
function asSold({ id, count }: Award): Award {
  // Brings both runs to the same terms, wherever a prop lies at the end. Five props with a
  // sellprice of 200 become 1000 beans, whereas a prop that can be used, can't be sold or isn't in
  // the catalogue stays as it is.
  const prop = propRecordOf(id);
  return prop?.sell && !prop.canuse ? score(count * prop.sellprice) : { id, count };
}

/** Each case has a deed that earns something, and the command that would have claimed it. */
it.each([
  [
    'the hours of a ship at sea',
    '408',
    (peer, cue) => {
      // The type here and the one in the claim have to match, and the ships come home before the
      // award is asked for.
      peer.send(CmdCode.SHTX_SHIP_FORWARD, buildProto.ShenHaiTanXianShipForwardReq, { type: 3, index: 2 });
      cue('bring the ships home');
    },
    peer => peer.send(CmdCode.SHTX_SHIP_AWARD, buildProto.ShenHaiTanXianShipAwardReq, { type: 3 }),
  ],
  [
    'the points of the demon hunt',
    '313',
    ({ player }, _cue, { tally }) => tally.add(player, 'catches', 200),
    peer =>
      [1, 102, 103].forEach(taskId =>
        peer.send(CmdCode.SHAN_HAI_TASK_AWARD, buildProto.ShanHaiTaskAwardReq, { taskId }),
      ),
  ],
  [
    'merit for one’s camp',
    'meritWar',
    () => {},
    peer => peer.send(CmdCode.SEASON_ZHSG_DONATION, buildProto.SeasonZhsgDonationReq, { camp: 3, score: 1200 }),
  ],
  [
    'monster cards',
    '336',
    (_peer, cue) => {
      for (const _ of [1, 2]) cue('find every monster card');
    },
    tradeCards,
  ],
  [
    'the levels of the season’s pass',
    'season1005',
    (_peer, cue) => cue('raise the season’s pass'),
    peer => peer.send(CmdCode.SEASON_ZHANLING_LEVEL_UP),
  ],
  [
    'the sandals for the next steps',
    'skyClimb',
    have(climbProps.SANDAL.id, 5),
    (peer, _cue, world) => {
      // The letter has to be opened first, or the claim could use just the five sandals in the
      // backpack. In the run without a claim it stays closed, and its sandals must come to the
      // same worth.
      openLetter(peer, world, climbProps.SANDAL.id);
      peer.send(CmdCode.SEASON_ZHANLING_ADD_EXP);
    },
  ],
  [
    'the sachets for the party’s next levels',
    '422',
    have(boats.SACHET.id, 5),
    (peer, _cue, world) => {
      openLetter(peer, world, boats.SACHET.id);
      for (let level = 0; level < 4; level++) peer.send(CmdCode.DW23_PARTY_UPGRADE);
    },
  ],
  [
    'the joker of a complete set',
    '416',
    () => {},
    peer => peer.send(CmdCode.YRJ_OPT, buildProto.YuRenJieOptReq, { opt: Jokers.PICK, params: 1 }),
  ],
  [
    'the draw of four seasons’ cards',
    '448',
    () => {},
    peer => peer.send(CmdCode.HZYYH_WZQH_OPT, buildProto.CmOneIntParamReq, { param: Garden.SEASONS }),
  ],
  [
    'the wishes of sea hearts',
    '321',
    have(seaGod.HEART.id, 1),
    (peer, _cue, world) => {
      openLetter(peer, world, seaGod.HEART.id);
      for (const _ of [1, 2, 3])
        peer.send(CmdCode.HAI_SHEN_WISH_OPT, buildProto.HaiShenWishOptReq, {
          optType: WishOption.HEARTS,
          optVal: HeartWishes.TEN,
        });
    },
  ],
  [
    'the spring water for the plum tree',
    'plumTree',
    have(flasks.FLASK.id, 5),
    (peer, _cue, world) => {
      openLetter(peer, world, flasks.FLASK.id);
      waterPlums(peer);
    },
  ],
  [
    'the prizes of fireworks',
    '412',
    have(dumplings.FIREWORK.id, 1),
    (peer, _cue, world) => {
      openLetter(peer, world, dumplings.FIREWORK.id);
      // The loop ends once the wallet has no firework left, so every command has to use up at
      // least one. The letter is opened before it, to have its firework burnt as well.
      while (peer.player.wallet.count(dumplings.FIREWORK.id) > 0)
        peer.send(CmdCode.XQYYNYX_FIRE_OPT, buildProto.FireYuanXiaoReq, {});
    },
  ],
  [
    'the dragon’s food',
    '447',
    have(dragonProps.FOOD.id, 10),
    (peer, _cue, world) => {
      openLetter(peer, world, dragonProps.FOOD.id);
      peer.send(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq, { opt: Dragons.BATTLEPASSSHENLONG });
    },
  ],
] satisfies [string, string, ...Deed[]][])('counts %s though nobody has claimed it', (_what, scenario, earn, claim) => {
  // Plays the case twice, on servers of their own: once with the claim as the last deed and once
  // with none. Both runs then have to own the same, so neither claiming nor forgetting pays
  // better.
  const [claimed, left] = [claim, () => {}].map((lastDeed: Deed) => {
    const server = new TestServer({ scenario });
    const { world } = server.game;
    const peer = server.guest();
    const cue = (name: string, value?: number) => world.scenarios.cue(name, peer.player, value);
    // Fixed before the first deed, so that both runs throw alike and a difference can't come from
    // luck.
    server.roll = 0.5;
    earn(peer, cue, world);
    lastDeed(peer, cue, world);
    cue('end the event');
    world.today();
    const { wallet, record } = peer.player;
    // Puts together what the player owns in three places: the beans as an award of their own, the
    // props in the backpack and whatever lies in the letters.
    const all = [score(wallet.score), ...wallet.props, ...record.mails.flatMap(({ awards }) => awards)];
    // Props turn into beans before merging, so that they add up with the beans from letters.
    // Sorting by id is needed because the order after merging can depend on where things lay, and
    // toEqual compares arrays in order.
    return merged(all.map(asSold)).sort((a, b) => a.id - b.id);
  });
  expect(left).toEqual(claimed);
});

/**
 * A single meal, where orderMeals asks for all draws at once and fills a box. This leaves the box
 * partly full, and the end has to pay for it.
 */
const order = (peer: ScriptedPeer) =>
  peer.send(CmdCode.MY_SHOP_OPT, buildProto.MyShopOptReq, { opt: Meals.LOTTERY, params: 1 });
const buyStrength = (peer: ScriptedPeer) => peer.send(CmdCode.SHAN_HAI_SHI_LIAN_BUY_STRENGTH);
const visit = (peer: ScriptedPeer) =>
  peer.send(CmdCode.SEASON_SGML_OPT, buildProto.SeasonSgmlOptReq, { opt: VisitOption.WALK, runTimes: 10 });
const sendCartOn = (peer: ScriptedPeer) => peer.send(CmdCode.SEASON_YABIAO_BUY_LIBAO);

/**
 * Writes the four helps straight into the tally, so no further players are needed.
 */
const helpCarp: Deed = ({ player }, _cue, { tally }) => tally.add(player, 'activity343.helps', 4);

/** Each case ends with the beans that the player gets for it. */
it.each([
  ['three of four dragons', '447', after('leave only the last dragon hidden'), 6000],
  ['the lamps of lines that aren’t full', '447', after('leave one lamp dark'), 14_000],
  ['a ball for a dragon that has not woken', '447', offerBall, 575],
  ['four of five blessings', '324', after('leave only the fifth blessing closed'), 14_400],
  ['the touches of award pegs', '340', after('let the award pegs lack one touch'), 162_500],
  ['the way to three treasure boxes', '418', after('stand before the treasure box'), 106_909],
  ['four helps on the way to the leap and to the next box', '343', helpCarp, 16_180],
  ['a guard who has hardly any life left', '421', after('weaken the guard'), 3289],
  ['a meal of the ten that fill a box', '433', order, 1900],
  ['bosses who have hardly any life left', '442', after('weaken the bosses'), 539_962],
  ['a hundred points of strength', '313', buyStrength, 12_000],
  ['a cart’s first leg', 'escort', sendCartOn, 2400],
  ['ten steps to the cottage', 'threeVisits', visit, 2400],
  ['fifteen of sixteen monster cards', '336', after('leave only the last monster card hidden'), 89_288],
  ['bars that are half full', '339', after('do half of each chore'), 21_500],
  ['hero cards that make up no whole story', 'adventure', after('get every hero card'), 103_300],
] satisfies [string, string, Deed, number][])('pays for %s at the end', (_what, scenario, deed: Deed, beans) => {
  // The idle run shows what the scenario brings to a player who does nothing. The surplus of the
  // other run is what the row's number stands for.
  const [idle, begun] = [() => {}, deed].map((start: Deed) => {
    const server = new TestServer({ scenario });
    const { world } = server.game;
    const peer = server.guest();
    const cue = (name: string) => world.scenarios.cue(name, peer.player);
    server.roll = 0.5;
    start(peer, cue, world);
    cue('end the event');
    world.today();
    // The letters about sold props are left out, as the case is about what the event itself pays.
    const letters = peer.player.record.mails.filter(({ title }) => title !== SALE);
    return beansOf(letters.flatMap(({ awards }) => awards));
  });
  // beansOf() also values props, so the number may be made of several kinds of award. For the
  // single meal it says that the letters are worth 1900 beans more than in the idle run.
  expect(begun - idle).toBe(beans);
});

it('pays as much for a card that no set has used as its letter would have', () => {
  const server = new TestServer({ scenario: { activities: [448] } });
  const { world } = server.game;
  const [idle, lucky] = ['idle', 'lucky'].map(name => server.guest(name).player);
  const card = { id: flowers.SPRING.id, count: 1 };
  // The card comes by letter, and the player doesn't open it. Both players are on one server, so
  // the same end settles the two of them.
  world.post.send(lucky, { title: '', content: [], awards: [card] });
  world.scenarios.cue('end the event', lucky);
  world.today();
  expect(lucky.wallet.count(card.id)).toBe(0);
  // The idle player's letters show what comes without a card. Taking them off leaves the price of
  // the card alone.
  expect(beansIn(lucky.record.mails) - beansIn(idle.record.mails)).toBe(ownBeansOf([card]));
});

it('pays for the jade rabbit’s robs that tickets have earned, not for the free ones', () => {
  const [free, one, two] = [0, 100, 200].map(tickets => {
    const server = new TestServer({ scenario: '322' });
    const { tally, scenarios } = server.game.world;
    const { player } = server.guest();
    tally.add(player, 'spent', tickets, { kind: PropId.TICKET });
    scenarios.cue('end the event', player);
    server.game.world.today();
    return beansIn(player.record.mails);
  });
  // Taking off the run without tickets removes what the free robs bring. If 100 tickets bring 500
  // beans more, 200 have to bring 1000 more. Should tickets bring nothing, 0 / 0 is NaN and the
  // check fails.
  expect((two - free) / (one - free)).toBeCloseTo(2);
});

it.each([
  // Every watering ripens every plum. Four are left of the 64 that were harvested, and eight hang on the tree.
  ['and pays for the plums in a bag that isn’t full', 60, waterPlums, 72_000],
  // Five are green and three are red.
  ['and for those that no harvest has picked', 1, () => {}, 5500],
] satisfies [string, number, Deed, number][])(
  'waters the plum tree to the end, %s',
  (_what, flaskCount, deed: Deed, beans) => {
    const [idle, watered] = [0, flaskCount].map(count => {
      const server = new TestServer({ scenario: 'plumTree' });
      const { world } = server.game;
      const peer = server.guest();
      server.roll = 0;
      // The scenario starts with 60 flasks, and all but the wanted count are taken away: none stay
      // in the idle run, 60 or 1 in the other.
      peer.player.wallet.take({ id: flasks.FLASK.id, count: 60 - count });
      // The idle run does the deed, too, but has no flask to water with. The deeds of this table
      // don't cue anything, hence the empty function.
      deed(peer, () => {}, world);
      world.scenarios.cue('end the event', peer.player);
      world.today();
      return beansIn(peer.player.record.mails);
    });
    expect(watered - idle).toBe(beans);
  },
);

it('mails the award of a finished dice task to a player who has taken no square', () => {
  const server = new TestServer({ scenario: '240' });
  const { world } = server.game;
  const peer = server.guest();
  const cue = (name: string) => world.scenarios.cue(name, peer.player);
  server.roll = 0;
  // Has to come before the throw, as it settles what the next one brings.
  cue('the next throw brings a task');
  peer.send(CmdCode.PLAY_GROUND_ROLL);
  // The order matters: the task is finished while the event still runs, and the end follows
  // without a claim in between.
  for (const name of ['finish the dice task', 'end the event']) cue(name);
  world.today();
  expect(peer.player.record.mails.flatMap(({ awards }) => awards)).toContainEqual({ id: PropId.DIAMOND, count: 5 });
});

it('opens the dumplings that a day’s limit has kept closed, and counts them in the festival’s rank', () => {
  const server = new TestServer({
    scenario: { activities: [405], props: [{ id: festival.YOLK_DUMPLING.id, count: 8 }] },
  });
  const { player } = server.guest();
  const { world } = server.game;
  server.roll = 0;
  world.scenarios.cue('end the event', player);
  world.today();
  // No dumpling may stay in the backpack, since the settlement opens all eight, whatever the day's
  // limit.
  expect(player.wallet.count(festival.YOLK_DUMPLING.id)).toBe(0);
  // Keyed by title, so that the award and the rank can be looked up apart; of two letters with one
  // title the later would win. Eight dumplings of 5000 beans and the smaller one of 1000 make a
  // single award of 41,000.
  const mails = new Map(player.record.mails.map(({ title, awards }) => [title, awards]));
  // A smaller one comes from a task that nobody has claimed.
  expect(mails.get('未领取的奖励')).toContainEqual(score(8 * 5000 + 1000));
  // A letter about the rank shows that the opened dumplings were counted there, too.
  expect([...mails.keys()].join()).toContain('排行');
});

it('pays for the parts of a machine that the forge hasn’t finished', () => {
  const server = new TestServer({ scenario: '428' });
  const peer = server.guest();
  server.roll = 0;
  // One forging and no more, so the machine stays unfinished. It is paid with a fifth of 100,000
  // beans, which is 20,000.
  peer.send(CmdCode.JXBH_FORGE_REQ, buildProto.JxbhForgeReq, { type: 0 });
  server.game.world.scenarios.cue('end the event', peer.player);
  server.game.world.today();
  const awards = peer.player.record.mails.flatMap(letter => letter.awards);
  expect(awards).toContainEqual(score(100_000 / 5));
});

it('hands over the card of a football task that nobody has claimed on its day', () => {
  const server = new TestServer({ scenario: '410' });
  const peer = server.guest();
  function cards(): number[] {
    // Asks anew at every call, since the cards change between the two checks. takeAll gathers the
    // pages, as the answer may be spread over several.
    peer.send(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerReq, { position: 1 });
    const pages = peer.takeAll(CmdCode.WORLD_CUP22_PLAYER_PAGE, buildProto.WorldCup22PlayerPage);
    return pages.flatMap(({ universalList }) => universalList.map(({ count }) => count));
  }
  expect(cards()).toEqual([]);
  // No claim is sent before this, so the card that shows up afterwards was handed over by the end
  // of the day itself.
  server.game.world.scenarios.cue('end the day', peer.player);
  expect(cards()).toEqual([1]);
});

it('mails the award of the border task for every full hundred of fish', () => {
  const server = new TestServer({ scenario: 'headBorders' });
  const { player } = server.guest();
  const { world } = server.game;
  // 250 fish make two full hundreds, worth 100 each, so 200 are mailed and the odd 50 bring
  // nothing.
  world.tally.add(player, 'catches', 250);
  world.scenarios.cue('end the day', player);
  world.today();
  expect(player.record.mails.flatMap(({ awards }) => awards)).toContainEqual({ id: borders.BORDER_EXP.id, count: 200 });
});

it('mails what was earned on a day that ended while the server was down', () => {
  const server = new TestServer({ scenario: {} });
  const { player } = server.guest();
  const { tally, sharedStates } = server.game.world;
  tally.add(player, 'catches', 100);
  const clock = new ManualClock();
  // The second server gets a clock of its own, one day ahead of a new one. The first server's day
  // isn't ended here, so the award is still open when its state is copied.
  clock.advance(DAY_MS);
  // A deep copy, as saving and loading would make it: the second server shares no object with the
  // first and gets just the records and the shared states.
  const saved = structuredClone({ records: [player.record], sharedStates });
  const { accounts, calendar } = new TestServer({ scenario: undefined, clock, ...saved }).game.world;
  calendar.today();
  // Nobody logs in on the second server, so the player is looked up among the restored accounts.
  const mails = accounts.players.flatMap(({ record }) => record.mails);
  expect(mails.flatMap(({ awards }) => awards)).toContainEqual({ id: borders.BORDER_EXP.id, count: 100 });
});

it('mails the clear awards that no button pays, on the day whose forgotten tasks pass the last stage', () => {
  const server = new TestServer({ scenario: '403' });
  const peer = server.guest();
  const cue = (name: string, value?: number) => server.game.world.scenarios.cue(name, peer.player, value);
  cue('finish the tasks of 爱神闯关', STAGES);
  // Just two tasks of the last stage are claimed. The others are finished but forgotten, and the
  // end of the day has to count them for the stage to be passed.
  for (const place of [0, 1])
    peer.send(WORSHIP_COMMANDS[402].task, buildProto.ChallengeTaskReq, { taskId: 10 * STAGES + place });
  cue('end the day');
  server.game.world.today();
  const mailed = () => peer.player.record.mails.flatMap(({ awards }) => awards.map(({ id }) => id));
  expect(mailed()).toContain(PropId.GOLD_MISSILE);
  cue('end the event');
  server.game.world.today();
  // The end of the event settles once more, and must not mail the same award a second time.
  expect(mailed().filter(id => id === PropId.GOLD_MISSILE)).toHaveLength(1);
});

it('mails the novice’s card that had not opened when his event ended', () => {
  const server = new TestServer({ scenario: { activities: [247], age: 7 } });
  const { world } = server.game;
  // Sets the clock to one minute before midnight, so that the draw still falls within the event.
  // The two minutes added after it lead to one minute past, when the event is over.
  server.clock.advance(startOfDay(world.today() + 1) - server.clock.now() - 60_000);
  const peer = server.guest();
  server.roll = 0.9;
  peer.send(CmdCode.NOVICE_QI_TIAN_LE_DRAW, buildProto.NoviceQiTianLeDoDrawReq, { day: 1, type: 0 });
  server.clock.advance(120_000);
  world.today();
  expect(peer.player.record.mails.flatMap(({ awards }) => awards.map(({ id }) => id))).toContain(PropId.FREEZE);
});

it.each(['anniversary', 'artifactSupply', '11', '426'])(
  'mails what the hall gives once a day to who never went there: %s',
  scenario => {
    const server = new TestServer({ scenario });
    // The player spends the day in a room and sends no command for the gift, so it has to come by
    // mail.
    const { player } = server.guest().enterRoom();
    server.game.world.scenarios.cue('end the day', player);
    server.game.world.today();
    expect(player.record.mails.flatMap(({ awards }) => awards.map(({ id }) => id))).toContain(PropId.SCORE);
  },
);

it('opens the red-packet rain’s lucky bag for a player who hasn’t, and it is never empty', () => {
  const server = new TestServer({ scenario: '210' });
  const peer = server.guest();
  const cue = (name: string) => server.game.world.scenarios.cue(name, peer.player);
  cue('go on to the next red-packet rain');
  const { seat } = peer.enterRoom();
  land(seat, { id: 0, multiple: 10, power: 1 }, seat.room.spawner.release(1, [0]));
  // Set after the catch, so that it governs what is drawn from the bag. Even a roll this close to
  // 1 has to bring two diamonds.
  server.roll = 0.999;
  cue('end the day');
  server.game.world.today();
  expect(peer.player.record.mails.flatMap(({ awards }) => awards)).toContainEqual(diamonds(2));
});

it('gives back the price of a tower’s floor that was opened and never struck at', () => {
  const server = new TestServer({ scenario: 'caveTreasure' });
  const peer = server.guest();
  const stamina = () => peer.player.wallet.count(plays.FINE_FIRE.id);
  const before = stamina();
  peer.send(CmdCode.YAO_KU_DUO_BAO2_OPEN);
  // Read from the wallet, so the test holds for whatever a floor costs. It must be above 0, or the
  // last check would look for an award of nothing.
  const price = before - stamina();
  expect(price).toBeGreaterThan(0);
  server.game.world.scenarios.cue('end the day', peer.player);
  server.game.world.today();
  const awards = peer.player.record.mails.flatMap(letter => letter.awards);
  expect(awards).toContainEqual({ id: plays.FINE_FIRE.id, count: price });
});

it('holds what the jade rabbit makes alone against the limit of the day on which it does', () => {
  const server = new TestServer({ scenario: '322' });
  const { world } = server.game;
  // 7,200,000 ms are two hours, so the first look happens at ten in the evening and the second,
  // four hours later, at two at night. Half of the time belongs to either day.
  server.clock.advance(startOfDay(world.today() + 1) - server.clock.now() - 7_200_000);
  const peer = server.guest();
  vi.spyOn(world.dice, 'chance').mockReturnValue(false);
  // The page tells what has been made on the current day. Looking also pays out what was made,
  // which is why the wallet is read after both looks.
  const look = () => {
    peer.send(CmdCode.DEFEND_RABBIT_PAGE_INFO);
    return peer.take(CmdCode.DEFEND_RABBIT_PAGE_INFO, buildProto.DefendRabbitPageResp).produceScore;
  };
  // Sets the starting point: what was made earlier is already in the wallet when its beans are
  // first read.
  look();
  const before = peer.player.wallet.score;
  server.clock.advance(4 * 3_600_000);
  const today = look();
  const made = peer.player.wallet.score - before;
  // The page's number has to be smaller than what the wallet got, because the part made before
  // midnight counts for the day before.
  expect([today > 0, today < made]).toEqual([true, true]);
});

it('pays a newcomer’s stage also when his free days are over, since a letter would bring it', () => {
  const server = new TestServer({ scenario: '450' });
  const { scenarios } = server.game.world;
  const peer = server.guest();
  const claim = (opt: number, param: number) =>
    peer.send(CmdCode.NEWBIE_WELFARE_OPT, buildProto.NewbieWelfareOptReq, { opt, param });
  scenarios.cue('finish the newcomer’s chores', peer.player);
  for (const taskId of [1, 2, 3, 4]) claim(Welfare.TASK, taskId);
  // The four tasks are claimed before the days go by, so that just the stage is left to claim once
  // the free days are over.
  for (let day = 0; day < 7; day++) scenarios.cue('go on a day', peer.player);
  // The answers to the four task claims use the same command as the one awaited next, so they have
  // to be out of the way before take() reads it.
  peer.heard();
  claim(Welfare.STAGE, 0);
  const { awards } = peer.take(CmdCode.NEWBIE_WELFARE_OPT, buildProto.NewbieWelfareOptRes);
  expect(awards.map(({ id }) => id)).toEqual([PropId.LOCK]);
});

const buySeasonGift = ({ player }: ScriptedPeer, { mall }: World) => {
  player.wallet.give({ id: PropId.TICKET, count: 10_000 });
  mall.sell(player, SEASON_VIP_PACK, 1);
};
const hireAssistant = (peer: ScriptedPeer) =>
  peer.send(CmdCode.XXLS_ASSISTANT_HIRE, buildProto.LeagueHireReq, { assistantId: Assistant.SUPPLY });

/** Today's award comes by mail, too, since nobody claims it. */
it.each([
  ['season', 'season1005', 1, buySeasonGift, PropId.LOCK, 1],
  ['season', 'season1005', 5, buySeasonGift, PropId.LOCK, 5],
  ['season', 'season1005', 60, buySeasonGift, PropId.LOCK, 42],
  ['league', '427', 12, hireAssistant, league.JADE.id, 7 * 20],
] satisfies [string, string, number, (peer: ScriptedPeer, world: World) => unknown, number, number][])(
  'mails the daily gifts that were paid for in a %s (%s), also for days without a visit: %i days later',
  (_what, scenario, days, payFor, prop, count) => {
    const server = new TestServer({ scenario });
    const { world } = server.game;
    const peer = server.guest();
    payFor(peer, world);
    // From here on the player is away, and the days go by in one leap without a visit.
    peer.connection.closed();
    world.clock.leap(days * DAY_MS);
    // Coming back as the same guest gives the record with the letters that have gathered. After
    // one day there is one gift, for the day of payment; after 60 days there are 42, so the gifts
    // have stopped before the player returns.
    const { mails } = server.guest().player.record;
    // merged() adds up the daily gifts: five gifts of one lock become a count of 5, and seven of
    // 20 make the league's 140.
    expect(merged(mails.flatMap(({ awards }) => awards))).toContainEqual({ id: prop, count });
  },
);
