import type { Node } from '@game/engine';
import { LOCAL_PAGE } from './ActivityMsgBaseLayerComponent';
import { SwitchBaseLayerComponent } from './SwitchBaseLayerComponent';
import type { TagSelectEvent } from './TagList';

/** A hub whose tabs ask for their pages by themselves. */
export class ActivityBaseLayerComponent extends SwitchBaseLayerComponent {
  override defaultTag = 1;

  /** The first tab is chosen at once. */
  override initTagListSelectEvent(callback: TagSelectEvent): void {
    this.tags.setTagSelectEvent(callback, 0);
  }

  /** A page that another one has asked for comes to the front too. The mark then follows it. */
  override refreshSubContent(index: number, data?: unknown): void {
    super.refreshSubContent(index, data);
    this.tags.moveMark(index);
  }

  protected override onTagChosen(tag: Node, index: number): void {
    const { cmdCode } = this.msgMap[index];
    // Pages that are still to come must not take the player back: his last tap counts.
    this.awaited.clear();
    if (cmdCode === LOCAL_PAGE) this.refreshSubContent(index);
    else this.sendMsgHandle(cmdCode);
    super.onTagChosen(tag, index);
  }
}
