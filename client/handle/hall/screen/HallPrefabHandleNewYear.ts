import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bindAll, Sprite, SpriteFrame } from '@game/engine';

/** Names the hall's new-year ornaments and their pictures. */
export class HallPrefabHandleNewYear extends ResourceKeepComponent {
  p_spNodeAry = bindAll(Sprite);
  p_spfAry = bindAll(SpriteFrame);
}
