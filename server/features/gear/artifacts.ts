/*
 * Lets players activate artifacts, raise them with stones, and draw bonuses from them. An
 * artifact's star and level are turned into a number of growth steps, and from these come its
 * bonus, its description and its combat power. One collection holds what each player owns and
 * answers whether an artifact is active; the pages change that state and the gains read it when
 * beans are paid, packs are bought or the daily top-up is taken. An expired artifact keeps its
 * entry but stops counting, so most code must ask activeOf and not look into allOf.
 */
import {
  ARTIFACT_NAMES,
  Dormant,
  MOON_ARTIFACTS,
  ONLINE_AWARD_SOURCE,
  PowerStatus,
  Upgrade,
} from '@game/common/data/artifacts';
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { EquipType } from '@game/common/data/gearCodes';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { wingIdOf, WINGS } from '@game/common/data/wings';
import { DAY_MS, lengthText } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import { props } from '@game/common/props/artifacts';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { type ArtifactKind, ARTIFACTS, type Bonus, BONUS_NAMES, OF_POWER } from '../../families/artifactKinds';
import { addBeans } from '../../families/beanPacks';
import { byWorth } from '../../families/Drops';
import { beansOf, diamonds, discountOf } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { costing, pricesFor } from '../../families/prices';
import { MOST_STARS, mostStarsOf, owns, stageOf, starOf } from '../../families/wardrobe';
import { feature, type Kit, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { RELIEF_PACKS } from '../shops/giftPacks';
import { MISSILES } from './missiles';

const TOP_STAR = 5;
const TOP_LEVEL = 10;
const GROWTH_PER_LEVEL = 0.05;
/** Each threshold adds a percent. A player who owns everything passes the last one, for cannons and for wings. */
const MOON_THRESHOLDS = [1, 3, 6, 10, 15, 20, 30, 40];
/**
 * Taken by position: the first id stands for the moon that counts cannons, the second for the one
 * that counts wings.
 */
const [CANNON_MOON, WING_MOON] = MOON_ARTIFACTS;

/**
 * The four helpers are named by the order of the entries in props, so reordering that object would
 * silently swap the stones in costs, packs and drops.
 */
const [rough, fine, pure, sand] = Object.values(props).map(({ id }) => amountOf(id));
const STONES = Object.values(props).map(({ id }) => id);
/**
 * Sand is left out on purpose of the feeding rule: feed refuses a stone without an entry here, and
 * sand is spent on stars.
 */
const EXP_BY_STONE = new Map([
  [props.ROUGH_STONE.id, 10],
  [props.FINE_STONE.id, 50],
  [props.PURE_STONE.id, 200],
]);

/**
 * The cid comes from the position, as DJ_32110, DJ_32111 and DJ_32112. Inserting a pack before
 * another would change its cid, which the mall uses to count the three purchases a day.
 */
const PACKS = [
  { name: '灵气礼包', ...costing(3), awards: [rough(10), fine(2), diamonds(10)] },
  { name: '仙缘礼包', ...costing(18), awards: [rough(30), fine(10), pure(2), sand(3)] },
  { name: '神恩礼包', ...costing(68), awards: [rough(50), fine(30), pure(12), sand(15), diamonds(200)] },
].map((pack, index) => ({
  ...pack,
  cid: `DJ_3211${index}`,
  limit: { times: 3, per: 'day' } as const,
}));

/**
 * The exp is what has been gathered towards the next level, not a total. Only a lent artifact has
 * endsAt, in milliseconds of the world's clock.
 */
interface Owned {
  star: number;
  level: number;
  exp: number;
  endsAt?: number;
}

/**
 * Shared by all players, so it must be copied before it is stored; raising the constant itself
 * would change every new artifact.
 */
const FRESH: Owned = { star: 0, level: 1, exp: 0 };

/**
 * Grows with both values: level 3 with 2 stars needs 10 * 3 * 3 = 90.
 */
const expNeeded = ({ star, level }: Owned) => 10 * level * (star + 1);
/**
 * The first star costs 3 sand, 1 pure stone and 20 diamonds, the fifth 15 sand, 5 pure stones and
 * 100 diamonds.
 */
const starCost = ({ star }: Owned): Award[] => [sand(3 * (star + 1)), pure(star + 1), diamonds(20 * (star + 1))];
/** A lent artifact can't be raised, since everything put into it would be lost with it. */
const topOf = (owned: Owned) => (owned.endsAt ? owned : { star: TOP_STAR, level: TOP_LEVEL });
/**
 * A lent artifact is its own top, so it counts as full at any star and level.
 */
const isFull = (owned: Owned) => owned.star >= topOf(owned).star && owned.level >= topOf(owned).level;
/**
 * Counts all levels gained so far from 0. Level 10 without a star is step 9 and level 1 with one
 * star is step 10, so a new star never lowers the bonus although the level falls back. The top is
 * step 59.
 */
const stepsOf = ({ star, level }: Owned) => star * TOP_LEVEL + level - 1;
/**
 * Each step adds 5 percent of the base, without compounding: a base of 10 becomes 10.5 after one
 * step and 39.5 after 59. The plus sign turns the text from toFixed back into a number.
 */
const grown = (base: number, steps: number) => +(base * (1 + GROWTH_PER_LEVEL * steps)).toFixed(2);
const beansIn = (awards: readonly Award[]) =>
  awards.reduce((sum, { id, count }) => (id === PropId.SCORE ? sum + count : sum), 0);

/** The amount up to which the artifact fills the purse. */
const suppliedBy = (base: number, steps: number) => Math.round(grown(base, steps));

/**
 * Uses the same grown as the payments do, so the percentages that a player reads are those he
 * gets.
 */
function buffDesc({ bonuses, supply }: ArtifactKind, steps: number): string {
  const lines = Object.entries(bonuses).map(
    ([bonus, base]) => `${BONUS_NAMES[bonus as Bonus]}<color=#8be95a>+${grown(base, steps)}%</c>`,
  );
  if (supply) lines.push(`每日补足<color=#8be95a>${markedBeans(suppliedBy(supply, steps))}</c>`);
  return lines.join('\n');
}

/**
 * The id comes from a client's request, so an unknown one must end in a refusal and not in an
 * undefined kind further on.
 */
function kindOf(sqId: number): ArtifactKind {
  const kind = ARTIFACTS.find(it => it.sqId === sqId);
  if (!kind) throw new Refusal('神器不存在');
  return kind;
}

/** What a player has of the artifacts, and what they add for him. */
function collection({ state, world }: Kit) {
  const allOf = state(() => ({}) as Record<number, Owned | undefined>);

  // An artifact without endsAt lasts forever, hence Infinity. An expired one is treated as not
  // owned here, though its entry remains in allOf.
  function activeOf(player: Player, sqId: number): Owned | undefined {
    const owned = allOf(player)[sqId];
    return owned && (owned.endsAt ?? Infinity) > world.clock.now() ? owned : undefined;
  }

  /** The gear that a moon counts. A wing without a skill counts as one star, and a wing with a skill as all stars. */
  function gearOf(player: Player, sqId: number) {
    const cannons = CANNON_SKINS.map(({ kind, name }) => ({
      eqId: skinIdOf(kind),
      name,
      star: starOf(player, skinIdOf(kind)),
      maxStar: mostStarsOf(skinIdOf(kind)),
    }));
    const wings = WINGS.map(({ kind, name, skill }) => {
      const star = skill ? MOST_STARS : 1;
      return { eqId: wingIdOf(kind), name, star, maxStar: star };
    });
    const all = sqId === CANNON_MOON ? cannons : wings;
    // Only owned gear adds stars, while totalEq counts all gear of the type, so a page can show
    // how much is still to be had.
    const own = all.filter(({ eqId }) => owns(world, player, eqId));
    return { own, totalEq: all.length, totalStar: own.reduce((sum, { star }) => sum + star, 0) };
  }

  // A fraction, not a percentage. With 12 stars the thresholds 1, 3, 6 and 10 are passed, which
  // makes 0.04. An inactive moon gives 0 whatever the player owns.
  function moonShare(player: Player, sqId: number): number {
    if (!activeOf(player, sqId)) return 0;
    const { totalStar } = gearOf(player, sqId);
    return MOON_THRESHOLDS.filter(stars => stars <= totalStar).length / 100;
  }

  // Adds the percentages of all active artifacts and returns a fraction: 10 and 5.5 percent give
  // 0.155. An artifact without this bonus adds 0.
  function shareOf(player: Player, bonus: Bonus): number {
    const percents = ARTIFACTS.map(({ sqId, bonuses }) => {
      const owned = activeOf(player, sqId);
      return owned ? grown(bonuses[bonus] ?? 0, stepsOf(owned)) : 0;
    });
    return percents.reduce((sum, percent) => sum + percent) / 100;
  }

  /** What the player's artifacts add to the beans of a source. Badges promise this, and payments follow it. */
  function gainsOf(player: Player, source: string) {
    // Every source that is neither the online award nor a relief pack falls under packs, so a new
    // source gets that bonus without being listed. The moons add to all three.
    const bonus = source === ONLINE_AWARD_SOURCE ? 'online' : RELIEF_PACKS.includes(source) ? 'relief' : 'packs';
    const [own, cannon, wing] = [shareOf(player, bonus), moonShare(player, CANNON_MOON), moonShare(player, WING_MOON)];
    return { own, cannon, wing, moons: cannon + wing, total: own + cannon + wing };
  }

  // Looks into allOf, so an entry that has expired still blocks a second activation.
  const isReady = (player: Player, { sqId, goal }: ArtifactKind) =>
    !allOf(player)[sqId] && goal.of(world, player) >= goal.need;

  return { allOf, activeOf, gearOf, shareOf, gainsOf, isReady };
}

/**
 * Derived from the return value, so the two functions below see a change to the collection without
 * a second declaration.
 */
type Collection = ReturnType<typeof collection>;

function declarePages({ onPlayer, when, world }: Kit, { allOf, activeOf, gearOf, isReady }: Collection): void {
  function require(player: Player, sqId: number): Owned {
    const owned = activeOf(player, sqId);
    if (!owned) throw new Refusal('该神器暂未激活');
    return owned;
  }

  // At the top level these are the costs of a star, all of which are needed. Below it they are the
  // three stones that can be fed, of which one kind is enough; canGrow must follow the same
  // distinction.
  function costsOf(player: Player, owned: Owned) {
    const costs = owned.level >= TOP_LEVEL ? starCost(owned) : [rough(1), fine(1), pure(1)];
    return costs.map(({ id, count }) => ({ itemId: id, needCount: count, userCount: player.wallet.count(id) }));
  }

  function canGrow(player: Player, owned: Owned): boolean {
    const held = costsOf(player, owned).map(({ needCount, userCount }) => userCount >= needCount);
    // A star needs every cost covered, a level just one kind of stone in the wallet. A full
    // artifact, and so any lent one, can't grow whatever the player holds.
    return !isFull(owned) && (owned.level >= TOP_LEVEL ? !held.includes(false) : held.includes(true));
  }

  function entryOf(player: Player, kind: ArtifactKind) {
    const { sqId, goal, about } = kind;
    const owned = activeOf(player, sqId);
    const isMoon = MOON_ARTIFACTS.includes(sqId);
    // The days begin with the activation, so the text names them before it.
    const term = kind.days && !allOf(player)[sqId] ? `\n激活后${kind.days}天有效` : '';
    // The progress is capped at the goal, so a player who went past it reads 10/10 and not 14/10.
    const progress = `${goal.text}(${Math.min(goal.need, goal.of(world, player))}/${goal.need})`;
    // Without an active artifact currStar carries a Dormant code in place of a star count. An
    // expired one gets the code for not ready, and its text says that it has run out. For a moon,
    // currLevel is the sum of stars of its gear.
    return {
      sqId,
      currStar: owned?.star ?? (isReady(player, kind) ? Dormant.kjh : Dormant.wjh),
      currLevel: isMoon ? gearOf(player, sqId).totalStar : (owned?.level ?? 1),
      buffDesc: isMoon ? about : buffDesc(kind, stepsOf(owned ?? FRESH)) + term,
      rp: Number(owned ? !isMoon && canGrow(player, owned) : isReady(player, kind)),
      activateDesc: allOf(player)[sqId] ? '限时神器已过期' : progress,
      expireSeconds: owned?.endsAt && Math.ceil((owned.endsAt - world.clock.now()) / 1000),
    };
  }

  function activate(player: Player, kind: ArtifactKind): Owned {
    if (!isReady(player, kind)) throw new Refusal('还没有达到激活条件');
    // Returns the stored entry itself, which the upgrade request then reads for its reply. Kinds
    // without days get no endsAt and so don't expire.
    return (allOf(player)[kind.sqId] = { ...FRESH, endsAt: kind.days && world.clock.now() + kind.days * DAY_MS });
  }

  function raiseStar(player: Player, owned: Owned): void {
    if (owned.level < TOP_LEVEL || isFull(owned)) throw new Refusal('现在不能升星');
    player.wallet.take(...starCost(owned));
    // Experience left over at the top level is kept, and settle turns it into levels of the new
    // star. With 110 left, a first star takes 20 and then 40, which leaves level 3 with 50 towards
    // the next 60.
    Object.assign(owned, { star: owned.star + 1, level: 1 });
    settle(owned);
  }

  /** Turns experience into levels, and keeps the rest. */
  function settle(owned: Owned): void {
    // The need rises with each level, so it is worked out anew every time and paid before the
    // level goes up. The loop stops at the top level, where the rest waits for a star.
    while (owned.level < TOP_LEVEL && owned.exp >= expNeeded(owned)) {
      owned.exp -= expNeeded(owned);
      owned.level++;
    }
  }

  /** Uses as many stones as the next level needs, or all that the player has. */
  function feed(player: Player, owned: Owned, id: number): void {
    const exp = EXP_BY_STONE.get(id);
    // Refuses sand and unknown ids, which have no experience, as well as artifacts at their top
    // level. For a lent one that is its present level.
    if (!exp || owned.level >= topOf(owned).level) throw new Refusal('现在不能强化');
    // With 30 needed, 5 gathered and stones of 10, it takes 3 stones; the level uses 30 of the
    // resulting 35 and 5 remain.
    const wanted = Math.ceil((expNeeded(owned) - owned.exp) / exp);
    // At least one stone is asked for, so a player with none has the wallet face a cost of 1 and
    // not of 0.
    const count = Math.max(1, Math.min(wanted, player.wallet.count(id)));
    player.wallet.take({ id, count });
    owned.exp += count * exp;
    settle(owned);
  }

  const list = { request: buildProto.ShenQiListReq, reply: buildProto.ShenQiListResp };
  onPlayer(CmdCode.SHEN_QI_LIST, list, ({ player, request: { type }, reply }) =>
    reply({ type, sqList: ARTIFACTS.filter(({ realm }) => realm === type).map(kind => entryOf(player, kind)) }),
  );

  const page = { request: buildProto.ShenQiPageReq, reply: buildProto.ShenQiPageResp };
  onPlayer(CmdCode.SHEN_QI_PAGE, page, ({ player, request: { sqId }, reply }) => {
    // Unlike the list, this page needs an active artifact and refuses both dormant and expired
    // ones.
    const [kind, owned] = [kindOf(sqId), require(player, sqId)];
    const expiry = owned.endsAt ? `\n${lengthText(owned.endsAt - world.clock.now())}后过期` : '';
    // One step further describes the next raise in both cases, because a star at level 10 is also
    // a single step. A full artifact has no next text.
    reply({
      sqId,
      sqDesc: kind.about + expiry,
      currStar: owned.star,
      maxStar: topOf(owned).star,
      currLevel: owned.level,
      maxLevel: topOf(owned).level,
      props: costsOf(player, owned),
      currBuffDesc: buffDesc(kind, stepsOf(owned)),
      nextBuffDesc: isFull(owned) ? '' : buffDesc(kind, stepsOf(owned) + 1),
      currExp: owned.exp,
      nextExp: expNeeded(owned),
    });
  });

  const moonPage = { request: buildProto.ShenQiPageReq, reply: buildProto.ShenQiCannonWingPage };
  onPlayer(CmdCode.SHEN_QI_CW_PAGE, moonPage, ({ player, request: { sqId }, reply }) => {
    if (!MOON_ARTIFACTS.includes(sqId)) throw new Refusal('神器不存在');
    // The remaining fields are spread into the reply as they are, so a new field in gearOf's
    // result would go there too.
    const { own, ...totals } = gearOf(player, sqId);
    reply({
      ...totals,
      sqId,
      type: sqId === CANNON_MOON ? EquipType.CANNON : EquipType.WING,
      cwList: own.map(gear => ({ ...gear, stage: stageOf(player, gear.eqId) })),
      starAndDesc: MOON_THRESHOLDS.map((star, index) => ({ star, desc: `  幸运豆加成+${index + 1}%` })),
    });
  });

  const upgrade = { request: buildProto.ShenQiUpgradeReq, reply: buildProto.ShenQiUpgradeResp };
  onPlayer(CmdCode.SHEN_QI_UPGRADE, upgrade, ({ player, request: { sqId, propId }, reply }) => {
    // A moon can be activated but not raised, since its strength comes from the gear it counts.
    if (propId !== Upgrade.activate && MOON_ARTIFACTS.includes(sqId)) throw new Refusal('现在不能强化');
    // Activation creates the entry, while a star or a stone needs one that is active. Any propId
    // that is neither of the two codes is taken as a stone, and feed checks it.
    const owned = propId === Upgrade.activate ? activate(player, kindOf(sqId)) : require(player, sqId);
    if (propId === Upgrade.star) raiseStar(player, owned);
    else if (propId !== Upgrade.activate) feed(player, owned, propId);
    reply({ propId, nowStars: owned.star, nowLevel: owned.level });
    // Sent after the change, so listeners that work out the combat power find the new steps.
    world.hooks.emit('powerChanged', player);
  });

  when('oneMore', (answer, player, propId) => {
    if (!STONES.includes(propId)) return;
    // Leaves out lent artifacts and moons, which take no stones and would otherwise have a say in
    // whether everything is full.
    const growing = ARTIFACTS.filter(({ sqId, days }) => !days && !MOON_ARTIFACTS.includes(sqId));
    const own = growing.flatMap(({ sqId }) => activeOf(player, sqId) ?? []);
    // The length check matters because every is true for an empty list: a player without a growing
    // artifact would be told that his are full.
    if (own.length > 0 && own.every(isFull)) answer.obstacle = '您的神器灵力已满';
  });

  when('combatPower', (sources, player) => {
    for (const { sqId } of ARTIFACTS) {
      const owned = activeOf(player, sqId);
      // An active artifact gives 200 at the start and 200 + 20 * 59 = 1380 at the top. Moons stay
      // at step 0 and give 200.
      if (owned) sources.shenQi += 200 + 20 * stepsOf(owned);
    }
  });

  when('describePower', (description, player) => {
    const owned = activeOf(player, OF_POWER.sqId);
    description.shengQiId = OF_POWER.sqId;
    description.activatePowerValue = OF_POWER.goal.need;
    description.shenQiDesc = `神器·${ARTIFACT_NAMES[OF_POWER.sqId - 1]}`;
    // An artifact that isn't active is described at its first step, so the player sees what it
    // would give.
    description.shenQiBuffDesc = buffDesc(OF_POWER, stepsOf(owned ?? FRESH)).replaceAll('\n', ' ');
    description.shennQiStatus = owned
      ? PowerStatus.ACTIVE
      : isReady(player, OF_POWER)
        ? PowerStatus.READY
        : PowerStatus.LOCKED;
  });
}

function declareGains(kit: Kit, { activeOf, shareOf, gainsOf }: Collection): void {
  const { onPlayer, when, state, world } = kit;
  // Kept per day, so the mark that the top-up was taken is gone on the next one.
  const todayOf = state(() => ({ wasSupplied: false }), { key: 'supply', per: 'day' });
  const onBeans = (gain: number) => ({ props: [{ itemId: PropId.SCORE, gain }] });

  const query = { request: buildProto.ShenQiGainQueryReq, reply: buildProto.ShenQiGainQueryResp };
  onPlayer(CmdCode.SHEN_QI_GAIN_QUERY, query, ({ player, request: { name }, reply }) => {
    const { own, cannon, wing, moons, total } = gainsOf(player, name);
    reply({
      name,
      // All shares are in one entry, since a pack's badge reads only the first.
      sqGains: [onBeans(own)],
      pvGains: onBeans(moons),
      cannonGains: onBeans(cannon),
      wingGains: onBeans(wing),
      finalGains: onBeans(total).props,
    });
  });

  when('beanGain', (gain, player, source) => (gain.share += gainsOf(player, source).total));
  when('starChance', (odds, player) => (odds.addup += shareOf(player, 'star')));

  when('buying', (player, { pack, times, awards, receipt }) => {
    // The beans of a single pack times the number bought. Other awards in the pack play no part in
    // the gains.
    const beans = beansIn(pack.awards) * times;
    const gains = gainsOf(player, pack.cid);
    const isDoubled = beans > 0 && world.dice.chance(shareOf(player, 'double'));
    // Leaves the receipt untouched when nothing is added, which the handler of bought below takes
    // as its sign to do nothing.
    if (beans === 0 || (gains.total === 0 && !isDoubled)) return;
    const [own, moons] = [gains.own, gains.moons].map(share => Math.round(beans * share));
    // Doubling repeats the pack's beans and the artifacts' own share, but not the moons'. For
    // 10,000 beans with shares of 0.1 and 0.03, the gain is 1000 + 300, and when doubled another
    // 11,000, so 12,300.
    addBeans(awards, own + moons + (isDoubled ? beans + own : 0));
    Object.assign(receipt, { sqGainAwards: [score(own)], pvGainiAwards: [score(moons)] });
    if (isDoubled) receipt.sqMulScore = { id: 2, count: beans + own };
  });

  // By now every feature has added its share to the purchase.
  when('bought', (_player, { awards, receipt }) => {
    if (!receipt.sqGainAwards) return;
    const added = [...receipt.sqGainAwards, ...(receipt.pvGainiAwards ?? []), receipt.sqMulScore];
    // Takes this feature's parts out of the final sum to find what the purchase gave without them.
    // In the example 22,300 less 1000, 300 and 11,000 leaves 10,000; beans added by other features
    // stay in this amount.
    const beans = beansIn(awards) - added.reduce((sum, award) => sum + (award?.count ?? 0), 0);
    receipt.originAwards = [score(beans), ...awards.filter(({ id }) => id !== PropId.SCORE)];
  });

  /** Takes the day's top-up. It is undefined when it was taken already or the player needs none. */
  function takeSupply(player: Player) {
    // Takes the first kind that has a supply. At least one must exist, or the destructuring would
    // throw.
    const { sqId, supply = 0 } = ARTIFACTS.find(kind => kind.supply)!;
    const owned = activeOf(player, sqId);
    if (!owned || todayOf(player).wasSupplied) return undefined;
    // Marked before the need is known, so a player who is rich enough at the first request can't
    // spend his beans and ask again that day.
    todayOf(player).wasSupplied = true;
    const { wallet } = player;
    const configSupplyScore = suppliedBy(supply, stepsOf(owned));
    const propScore = beansOf(MISSILES.map(({ prop }) => ({ id: prop, count: wallet.count(prop) })));
    // Missiles count at their worth in beans, and the bank counts too, so moving beans there
    // doesn't bring a larger top-up. With 10,000 supplied, 2000 in missiles and 7000 in the purse,
    // 1000 is added.
    const addScore = configSupplyScore - propScore - wallet.bank - wallet.score;
    const purse = { propScore, bankScore: wallet.bank, score: wallet.score };
    return addScore > 0 ? { ...purse, sqId, sqName: ARTIFACT_NAMES[sqId - 1], configSupplyScore, addScore } : undefined;
  }

  // The hall asks for the top-up after a login. A player who stayed past midnight didn't log in on the new day.
  mailLeftovers(kit, 'day', player => {
    const supply = takeSupply(player);
    return supply ? [score(supply.addScore)] : [];
  });

  onPlayer(CmdCode.SHEN_QI_SUPPLY, { reply: buildProto.ShenQiSupplyPage }, ({ player, reply }) => {
    const supply = takeSupply(player);
    // A player who needs no top-up gets no notice.
    if (!supply) return reply({});
    player.wallet.give(score(supply.addScore));
    reply(supply);
  });
}

/**
 * Built once when the module loads. The stars, level and experience describe a new artifact and
 * not a player's own.
 */
const CONFIG = {
  shenQiList: ARTIFACTS.map(({ sqId, realm }) => ({ sqId, type: realm, name: ARTIFACT_NAMES[sqId - 1] })),
  upgradeList: ARTIFACTS.map(({ sqId }) => ({ sqId, stars: FRESH.star, level: FRESH.level, exp: expNeeded(FRESH) })),
  sqNotExistsTips: '神器不存在',
};

/** Ten artifacts, which are activated by play and raised with stones. They add to the beans that a player gets. */
export const artifacts = feature('artifacts', kit => {
  const { onPlayer, when, world } = kit;
  // One collection serves both functions, so a raise on the pages counts at once in the gains.
  const owned = collection(kit);
  declarePages(kit, owned);
  declareGains(kit, owned);

  when('configure', config => (config.feature_shenqi = 1));
  // No client asks for this table.
  when('login', player => {
    const itemList = [{ configName: 'shen_qi_config', configJson: JSON.stringify(CONFIG) }];
    player.push(CmdCode.GET_SYSTEM_CONFIG, buildProto.SystemConfigResp, { itemList });
  });

  const perWorth = byWorth(0.002);
  kit.drop({
    // Stones drop for players who have activated an artifact at some time. An expired one is
    // enough, since its entry stays. The weights below add up to 100, so 80 percent of the drops
    // are rough stones.
    chance: (fish, { player }) => (Object.keys(owned.allOf(player)).length > 0 ? perWorth(fish) : 0),
    awards: [
      { ...rough(1), weight: 80 },
      { ...fine(1), weight: 13 },
      { ...pure(1), weight: 3 },
      { ...sand(1), weight: 4 },
    ],
  });

  kit.offer(...PACKS);
  onPlayer(CmdCode.SHEN_QI_LI_BAO_PAGE, { reply: buildProto.ShenQiLiBaoPageResp }, ({ player, reply }) => {
    const prices = pricesFor(world, player);
    const liBaoList = PACKS.map(pack => ({
      liBaoId: pack.cid,
      leftTimes: world.mall.left(player, pack.cid),
      oldPrice: prices.amount(discountOf(pack).oldPrice),
    }));
    reply({ liBaoList });
  });

  // Writes entries without endsAt and without checking the goals, so what a scenario gives doesn't
  // expire. Each id gets its own copy of FRESH.
  const give = (player: Player, ...ids: number[]) => ids.forEach(id => (owned.allOf(player)[id] = { ...FRESH }));
  kit.scenario('artifacts', {
    ...VETERAN,
    about: 'Artifacts in every state, and stones to raise them',
    props: [rough(60), fine(20), pure(6), sand(9), diamonds(200)],
    skin: 'PT07',
    arrange(player) {
      give(player, 3, ...MOON_ARTIFACTS);
      // One level below the top and without stars, the artifact needs 90 experience, or 9 rough
      // stones. The props above then also cover its first star, so both kinds of raise can be
      // tried at once.
      owned.allOf(player)[3]!.level = TOP_LEVEL - 1;
      player.record.cannonStars = { PT07: 3 };
      player.record.wing = 'CB32';
    },
  });
  kit.scenario('artifactSupply', {
    about: 'A poor player whose artifact tops him up',
    score: 7000,
    age: 9,
    arrange: player => give(player, 4),
  });
  kit.cue(
    'raise an artifact to the top',
    (player, sqId = 3) => {
      // Passing the id through kindOf refuses an unknown one before anything is stored. The new
      // entry replaces what the player had, including an end date.
      owned.allOf(player)[kindOf(sqId).sqId] = { ...FRESH, star: TOP_STAR, level: TOP_LEVEL };
    },
    'Its id',
  );
});
