/*
 * Rolls the number on the fish's tag up to a new score, starting from the last one it was given.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { Animation, Label } from '@game/engine';
import { Fish } from '../../fish/Fish';

const COUNT_SECONDS = 2;

/** The prize fish shows its prize, which only ever rises. */
export class Fish89 extends ResourceKeepComponent {
  private score = 0;

  playScoreAnim(score: number): void {
    if (score <= this.score || this.node.component(Fish).isDie) return;
    const tag = this.node.get('number_node/node');
    tag.active = true;
    const animation = this.node.component(Animation);
    if (!animation.isPlaying('fish89number')) animation.play('fish89number');
    // The roll takes a start and a difference: from 300 to 500 it gets 300 and 200, over two
    // seconds.
    playLabelRolling(tag.get('frame/number', Label), this.score, score - this.score, COUNT_SECONDS);
    this.score = score;
  }
}
