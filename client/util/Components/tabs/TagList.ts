import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Button, type ClickEvent, type Node, Sprite, SpriteFrame } from '@game/engine';

export type TagSelectEvent = (tag: Node, index: number) => unknown;

/** Makes its node's children a row of tabs. The chosen one is the button that is not interactable. */
export class TagList extends ResourceKeepComponent {
  /** Each tab has an "icon" that follows the choice. A tab without a picture of its own takes the first. */
  hasIcon = false;
  iconNormalSpriteFrame = bindAll(SpriteFrame);
  iconDisabledSpriteFrame = bindAll(SpriteFrame);

  private onSelect: TagSelectEvent | null = null;

  /** Chooses `defaultTag` at once, unless it is -1. */
  setTagSelectEvent(callback: TagSelectEvent, defaultTag = 0): void {
    this.onSelect = callback;
    if (defaultTag !== -1) this.setTag(defaultTag);
  }

  getTagNodes(): readonly Node[] {
    return this.node.children;
  }

  clickTag(event: ClickEvent): void {
    this.showChosen(tag => tag === event.target);
    this.clickTagUnInteractable(event);
  }

  /** Reports the tab, and leaves the looks as they are. */
  clickTagUnInteractable({ target }: ClickEvent): void {
    this.onSelect?.(target, this.getTagNodes().indexOf(target));
  }

  setTag(index: number): void {
    this.clickTag({ target: this.getTagNodes()[index] });
  }

  /** Moves the mark from the chosen tab, if there is one, to another, without reporting it. */
  moveMark(index: number): void {
    const tags = this.getTagNodes();
    const isMarked = (tag?: Node) => tag?.getComponent(Button)?.interactable === false;
    if (tags[index] && !isMarked(tags[index]) && tags.some(isMarked)) this.showChosen(tag => tag === tags[index]);
  }

  setTotalTagByState(chosen: boolean): void {
    this.showChosen(() => chosen);
  }

  /** The chosen tab can be pressed again, and keeps its look until the next call. */
  letPressAgain(): void {
    for (const tag of this.getTagNodes()) {
      const button = tag.component(Button);
      button.normalSprite = button.interactable ? null : button.disabledSprite;
      button.interactable = true;
    }
  }

  setIcon(index: number, chosen: boolean): void {
    if (!this.hasIcon) return;
    const frames = chosen ? this.iconDisabledSpriteFrame : this.iconNormalSpriteFrame;
    this.getTagNodes()[index].get('icon', Sprite).spriteFrame = frames[index] ?? frames[0];
  }

  private showChosen(isChosen: (tag: Node) => boolean): void {
    this.getTagNodes().forEach((tag, index) => {
      tag.getOrAddComponent(Button).interactable = !isChosen(tag);
      this.setIcon(index, isChosen(tag));
    });
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    TagList: TagList;
  }
}
