import { Effect } from '@game/client/util/sound/MusicManger';
import { PAY_LINES } from '@game/common/data/fruitSlot';
import type { FruitLine } from '@game/common/proto';
import { bind, bindAll, Component, Node } from '@game/engine';
import { Reel } from './Reel';
import { playSlotEffect } from './slotSound';

const START_GAP_SECONDS = 0.1;
const SPIN_SECONDS = 3;
/** After a request to stop, the first reel is released so much later, and each further one after the gap. */
const [BRAKE_SECONDS, BRAKE_GAP_SECONDS] = [0.65, 0.15];
const LINE_SECONDS = 1.6;

/** The machine's window: five reels that stop from left to right, and the lines over them. */
export class Reels extends Component {
  reels = bindAll(Reel);
  lineNode = bind(Node);

  /** The seconds of the present spin, and the second at which it was asked to stop. */
  private time = 0;
  private stopAt = 0;

  override update(dt: number): void {
    this.time += dt;
  }

  /** Ends when the last reel has settled. */
  async spin(map: number[]): Promise<void> {
    this.time = 0;
    this.stopAt = SPIN_SECONDS;
    await Promise.all(
      this.reels.map(async (reel, index) => {
        if (index > 0) await this.wait(index * START_GAP_SECONDS);
        await reel.roll(map, () => this.mayStop(index));
      }),
    );
  }

  requestStop(): void {
    this.stopAt = Math.min(this.stopAt, this.time);
  }

  async showLines(lines: FruitLine[]): Promise<void> {
    for (const { index, awardItemIndexs } of lines) {
      const line = this.lineNode.child(`gui-lfj-line-${index + 1}`);
      if (!line) continue;
      playSlotEffect(Effect.SGJLINE);
      line.active = true;
      const cells = awardItemIndexs.map(position => PAY_LINES[index][position]);
      for (const reel of this.reels) reel.ring(cells);
      await this.wait(LINE_SECONDS);
      line.active = false;
    }
  }

  private mayStop(index: number): boolean {
    const isReleased = this.time >= this.stopAt + BRAKE_SECONDS + index * BRAKE_GAP_SECONDS;
    return isReleased && !this.reels[index - 1]?.isRolling;
  }
}
