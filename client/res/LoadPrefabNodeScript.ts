import { bindOptional, Node } from '@game/engine';
import { ResourceKeepComponent } from './ResourceKeepComponent';

/** Adds a prefab later, so that the prefab around it needn't wait for it. */
export class LoadPrefabNodeScript extends ResourceKeepComponent {
  p_contentNode = bindOptional(Node);
  p_path = '';

  override onLoad(): void {
    void this.spawn(this.p_path, { parent: this.p_contentNode ?? this.node });
  }
}
