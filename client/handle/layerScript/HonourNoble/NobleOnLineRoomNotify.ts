import type { NobleNoticeRes } from '@game/common/proto';
import { bind, bindAll, Node, Sprite, SpriteFrame } from '@game/engine';
import { NobleBanner } from './NobleBanner';

const SHOWN_SECONDS = 3;

/** The small banner, with the rank's name. */
export class NobleOnLineRoomNotify extends NobleBanner {
  lv = bind(Node);
  /** From the knight to the emperor. */
  lvSps = bindAll(SpriteFrame);

  protected play({ nobleLv }: NobleNoticeRes): Promise<void> {
    this.lv.component(Sprite).spriteFrame = this.lvSps[nobleLv - 1] ?? this.lvSps[0];
    return this.wait(SHOWN_SECONDS);
  }
}
