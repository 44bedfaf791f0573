import type { Cost, Course } from '@game/client/util/Components/turn/playTurn';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { open } from '@game/client/util/shorthands';
import { CmdCode, type DragonCost, type DragonNewYearOptRes } from '@game/common/proto';
import { EventPage } from '../kit/EventPage';
import { Activity447Config } from './Activity447Data';
import { dragonOption } from './dragonOption';

const { GIFT, TIPS } = Activity447Config.SubView;

/**
 * What the seven plays have in common. Each asks for its page when it opens and after every purchase, and leads to the
 * packs when its prop runs short; closing it refreshes the event's main page.
 */
export abstract class DragonPlay<Data> extends EventPage<Data> {
  protected override afterClose = [CmdCode.DRAGON_MAIN_PAGE];

  onMore(): void {
    open(GIFT);
  }

  /** Plays a turn of one of the `OPTID447`. */
  protected playOption(
    opt: number,
    params?: number,
    course?: Course<DragonNewYearOptRes>,
  ): Promise<DragonNewYearOptRes | null> {
    return this.play(dragonOption(opt, params), course);
  }

  /** The price of so many turns, for a course. */
  protected costOf({ id, count, myCount }: DragonCost, times = 1): Cost {
    return { id, count: count * times, held: myCount, onShort: () => this.tellShortage(id) };
  }

  protected tellShortage(propId: number): void {
    open(TIPS, { str: `${BackpackManager.getPropNameForId(propId)}道具不足!`, okCall: () => open(GIFT) });
  }
}
