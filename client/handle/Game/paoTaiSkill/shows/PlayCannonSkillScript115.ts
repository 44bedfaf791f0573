/*
 * Plays lightning in three forms. The first marks random points and strikes them in the same
 * order, the second covers the room with a storm, and the third freezes the fish and works on the
 * points in the skill's parameter. inTurn gives the first and third their rhythm, starting the
 * steps one gap apart and handing back their results once all are done.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { rnd } from '@game/client/util/math/draws';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { parseParm } from '@game/common/data/cannonSkillAims';
import { act, bind, bindAll, events, Node, type Point, Prefab } from '@game/engine';
import { bodyOf } from './bodies';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { perform, playAndRemove, skeletonsOf, within } from './SkillShow';

const _bodyR = 150;
const BURST = 'leishenzhiguang/lszg_coin';

/** Lightning: on four points, over the whole room, or on three chosen points while the fish stand frozen. */
export class PlayCannonSkillScript115 extends PlayCannonSkillStageScript {
  ZheZhao = bind(Prefab);
  miaozhun = bind(Prefab);
  Content = bind(Node);
  SkillPreList = bindAll(Prefab);
  protected _skillId = 115;

  protected async play1StageAnimation(): Promise<void> {
    const storm = this.place({ x: 0, y: 0 }, this.ZheZhao, this.Content);
    // One point for each strike prefab, since playAnimateSkill pairs the two lists by index.
    const points = this.SkillPreList.map(() => this.seen({ x: rnd(200, 999), y: rnd(80, 319) }));
    const bodies: Node[] = [];
    // The claims start by the clock, on a list that is empty until playAnimateSkill puts the
    // strikes' bodies into it.
    this.at([0.8], () => this.tickAround(bodies, _bodyR));
    // The strikes wait until the last target mark has finished and been removed.
    await this.inTurn(points, 0.2, point => playAndRemove(this.place(point, this.miaozhun)));
    void perform(storm);
    MusicManger.playEffectById(Effect.LEISHENZHIGUANG);
    await this.playAnimateSkill(points, bodies);
  }

  private async playAnimateSkill(points: Point[], bodies: Node[]): Promise<void> {
    await this.inTurn(points, 0.5, (point, index) => {
      const strike = this.place(point, this.SkillPreList[index]);
      bodies.push(bodyOf(strike));
      return playAndRemove(strike);
    });
  }

  protected async play2StageAnimation(): Promise<void> {
    const storm = await this.stagePicture('leishenzhiguang/lszg_2');
    this.claimWholeSea();
    // Counted from the moment the storm's picture is there; a second lot of bursts follows when
    // its clip ends.
    this.at([2.5], () => this.loadBomb(rnd(4, 5), 150));
    await perform(storm);
    this.loadBomb(rnd(4, 5), 150);
    storm.run(act.fadeOut(0.5));
    await this.wait(3);
  }

  protected override async play3StageAnimation(): Promise<void> {
    // Pictures are placed in this node's own coordinates, so each point is converted from the
    // world's.
    const _parmVec2 = parseParm(this._parmData).map(point => this.node.fromWorld(this.seen(point)));
    // Comes before the freeze, so that a show without points doesn't stop the fish.
    if (_parmVec2.length === 0) return;
    events.emit(ConstantVals.SHOW_FROZEN_EFF);
    // Tied to the show's destruction and not to its last step, so the fish are released even when
    // the show is cut short.
    this.whenDestroyed(() => events.emit(ConstantVals.HIDE_FROZEN_EFF));
    const pieces = await this.inTurn(_parmVec2, 0.85, async point => {
      await perform(await this.stagePicture('leishenzhiguang/miaozhun', point));
      const piece = await this.stagePicture('leishenzhiguang/lszg_cui', point);
      await perform(piece, 'animation2');
      // The piece stays in the room after its clip, to be gathered when the god appears.
      return piece;
    });
    const god = await this.stagePicture('leishenzhiguang/lszg_3_role', { x: 50, y: 150 });
    await perform(god, 'animation1');
    // With the god at 50, 150 the pieces meet at 50, 300. His second clip waits until the last one
    // has arrived.
    await Promise.all(pieces.map(piece => gather(piece, { x: god.x, y: god.y + 150 })));
    await perform(god, 'animation2');
    this.loadBomb(3, 200);
    // Awaited, unlike the three bursts before it, so that the show lasts until this one is over.
    await this.flourish(BURST, { x: -110, y: -30 });
  }

  private inTurn<T>(points: Point[], gap: number, step: (point: Point, index: number) => Promise<T>): Promise<T[]> {
    // The steps may overlap: with a gap of 0.85, three points start at 0, 0.85 and 1.7 seconds,
    // whether or not the step before has ended. The results keep the order of the points.
    return Promise.all(points.map((point, index) => this.wait(gap * index).then(() => step(point, index))));
  }

  private loadBomb(count: number, height: number): void {
    for (let i = 0; i < count; i++) void this.flourish(BURST, within(450, height));
  }
}

async function gather(piece: Node, to: Point): Promise<void> {
  // Loops while the piece travels for one second.
  skeletonsOf(piece)[0].setAnimation(0, 'animation1', true);
  await piece.perform(act.moveTo(1, to));
  piece.destroy();
}
