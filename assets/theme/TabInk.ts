import { bind, Button, Component, Node } from '@game/engine';
import { tones } from './tokens';

/** Keeps a tab's caption readable: dark on the chosen, golden tab and light on the others. */
export class TabInk extends Component {
  button = bind(Button);
  caption = bind(Node);

  private isChosen?: boolean;

  override update(): void {
    const isChosen = !this.button.interactable;
    if (isChosen === this.isChosen) return;
    this.isChosen = isChosen;
    this.caption.color = isChosen ? tones.gold.ink : tones.navy.ink;
  }
}
