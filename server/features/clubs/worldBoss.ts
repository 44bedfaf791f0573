/*
 * Runs the evening fight in which clubs with the boss project open take on one boss. The feature
 * builds a single WorldBoss field and passes commands, room entries and cues to it. WorldBoss
 * fills in the hooks of Battlefield and keeps two states of its own: the spell on a player, and
 * the weak spot and next cast of a table. During the fight, tellCourse pushes the standings and
 * then lets act drive the boss. Damage and opened chests are kept in the Fight, from which payAll,
 * conclude and tellEnd settle chests, club funds and the final lists.
 */
import { Project } from '@game/common/data/clubs';
import { amountOf, PropId, score } from '@game/common/data/props';
import { WORLD_BOSS_SKILL } from '@game/common/data/worldBoss';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode, type Draft, type WBossRoomInfoResp } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { WORLD_BOSS_ALERT } from './clubs/alerts';
import { Battlefield, type BattlefieldPlan, type Blow, SHOTS_RULE, type Summons } from './clubs/Battlefield';
import type { Club } from './clubs/Club';
import { type Fight, lineOf, ranked, type Standing, UNRANKED } from './clubs/Fight';
import { ALERT_WAIT_MS, declareFightCues, joinTopClub } from './clubs/fightCues';
import { worldBossHours } from './clubs/hours';
import { coloredAndSized } from '../../core/markup';
import { merged } from '../../families/awards';
import { feature, Refusal } from '../../feature';
import type { Room } from '../../room/Room';
import type { Seat } from '../../room/Seat';
import { FURY_POWER } from '../../room/skillPower';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const [diamonds, locks, lamps] = [PropId.DIAMOND, PropId.LOCK, PropId.LAMP].map(amountOf);

const PLAN: BattlefieldPlan = {
  name: '世界BOSS',
  alert: WORLD_BOSS_ALERT,
  project: Project.WORLD_BOSS,
  multiples: [100, 200, 500, 1000, 2000, 5000],
  boss: { kind: FISHNAMETYPE.POSEIDON, totalBlood: 3_000_000, layers: 10 },
  // The first prize makes up for the dearest shots until the boss may fall.
  prizes: [
    [score(250_000), diamonds(80), lamps(3)],
    [score(100_000), diamonds(50), lamps(2)],
    [score(70_000), diamonds(30), lamps(1)],
    [score(5000), locks(2)],
  ],
};
/** What the first clubs win for their funds. Later places get nothing. */
const CLUB_FUNDS = [500_000, 300_000, 150_000];
/** Clients light the first chest at three tenths of what the second one needs. */
const CHESTS = [
  { stepScore: 30_000, awards: [score(10_000), locks(2)] },
  { stepScore: 100_000, awards: [score(30_000), diamonds(20), lamps(1)] },
];
/**
 * Rows sent in the lists: a short board during the fight, a longer one for the players at its end.
 * The final list of clubs isn't cut.
 */
const LINES = { board: 6, end: 30 };
const DamageType = { NORMAL: 0, CRITICAL: 1, FURY: 2 };

/** The spots at which the boss is weak, in their order. */
const AIM = { groups: [3, 1, 4, 2, 0], seconds: 12 };
/**
 * cast compares with this very object to decide on the stun, so callers must pass the constant and
 * not a copy.
 */
const THUNDER = { skillType: WORLD_BOSS_SKILL.LeiYunZhiLi, seconds: 4, param: 0 };
const ICE = { skillType: WORLD_BOSS_SKILL.BingXueFengBao, seconds: 8, param: 1 };
/**
 * Counted per table from one cast to the next. It is longer than either skill, so a table's last
 * skill has run out before act casts again.
 */
const SKILL_PAUSE_MS = 22_000;

const heading = (text: string) => coloredAndSized('#ffe680', 24, text);
/**
 * The seconds come from the skills above, but the hour, the length and the club level are written
 * out. A change to worldBossHours or to the project's opening level must be repeated here.
 */
const RULES = [
  heading('玩法'),
  '每天20:00开战，最长30分钟，4级以上俱乐部的成员一起挑战海神。只有准星所在的弱点能被击中，弱点会不断转移。',
  SHOTS_RULE,
  heading('海神的技能'),
  `雷云之力：${THUNDER.seconds}秒内无法开炮。冰雪风暴：${ICE.seconds}秒内射速减半。`,
  heading('奖励'),
  '个人伤害达标即可开启宝箱。战斗结束后按个人排名发奖，前三名的俱乐部获得资金；海神逃走时，两者减半。未开启的宝箱和中途离场的奖励通过邮件发放。',
].join('\n');

type Skill = typeof THUNDER;

/** A skill that the boss has cast on a fighter. */
type Spell = Skill & { endsAt: number };

