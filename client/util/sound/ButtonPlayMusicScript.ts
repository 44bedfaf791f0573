import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Button } from '@game/engine';
import { MusicManger } from './MusicManger';

/** Makes every button in its node's subtree click as soon as it is touched, not when it is released. */
export class ButtonPlayMusicScript extends ResourceKeepComponent {
  override onLoad(): void {
    for (const button of this.node.getComponentsInChildren(Button)) {
      if (button.silent) continue;
      // Neither the button's release nor another of these scripts sounds it a second time.
      button.silent = true;
      button.node.on('touchStart', MusicManger.playClickSound);
    }
  }
}
