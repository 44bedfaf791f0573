/*
 * Adds a row for each task and gives it the phase as well, because the player's experience and the
 * time left are kept there and not in the task. Activity218LayerScript calls show() on a newly
 * made panel.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { ThreefoldBullet } from '@game/common/proto';
import { bind, Node, Prefab } from '@game/engine';
import { addRow } from '../centre/addRow';
import { Activity218BulletItemScript } from './Activity218BulletItemScript';

/** The targets of the experience gift. */
export class Activity218BulletLayerScript extends ResourceKeepComponent {
  itemLay = bind(Node);
  itemPre = bind(Prefab);

  show(phase: ThreefoldBullet): void {
    for (const task of phase.taskList)
      addRow(this.itemLay, this.itemPre, Activity218BulletItemScript).show(task, phase);
  }
}
