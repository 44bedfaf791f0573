import { skinIdOf } from '@game/common/data/cannons';
import { entriesOf, parseParm, randomAims, textOfPoints } from '@game/common/data/cannonSkillAims';
import {
  AimedSkill,
  CANNON_SKILLS,
  type CannonSkill,
  describeSkill,
  NEED_ENERGY,
  TIP_SECONDS,
  WHOLE_SEA_SKILL,
} from '@game/common/data/cannonSkills';
import { mirrored, type Point, ROOM_HEIGHT, ROOM_WIDTH } from '@game/common/fish/curve';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import { payPlayWin } from '../../families/playWin';
import { BOND_GAIN, setStage, STAGE_GAINS, stageOf, tellWearer, wear, wingWith } from '../../families/wardrobe';
import { feature, type Kit, Refusal } from '../../feature';
import { stakeOf } from '../../room/Magazine';
import type { Right } from '../../room/Rights';
import type { Fish } from '../../room/Sea';
import type { Seat } from '../../room/Seat';
import { hasOpenSea, type SkillRule, type SkillRun } from '../../room/Skills';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

/** While a hit charges the bar, it has this share less chance. The skill then catches with what was saved. */
const SAVED_SHARE = 0.2;
const BOND = { buffId: 1, gain: BOND_GAIN };
const BUFF_DELAY_MS = 1500;
/** A client starts its show a little later than the server. */
const SLACK_SECONDS = 0.7;
const BEAT_MS = 500;

const { BEAM, SUNS, WHIRLPOOLS, LIGHTNING, DRAGON } = AimedSkill;
const [LIGHTNING_REACH, BODY_REACH] = [260, 150];
const SKILL_IDS = CANNON_SKILLS.map(({ id }) => id);

const NUMBER = String.raw`-?\d{1,4}(\.\d{1,20})?`;
const POINT = String.raw`\(${NUMBER}, ${NUMBER}\)`;
/** The allowed forms of a skill's aim, since the other player's client reads it. */
const AIMS: Partial<Record<number, RegExp>> = {
  [BEAM]: new RegExp(`^${NUMBER}$`),
  [SUNS]: /^(\d{1,3}\/){2}$/,
  [WHIRLPOOLS]: /^(\d{1,4}_\d{1,3}\/){4}$/,
  [LIGHTNING]: new RegExp(`^(0|${POINT}(,${POINT}){2})$`),
  [DRAGON]: /^(\d{1,4}_\d{1,3}\/){0,4}$/,
};

interface Charge {
  energy: number;
  /** The sum of the multiples that charged the bar: cheap shots give a cheap skill. */
  stake: number;
}

const wornSkill = ({ record }: Player) => CANNON_SKILLS.find(({ kind }) => skinIdOf(kind) === record.cannonSkin);
const stageAt = ({ player }: Seat) => stageOf(player, player.record.cannonSkin);
const isBonded = ({ record }: Player) => skinIdOf(wingWith(record.wing)?.bond ?? 0) === record.cannonSkin;
const catchesAtPlaces = (id: number, stage: number) => id <= DRAGON && stage < (id === DRAGON ? 3 : 2);

function aimOfRobot({ room: { world } }: Seat, id: number): string {
  const rnd = (from: number, to: number) => world.dice.integer(from, to);
  const point = () => ({ x: rnd(150, ROOM_WIDTH - 150), y: rnd(150, ROOM_HEIGHT - 150) });
  if (id === BEAM) return String(rnd(225, 315));
  return id === LIGHTNING ? textOfPoints([point(), point(), point()]) : randomAims(id, rnd);
}

/**
 * Where a show strikes without its client claiming the fish there: the chosen lightning, and a robot's beam and
 * whirlpools. The places are as on the screen of the player who watches the show.
 */
function unclaimedPlaces({ seat, beginPush }: SkillRun, id: number, stage: number): Point[] | undefined {
  const aim = beginPush.cannonSkillExtInfo ?? '';
  if (id === LIGHTNING && stage === 3) return parseParm(aim).map(point => (seat.isRobot ? mirrored(point) : point));
  if (!seat.isRobot || stage > 1) return undefined;
  if (id === WHIRLPOOLS) return entriesOf(aim, 2).map(([x, y]) => mirrored({ x, y }));
  if (id !== BEAM) return undefined;
  const heading = (Number(aim) * Math.PI) / 180;
  return range(1, 8).map(step => ({
    x: ROOM_WIDTH / 2 + 105 * step * Math.cos(heading),
    y: ROOM_HEIGHT + 105 * step * Math.sin(heading),
  }));
}

function fishNear({ room, chair, isRobot }: Seat, places: Point[], reach: number): Fish[] {
  const watchersChair = isRobot ? 1 - chair : chair;
  return room.sea.near(watchersChair === 0 ? places.map(mirrored) : places, reach);
}

