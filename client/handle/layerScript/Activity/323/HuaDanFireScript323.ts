import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { Animation, bindAll } from '@game/engine';

interface Show {
  animation: Animation;
  awards: readonly Award[];
}

function handOut({ awards }: Show): void {
  GameUtil.showAward(awards);
  // The backpack may have been told of them at the firing already.
  GameUtil.sendQueryThinPackInfo();
}

/** Bursts over the hub. Fireworks that are set off during a show follow it. */
export class HuaDanFireScript323 extends ResourceKeepComponent {
  /** One for each kind. */
  node_ani_list = bindAll(Animation);

  private readonly shows: Show[] = [];

  override onDestroy(): void {
    this.shows.splice(0).forEach(handOut);
  }

  playFire(index: number, awards: readonly Award[] = []): void {
    const animation: Animation | undefined = this.node_ani_list[index];
    if (!animation) return;
    this.shows.push({ animation, awards });
    if (this.shows.length === 1) void this.playInTurn();
  }

  private async playInTurn(): Promise<void> {
    while (this.shows.length > 0) {
      const { animation } = this.shows[0];
      animation.node.active = true;
      await animation.perform();
      if (!this.isValid) return;
      animation.node.active = false;
      this.shows.splice(0, 1).forEach(handOut);
    }
    this.node.active = false;
  }
}
