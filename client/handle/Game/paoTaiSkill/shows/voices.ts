import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { Component } from '@game/engine';

// What the clips of tips and shows call while they play.

/** Starts the show before the tip is over. */
export class HXCSTiShiScript extends Component {
  callBackFunc = (): void => {};

  oneSecondsFunc(): void {
    this.callBackFunc();
  }
}

export class ZSXTTiShiScript extends Component {
  playEffect(): void {
    MusicManger.playEffectById(Effect.ZHANSHENXINGTIAN);
  }
}

export class DHTYTiShiScript extends Component {
  playEffect(): void {
    MusicManger.playEffectById(Effect.DONGHUANGTAIYI);
  }
}

export class PlayCannonSkillScript126AnimCall extends Component {
  onAnimCall(): void {
    MusicManger.playEffectById(Effect.XXXYBOM);
  }
}
