import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { bind, Component, Label } from '@game/engine';

/** Counts a boss's score up on the dying boss. */
export class BossDieSkillScore extends Component {
  score = bind(Label);

  set Score({ fishScore, time }: { fishScore: number; time: number }) {
    playLabelRolling(this.score, 0, fishScore, time);
  }
}
