/*
 * Makes the figure transparent and plays its death as a separate prefab in the world's centre,
 * which then calls `finish`.
 */
import { WORLD_CENTRE } from '@game/engine';
import { playDeathPrefab } from './deathPrefab';
import { dying } from './SpeciesFish';
import { centre, coinBurstsAt } from './staging';

const DEATH = 'fish/fish/fish187/fish187_die';

/** His fleet burns in a prefab beside him, while he himself waits unseen. */
export class fish187 extends dying({ place: centre }) {
  protected override present(finish: () => void, isAudible: boolean): void {
    // `halt` has raised the z-index by now, so the prefab, too, lies before all fish.
    const { parent, zIndex } = this.node;
    this.node.opacity = 0;
    void playDeathPrefab(
      this,
      {
        path: DEATH,
        parent,
        zIndex,
        at: WORLD_CENTRE,
        isAudible,
        onStart: show => coinBurstsAt([4, 5, 6], this, show),
      },
      finish,
    );
  }
}
