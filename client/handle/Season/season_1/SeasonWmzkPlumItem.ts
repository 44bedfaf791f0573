import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { Animation, bind, bindAll, Node, Sprite, SpriteFrame } from '@game/engine';
import { SeasonPlumState } from './SeasonOneData';

/** A plum's place on the tree, or a plum on its way into a bag. */
export class SeasonWmzkPlumItem extends WebsocketComponent {
  plumIcon = bind(Node);
  eff = bind(Animation);
  /** From green to colourful. */
  plumSps = bindAll(SpriteFrame);

  private _plumState = SeasonPlumState.NULL;

  get PlumState(): SeasonPlumState {
    return this._plumState;
  }

  set PlumState(state: SeasonPlumState) {
    this._plumState = state;
    this.plumIcon.component(Sprite).spriteFrame = this.plumSps[state - 1] ?? null;
    this.eff.play(state === SeasonPlumState.NULL ? 'eff1' : 'eff2');
  }

  setPlumState(state: SeasonPlumState, animate = true): void {
    if (state === this._plumState) return;
    this._plumState = state;
    if (animate) void this.ripen(state);
    else this.PlumState = state;
  }

  private async ripen(state: SeasonPlumState): Promise<void> {
    await this.eff.perform('eff3');
    // Harvested meanwhile, or given its next state.
    if (state === this._plumState) this.PlumState = state;
  }
}