/** Lets the run's client catch, and catches for it where the client claims nothing. */
function startCatching(run: SkillRun, skill: CannonSkill, multiple: number): Right {
  const { seat, timers } = run;
  const { id } = skill;
  const stage = stageAt(seat);
  const show = skill.seconds[stage - 1] ?? skill.seconds[0];
  const tip = id === BEAM || id === LIGHTNING ? 0 : TIP_SECONDS;
  const seconds = tip + show + SLACK_SECONDS;
  run.endIn(seconds);
  if (seat.isRobot) seat.room.robot?.pause(seconds);

  // Most shows claim the whole sea once, at their start. The fish that they name then fall bit by bit.
  const named = new Set<Fish>();
  const right = seat.rights.grant({
    bulletIds: id <= DRAGON && !catchesAtPlaces(id, stage) ? [-id, -WHOLE_SEA_SKILL] : [-id],
    seconds,
    multiple,
    budget: NEED_ENERGY * SAVED_SHARE,
    spreadSeconds: tip + 0.8 * show,
    takes(fish) {
      if (!catchesAtPlaces(id, stage)) named.add(fish);
      return !fish.onHit;
    },
  });
  if (id === LIGHTNING && stage === 3) seat.room.freeze(seconds);
  const places = unclaimedPlaces(run, id, stage);
  const targets = () => {
    if (places) return fishNear(seat, places, id === LIGHTNING ? LIGHTNING_REACH : BODY_REACH);
    return seat.isRobot ? (seat.room.robot?.fishInReach ?? []) : [...named];
  };
  const strike = (fish: Fish[]) => right.claim(fish.sort((a, b) => b.species.worth - a.species.worth));
  timers.after(tip * 1000, () => timers.every(BEAT_MS, () => strike(targets())));
  // Some shows claim only at their end, which comes too late on a slow line.
  if (!places && !catchesAtPlaces(id, stage))
    timers.after((tip + show) * 1000, () => strike(seat.room.sea.fishInCommon));
  return right;
}

const bonusOf = (seat: Seat) => STAGE_GAINS[stageAt(seat) - 1] + (isBonded(seat.player) ? BOND.gain : 0);

interface SkillTerms {
  right: Right;
  /** The bonus of the skin that began the skill, whatever the player wears at its end. */
  percent: number;
  multiple: number;
}

function payOut({ seat, endPush }: SkillRun, { right, percent }: SkillTerms): void {
  const cannonAddScore = Math.floor((right.won * percent) / 100);
  right.revoke();
  payPlayWin(seat, cannonAddScore);
  Object.assign(endPush, { getScores: right.won, cannonAddScore, totalScore: seat.player.wallet.score });
}

function checkSea(seat: Seat): void {
  if (!hasOpenSea(seat)) throw new Refusal('该房间不能使用炮台技能', ErrorCode.SKILL_ROOM_DISALLOW);
  if (seat.room.director.barsSkills)
    throw new Refusal('鱼阵期间不能使用炮台技能', ErrorCode.FISH_ARRAY_RUNNING_PREVENT_SKILL);
}

function ruleOf(skill: CannonSkill, chargeOf: (player: Player) => Charge, report: (seat: Seat) => void): SkillRule {
  const { id } = skill;
  const termsOf = new WeakMap<SkillRun, SkillTerms>();
  return {
    id,
    // At this time the shows end, but the clients still have to play the last fish's deaths.
    duration: Math.ceil(TIP_SECONDS + skill.seconds[0] - (id === 120 ? 2 : 1)),
    cd: 0,
    hold: 'skinSkill',
    goesWith: ['crab'],
    describe: describeSkill(skill),
    record: { cannonSkillMultipleHit: 0, cannonSkillHitTimeInterval: id < DRAGON ? 0.3 : 1 },
    refusal(seat, aim = '') {
      checkSea(seat);
      const isReady = wornSkill(seat.player) === skill && chargeOf(seat.player).energy >= NEED_ENERGY;
      return isReady && (AIMS[id] ?? /^$/).test(aim) ? undefined : buildProto.SkillRefusal.NOT_NOW;
    },
    begin(run) {
      run.seat.holds.release('aim');
      const charge = chargeOf(run.seat.player);
      const multiple = Math.floor(charge.stake / charge.energy);
      termsOf.set(run, { right: startCatching(run, skill, multiple), percent: bonusOf(run.seat), multiple });
      charge.energy = charge.stake = 0;
    },
    end(run) {
      const terms = termsOf.get(run)!;
      payOut(run, terms);
      // What the skill couldn't use stays in the bar: the sea was poor, the line broken or the page hidden.
      const energy = Math.floor(NEED_ENERGY * terms.right.unspent);
      Object.assign(chargeOf(run.seat.player), { energy, stake: energy * terms.multiple });
      report(run.seat);
    },
  };
}

