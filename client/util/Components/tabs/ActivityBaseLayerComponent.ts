import { awaitedCommands } from '@game/client/net/questions';
import type { Node } from '@game/engine';
import { LOCAL_PAGE } from './ActivityMsgBaseLayerComponent';
import { SwitchBaseLayerComponent } from './SwitchBaseLayerComponent';
import type { TagSelectEvent } from './TagList';

/** A hub whose tabs ask for their pages by themselves. */
export class ActivityBaseLayerComponent extends SwitchBaseLayerComponent {
  override defaultTag = 1;

  /** What was still to come when the player turned to the page. It must not take him back: his last tap counts. */
  private overtaken: number[] = [];

  /** The first tab is chosen at once. */
  override initTagListSelectEvent(callback: TagSelectEvent): void {
    this.tags.setTagSelectEvent(callback, 0);
  }

  /** A page that another one has asked for comes to the front too. The mark then follows it. */
  override refreshSubContent(index: number, data?: unknown): void {
    const place = this.overtaken.indexOf(this.msgMap[index].cmdCode);
    if (place >= 0) return void this.overtaken.splice(place, 1);
    super.refreshSubContent(index, data);
    this.tags.moveMark(index);
  }

  protected override onTagChosen(tag: Node, index: number): void {
    const { cmdCode } = this.msgMap[index];
    this.overtaken = awaitedCommands().filter(cmd => cmd !== cmdCode);
    if (cmdCode === LOCAL_PAGE) this.refreshSubContent(index);
    else this.sendMsgHandle(cmdCode);
    super.onTagChosen(tag, index);
  }
}