/**
 * The spot follows from the fight's seconds alone, so all tables of a fight aim alike. At 30
 * seconds the index is floor(30 / 12) = 2, which gives spot 4; at 60 the index 5 wraps to 0 and
 * spot 3 returns.
 */
const aimOf = ({ seconds }: Fight) => AIM.groups[Math.floor(seconds / AIM.seconds) % AIM.groups.length];

class WorldBoss extends Battlefield {
  /**
   * Keyed by player and not by seat, so a spell stays on him when he changes tables. There is room
   * for one spell per player.
   */
  private readonly spells = new WeakMap<Player, Spell>();
  private readonly tables = new WeakMap<Room, { aimGroup: number; castsAt: number }>();

  roomInfoFor(player: Player, fight: Fight): Draft<WBossRoomInfoResp> {
    const opened = fight.chestsOf(player.id);
    return {
      berserkCostMultiple: FURY_POWER,
      aimGroup: aimOf(fight),
      speedDecLeftSec: this.secondsUnder(ICE, player),
      speedDecrease: ICE.param,
      muteLeftSec: this.secondsUnder(THUNDER, player),
      stepAwardList: CHESTS.map(chest => ({ ...chest, awardStatus: Number(opened.includes(chest.stepScore)) })),
      userDamage: fight.damageOf(player.id),
    };
  }

  /**
   * `need` comes from the client and must equal a chest's stepScore exactly; other numbers are
   * refused like missing damage. All checks come before the chest is marked and paid, so a refusal
   * changes nothing.
   */
  openChest(player: Player, need: number) {
    const [fight, chest] = [this.fightOf(player), CHESTS.find(({ stepScore }) => stepScore === need)];
    if (!fight || !chest || fight.damageOf(player.id) < need) throw new Refusal('伤害还没达标，继续加油！');
    const opened = fight.chestsOf(player.id);
    if (opened.includes(need)) throw new Refusal(fight.outcome ? '宝箱奖励已通过邮件发放' : '宝箱已领取');
    // This marks the chest as taken for roomInfoFor and mailChests, too, and relies on chestsOf
    // handing out the fight's own list.
    opened.push(need);
    player.wallet.give(...chest.awards);
    return chest;
  }

  cast(skill: Skill, { room, player, isRobot, holds }: Seat): void {
    const { clock, timers } = this.world;
    const { skillType, seconds, param } = skill;
    // When the skill ends, the player may sit at another table.
    const tell = (leftSeconds: number) =>
      (this.world.rooms.seatOf(player)?.room ?? room).broadcast(
        CmdCode.LABOUR_UNION_WBOSS_USER_STATUS,
        buildProto.WBossUserBeHitResp,
        { userId: player.id, skillType, leftSeconds, param },
      );
    // A running spell of either kind blocks a new one. Without this, the new entry would replace
    // the old one while the old timers still ran, and their tell(0) would end the new skill too
    // early on the clients.
    if (this.secondsUnder(this.spells.get(player), player) > 0) return;
    this.spells.set(player, { ...skill, endsAt: clock.now() + seconds * 1000 });
    room.broadcast(CmdCode.LABOUR_UNION_WBOSS_SKILL_ANIM, buildProto.WBossBossSkillResp, { bossSkillType: skillType });
    tell(seconds);
    timers.after(seconds * 1000, () => tell(0));
    // The ice is finished here, as clients learn of it through the messages. Thunder also takes a
    // hold on the seat and pauses a robot.
    if (skill !== THUNDER) return;
    holds.take('stun');
    timers.after(seconds * 1000, () => holds.release('stun'));
    if (isRobot) room.robot?.pause(seconds);
  }

  protected summonsOf(): Summons {
    const { clock, clubs } = this.world;
    const span = worldBossHours(clock.now());
    // While the span runs, worldBossHours returns the same beginning, so the key stays the same
    // for one evening. From 20:30 sharp it names the next day's fight.
    return { key: `${span.beginsAt}`, span, clubs: clubs.all.filter(club => club.levelOf(PLAN.project) > 0) };
  }

  protected override isSilenced({ player }: Seat): boolean {
    return this.secondsUnder(THUNDER, player) > 0;
  }

  protected tellBlow(seat: Seat, { damage, isCritical }: Blow): void {
    // Fury hides a critical hit in the type that clients see; the damage sent is the same either
    // way.
    const isFurious = this.world.rooms.skills.running(seat, SKILL_IDS.SKILL_ATTACKFURY);
    const plainType = isCritical ? DamageType.CRITICAL : DamageType.NORMAL;
    seat.room.broadcast(CmdCode.LABOUR_UNION_WBOSS_USER_FIRE, buildProto.WBossUserFireResp, {
      userId: seat.player.id,
      damageType: isFurious ? DamageType.FURY : plainType,
      finalDamage: damage,
    });
  }

