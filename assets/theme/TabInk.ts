import { bind, Button, Component, Node } from '@game/engine';
import { tabTone, tones } from './tokens';

export const inkOf = (isChosen?: boolean, onDark?: boolean): string =>
  isChosen ? tones.gold.ink : onDark ? tones.navy.ink : tabTone.ink;

/** Keeps a tab's caption readable on the chosen, golden tab and on the others. */
export class TabInk extends Component {
  button = bind(Button);
  caption = bind(Node);
  /** The others are as dark as the event that they belong to. */
  onDark = false;

  private isChosen?: boolean;

  override update(): void {
    const { interactable, normalSprite, disabledSprite } = this.button;
    const isChosen = !interactable || (normalSprite !== null && normalSprite === disabledSprite);
    if (isChosen === this.isChosen) return;
    this.isChosen = isChosen;
    this.caption.color = inkOf(isChosen, this.onDark);
  }
}
