/*
 * Stages a long scripted show when its event arrives, one awaited step after another. The fish are
 * held and hidden before the monkeys are called, and released and shown again once the combo panel
 * is done. Each prefab passes through one helper that spawns, plays and destroys it, so a failed
 * load shortens the show but doesn't stop the release. The score and multiple drive labels and the
 * number of beats.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { PauseFishRunType } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getRandomArbitrary, rankArray } from '@game/client/util/math/draws';
import { act, Animation, events, Label, type Node, type Point, Skeleton } from '@game/engine';
import { layers } from '../../layers';

const MONKEY_PREFABS = 'fish/fishSkillTips/fish115_skill/prefabs/';
export const MONKEY_CLIPS = ['front1', 'front2', 'front3', 'back1', 'back2'];

// oxfmt-ignore
const PLACES: readonly Point[] = [
  [-358, 146], [-195, 69], [-76, 151], [147, 81], [351, 151], [-381, -48],
  [-209, -107], [-39, -38], [106, -89], [-309, -234], [-23, -238], [309, -181],
].map(([x, y]) => ({ x, y }));
const SECONDS = { untilFreeze: 1.5, count: 3, combo: 4 };
const MULTIPLE_PER_STEP = 50;

/**
 * The factors are relative to a resting scale of 0.6: an early beat swells to 0.69 and settles at
 * 0.6, while a late one reaches 0.84 and stays enlarged at 0.75.
 */
const beat = (swellSeconds: number, swell: number, settleSeconds: number, settle: number) =>
  act.sequence(act.scaleTo(swellSeconds, 0.6 * swell), act.scaleTo(settleSeconds, 0.6 * settle));
const BEATS = { early: beat(0.08, 1.15, 0.06, 1), late: beat(0.05, 1.4, 0.05, 1.25), last: beat(0.08, 2.5, 1, 1) };
const FLY = act.parallel(act.moveBy(0.75, { x: 0, y: 200 }), act.scaleTo(0.75, 0.85), act.fadeOut(0.75));

const holdFish = (value: boolean) =>
  events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value, type: PauseFishRunType.MONKEY_SKILL });

function puff(monkey: Node): Promise<void> {
  monkey.get('smoke').active = true;
  return monkey.get('smoke/TX_yan_0030', Animation).perform();
}

/**
 * The index comes from the array map, so the sixth monkey gets the first clip again. The smoke is
 * switched off here so that vanishing can switch it on anew.
 */
async function appear(monkey: Node, index: number): Promise<void> {
  await puff(monkey);
  monkey.get('smoke').active = false;
  monkey.get('eff').active = true;
  monkey.get('eff/monkey', Skeleton).setAnimation(0, MONKEY_CLIPS[index % MONKEY_CLIPS.length], true);
}

async function vanish(monkey: Node): Promise<void> {
  await monkey.get('eff').perform(act.fadeOut(0.35));
  await puff(monkey);
  monkey.destroy();
}

/** The monkey king's show of a score that is paid already. A step whose prefab doesn't load is left out. */
export class SunWuKongSkillControl extends WebsocketComponent {
  override onLoad(): void {
    events.on(ConstantVals.SUNWUKONGSKILL, this.playSkill, this);
  }

  private async playSkill({ score, mult }: { score: number; mult: number }): Promise<void> {
    await this.flash('skill_dzsf_wz', title => title.get('skill_dzsf_wz1', Animation).perform());
    await this.flash('cloak', cloak => cloak.component(Skeleton).perform('appear'));
    // The awaits above may outlast this component. Nothing is held yet, so leaving here needs no
    // release.
    if (!this.isValid) return;
    // The wait stands beside the spell, so the hold still comes 1.5 seconds in when the spell's
    // prefab is missing.
    await Promise.all([
      this.wait(SECONDS.untilFreeze).then(() => holdFish(true)),
      this.flash('stop', spell => spell.component(Skeleton).perform('ding')),
    ]);
    if (!this.isValid) return;
    layers.fish()?.setFishActiveByState(false);
    const monkeys = await this.callMonkeys();
    await this.flash('monkey_lianji', panel => this.playCombo(panel, monkeys, score, mult));
    // Not awaited: the monkeys fade while the fish return, and each destroys its own node at the
    // end.
    for (const monkey of monkeys) void vanish(monkey);
    holdFish(false);
    layers.fish()?.setFishActiveByState(true);
    await this.flash('cloak', cloak => cloak.component(Skeleton).perform('disappear'));
    await this.flash('monkey_zhuanpan', result => {
      const wheel = result.get('monkey_zhuanpan1', Animation);
      playLabelRolling(wheel.node.get('node/bg/num', Label), 0, score, wheel.clips[0].seconds + 1);
      return wheel.perform('monkey_zhuanpan').then(() => wheel.perform('leave'));
    });
  }

  /** Shows a prefab for as long as it plays. */
  private async flash(name: string, play: (node: Node) => Promise<unknown>): Promise<void> {
    const node = await this.spawn(MONKEY_PREFABS + name);
    if (!node) return;
    await play(node);
    node.destroy();
  }

  private async callMonkeys(): Promise<Node[]> {
    // The copy keeps the shared list from being reordered. A draw of 6.3 gives seven monkeys, each
    // on a different place.
    const places = rankArray([...PLACES]).slice(0, Math.ceil(getRandomArbitrary(6, 10)));
    const spawned = await Promise.all(places.map(at => this.spawn(`${MONKEY_PREFABS}smallMonkey`, { at })));
    const monkeys = spawned.filter(monkey => monkey !== null);
    await Promise.all(monkeys.map(appear));
    return monkeys;
  }

  private playCombo(panel: Node, monkeys: Node[], score: number, mult: number): Promise<void> {
    playLabelRolling(panel.get('monkey_lianji1/num_move', Label), 0, score, SECONDS.count);
    // Runs beside the fixed four-second wait that decides how long the panel stays. A multiple of
    // 360 gives round(7.2) = 7 steps.
    void this.countSteps(panel, monkeys, Math.round(mult / MULTIPLE_PER_STEP));
    return this.wait(SECONDS.combo);
  }

  private async countSteps(panel: Node, monkeys: Node[], steps: number): Promise<void> {
    const combo = panel.get('monkey_lianji1/comboNode');
    let pace = BEATS.early;
    // With 7 steps, 1 and 2 are early beats, 3 to 6 late ones and 7 the last. A single step takes
    // the last beat at once, and zero steps show none. Winnings are thrown on the odd steps, here
    // four times.
    for (let step = 1; step <= steps; step++) {
      if (step === steps) pace = BEATS.last;
      if (step === Math.floor(steps / 2)) pace = BEATS.late;
      if (step % 2 === 1) void this.throwWinnings(panel, combo, monkeys);
      combo.get('num_lianji/New Node/num', Label).string = String(step);
      await combo.perform(pace);
    }
  }

  private async throwWinnings(panel: Node, combo: Node, monkeys: Node[]): Promise<void> {
    for (const { worldPosition } of monkeys) {
      const from = { x: worldPosition.x, y: worldPosition.y - 50 };
      events.emit(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN, from, GameUtil.userInfo.chairId, 2, 0);
    }
    // The rolling text is read before the spawn is awaited, so the flyer carries the sum as it
    // stood at this step however long the prefab takes.
    const { string } = panel.get('monkey_lianji1/num_move', Label);
    const flyer = await this.spawn(`${MONKEY_PREFABS}num_move`, {
      parent: panel,
      at: { x: combo.x, y: combo.y + 50 },
      setup: node => (node.component(Label).string = string),
    });
    await flyer?.perform(FLY);
    flyer?.destroy();
  }
}