  protected tellCourse(room: Room, fight: Fight): void {
    const { leftBlood, totalBlood, standings } = fight;
    const clubs = this.clubStandings(standings);
    const clubLineOf = ({ rank, club, damage }: ClubStanding) => ({
      rank,
      nickname: club?.record.name,
      userId: club?.record.id,
      damageScore: damage,
    });
    for (const seat of room.humans) {
      seat.push(CmdCode.LABOUR_UNION_WBOSS_PUSH_DAMAGE, buildProto.WBossInfoPushResp, {
        leftBlood,
        totalBlood,
        userRank: standings.slice(0, LINES.board).map(lineOf),
        myDamage: lineOf(this.standingOf(seat.player, standings)),
        clubRank: clubs.slice(0, LINES.board).map(clubLineOf),
        myClubDamage: clubLineOf(this.clubStandingOf(seat.player, clubs)),
      });
    }
    // The boss acts at the pace of these calls, and stops once the fight has an outcome.
    if (!fight.outcome) this.act(room, fight);
  }

  protected tellEnd(seat: Seat, fight: Fight): void {
    const { standings, prizes } = fight;
    const clubs = this.clubStandings(standings);
    const rowOf = ({ userId, rank, nickname, avatar, damage }: Standing) => ({
      rank,
      nickname,
      headIcon: avatar,
      totalDamage: damage,
      awards: prizes.get(userId),
    });
    const clubRowOf = ({ rank, club, damage }: ClubStanding) => ({
      rank,
      clubName: club?.record.name,
      clubLv: club?.level,
      totalDamage: damage,
      clubFund: this.fundFor(fight, rank),
    });
    seat.push(CmdCode.LABOUR_UNION_WBOSS_GAME_OVER, buildProto.WBossGameOverResp, {
      success: fight.outcome === 'killed',
      userRank: standings.slice(0, LINES.end).map(rowOf),
      myRank: rowOf(this.standingOf(seat.player, standings)),
      clubRank: clubs.map(clubRowOf),
      myClubRank: clubRowOf(this.clubStandingOf(seat.player, clubs)),
    });
  }

  protected override payAll(fight: Fight): void {
    super.payAll(fight);
    // Standings whose user has no account yield an empty list, which flatMap drops, so no chests
    // are mailed for them.
    const fighters = fight.standings.flatMap(({ userId }) => this.world.accounts.withId(userId) ?? []);
    for (const player of fighters) this.mailChests(player, fight);
  }

  protected conclude(fight: Fight): void {
    this.world.clubs.endWorldBoss(fight.span);
    const { standings } = fight;
    for (const { club, rank } of this.clubStandings(standings).slice(0, CLUB_FUNDS.length)) {
      // The funds are credited to the first of the club's members in the standings. The assertion
      // needs each club ranked here to have at least one fighter there.
      const { userId } = standings.find(standing => club.memberWith(standing.userId))!;
      club.gainFunds(this.fundFor(fight, rank), userId, '率队战世界BOSS赢得');
    }
  }

  /** Mails the chests that a player has earned and not opened, since the end's views cover them. */
  private mailChests(player: Player, fight: Fight): void {
    const opened = fight.chestsOf(player.id);
    const due = CHESTS.filter(({ stepScore }) => stepScore <= fight.damageOf(player.id) && !opened.includes(stepScore));
    if (due.length === 0) return;
    // Marked before the mail goes out, so that a second call finds nothing due and openChest
    // refuses. With 120,000 damage and the first chest opened, just the 100,000 chest is mailed.
    opened.push(...due.map(({ stepScore }) => stepScore));
    const awards = merged(due.flatMap(chest => chest.awards));
    this.world.post.send(player, { title: '世界BOSS宝箱', content: ['这是您在战斗中尚未开启的宝箱。'], awards });
  }

  /** At one table, moves the boss's weak spot and strikes one of the seats, each when it is time. */
  private act(room: Room, fight: Fight): void {
    const { clock, dice } = this.world;
    const [now, aimGroup] = [clock.now(), aimOf(fight)];
    // A table seen for the first time gets a full pause before its first skill. The -1 matches no
    // spot, so its first aim is broadcast at once.
    const before = this.tables.get(room) ?? { aimGroup: -1, castsAt: now + SKILL_PAUSE_MS };
    const isCasting = now >= before.castsAt;
    this.tables.set(room, { aimGroup, castsAt: isCasting ? now + SKILL_PAUSE_MS : before.castsAt });
    if (aimGroup !== before.aimGroup)
      room.broadcast(CmdCode.LABOUR_UNION_WBOSS_AIM_GROUP, buildProto.WBossAimGroupResp, { aimGroup });
    if (isCasting) this.cast(dice.pick([THUNDER, ICE]), dice.pick(room.seats.filter(seat => seat !== undefined)));
  }

