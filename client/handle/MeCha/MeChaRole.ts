import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { setTargetByUrl } from '@game/client/util/pure/nodes';
import { MeChaConfig } from './MeChaData';

/** The portrait of a mecha: its "name", and in "role" a still "icon" and the moving "spine". The view chooses between these. */
export class MeChaRole extends ResourceKeepComponent {
  initMeChaByID(id: number): void {
    const { name, icon, prefab } = MeChaConfig.getMeChaInfoByID(id);
    if (!prefab) return;
    void setTargetByUrl({ url: name, target: this.node.get('name') }, this);
    void setTargetByUrl({ url: icon, target: this.node.get('role/icon') }, this);
    void this.addModel(`mecha_${id}`, prefab);
  }

  private async addModel(name: string, prefab: string): Promise<void> {
    const holder = this.node.get('role/spine');
    if (holder.child(name)) return;
    const model = await this.loadPreToNode(prefab);
    // The same mecha may have been asked for twice meanwhile.
    if (!model || !holder.isValid || holder.child(name)) return model?.destroy();
    model.name = name;
    holder.addChild(model);
  }
}
