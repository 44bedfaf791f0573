/*
 * Turns the roster into a picker for the line-up held in picker.myBattleHeroData. Both actions
 * first empty the places that hold the selected cricket, then emit an event, with the cricket to
 * put it in or without one to take it out, and close. Filling the place is left to whoever
 * listens.
 */
import { bind, events, Node } from '@game/engine';
import { Activity431Config, type Slots } from './Act431Data';
import { Activity431MyHero } from './Activity431MyHero';

const NOBODY = -1;

/** Lets the player put a cricket into a place of the line-up, or take it out. */
export class Activity431MyHeroSelect extends Activity431MyHero {
  /** Takes out. */
  p_szBtnNode = bind(Node);

  override onLoad(): void {
    super.onLoad();
    // Must follow super.onLoad, which sets picker.
    this.selected = this.picker?.selectId ?? NOBODY;
  }

  onBattle(): void {
    const { hero } = this;
    if (!hero) return;
    // Emptied before the event, so a cricket moved from another place no longer stands there.
    this.empty(hero.id, 1);
    events.emit(Activity431Config.Notify431SelctHero, hero);
    this.onClose();
  }

  onDownOutBattle(): void {
    const { hero } = this;
    if (!hero) return;
    this.empty(hero.id, 0);
    events.emit(Activity431Config.Notify431SelctHero);
    this.onClose();
  }

  protected override refreshRightInfo(): void {
    super.refreshRightInfo();
    // With nobody selected, an empty place also matches by id, as both are undefined; the check of
    // state rules it out.
    this.p_szBtnNode.active = this.slots.some(one => one?.id === this.hero?.id && one?.state === 1);
  }

  private get slots(): Slots {
    return this.picker?.myBattleHeroData ?? [];
  }

  /** Empties the places that hold it. */
  private empty(id: number, state: number): void {
    this.slots.forEach((one, slot) => {
      if (one?.id !== id) return;
      one.state = state;
      // Set to undefined, not removed, so the other places keep their numbers.
      this.slots[slot] = undefined;
    });
  }
}
