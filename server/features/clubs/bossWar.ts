/*
 * Runs the fight of one club against the beast it has summoned. The general course of a fight lies
 * in Battlefield, and the subclass here supplies the hooks: which war is due, how much a blow
 * counts, who gets which prize and what the clients are told. The club's war field ties this to
 * the rest, since it gives the fight its time span, and begin and conclude report back to the
 * club. The award page reads the same plan as the fight, and the printed rules take their weakness
 * figures from the same constant.
 */
import { Project } from '@game/common/data/clubs';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { WAR_ALERT } from './clubs/alerts';
import { Battlefield, type BattlefieldPlan, type Blow, SHOTS_RULE, type Summons } from './clubs/Battlefield';
import type { Club } from './clubs/Club';
import { type Fight, lineOf, type Standing } from './clubs/Fight';
import { ALERT_WAIT_MS, declareFightCues, joinTopClub } from './clubs/fightCues';
import { colored } from '../../core/markup';
import { merged, scaled } from '../../families/awards';
import { feature } from '../../feature';
import type { Room } from '../../room/Room';
import type { Seat } from '../../room/Seat';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * Each name becomes a function from a count to an award, so the names must keep the order of the
 * ids.
 */
const [diamonds, locks, lamps] = [PropId.DIAMOND, PropId.LOCK, PropId.LAMP].map(amountOf);

/**
 * The prizes stand in order of rank, the first list being rank 1, because the award page numbers
 * them by index + 1.
 */
const PLAN: BattlefieldPlan = {
  name: '圣兽之战',
  alert: WAR_ALERT,
  project: Project.BOSS_WAR,
  multiples: [100, 200, 500, 1000, 2000],
  boss: { kind: FISHNAMETYPE.LION, totalBlood: 1_000_000 },
  prizes: [
    [score(200_000), diamonds(50), lamps(2)],
    [score(100_000), diamonds(30), lamps(1)],
    [score(60_000), diamonds(20)],
    [score(5000), locks(2)],
  ],
};
const KILLERS_PRIZE: readonly Award[] = [{ id: PropId.BRASS_MISSILE, count: 1 }];
/** Each round ends with some seconds in which the beast is weak, each time at its next spot. */
const WEAK = { roundSeconds: 30, seconds: 10, factor: 2, spots: 3 };
/**
 * Cuts only the running board. The final table in tellEnd has a row for every standing.
 */
const BOARD_LINES = 6;

const RULES = [
  '1. 会长召唤圣兽后，全体成员都可进入战场，限时15分钟。',
  `2. 每发命中的炮弹按炮倍造成伤害，暴击时伤害翻倍。${SHOTS_RULE}`,
  `3. 圣兽每${WEAK.roundSeconds}秒虚弱${WEAK.seconds}秒：此时只有准星处能被击中，伤害x${WEAK.factor}。`,
  '4. 战斗结束后按伤害排名发奖，最后一击另有奖励。',
  '5. 时间耗尽仍未击败圣兽，排名奖励减半。',
  '6. 中途离开战场，伤害依然有效，奖励通过邮件发放。',
].join('\n');

/**
 * The remainder by 30 is the second within the round, and the last 10 of these are weak: second 19
 * is not, while second 50 leaves 20 and is. Once the fight has an outcome, the beast is no longer
 * weak.
 */
const isWeak = ({ outcome, seconds }: Fight) =>
  !outcome && seconds % WEAK.roundSeconds >= WEAK.roundSeconds - WEAK.seconds;
class BossWar extends Battlefield {
  protected summonsOf(club: Club): Summons | undefined {
    const { war } = club;
    // The start time is part of the key, so that two wars of the same club are told apart.
    return war && { key: `${club.record.id} ${war.beginsAt}`, span: war, clubs: [club] };
  }

  protected override weaknessOf(fight: Fight): number {
    return isWeak(fight) ? WEAK.factor : 1;
  }

  protected override prizesFor(fight: Fight, standing: Standing): Award[] {
    return merged([...super.prizesFor(fight, standing), ...(standing.userId === fight.killerId ? KILLERS_PRIZE : [])]);
  }

  protected tellBlow({ room, player }: Seat, { damage, isCritical }: Blow): void {
    const blow = { userId: player.id, crit: Number(isCritical), damage };
    room.broadcast(CmdCode.LABOUR_UNION_USER_FIRE, buildProto.UserFireResp, blow);
  }

  protected tellCourse(room: Room, fight: Fight): void {
    const { leftBlood, totalBlood, standings } = fight;
    // The spot moves on with each round, weak or not: seconds 0 to 29 give spot 0, seconds 60 to
    // 89 give spot 2, and second 90 starts again at 0.
    room.broadcast(CmdCode.LABOUR_UNION_BOSS_BLOOD, buildProto.BossBloodResp, {
      leftBlood,
      totalBlood,
      bossStatus: Number(isWeak(fight)),
      aimPosition: Math.floor(fight.seconds / WEAK.roundSeconds) % WEAK.spots,
    });
    // The top lines are the same for the whole room, but myDamage differs, so this message goes
    // out seat by seat.
    for (const seat of room.humans) {
      seat.push(CmdCode.LABOUR_UNION_BOSS_PUSH_DAMAGE, buildProto.DamageRankResp, {
        damageRank: standings.slice(0, BOARD_LINES).map(lineOf),
        myDamage: lineOf(this.standingOf(seat.player, standings)),
      });
    }
  }

  protected tellEnd(seat: Seat, { outcome, standings, prizes }: Fight): void {
    // A player whom the prizes do not list gets a row with undefined awards.
    const rowOf = (standing: Standing) => ({
      ...lineOf(standing),
      headIcon: standing.avatar,
      awards: prizes.get(standing.userId),
    });
    seat.push(CmdCode.LABOUR_UNION_BOSS_PUSH_AWARD, buildProto.GameOverResp, {
      success: Number(outcome === 'killed'),
      rankAwards: standings.map(rowOf),
      myAward: rowOf(this.standingOf(seat.player, standings)),
    });
  }

  protected override begin(clubs: readonly Club[]): void {
    for (const club of clubs) club.beginWar();
  }

  protected conclude(fight: Fight): void {
    for (const club of this.clubsIn(fight)) club.endWar();
  }
}

/** A club's fight with the beast that its chairman has summoned. */
export const bossWar = feature('bossWar', kit => {
  const { world, onPlayer, scenario } = kit;
  const field = new BossWar(kit, PLAN);
  declareFightCues(kit, field, 'the club’s boss');

  const query = { reply: buildProto.LabourUnionBossAwardsResp };
  onPlayer(CmdCode.LABOUR_UNION_BOSS_QUERY_AWARD, query, ({ player, reply }) => {
    // Without a club the prizes are shown at 100 percent. The percentage scales the rank prizes
    // only, and the killer's prize is sent as it stands.
    const percent = world.clubs.of(player.id)?.valueOf(PLAN.project) ?? 100;
    reply({
      rankAwards: PLAN.prizes.map((awards, index) => ({ rank: `${index + 1}`, awards: scaled(awards, percent) })),
      killerExtAwards: KILLERS_PRIZE,
      awardTips: '造成伤害即可上榜；未能击败圣兽时，排名奖励减半',
      playRules: [colored('#FFEFC8', RULES)],
    });
  });

  scenario('bossWar', {
    ...VETERAN,
    about: 'The club’s boss war begins in a few seconds',
    arrange(player) {
      const club = joinTopClub(world, player);
      // A second player joins the running war, so no new one is summoned.
      if (!field.isOccupied) club.summon(world.clock.now() + ALERT_WAIT_MS);
    },
  });
});
