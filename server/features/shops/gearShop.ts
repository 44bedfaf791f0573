/*
 * Runs the shop and the use of cannons and wings. A purchase charges the price and puts a voucher
 * into the wallet; using the voucher later turns it into owned days, or into other goods if the
 * gear is already held for good. Expired gear is shed at login, at each shot and before a shop
 * page is built. The feature also feeds owned gear into the player's power and drops the materials
 * that serve as prices and upgrades.
 */
import { propNameOf } from '@game/common/data/catalogue';
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { skillFieldsOf } from '@game/common/data/cannonSkills';
import { FOR_GOOD, MATERIAL_ROOMS, voucherFor } from '@game/common/data/gear';
import { EquipOption, GearTag, UserStatus } from '@game/common/data/gearCodes';
import { PropId, USE_OPERATION } from '@game/common/data/props';
import { ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { wingIdOf, WINGS } from '@game/common/data/wings';
import { props } from '@game/common/props/gear';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { awardName, multiplied } from '../../families/awards';
import { ADVANCED_FORM, CANNON_STOCK, type Stock, STOCK_BY_TAG, WING_STOCK } from '../../families/gearStock';
import { obstacleTo } from '../../families/ofUse';
import { useReply } from '../../families/propUse';
import {
  bondText,
  COMPENSATION,
  grant,
  insteadOf,
  isWorn,
  MOST_STARS,
  mostStarsOf,
  owns,
  powerOf,
  putOn,
  secondsOwned,
  shedExpired,
  skillGainText,
  skinWith,
  STAGE_GAINS,
  STAGE_STARS,
  stageAt,
  stageOf,
  starOf,
  starPower,
  voucherWith,
  wear,
  wearWing,
  wingEffectText,
  wingOfPair,
  wingSkillText,
  wingWith,
} from '../../families/wardrobe';
import { feature, type Kit, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * The leading star number is added where the text is used, so this constant has none.
 */
const POWER_EFFECT = `每星战力+${starPower(1)}`;
/** The effects of a stage. Each line begins with the stage's star. */
const stageEffects = (stage: number, name: string) =>
  [`${name}外观与技能`, skillGainText(STAGE_GAINS[stage - 1])].map(text => `${STAGE_STARS[stage - 1]}${text}`);
const STAR_EFFECTS = [`1${POWER_EFFECT}`, ...stageEffects(2, '二阶'), ...stageEffects(3, '三阶')].join('\n');

/**
 * Builds the static config of all gear. A text that doesn't exist is sent as '0', not as an empty
 * string.
 */
function catalogue() {
  // A cannon without stages gets no preview, one with a single stage gets just the line on power,
  // and one with more gets all five lines.
  const cannons = CANNON_SKINS.map(({ kind, stages }) => ({
    id: skinIdOf(kind),
    skillDesc: skillFieldsOf(kind)?.skillDesc ?? '0',
    fetterDesc: bondText(wingOfPair(kind)) || '0',
    previewDesc: stages && (stages > 1 ? STAR_EFFECTS : `1${POWER_EFFECT}`),
  }));
  const wings = WINGS.map(({ kind, skill }) => ({
    id: wingIdOf(kind),
    wingDesc: skill ? `技能在${ROOMS_IN_WORDS}自动触发` : '装备后，为炮台添上一对翅膀',
    buffDesc: wingEffectText(wingIdOf(kind)),
    skillDesc: wingSkillText(wingIdOf(kind)) || '0',
  }));
  // One row for each star from 0 up to and including MOST_STARS, hence the + 1. showAct turns true
  // at the first star that reaches stage 2.
  const upgradeList = CANNON_SKINS.filter(({ stages }) => stages).flatMap(({ kind }) =>
    Array.from({ length: MOST_STARS + 1 }, (_, star) => ({ ptId: skinIdOf(kind), star, showAct: stageAt(star) > 1 })),
  );
  return { cwList: [...cannons, ...wings], upgradeConfig: { upgradeList } };
}

/**
 * Flattens the stock into rows with their tag and their place within it. Offers become one string:
 * commas within an offer come from joining the inner arrays, semicolons stand between offers. An
 * offer of 7 days for 100 of a prop reads "7,voucher id,prop id,100".
 */
function mallEntries() {
  return Object.entries(STOCK_BY_TAG).flatMap(([tag, stock = []]) =>
    stock.map(({ offers = [], ...entry }, order) => ({
      ...entry,
      tagType: Number(tag),
      order,
      advanceId: entry.id === ADVANCED_FORM.id ? ADVANCED_FORM.advanceId : undefined,
      exchangePrice: offers
        .map(({ days, price }) => [days, voucherFor(entry.id, days).id, price.id, price.count])
        .join(';'),
    })),
  );
}

function declareShop({ onPlayer, systemConfig, world }: Kit): void {
  systemConfig('cannon_wing_config', catalogue());
  systemConfig('cannon_wing_mall_config', { itemList: mallEntries() });

  // Describes one piece for its owner. Infinity marks gear that is held for good and is sent as 0
  // seconds, the same as for gear that isn't owned, so userStatus has to tell the two apart.
  function itemOf(player: Player, { id }: Stock) {
    const seconds = secondsOwned(world, player, id);
    const ownership = seconds > 0 ? UserStatus.OWNED : UserStatus.LACKING;
    return {
      id,
      userStatus: isWorn(player, id) ? UserStatus.WORN : ownership,
      canUpgrade: seconds > 0 && mostStarsOf(id) > 0,
      cannonStage: stageOf(player, id),
      star: starOf(player, id),
      leftSeconds: Number.isFinite(seconds) ? seconds : 0,
    };
  }

  const page = { request: buildProto.CannonWingMallPageReq, reply: buildProto.CannonWingMallPageResp };
  onPlayer(CmdCode.CANNON_WING_MALL_PAGE, page, ({ player, request: { tag }, reply }) => {
    // Must come before the rows are built, so that they don't show gear whose days have run out as
    // owned or worn.
    shedExpired(world, player);
    const itemList = STOCK_BY_TAG[tag]?.map(stock => itemOf(player, stock));
    reply({ tag, pTickets: player.wallet.count(PropId.TICKET), itemList, cannonWingAdvance: [ADVANCED_FORM] });
  });

  const purchase = { request: buildProto.CannonWingExchangeReq, reply: buildProto.CannonWingExchangeResp };
  onPlayer(CmdCode.CANNON_WING_EXCHANGE, purchase, ({ player, request: { id, days }, reply }) => {
    // This command's sender takes the usual code of a refusal for a lack of tickets.
    const refusal = (reason: string) => new Refusal(reason, ErrorCode.PURCHASE_REFUSED);
    // The days arrive as text, so the offer's number is turned into a string to compare. An
    // unknown id and an unknown number of days both end in the same refusal.
    const stock = [...CANNON_STOCK, ...WING_STOCK].find(it => it.id === id);
    const offer = stock?.offers?.find(it => String(it.days) === days);
    if (!offer) throw refusal('商品不存在');
    const voucher = voucherFor(id, offer.days);
    const obstacle = obstacleTo(world, player, [voucher]);
    if (obstacle) throw refusal(obstacle);
    const { price } = offer;
    // A lack of tickets isn't refused here but left to the charge below; for other props, such as
    // plumes, the refusal names what is missing.
    const isShort = player.wallet.count(price.id) < price.count;
    if (isShort && price.id !== PropId.TICKET) throw refusal(`${propNameOf(price.id)}不足`);
    // The charge comes before the gift, so if it throws, no voucher is handed out.
    world.mall.charge(player, `gear${id}`, { goods: [voucher], costs: [price] });
    player.wallet.give(voucher);
    reply({ getItemId: voucher.id });
  });

  const change = { request: buildProto.CannonWingOnOffReq, reply: buildProto.UseCannonSkinResp };
  onPlayer(CmdCode.CANNON_WING_ONOFF, change, ({ player, request: { opt, id }, reply }) => {
    const isWing = wingWith(id) !== undefined;
    // A cannon can only be replaced, never taken off, while a wing can go without a successor. An
    // id that is neither cannon nor wing is refused for both options.
    if (!isWing && (opt === EquipOption.TAKE_OFF || !skinWith(id))) throw new Refusal(Refusal.INVALID);
    // Stands before the test of ownership, so a wing can be taken off whether or not it is still
    // owned.
    if (opt === EquipOption.TAKE_OFF) return reply(wearWing(world, player, ''));
    if (!owns(world, player, id)) throw new Refusal(isWing ? '尚未获得该翅膀' : '尚未获得该炮台');
    reply((isWing ? wearWing : wear)(world, player, id));
  });
}

function declareVouchers({ onPlayer, when, world }: Kit): void {
  // Says whether one more of a prop would be of use. Plumes are refused once every piece under the
  // exchange tag is held for good; one piece that is missing or leased is enough to allow them.
  when('oneMore', (answer, player, propId) => {
    const hasForGood = ({ id }: Stock) => secondsOwned(world, player, id) === Infinity;
    if (propId === props.PLUME.id && STOCK_BY_TAG[GearTag.EXCHANGE]?.every(hasForGood))
      answer.obstacle = '可兑换的翅膀均已永久拥有';
    const { gearId } = voucherWith(propId) ?? {};
    if (!gearId) return;
    // An unused voucher for good in the wallet counts like the gear itself, since using it would
    // make any further voucher pointless.
    const willOwn = player.wallet.count(voucherFor(gearId).id) > 0;
    if (willOwn || secondsOwned(world, player, gearId) === Infinity) answer.obstacle = Refusal.OWNED;
  });

  // Uses vouchers from the backpack. The command is shared with other props, so the filter claims
  // just the vouchers with the use operation.
  onPlayer(
    CmdCode.LOGIN_PACK_ITEM_OPT,
    {
      request: buildProto.LoginServerPackageReq,
      reply: buildProto.LoginServerPackageResp,
      only: ({ itemid, operation }) => voucherWith(itemid) !== undefined && operation === USE_OPERATION,
    },
    ({ player, request: { itemid, count }, reply }) => {
      const { wallet } = player;
      const voucher = voucherWith(itemid);
      if (!voucher || count < 1) throw new Refusal('数量有误');
      // Gear that is held for good can't gain days, so each voucher is swapped for its substitute:
      // 3 vouchers give three times the goods of insteadOf.
      if (secondsOwned(world, player, voucher.gearId) === Infinity) {
        const gains = multiplied(insteadOf(voucher), count);
        wallet.take({ id: itemid, count });
        wallet.give(...gains);
        return reply(useReply(player, itemid, gains));
      }
      // Vouchers with days are spent in full, so 3 of 7 days grant 21. One whose days are 0 is
      // spent once however many were asked for, as 0 times the count stays 0.
      wallet.take({ id: itemid, count: voucher.days ? count : 1 });
      // Has to be read before the grant, which makes the player an owner. An extension of owned
      // gear thus leaves what he wears alone.
      const isNew = !owns(world, player, voucher.gearId);
      grant(world, player, voucher.gearId, voucher.days * count);
      // The gear is put on, since its days run from now on.
      if (isNew) putOn(world, player, voucher.gearId);
      reply(useReply(player, itemid));
    },
  );
}

/** The shop of cannons and wings. A purchase gives a voucher, and its use gives the days. */
export const gearShop = feature('gearShop', kit => {
  const { when, world } = kit;
  declareShop(kit);
  declareVouchers(kit);

  // A player who has bought a cannon for good gets nothing new at the level that gives it, so he is paid instead.
  when('levelUp', (player, newLevel) => {
    // Only a lease for good is paid for. A player with a lease that still runs out, or with none,
    // gets no mail from here.
    const cannon = CANNON_SKINS.find(({ level }) => level === newLevel);
    if (!cannon || player.record.leases?.[skinIdOf(cannon.kind)] !== FOR_GOOD) return;
    const content = [`${newLevel}级赠送的炮台“${cannon.name}”您早已永久拥有，改送${awardName(COMPENSATION)}。`];
    world.post.send(player, { title: '重复炮台折算', content, awards: [COMPENSATION] });
  });
  when('login', player => shedExpired(world, player));
  when('fire', ({ player }) => shedExpired(world, player));

  // Adds up all owned pieces of a stock, worn or not.
  const ownedPower = (player: Player, stock: readonly Stock[]) =>
    stock.reduce((sum, { id }) => sum + (owns(world, player, id) ? powerOf(player, id) : 0), 0);
  when('combatPower', (sources, player) => {
    sources.cannon += ownedPower(player, CANNON_STOCK);
    sources.wing += ownedPower(player, WING_STOCK);
  });
  when('equipmentPower', (answer, id, player) => {
    // Other props keep the answer that they came with.
    if (skinWith(id) ?? wingWith(id)) answer.powerValue = powerOf(player, id);
  });

  // The weights add up to 20, so star stones have a share of 10 in 20 and star cores 1 in 20.
  kit.drop({
    rooms: MATERIAL_ROOMS,
    chance: byWorth(0.004, 0.5),
    awards: [
      { id: props.STAR_STONE.id, count: 3, weight: 10 },
      { id: props.PLUME.id, count: 1, weight: 5 },
      { id: props.STARDUST.id, count: 1, weight: 4 },
      { id: props.STAR_CORE.id, count: 1, weight: 1 },
    ],
  });

  kit.scenario('gearShop', {
    ...VETERAN,
    about: 'Tickets and plumes for cannons and wings, and an advanced form in the backpack: touch the own cannon',
    activities: [407],
    props: [
      { id: props.PLUME.id, count: 400 },
      { id: PropId.DIAMOND, count: 500 },
      voucherFor(ADVANCED_FORM.advanceId),
    ],
  });
});
