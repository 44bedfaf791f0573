import { Ticker } from '@game/client/util/marquee/Ticker';
import { bind, Node } from '@game/engine';

/** The wishes that other players were granted. Its ground comes with the first text. */
export class PromiseTreeMsgNotice extends Ticker {
  bgSp = bind(Node);

  protected readonly course = [339, -350] as const;

  override runNotice(text: string): void {
    this.bgSp.active = true;
    super.runNotice(text);
  }
}
