import { bind, events, type EventsWith, Node } from '@game/engine';
import { ActivityMsgBaseLayerComponent } from './ActivityMsgBaseLayerComponent';
import { TagList, type TagSelectEvent } from './TagList';

/** A layer with a tab for each page. What a choice of a tab asks for is left to `switchTagDelegate`. */
export class SwitchBaseLayerComponent extends ActivityMsgBaseLayerComponent {
  tagList = bind(Node);

  /** A global event whose argument is a tab to choose. */
  protected switchTagEventName?: EventsWith<[index: number]>;

  /** Hears every choice of a tab, the default too. */
  protected switchTagDelegate?(tag: Node, index: number): unknown;

  override onLoad(): void {
    super.onLoad();
    this.tags.setTagSelectEvent((tag, index) => this.onTagChosen(tag, index), this.defaultTag);
    if (this.switchTagEventName) events.on(this.switchTagEventName, this.changeView, this);
  }

  /** For a subclass with a start-up of its own: no tab is chosen. */
  initTagListSelectEvent(callback: TagSelectEvent): void {
    this.tags.setTagSelectEvent(callback, -1);
  }

  /** Chooses a tab as a touch would. */
  changeView(index: number): void {
    this.tags.setTag(index);
  }

  protected get tags(): TagList {
    return this.tagList.getOrAddComponent(TagList);
  }

  protected onTagChosen(tag: Node, index: number): void {
    this.switchTagDelegate?.(tag, index);
  }
}
