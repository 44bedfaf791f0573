import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { audio, AudioClip, bind, Component } from '@game/engine';

/** Takes the place of the hall's music: the machine's tune until the first spin, and then the sound of each spin. */
export class SlotMusic extends Component {
  bgSound = bind(AudioClip);
  startSound = bind(AudioClip);

  private spinSound = 0;

  override onLoad(): void {
    MusicManger.stopBg();
    if (!LocalDataManager.SoundMusic) return;
    // The tune takes the one channel that loops, so the hall's track will have to begin again.
    MusicManger.instance.isBgmPlaying = false;
    audio.playMusic(this.bgSound);
  }

  override onDestroy(): void {
    this.endSpin();
    if (!LocalDataManager.SoundMusic) return;
    audio.stopMusic();
    MusicManger.recoveryBg();
  }

  beginSpin(): void {
    if (!LocalDataManager.SoundMusic) return;
    audio.stopMusic();
    this.spinSound = audio.playEffect(this.startSound);
  }

  endSpin(): void {
    audio.stopEffect(this.spinSound);
  }
}
