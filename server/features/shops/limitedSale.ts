import { GIFT_STATE, LIMITED_SALE } from '@game/common/data/offers';
import { score } from '@game/common/data/props';
import { HOUR_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { makeMighty, powerOf } from '../../families/power';
import { feature, Refusal } from '../../feature';

/** A round begins every four hours and sells for three. The event's last round sells until the event ends. */
const CYCLE_MS = 4 * HOUR_MS;
const SELLING_MS = 3 * HOUR_MS;

/** For a player with more combat power than this, a round begins so many seconds earlier. */
const HEAD_START = { needPower: 5000, beforeSeconds: 300 };
const WATCH_MS = 10_000;

const FREE = { cid: '', times: 1, opensAfterMs: 60_000, award: score(8000) };
const PAID = [
  { cid: 'DJ_10101', times: 1, opensAfterMs: 0, price: 300, award: score(480_000) },
  { cid: 'DJ_10102', times: 3, opensAfterMs: 0, price: 60, award: score(88_000) },
];
type SalePack = typeof FREE;

const secondsOf = (ms: number) => Math.max(0, Math.ceil(ms / 1000));

/** Activity 101: in each round, two cheap packs of beans and a free one, each a few times for a player. */
export const limitedSale = feature('limitedSale', kit => {
  const { world } = kit;
  const { clock } = world;
  /** The time at which round 0 began. The sale's own scenario begins a round at once. */
  let origin = 0;
  const headStart = (player: Player) =>
    powerOf(world, player) > HEAD_START.needPower ? HEAD_START.beforeSeconds * 1000 : 0;
  const round = (player: Player) => Math.floor((clock.now() + headStart(player) - origin) / CYCLE_MS);
  const beganAt = (player: Player) => origin + round(player) * CYCLE_MS;
  /** How far the player's round has come. It is below 0 during his head start. */
  const intoRound = (player: Player) => clock.now() - beganAt(player);
  const nextAt = (player: Player) => beganAt(player) + CYCLE_MS - headStart(player);
  const sellsUntil = (player: Player): number =>
    event.goesOnAt(nextAt(player), player) ? beganAt(player) + SELLING_MS : event.endsAt(player);
  const isSelling = (player: Player) => clock.now() < sellsUntil(player);

  const salesOf = kit.state(() => ({ round: -1, taken: [] as string[] }));

  function takenBy(player: Player): string[] {
    const sales = salesOf(player);
    if (sales.round !== round(player)) Object.assign(sales, { round: round(player), taken: [] });
    return sales.taken;
  }

  /** Describes a pack. One that can't be bought yet always says when it opens, also between two rounds. */
  function describe(player: Player, { cid, times, opensAfterMs }: SalePack) {
    const count = times - takenBy(player).filter(taken => taken === cid).length;
    const opensAt = opensAfterMs + (isSelling(player) ? 0 : CYCLE_MS);
    const nextBuyTime = secondsOf(opensAt - headStart(player) - intoRound(player));
    const whileLeft = nextBuyTime === 0 ? GIFT_STATE.BUY : GIFT_STATE.CANNOT_BUY;
    return { lbId: cid, count, nextBuyTime, state: count > 0 ? whileLeft : GIFT_STATE.ALREADY_BUY };
  }

  function check(player: Player, pack: SalePack, times: number): void {
    if (!isSelling(player)) throw new Refusal(`本轮${LIMITED_SALE}已结束`);
    const { count, nextBuyTime } = describe(player, pack);
    if (nextBuyTime > 0) throw new Refusal('该礼包尚未开启');
    if (times > count) throw new Refusal('已达购买上限');
  }

  const event = kit.activity({
    type: 101,
    name: '限时抢购',
    side: 'right',
    overText: `${LIMITED_SALE}已结束`,
    redPoints: player => describe(player, FREE).state === GIFT_STATE.BUY,
    scenario: { arrange: () => (origin = clock.now()) },
  });
  const { offer, onPlayer } = kit.during(event);

  kit.when('configure', (config, player) => {
    config.game_notify_limitsatch ||= Number(event.isOpen(player));
  });

  const tellOfHeadStart = (player: Player) =>
    player.push(CmdCode.POWER_ADD_QIANG_GOU, buildProto.PowerQGBeforeNotice, HEAD_START);

  world.timers.every(WATCH_MS, () => {
    const hasJustBegun = (player: Player) => headStart(player) > 0 && intoRound(player) + headStart(player) < WATCH_MS;
    for (const player of world.accounts.players)
      if (hasJustBegun(player) && event.isOpen(player)) tellOfHeadStart(player);
  });

  kit.cue('begin the limited sale early', player => {
    makeMighty(world, player);
    world.hooks.emit('powerChanged', player);
    origin = clock.now() + headStart(player);
  });

  for (const pack of PAID) {
    offer({
      cid: pack.cid,
      name: '限时抢购礼包',
      price: pack.price,
      awards: [pack.award],
      check: (player, times) => check(player, pack, times),
      onBought: (player, { times }) => takenBy(player).push(...Array<string>(times).fill(pack.cid)),
    });
  }

  onPlayer(CmdCode.XIAN_LIANG_QG_PAGE, { reply: buildProto.XianLiangQGPageResp }, ({ player, reply }) => {
    const [lb1, lb2, free] = [...PAID, FREE].map(pack => describe(player, pack));
    const leftSeconds = isSelling(player)
      ? secondsOf(sellsUntil(player) - clock.now())
      : -secondsOf(nextAt(player) - clock.now());
    reply({ leftSeconds, lb1, lb2, free, freeScore: FREE.award.count });
  });

  onPlayer(CmdCode.XIAN_LIANG_QG_FREE, { reply: buildProto.XianLiangQGfreeResp }, ({ player, reply }) => {
    check(player, FREE, 1);
    takenBy(player).push(FREE.cid);
    player.wallet.give(FREE.award);
    reply({ award: FREE.award });
  });
});
