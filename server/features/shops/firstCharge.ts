import { type Award, score } from '@game/common/data/props';
import { voucherFor } from '@game/common/data/gear';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { World } from '../../core/World';
import { awardName } from '../../families/awards';
import { brassMissiles, diamonds, discountOf, freezes, lamps, lasers, locks } from '../../families/goods';
import { costing } from '../../families/prices';
import { COMPENSATION, withoutDoubles } from '../../families/wardrobe';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const ACTIVITY = 346;
/** What the login reply's `firstCharges` holds once the offer is gone. */
const DONE = 3;
const LOGIN_AWARD_TYPE = 1;
/** The client must hear of the pack before it hears of the payment. */
const RECEIPT_AFTER_MS = 100;
const WING = { cid: 'DJ_230', id: 'CB33' };

interface FirstPack {
  cid: string;
  name: string;
  money: number;
  price: number;
  awards: Award[];
  addExp?: number;
  equipId?: string;
  dayAwards?: Award[];
  totalDays?: number;
}

interface Paid {
  days: number;
  lastDay: number;
}

const TWO_PACKS: FirstPack[] = [
  { cid: 'DJ_114', name: '6元首冲礼包', ...costing(6), addExp: 600, awards: [score(120_000), diamonds(20), locks(5)] },
  {
    cid: 'DJ_116',
    name: '12元首冲礼包',
    ...costing(12),
    addExp: 1500,
    awards: [score(260_000), diamonds(50), locks(10), freezes(10)],
  },
];

const THREE_PACKS: FirstPack[] = [
  {
    cid: 'DJ_228',
    name: '首充礼包',
    ...costing(6),
    awards: [score(120_000), diamonds(20), locks(5)],
  },
  {
    cid: 'DJ_229',
    name: '首充炮台礼包',
    ...costing(18),
    equipId: 'PT10',
    awards: [score(180_000)],
    dayAwards: [score(60_000), diamonds(20), lamps(2)],
    totalDays: 3,
  },
  {
    cid: WING.cid,
    name: '首充翅膀礼包',
    ...costing(30),
    equipId: WING.id,
    awards: [score(300_000)],
    dayAwards: [score(80_000), lasers(2), brassMissiles(1)],
    totalDays: 5,
  },
];

const PACKS = [...TWO_PACKS, ...THREE_PACKS];

/** The pack's awards with those of later days. A cannon or wing counts as much as its owner would get in its place. */
const allOf = ({ awards, equipId, dayAwards = [], totalDays = 0 }: FirstPack): Award[] => [
  ...awards,
  ...dayAwards.map(({ id, count }) => ({ id, count: count * totalDays })),
  ...(equipId ? [COMPENSATION] : []),
];

const packBoughtBy = ({ mall }: World, player: Player) => PACKS.find(({ cid }) => mall.bought(player, cid) > 0);

/** Whether the offer is gone. It also is in a world without it, so that no client shows it there. */
export const isFirstChargeDone = ({ calendar }: World, player: Player): boolean =>
  !calendar.activitiesOf(player).some(({ type }) => type === ACTIVITY);

/** Whether the player has paid money, or has bought the first charge for tickets. */
export const hasCharged = (world: World, player: Player): boolean =>
  player.record.recharged > 0 || packBoughtBy(world, player) !== undefined;

export const hasWing = ({ mall }: World, player: Player): boolean => mall.bought(player, WING.cid) > 0;

