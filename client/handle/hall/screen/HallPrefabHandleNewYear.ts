import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Sprite, SpriteFrame } from '@game/engine';

/** Names the new-year ornaments of the lobby screen and their pictures. */
export class HallPrefabHandleNewYear extends ResourceKeepComponent {
  p_spNodeAry = bindAll(Sprite);
  p_spfAry = bindAll(SpriteFrame);
}
