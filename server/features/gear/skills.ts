import { amountOf, type Award, PropId } from '@game/common/data/props';
import { LAST_SHOT_MS } from '@game/common/data/relief';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { FREEZE_SECONDS, SKILL_GROUPS, SKILL_IDS as ID, SKILL_LOCKINGTYPE, SKILL_PROPS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { props } from '@game/common/props/skills';
import type { Player } from '../../accounts/Player';
import type { Timer } from '../../core/environment';
import { byWorth } from '../../families/Drops';
import { feature, type Kit } from '../../feature';
import { judgeHit } from '../../room/catches';
import type { Robot } from '../../room/Robot';
import type { Room } from '../../room/Room';
import type { Seat } from '../../room/Seat';
import { empower, isOutdone, LASERS } from '../../room/skillPower';
import { AWAIT_FISH, BUTTONS_MS, hasOpenSea, type SkillRule, type SkillRun } from '../../room/Skills';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const { PIRATES, OCTOPUS, GOLDFROG, PIRATESSHIP } = FISHNAMETYPE;
const LOCKS = [ID.SKILL_LOCKFISH, ...LASERS];

const LAMP_BOSSES = [
  { kind: PIRATES, weight: 4 },
  { kind: OCTOPUS, weight: 3 },
  { kind: GOLDFROG, weight: 2 },
  { kind: PIRATESSHIP, weight: 1 },
];

const ROBOT_SKILLS = [ID.SKILL_LOCKFISH, ID.SKILL_LOCKSCREEN, ID.SKILL_DOUBLEPOWERFUL, ID.SKILL_BRASSMISSILE];
/** The chance after each of the robot's bursts. It makes about one skill in a minute and a half. */
const ROBOT_CHANCE = 0.06;
const ROBOT_LOOKS_MS = 500;
/** By then the client has noticed that its player is broke. It no longer looks once its lock has ended. */
const BROKE_MS = LAST_SHOT_MS + 500;

const diamonds = amountOf(PropId.DIAMOND);
const one = (id: number): Award => ({ id, count: 1 });

/** A seat has one locked fish, so its locks run one at a time. */
const LOCKING = {
  isForShots: true,
  refusal: (seat: Seat) =>
    seat.room.world.rooms.skills.heldBy(seat).some(({ id }) => LOCKS.includes(id))
      ? '一次只能锁定一条鱼，请等当前的锁定或激光结束'
      : undefined,
  begin({ seat, rule, timers }: SkillRun) {
    const { robot } = seat.room;
    if (robot?.seat === seat) timers.every(ROBOT_LOOKS_MS, () => keepRobotLocked(robot, LASERS.includes(rule.id)));
  },
  end({ seat }: SkillRun) {
    if (seat.room.robot?.seat === seat) seat.room.robot.lockedFish = undefined;
  },
};

const attack = (id: number) => ({
  id,
  duration: 30,
  isForShots: true,
  isOutdone: (seat: Seat) => isOutdone(seat, id),
});
const LASER = { ...LOCKING, group: SKILL_GROUPS.SKILL_GROUP_POWERFUL, duration: 20, isOffered: hasOpenSea };

const LAMP = {
  group: SKILL_GROUPS.SKILL_GROUP_LAMP,
  /** The skill lasts as long as the lamp's bubble. */
  duration: 3,
  cd: 10,
  isOffered: hasOpenSea,
  refusal({ room: { sea, director } }: Seat) {
    if (sea.has(PIRATESSHIP)) return buildProto.SkillRefusal.SHIP_IS_HERE;
    return director.barsSkills ? AWAIT_FISH : undefined;
  },
  end({ seat: { room }, beginPush: { fishType } }: SkillRun) {
    if (fishType && fishType !== PIRATESSHIP) room.world.rooms.guests.release(room, fishType);
  },
};

export const FURY_VIP = 2;

const RULES: SkillRule[] = [
  {
    ...LOCKING,
    id: ID.SKILL_LOCKFISH,
    duration: 20,
    costs: [one(PropId.LOCK), diamonds(2)],
    describe: '点鱼可换目标',
    // Other skills for the shots would multiply what the armed crab is worth.
    goesWith: ['crab', 'instance'],
  },
  {
    id: ID.SKILL_LOCKSCREEN,
    duration: FREEZE_SECONDS,
    costs: [one(PropId.FREEZE), diamonds(2)],
    describe: '冻住全屏',
    isOffered: hasOpenSea,
    // Clients thaw all fish at the end of the first of two freezes, so no robot freezes while the guide teaches it.
    refusal({ room, isRobot }) {
      if (isRobot && room.humans.some(human => human.isGuided)) return buildProto.SkillRefusal.NOT_NOW;
      if (room.director.isChangingScene) return AWAIT_FISH;
      return room.sea.frozenMs > 0 ? '全屏已经冻住，请等解冻' : undefined;
    },
    begin: ({ seat, rule }) => seat.room.freeze(rule.duration),
  },
  {
    id: ID.SKILL_QUICKBULLET,
    isForShots: true,
    duration: 20,
    costs: [one(PropId.QUICK_BULLET), diamonds(5)],
    describe: '射速提升',
    goesWith: ['instance'],
  },
  { ...attack(ID.SKILL_ATTACKDOUBLE), costs: [diamonds(5), diamonds(5)], describe: '消耗与威力x2' },
  { ...attack(ID.SKILL_ATTACKFURY), vip: FURY_VIP, costs: [diamonds(10), diamonds(10)], describe: '消耗与威力x3' },
  { ...LASER, id: ID.SKILL_DOUBLEPOWERFUL, costs: [one(PropId.DOUBLE_LASER), diamonds(20)], describe: '消耗与威力x2' },
  { ...LASER, id: ID.SKILL_FOURPOWERFUL, costs: [one(PropId.FOURFOLD_LASER), diamonds(40)], describe: '消耗与威力x4' },
  {
    ...LAMP,
    id: ID.SKILL_NORMALLAMP,
    costs: [one(PropId.LAMP)],
    begin(run) {
      const { director, world } = run.seat.room;
      const bosses = director.barsShip ? LAMP_BOSSES.filter(({ kind }) => kind !== PIRATESSHIP) : LAMP_BOSSES;
      summon(run, world.dice.weighted(bosses).kind);
    },
  },
  {
    ...LAMP,
    id: ID.SKILL_ADVANCEDLAMP,
    costs: [one(PropId.ADVANCED_LAMP)],
    refusal: seat =>
      LAMP.refusal(seat) ?? (seat.room.director.barsShip ? '海盗船会赶走被追捕的来客，请等它离开' : undefined),
    begin: run => summon(run, PIRATESSHIP),
  },
];

/** Calls a boss. Clients hold a ship back for the bubble. Any other boss is named now, and comes after the bubble. */
function summon({ seat: { room }, beginPush }: SkillRun, kind: number): void {
  beginPush.fishType = kind;
  if (kind === PIRATESSHIP) room.world.rooms.guests.release(room, kind);
  else room.broadcast(CmdCode.GAME_SERVER_PUSH_BOSS_FISH, buildProto.GameServerBossFishInfo, { fishType: kind });
}

/** Whether a lamp is being rubbed, or its boss is still here. */
const isLampAtWork = ({ sea, seats, world }: Room) =>
  seats.some(seat => seat && world.rooms.skills.running(seat, ID.SKILL_NORMALLAMP, ID.SKILL_ADVANCEDLAMP)) ||
  sea.fish.some(({ species }) => LAMP_BOSSES.some(({ kind }) => kind === species.kind));

/** The fish that each seat has locked last. */
const locks = new WeakMap<Seat, { fishid: number; isLaser: boolean }>();

function showLock(seat: Seat, fishid: number, isLaser: boolean): void {
  locks.set(seat, { fishid, isLaser });
  const command = isLaser ? CmdCode.GAMESERVER_FISHLOCK2FISHOTHER : CmdCode.GAMESERVER_FISHLOCKFISHOTHER;
  const lockType = isLaser ? SKILL_LOCKINGTYPE.powerful : undefined;
  seat.opposite?.push(command, buildProto.GameServerFishLockingFishOtherResp, { fishid, iscanl: true, lockType });
}

/** Tells a player who has sat down, is back or sees the other seat anew which skills run there. */
export function showRuns(seat: Seat): void {
  const { opposite, room } = seat;
  if (!opposite || !seat.isManned) return;
  const runs = room.world.rooms.skills.runsOf(opposite).filter(({ rule }) => RULES.includes(rule));
  for (const { beginPush, secondsLeft } of runs)
    seat.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, { ...beginPush, secondsLeft });
  const lock = locks.get(opposite);
  if (runs.length > 0 && lock && room.sea.find(lock.fishid)) showLock(opposite, lock.fishid, lock.isLaser);
}

