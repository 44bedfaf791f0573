import { type Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { Component } from '@game/engine';

/** Lets the clips of its node sound, by the event `[seconds, 'playEffect', effect or path]`. */
export class ClipSound extends Component {
  playEffect(effect: Effect | string): void {
    if (typeof effect === 'string') MusicManger.playEffectAt(effect);
    else MusicManger.playEffectById(effect);
  }
}
