import { Button, Component, Label, Node, Skeleton, Sprite, bind } from '@game/engine';

/** One border in the seat's box. */
export class HeadBorderRow extends Component {
  selct = bind(Node);
  suo = bind(Node);
  /** The mark of a border that can be raised. */
  ksj = bind(Node);
  level = bind(Label);
  head = bind(Sprite);
  border = bind(Sprite);
  btn = bind(Button);
  levelUpAnim = bind(Node);

  async playLevelUp(): Promise<void> {
    this.levelUpAnim.active = true;
    await this.levelUpAnim.children[0].component(Skeleton).perform('animatiom');
    this.levelUpAnim.active = false;
  }
}
