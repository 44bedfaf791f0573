import { bind, Component, Sprite, SpriteFrame } from '@game/engine';

/** On a tab whose "icon" and "title" are pictures: the two looks of each. */
export class SelectOption extends Component {
  selectSp = bind(SpriteFrame);
  unselectSp = bind(SpriteFrame);
  selectTitle = bind(SpriteFrame);
  unselectTitle = bind(SpriteFrame);

  show(isChosen: boolean): void {
    this.node.get('icon', Sprite).spriteFrame = isChosen ? this.selectSp : this.unselectSp;
    this.node.get('title', Sprite).spriteFrame = isChosen ? this.selectTitle : this.unselectTitle;
  }
}
