import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Cost } from '@game/client/util/Components/turn/playTurn';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { open } from '@game/client/util/shorthands';
import { bind, events } from '@game/engine';
import { Activity447Config } from '../447/Activity447Data';
import { EventPage } from '../kit/EventPage';
import { Activity448Config, Activity448ViewEnum } from './Activity448Data';

interface Stock {
  /** The prop that a draw costs. */
  costId: number;
  have: number;
  oneCost: number;
}

const goToGifts = (): void => events.emit(Activity448Config.CHANGE_VIEW, Activity448ViewEnum.GIFT);

export function tellShortage(propId: number, okCall?: () => void): void {
  open(Activity447Config.SubView.TIPS, { str: `${BackpackManager.getPropNameForId(propId)}道具不足!`, okCall });
}

/** A page that draws for a prop, once or several times. A player who lacks the prop is led to the packs. */
export abstract class FlowerDrawPage<Data extends Stock> extends EventPage<Data> {
  p_useNode = bind(AwardIconComponent);
  p_oneCose = bind(AwardIconComponent);

  /** What the command calls one draw, and several. */
  protected abstract readonly draws: { one: number; all: number };

  protected abstract checkLookFlowerProp(param: number, cost: Cost): void;

  onOne(): void {
    this.draw(this.draws.one);
  }

  onAll(): void {
    this.draw(this.draws.all);
  }

  onAdd(): void {
    goToGifts();
  }

  protected initView({ costId, have, oneCost }: Data): void {
    this.p_useNode.setIcon(costId, have);
    this.p_oneCose.setIconCustomCountPrefix(costId, oneCost, { prefix: 'x' });
  }

  /** Several draws need no more than the price of one, since they are as many as can be paid. */
  private draw(param: number): void {
    if (!this.data) return;
    const { costId: id, have: held, oneCost: count } = this.data;
    this.checkLookFlowerProp(param, { id, count, held, onShort: () => tellShortage(id, goToGifts) });
  }
}
