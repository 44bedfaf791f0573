import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Button } from '@game/engine';
import { MusicManger } from './MusicManger';

/** Makes every button in its node's subtree click when touched. Buttons that are added later stay silent. */
export class ButtonPlayMusicScript extends ResourceKeepComponent {
  override onLoad(): void {
    super.onLoad();
    // No target, so that a button below two of these scripts clicks once.
    for (const { node } of this.node.getComponentsInChildren(Button)) node.on('touchStart', MusicManger.playClickSound);
  }
}
