import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { Animation, host } from '@game/engine';

/** A switch that keeps its flag under a storage key. Its clip runs from the set flag, which is "on", to the clear one. */
export class SettingOpen extends ResourceKeepComponent {
  /** Empty for a switch that stores nothing. */
  key = 'hello';

  override onLoad(): void {
    this.showState2();
  }

  click(): void {
    this.showState();
  }

  private showState2(): void {
    if (!this.isOn) this.playAnimation(false);
  }

  private showState(): void {
    const isSet = this.key !== '' && !this.isOn;
    if (this.key) MusicManger.setOpen(this.key, isSet);
    this.playAnimation(isSet);
  }

  /** What was never switched is on, as in the list of settings. */
  private get isOn(): boolean {
    return host.storage.getItem(this.key) === null || MusicManger.getOpen(this.key);
  }

  private playAnimation(backwards: boolean): void {
    const animation = this.node.component(Animation);
    animation.speed = backwards ? -1 : 1;
    animation.play();
  }
}
