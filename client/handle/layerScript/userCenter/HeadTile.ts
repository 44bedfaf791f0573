import { Button, Component, Node, Sprite, bind } from '@game/engine';

/** One head or border on the head page. */
export class HeadTile extends Component {
  sp = bind(Sprite);
  select = bind(Node);
  headUseFalg = bind(Node);
  /** The banner of a locked tile, and its words. */
  tiao1 = bind(Node);
  title = bind(Sprite);
  btn = bind(Button);

  mark({ isChosen, isInUse, isLocked }: Record<'isChosen' | 'isInUse' | 'isLocked', boolean>): void {
    this.select.active = isChosen;
    this.headUseFalg.active = isInUse;
    this.tiao1.active = isLocked;
  }
}
