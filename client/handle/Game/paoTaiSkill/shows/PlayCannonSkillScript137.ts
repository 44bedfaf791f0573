/*
 * Plays an opening clip, then drops eight pieces side by side, each falling three times. Every
 * piece has a burst as its partner, and fall() shows them by turns and reuses both for the next
 * wave. The claim waits for the slowest of the eight.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { rnd } from '@game/client/util/math/draws';
import { act, bind, type Node, Prefab, WORLD_CENTRE } from '@game/engine';
import { perform, playAndRemove, SkillShow } from './SkillShow';

const _showCount = 8;
const _repateCnt = 3;
const _downT = 0.85;
const _downDyT = 0.1;
const ABOVE_THE_ROOM = 800;

/** Three waves of meteors, ice on the left and fire on the right. It claims only at its very end. */
export class PlayCannonSkillScript137 extends SkillShow {
  spineSkillPre = bind(Prefab);
  icePre = bind(Prefab);
  firePre = bind(Prefab);
  protected _skillId = 137;

  protected async play(): Promise<void> {
    await playAndRemove(this.place(WORLD_CENTRE, this.spineSkillPre));
    // The callbacks all start at once and each waits only for its own falls, so the pieces of a
    // wave come down together.
    const falls = Array.from({ length: _showCount }, async (_, index) => {
      // Of the eight, 0 to 3 are ice and 4 to 7 fire.
      const isIce = index < _showCount / 2;
      const piece = this.place(WORLD_CENTRE, this.SkillPre, this.BOTTOM);
      const burst = this.place(WORLD_CENTRE, isIce ? this.icePre : this.firePre, this.TOP);
      // The last argument is the left edge of the half: with a centre at 568, ice lands between 0
      // and 568 and fire between 568 and 1136.
      for (let wave = 0; wave < _repateCnt; wave++) await fall(piece, burst, isIce ? 0 : WORLD_CENTRE.x);
    });
    await Promise.all(falls);
    this.animCall();
  }
}

async function fall(piece: Node, burst: Node, left: number): Promise<void> {
  // The hidden burst is placed first, since its position is the target of the fall. Sharing its x
  // makes the piece come down straight.
  burst.setPosition(left + rnd(0, WORLD_CENTRE.x), rnd(0, ConstantVals.SCREENHEIGHT));
  piece.setPosition(burst.x, ABOVE_THE_ROOM);
  [piece.active, burst.active] = [true, false];
  await piece.perform(act.sequence(act.moveTo(_downT, burst.position), act.delay(_downDyT)));
  [piece.active, burst.active] = [false, true];
  await perform(burst);
}