/** Tells a seat whether its skin has a buff. Only after that does the client ask for the seat's title. */
function declareBond({ when, cue, world }: Kit): void {
  const told = new WeakMap<Seat, boolean>();
  const tell = (seat: Seat, isOn: boolean) => {
    told.set(seat, isOn);
    seat.push(CmdCode.CANNON_SKIN_BUFF, buildProto.CannonSkinBuffResp, { ...BOND, buffStatus: Number(isOn) });
  };
  when('enterRoom', seat => world.timers.after(BUFF_DELAY_MS, () => tell(seat, isBonded(seat.player))));
  when('powerChanged', player => {
    const seat = world.rooms.seatOf(player);
    if (seat && told.get(seat) === !isBonded(player)) tell(seat, isBonded(player));
  });
  cue('show the bond buff', player => tell(seatForCue(world, player), true));
}

/** The energy that a cannon skin gathers, and the skill that it spends it on. */
export const skinSkills = feature('skinSkills', kit => {
  const { when, world } = kit;
  const { skills } = world.rooms;
  const chargeOf = kit.state((): Charge => ({ energy: 0, stake: 0 }));
  const fill = (player: Player, multiple: number, energy = NEED_ENERGY) =>
    Object.assign(chargeOf(player), { energy, stake: energy * multiple });
  const report = (seat: Seat) =>
    seat.push(CmdCode.GAMESERVER_FISH_NOT_DEAD, buildProto.GameServerFishNotDeadResp, {
      cannonEnergy: chargeOf(seat.player).energy,
    });
  const useAsRobot = (seat: Seat, { id }: CannonSkill) => {
    if (hasOpenSea(seat) && !seat.room.director.barsSkills) skills.use(seat, id, aimOfRobot(seat, id));
  };

  skills.add(...CANNON_SKILLS.map(skill => ruleOf(skill, chargeOf, report)));
  declareBond(kit);

  when(
    'describeSeat',
    (description, seat) => hasOpenSea(seat) && (description.cannonEnergy = chargeOf(seat.player).energy),
  );
  when(
    'hitting',
    (seat, hit) => {
      const charge = chargeOf(seat.player);
      const isCharging = wornSkill(seat.player) && charge.energy < NEED_ENERGY && !skills.running(seat, ...SKILL_IDS);
      if (!isCharging || hit.fish.onHit || !hasOpenSea(seat)) return;
      charge.energy += hit.bullet.power;
      charge.stake += stakeOf(hit.bullet);
      hit.luck *= 1 - SAVED_SHARE;
    },
    { robots: true },
  );
  kit.onSeat(CmdCode.SKILL_AIM, {}, ({ seat }) => {
    // This is checked before the player stops firing for the skill.
    checkSea(seat);
    seat.holds.take('aim');
  });
  // A player who fires has given up his aim.
  when('fire', seat => seat.holds.release('aim'));
  when('missed', seat => wornSkill(seat.player) && report(seat));
  when('catching', (seat, haul) => (haul.cannonEnergy = chargeOf(seat.player).energy));

  when('robotArrives', (player, room) => fill(player, room.kind.multiples[0], NEED_ENERGY / 2));
  when('robotRests', ({ seat }) => {
    const skill = wornSkill(seat.player);
    if (skill && chargeOf(seat.player).energy >= NEED_ENERGY) useAsRobot(seat, skill);
  });

  /** Puts on the skin of a skill, and fills its bar. `code` is the skill's id, and then the stage if it has any. */
  function ready(seat: Seat, code: number): CannonSkill {
    const [id, stage] = code > 999 ? [Math.floor(code / 10), code % 10] : [code, 1];
    const skill = CANNON_SKILLS.find(it => it.id === id);
    if (!skill) throw new Refusal(`No skin has the skill ${id}`);
    const [{ player }, skinId] = [seat, skinIdOf(skill.kind)];
    setStage(player, skinId, stage);
    const worn = wear(world, player, skinId);
    if (seat.isRobot)
      seat.opposite?.push(CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN, buildProto.OtherUseCannonSkinResp, worn);
    else tellWearer(world, player, worn);
    fill(player, seat.multiple);
    report(seat);
    return skill;
  }

  const HINT = 'A skill from 112 to 164; 1153 is 115 at stage 3';
  kit.cue('ready a skin skill', (player, code = BEAM) => void ready(seatForCue(world, player), code), HINT);
  kit.cue(
    'the robot uses a skin skill',
    (player, code = BEAM) => {
      const { room } = seatForCue(world, player);
      if (!room.robot) room.seatRobot();
      if (room.robot) useAsRobot(room.robot.seat, ready(room.robot.seat, code));
    },
    HINT,
  );
  kit.scenario('skinSkills', {
    ...VETERAN,
    about: 'A skin whose energy is nearly full; the cue readies any other',
    skin: skinIdOf(3),
    arrange: player => fill(player, 100, NEED_ENERGY - 5),
  });
});
