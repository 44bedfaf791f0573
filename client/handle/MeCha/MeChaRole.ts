import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showIn } from '@game/client/res/showIn';
import { setTargetByUrl } from '@game/client/util/pure/nodes';
import { MeChaConfig } from './MeChaData';

/** The portrait of a mecha: its "name", and in "role" a still "icon" and the moving "spine". The view chooses between these. */
export class MeChaRole extends ResourceKeepComponent {
  initMeChaByID(id: number): void {
    const { name, icon, prefab } = MeChaConfig.getMeChaInfoByID(id);
    if (!prefab) return;
    void setTargetByUrl({ url: name, target: this.node.get('name') }, this);
    void setTargetByUrl({ url: icon, target: this.node.get('role/icon') }, this);
    void showIn(this, this.node.get('role/spine'), prefab, { name: `mecha_${id}` });
  }
}
