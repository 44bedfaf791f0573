/*
 * Plays back a battle that is already decided: the opener passes in the line-ups, strikes and
 * results, and nothing here changes the outcome. Loading fills the plates and starts the playback,
 * which goes through three slots, each with an entry, a clash and then the strikes round by round.
 * Playback is a chain of awaited steps, so after a wait it checks whether the view still lives or
 * has been skipped. Both the natural end and a skip lead to the same result step, which runs once
 * and closes the view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { delayTime } from '@game/client/util/math/time';
import { quickenHall } from '@game/client/util/quickenHall';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { JqczDuel, JqczStrike } from '@game/common/proto';
import { act, bind, bindAll, Label, Node, type Point } from '@game/engine';
import { Activity431Config, type BattleData, keepTeam } from './Act431Data';
import { Activity431HeroItem } from './Activity431HeroItem';
import { Activity431Venue } from './Activity431Venue';
import type { CricketFigure } from './CricketFigure';

const { ViewConfig } = Activity431Config;

const JUMP_HEIGHT = 100;
/**
 * In seconds, as actions and wait take them, whereas the two values below are milliseconds for
 * delayTime.
 */
const [JUMP, RUN, TURN, PAUSE] = [0.18, 0.28, 0.2, 0.2];
const ENTRY_MS = 350;
const CLASH_MS = 2000;
/** How long the last duel's score and mark are seen before the result, in seconds. */
const LAST_LOOK = 1;

/** Where a fighter rests, strikes and clashes. Both face the middle. */
interface Side {
  figure: CricketFigure;
  rest: Point;
  strike: Point;
  clash: Point;
  angle: number;
  /** Away from its place, because it has run up to the other. */
  isAway: boolean;
}

/**
 * Mirrors one set of places about the middle. With sign 1 the fighter rests at -170, clashes at
 * -63 on its own half and strikes at 63, across the middle; with -1 all of these change sign.
 */
const sideOf = (figure: CricketFigure, sign: 1 | -1): Side => ({
  figure,
  rest: { x: -170 * sign, y: 5 },
  strike: { x: 63 * sign, y: 5 },
  clash: { x: -63 * sign, y: 0 },
  angle: -90 * sign,
  isAway: false,
});

/** What one strike means for the course of its bout. */
interface Course {
  /** The strike answers the one before, from where the fighter stands. */
  countered: boolean;
  /**
   * No answer follows and the round has no further strike, so the fighters go back to their
   * places.
   */
  last: boolean;
  /**
   * The blood of one fighter has run out with this strike.
   */
  dying: boolean;
}

/** Replays a battle of two line-ups, duel by duel, and then tells its result. */
export class Activity431Attack extends WebsocketComponent {
  p_nickName = bindAll(Label);
  p_scoreLb = bind(Label);
  p_skipBtn = bind(Node);
  /** The fighters of both sides, by slot. */
  mySlots = bindAll(Activity431HeroItem);
  enemySlots = bindAll(Activity431HeroItem);
  p_venueUiNode = bindAll(Activity431Venue);

  /**
   * Set by a skip and not taken back; the playback reads it after each strike and each duel.
   */
  private isStopped = false;
  private hasResult = false;

  override onLoad(): void {
    quickenHall(this);
    const { recoderResp, floor } = this.data;
    const [mine, his] = recoderResp.nick;
    this.p_nickName[0].string = mine ?? '';
    // A battle in the tower names the floor in place of an opponent.
    this.p_nickName[1].string = floor ? `第${floor}层` : (his ?? '');
    this.onStartBattle();
  }

  onStartBattle(): void {
    this.duels.forEach((duel, slot) => {
      this.mySlots[slot].init(duel?.me?.cid, duel?.me?.curLevel);
      this.enemySlots[slot].init(duel?.he?.cid, duel?.he?.curLevel);
    });
    // Only a tower battle is remembered. A slot without a fighter is passed as undefined, which
    // wipes what was kept for it.
    if (this.data.floor) keepTeam(this.duels.map(duel => duel?.me ?? undefined));
    this.p_skipBtn.active = true;
    void this.playAnim();
  }

  onSkip(): void {
    // The flag comes first, so the playback still under way stops at its next check instead of
    // going on beneath the result.
    this.isStopped = true;
    this.showAttackAward();
  }

  private get view() {
    return PopDataLayer.of(this, ViewConfig.ATTACK);
  }

  private get data(): BattleData {
    return this.view.data;
  }

  /**
   * In slot order, with null where no duel took place.
   */
  private get duels(): (JqczDuel | null)[] {
    const { c1, c2, c3 } = this.data.recoderResp;
    return [c1, c2, c3];
  }

  private async playAnim(): Promise<void> {
    const { r1, r2, r3 } = this.data.recoderResp;
    const wins = [0, 0];
    this.showScore(wins);
    for (const [slot, duel] of this.duels.entries()) {
      const isWon = [r1, r2, r3][slot] > 0;
      const venue = this.p_venueUiNode[slot];
      // A slot without a duel still counts for one side. Results of 1, 0 and 1 give 1 : 0, 1 : 1
      // and 2 : 1; the new score is shown only after the duel has been played.
      wins[isWon ? 0 : 1]++;
      if (duel) await this.playDuel(duel, venue, [this.mySlots[slot].p_sk, this.enemySlots[slot].p_sk]);
      if (!this.isValid || this.isStopped) return;
      this.showScore(wins);
      if (this.data.floor) venue.showResult(isWon);
    }
    await this.wait(LAST_LOOK);
    this.showAttackAward();
  }

  private showScore([left, right]: readonly number[]): void {
    this.p_scoreLb.string = `${left} : ${right}`;
  }