function keepRobotLocked(robot: Robot, isLaser: boolean): void {
  const inReach = robot.fishInReach.filter(fish => fish.track);
  if (robot.lockedFish && inReach.includes(robot.lockedFish)) return;
  robot.lockedFish = inReach.sort((a, b) => a.species.worth - b.species.worth).at(-1);
  if (!robot.lockedFish) return;
  showLock(robot.seat, robot.lockedFish.id, isLaser);
  robot.pause(0);
}

function declareUses({ onPlayer, onSeat, when, world }: Kit): void {
  const { rooms } = world;
  const { skills } = rooms;
  skills.add(...RULES);

  // A room that loads an overlay first asks for its skills before it asks for a seat.
  const askedEarly = new WeakSet<Player>();
  const showList = (seat: Seat, isInInstance: boolean) => {
    seat.push(CmdCode.SKILL_STATUS_LIST, buildProto.SkillListResp, { items: skills.listFor(seat, isInInstance) });
    skills.beginAnew(seat);
  };
  onPlayer(CmdCode.SKILL_STATUS_LIST, { request: buildProto.SkillListReq }, ({ player, request }) => {
    const seat = rooms.seatOf(player);
    if (seat?.isPresent) showList(seat, request.type === 1);
    else askedEarly.add(player);
  });
  when('enterRoom', seat => askedEarly.delete(seat.player) && showList(seat, false));

  onSeat(
    CmdCode.SKILL_USE,
    { request: buildProto.SkillUseReq, reply: buildProto.SkillUseResp },
    ({ seat, request: { id, cannonSkillExtInfo }, reply }) =>
      void skills.use(seat, Number(id), cannonSkillExtInfo, answer => reply({ id, ...answer })),
  );

  onSeat(
    CmdCode.GAMESERVER_FISHLOCKFISH,
    { request: buildProto.GameServerFishLockingFishReq, reply: buildProto.GameServerFishLockingFishResp },
    ({ seat, request: { fishid, lockType }, reply }) => {
      const isLaser = lockType === SKILL_LOCKINGTYPE.powerful;
      const run = skills.running(seat, ...(isLaser ? LASERS : [ID.SKILL_LOCKFISH]));
      const issucc = Boolean(run && (seat.instance ?? seat.room.sea.find(fishid)));
      reply({ fishid, issucc, lockType });
      if (issucc && !seat.instance) showLock(seat, fishid, isLaser);
    },
  );

  when('loading', (seat, shot) => !seat.instance && hasOpenSea(seat) && empower(seat, shot), { robots: true });

  // Until the mall or relief helps a broke player, he can't use the skills that he has paid for, so they rest.
  const isBroke = ({ player, room }: Seat) => player.wallet.score < room.kind.multiples[0];
  const restIfBroke = (seat: Seat) => isBroke(seat) && seat.holds.take('bankruptcy');
  const waits = new WeakMap<Seat, Timer>();
  when('walletChanged', player => {
    const seat = rooms.seatOf(player);
    if (!seat) return;
    waits.get(seat)?.cancel();
    if (isBroke(seat)) {
      const wait = world.timers.after(BROKE_MS, () => restIfBroke(seat));
      waits.set(seat, wait);
    } else seat.holds.release('bankruptcy');
  });

  // The wave would sweep away a boss whom a lamp has called.
  when('sceneEnding', (room, ending) => (ending.waits ||= !ending.bossesReturn && isLampAtWork(room)));

  when('leaveRoom', seat => (seat.room.kind.isOver?.(seat) ? skills.giveBack(seat) : skills.payBack(seat)));
  when('leaveRoom', seat => skills.breakOff(seat), { robots: true });
  when('logout', player => {
    const seat = rooms.seatOf(player);
    if (seat) skills.breakOff(seat);
  });
  when('pageShows', seat => skills.beginAnew(seat));
  // At the end of a play, a shot shows that its player has his cannon again.
  when('fire', seat => seat.holds.isBusy && skills.runOrRest(seat));
  when('enterRoom', seat =>
    world.timers.after(BUTTONS_MS, () => {
      if (seat.room.director.isChangingScene) seat.holds.take('wave');
      restIfBroke(seat);
      showRuns(seat);
      skills.runOrRest(seat);
    }),
  );
}