  private secondsUnder(skill: Skill | undefined, player: Player): number {
    const spell = this.spells.get(player);
    if (!spell || spell.skillType !== skill?.skillType) return 0;
    // Rounds up, so 3.2 seconds left count as 4, and 0 means that the spell is really over. A
    // spell of the other kind also gives 0.
    return Math.max(0, Math.ceil((spell.endsAt - this.world.clock.now()) / 1000));
  }

  private clubStandings(standings: readonly Standing[]) {
    // Membership is looked up at the time of the call. Damage counts for the club that a fighter
    // is in now, and for none if he has left.
    const damageOf = (club: Club) =>
      standings.reduce((sum, { userId, damage }) => sum + (club.memberWith(userId) ? damage : 0), 0);
    return ranked(this.world.clubs.all.map(club => ({ club, damage: damageOf(club) })));
  }

  private clubStandingOf({ id }: Player, clubs: readonly ClubStanding[]): ClubStanding {
    const own = this.world.clubs.of(id);
    return clubs.find(({ club }) => club === own) ?? { club: own, rank: UNRANKED, damage: 0 };
  }

  private fundFor(fight: Fight, rank: number): number {
    // A rank past the third finds no entry and gives 0. The second place at a share of one half
    // gets 300,000 * 0.5 = 150,000.
    return (CLUB_FUNDS[rank - 1] ?? 0) * this.shareOf(fight);
  }
}

interface ClubStanding {
  /** Not set for a player who was removed from his club during the fight. */
  club?: Club;
  /**
   * Counted from 1, or UNRANKED when the player's club has no place in the list.
   */
  rank: number;
  damage: number;
}

/** The evening's fight of all clubs with the sea god. */
export const worldBoss = feature('worldBoss', kit => {
  const { world, onPlayer, when, scenario, cue } = kit;
  const field = new WorldBoss(kit, PLAN);
  declareFightCues(kit, field, 'the world boss');

  // A player can ask before his own request for a seat has arrived.
  onPlayer(CmdCode.LABOUR_UNION_WBOSS_ROOM_INFO, { reply: buildProto.WBossRoomInfoResp }, ({ player, reply }) => {
    // Without a fight there is no reply here; the push on entering the room brings the same data.
    const fight = field.fightOf(player);
    if (fight) reply(field.roomInfoFor(player, fight));
  });

  // The client asks only once. After a reconnection it has forgotten the skill that lies on its player.
  when('enterRoom', seat => {
    const fight = field.fightIn(seat.room);
    if (!fight) return;
    const info = field.roomInfoFor(seat.player, fight);
    seat.push(CmdCode.LABOUR_UNION_WBOSS_ROOM_INFO, buildProto.WBossRoomInfoResp, info);
  });

  const claim = { request: buildProto.WBossStepAwardReq, reply: buildProto.WBossStepAwardResp };
  onPlayer(CmdCode.LABOUR_UNION_WBOSS_STEP_AWARD, claim, ({ player, request, reply }) =>
    reply(field.openChest(player, request.stepScore)),
  );

  onPlayer(CmdCode.LABOUR_UNION_WBOSS_PLAY_RULE, { reply: buildProto.WBossPlayRuleAwardResp }, ({ reply }) =>
    reply({ playRules: RULES }),
  );

  scenario('worldBoss', {
    ...VETERAN,
    about: 'The world boss comes in a few seconds',
    arrange(player) {
      joinTopClub(world, player);
      // A second player joins the running fight, which a leap to the next evening would end.
      if (field.isOccupied) return;
      const soon = world.clock.now() + ALERT_WAIT_MS;
      const hours = worldBossHours(soon);
      // The leap leaves the clock 6 seconds before a start. At 20:10:00 the evening's span already
      // runs, so its end is used to find the next one, and the clock leaps 23:49:54 ahead to
      // 19:59:54.
      const { beginsAt } = hours.beginsAt < soon ? worldBossHours(hours.endsAt) : hours;
      world.clock.leap(beginsAt - soon);
    },
  });

  for (const [verb, skill] of Object.entries({ stuns: THUNDER, freezes: ICE })) {
    cue(`the world boss ${verb} me`, player => {
      field.fightForCue(player);
      field.cast(skill, seatForCue(world, player));
    });
    cue(`the world boss ${verb} the other seat`, player => {
      field.fightForCue(player);
      const { opposite } = seatForCue(world, player);
      if (!opposite) throw new Refusal('The other chair is empty');
      field.cast(skill, opposite);
    });
  }
});
