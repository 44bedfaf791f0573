import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

/** Lets an effect's clip ask for the ordinary shake. */
export class AniEndScript extends ResourceKeepComponent {
  showSceneShake(): void {
    if (ConstantVals.GAMESPECIALEFFECTSWITCH) events.emit(ConstantVals.GAME_SCENE_SHAKE);
  }
}