function declareRobot({ when, cue, world }: Kit): void {
  const { skills } = world.rooms;

  when('robotRests', ({ seat }) => {
    if (world.dice.chance(ROBOT_CHANCE)) skills.use(seat, world.dice.pick(ROBOT_SKILLS));
  });

  // No client draws a laser's shots, so none reports the robot's hits.
  when(
    'fire',
    (seat, { id }) => {
      const fish = seat.isRobot && skills.running(seat, ...LASERS) && seat.room.robot?.lockedFish;
      if (!fish) return;
      judgeHit(
        seat,
        buildProto.GameServerFishCatchFishReq.create({ charid: seat.chair, bulletId: id, fishId: [fish.id] }),
      );
    },
    { robots: true },
  );

  cue(
    'the robot uses a skill',
    (player, id = ID.SKILL_LOCKFISH) => {
      const { room } = seatForCue(world, player);
      if (!room.robot) room.seatRobot();
      if (room.robot) skills.use(room.robot.seat, id);
    },
    'Its id, 201 to 226',
  );
}

function declareSources({ offer, drop }: Kit): void {
  const pack = (cid: string, { fullname }: { fullname: string }, price: number, count: number, ...ids: number[]) =>
    offer({ cid, name: fullname, price, awards: ids.map(id => ({ id, count })) });
  pack('DJ_16', props.SKILL_PACK, 20, 15, PropId.LOCK, PropId.FREEZE, PropId.QUICK_BULLET);
  pack('DJ_09', props.LAMP_PACK, 10, 20, PropId.LAMP);
  pack('DJ_10', props.ADVANCED_LAMP_PACK, 40, 5, PropId.ADVANCED_LAMP);
  pack('DJ_12', props.LASER_PACK, 30, 5, PropId.DOUBLE_LASER, PropId.FOURFOLD_LASER);

  drop({
    chance: byWorth(0.0003),
    awards: [
      { ...one(PropId.DOUBLE_LASER), weight: 4 },
      { ...one(PropId.FOURFOLD_LASER), weight: 2 },
      { ...one(PropId.ADVANCED_LAMP), weight: 1 },
    ],
  });
}

/** The use of all skills, and the rules of those on the skill bar. The missiles have a file of their own. */
export const skills = feature('skills', kit => {
  declareUses(kit);
  declareRobot(kit);
  declareSources(kit);

  kit.scenario('skills', {
    ...VETERAN,
    about: 'Twenty of every skill prop',
    props: [diamonds(2000), ...[...SKILL_PROPS.values()].map(id => ({ id, count: 20 }))],
  });
  kit.scenario('noSkills', {
    about: 'No skill prop, no diamond and no VIP level: prices, locks and packs',
    level: 5,
    tickets: 500,
    arrange: ({ wallet }) => wallet.take(...wallet.props.filter(({ id }) => id !== PropId.TICKET)),
  });
});
