import { act, bindAll, Component, Label, log, Node } from '@game/engine';
import { jackpotText } from './rules';

export const DIGIT_HEIGHT = 57;
const DIGIT_SECONDS = 0.2;

/** Puts a column back to rest with that digit in view, and the following ones below it. */
function rest(column: Node, digit: number): void {
  column.stopAllActions();
  column.y = 0;
  column.getComponentsInChildren(Label).forEach((label, below) => (label.string = `${(digit + below) % 10}`));
}

/** The jackpot on drums that only roll forwards. */
export class JackpotCounter extends Component {
  goldPoolLabNode = bindAll(Node);

  private oldText = jackpotText(0);

  rollTo(jackpot: number): void {
    const text = jackpotText(jackpot);
    log.info('scroll to num = ', text);
    this.goldPoolLabNode.forEach((column, place) => {
      const [from, to] = [Number(this.oldText[place]), Number(text[place])];
      const steps = (to - from + 10) % 10;
      if (steps === 0) return;
      rest(column, from);
      const roll = act.moveTo(DIGIT_SECONDS * steps, { x: column.x, y: DIGIT_HEIGHT * steps });
      column.run(
        act.sequence(
          roll,
          act.call(() => rest(column, to)),
        ),
      );
    });
    this.oldText = text;
  }
}
