import { act, bind, Component, Label } from '@game/engine';

const POP = act.sequence(act.scaleTo(0.2, 1.5), act.delay(0.1), act.scaleTo(0.1, 1.2), act.delay(1), act.destroySelf());

/** A score that pops up and goes. */
export class Activity102ScoreLabScript extends Component {
  scoreLab = bind(Label);

  override start(): void {
    this.node.run(POP);
  }
}