/** One pack in a lifetime. The dearer ones also pay at the first login of some further days. */
export const firstCharge = feature('firstCharge', ({ activity, offer, onPlayer, when, state, scenario, world }) => {
  const paidOf = state((): Paid => ({ days: 0, lastDay: 0 }));
  const isFor = (player: Player) => !packBoughtBy(world, player);
  const event = activity({ type: ACTIVITY, name: '首充礼包', side: 'left', runs: 'always', greets: true, isFor });

  function check(player: Player, times: number): void {
    if (times > 1 || !isFor(player)) throw new Refusal('你已购买过此礼包!');
  }

  for (const { cid, name, price, awards, addExp } of PACKS) {
    const onBought = (player: Player) => {
      if (addExp) player.gainExperience(addExp);
      // Views that wait for a first payment listen only for this, and not for a pack.
      const tell = () => player.push(CmdCode.GAMEPAYOK, buildProto.PayOkResp, { newMember: player.record.vip });
      world.timers.after(RECEIPT_AFTER_MS, tell);
    };
    offer({ cid, name, price, awards, check, onBought });
  }

  when('buying', (player, { pack, awards }) => {
    const { equipId, dayAwards = [] } = PACKS.find(({ cid }) => cid === pack.cid) ?? {};
    if (!equipId) return;
    // The next greeting comes with the next login, so the pack itself pays for the first day.
    Object.assign(paidOf(player), { days: 1, lastDay: world.today() });
    awards.push(...withoutDoubles(world, player, [voucherFor(equipId)]), ...dayAwards);
  });
  when('configure', (config, player) => {
    config.game_notify_limitsatch ||= Number(event.isOpen(player));
  });
  when('describeLogin', (description, player) => {
    if (!event.isOpen(player)) description.firstCharges = [DONE];
  });

  onPlayer(CmdCode.NEW_SUPER_CHARGE_INFO, { reply: buildProto.FirstChargeInfoResp }, ({ player, reply }) =>
    reply({
      hasDone: !isFor(player),
      liBaoList: TWO_PACKS.map(({ cid, money, addExp, awards }) => ({
        liBaoId: cid,
        price: money,
        addExp,
        items: awards,
      })),
    }),
  );

  function termsOf(player: Player, { equipId, awards: [beans] }: FirstPack): string | undefined {
    if (!equipId) return undefined;
    const gear = voucherFor(equipId);
    const [gained] = withoutDoubles(world, player, [gear]);
    if (gained.id !== gear.id && isFor(player)) return `已拥有，改送${awardName(gained)}`;
    return `另得${markedBeans(beans.count)}幸运豆，限购1次`;
  }

  onPlayer(CmdCode.SUPER_CHARGE_V3_PAGE, { reply: buildProto.FirstChargeV3Resp }, ({ player, reply }) =>
    reply({
      hasDone: !isFor(player),
      itemList: THREE_PACKS.map(pack => ({
        ...pack,
        liBaoId: pack.cid,
        liDeDesc: `立得${markedBeans(pack.awards[0].count)}幸运豆`,
        chongFuDesc: termsOf(player, pack),
        ...discountOf({ price: pack.price, awards: allOf(pack) }),
      })),
    }),
  );

  onPlayer(CmdCode.LOGIN_AWARD, { reply: buildProto.LoginAwardResp }, ({ player, reply }) => {
    const { dayAwards: awards = [], totalDays: totalDay = 0 } = packBoughtBy(world, player) ?? {};
    const paid = paidOf(player);
    if (paid.days >= totalDay || paid.lastDay === world.today()) return reply({});
    paid.days++;
    paid.lastDay = world.today();
    player.wallet.give(...awards);
    const extInfo = JSON.stringify({ totalDay, nowDay: paid.days });
    reply({ itemList: [{ awardType: LOGIN_AWARD_TYPE, awards, extInfo, totalScore: player.wallet.score }] });
    // The greeting shows no props, so the new amounts are sent.
    player.pushBelongings();
  });

  scenario('firstChargeForMoney', {
    ...VETERAN,
    about: 'The first charge where there are no tickets',
    activities: [ACTIVITY],
    config: { feature_isShowGiftTicket: 0 },
  });
  scenario('firstChargeGreeting', {
    ...VETERAN,
    about: 'The wing pack is bought, and a day’s award is due',
    arrange: player => world.tally.add(player, 'packs', 1, { kind: WING.cid }),
  });
});