  private async playDuel(duel: JqczDuel, venue: Activity431Venue, figures: CricketFigure[]): Promise<void> {
    const sides = [sideOf(figures[0], 1), sideOf(figures[1], -1)];
    const blood = [duel.me?.blood ?? 0, duel.he?.blood ?? 0];
    venue.open(blood);
    // Both enter at once and nobody awaits them; the 350 ms below outlast their jump of 0.2
    // seconds.
    for (const side of sides) void this.enter(side, venue.ring);
    await delayTime(ENTRY_MS);
    if (!this.isValid) return;
    void this.clash(sides, duel.rounds[0]?.fights[0]);
    // The clash takes about 1.12 seconds (0.28 + 0.28 + 0.2 + 0.18 + 0.18), so both are back at
    // rest before the first strike.
    await delayTime(CLASH_MS);
    for (const { fights } of duel.rounds) {
      let countered = false;
      for (const [index, strike] of fights.entries()) {
        if (!this.isValid) return;
        // A positive gid means that the left fighter strikes the right one; otherwise it is the
        // other way round.
        const target = strike.gid > 0 ? 1 : 0;
        // Blood stops at zero: 30 left and a hurt of 45 give 0, not -15.
        blood[target] = Math.max(0, blood[target] - strike.hurt);
        const last = strike.counter === 0 && index === fights.length - 1;
        const dying = Math.min(...blood) < 1;
        // Called in the middle of the strike, so the blood falls at the moment of impact and the
        // hurt appears where the target stands then.
        const hit = () => venue.showHit(blood, strike.hurt, sides[target].figure.node.position);
        await this.playStrike(strike, sides[1 - target], sides[target], { countered, last, dying }, hit);
        if (!this.isValid || this.isStopped) return;
        // Carried to the next strike of the same round: after one with a counter of 1, the other
        // fighter answers without a run-up. Each round starts with this cleared.
        countered = strike.counter > 0;
      }
    }
  }

  /** From its plate into the ring. */
  private async enter(side: Side, ring: Node): Promise<void> {
    const { figure, rest, angle } = side;
    const { node } = figure;
    // Measured before the change of parent, so that the figure starts its jump from where it was
    // seen on the plate.
    const from = ring.fromWorld(node.worldPosition);
    node.parent = ring;
    node.position = from;
    figure.play('jump');
    await node.perform(act.parallel(act.rotateTo(TURN, angle), act.jumpTo(0.2, rest, JUMP_HEIGHT)));
    figure.play('idle');
  }

  private async clash(sides: readonly Side[], first?: JqczStrike): Promise<void> {
    await Promise.all(
      sides.map(async side => {
        const { figure, clash } = side;
        figure.play('run');
        await figure.node.perform(act.moveTo(RUN, clash));
        await this.wait(RUN);
        figure.play('attack');
        await this.wait(PAUSE);
        await this.jumpBack(side);
        await this.wait(JUMP);
      }),
    );
    // The effect belongs to whoever strikes first, by the same reading of gid as in playDuel.
    if (first) sides[first.gid > 0 ? 0 : 1].figure.playEffect();
  }

  private async playStrike(
    { critical }: JqczStrike,
    striker: Side,
    target: Side,
    { countered, last, dying }: Course,
    hit: () => void,
  ): Promise<void> {
    const { figure, strike } = striker;
    if (!countered) {
      striker.isAway = true;
      figure.play(critical ? 'jump' : 'run');
      // The move is not awaited, since the wait below spans it and a pause: 0.18 + 0.2 seconds for
      // a critical jump, 0.28 + 0.2 for a run.
      void figure.node.perform(critical ? act.jumpTo(JUMP, strike, JUMP_HEIGHT) : act.moveTo(RUN, strike));
      await this.wait((critical ? JUMP : RUN) + PAUSE);
    }
    // Also true for a fighter that ran up in an earlier strike and has not yet gone back.
    const ranUp = striker.isAway;
    figure.play(countered ? 'anti' : 'attack');
    figure.playEffect();
    await this.wait(PAUSE);
    hit();
    target.figure.play(dying ? 'die' : 'hit');
    await this.wait(PAUSE);
    // While more is to come both stay where they are, so an answer can be struck on the spot.
    if (!last) return;
    if (ranUp) await this.jumpBack(striker);
    striker.isAway = false;
    // If the left one ran up and the right one answered last, the left is the target and still
    // away, so it jumps home here. A dying fighter stays where it fell.
    if (!dying && target.isAway) {
      target.isAway = false;
      void this.jumpBack(target);
    }
    // Gives the target's jump, which is not awaited, time to end before the next strike.
    await this.wait(JUMP);
  }

  private jumpBack({ figure, rest }: Side): Promise<void> {
    figure.play('jump');
    return figure.node.perform(act.jumpTo(JUMP, rest, JUMP_HEIGHT));
  }

  /** Once, however often it is skipped. However the result is closed, the battle is over. What it has won is told then. */
  private showAttackAward(): void {
    if (this.hasResult) return;
    this.hasResult = true;
    const { recoderResp, floor } = this.data;
    const { nick, win } = recoderResp;
    const finish = () => this.view.close();
    const { popView } = PopLayerManger;
    // Outside the tower the winner is named: a win of 1 picks the first nick, anything else the
    // second. In the tower a victory closes at once, and only a defeat shows a message first.
    if (!floor) void popView(ViewConfig.CHALLENGERESULTTIPS, { nickName: nick[win === 1 ? 0 : 1] ?? '' }).then(finish);
    else if (win) finish();
    else void popView(ViewConfig.TIPS, { str: '挑战失败!', cancel: false }).then(finish);
  }
}
