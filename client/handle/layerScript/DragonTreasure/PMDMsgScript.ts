import { Ticker } from '@game/client/util/marquee/Ticker';

/** A draw's marquee, which tells of the rare wins in turn. */
export class PMDMsgScript extends Ticker {
  protected readonly course = [200, -200] as const;
  protected override readonly takesTurns = true;
}
