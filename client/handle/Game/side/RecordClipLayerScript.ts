/*
 * Toggles the host's screen recording from one button and keeps the button's picture in step. A
 * click switches flag and picture first and then tells the host, which can later report that the
 * recording has ended.
 */
import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { bind, Button, Node, Sprite } from '@game/engine';

export const RECORD_PICTURES = {
  idle: '/fish/gameButton/res/recordClipbtnstart',
  recording: '/fish/gameButton/res/recordClipbtnstop',
};

/** Starts and stops the host's recording of the screen, on hosts that have one. */
export class RecordClipLayerScript extends ResourceKeepComponent {
  recordBtnNode = bind(Node);

  private _isStartRecorder = false;

  override onLoad(): void {
    this.recordBtnNode.active = MySdk.ins.getIsRecordClipbtn();
  }

  async click(): Promise<void> {
    const button = this.recordBtnNode.component(Button);
    const release = holdLoadLayer();
    // Locked until the picture is loaded and the host told, so a quick second click can't flip the
    // flag in between. The finally block unlocks it even if loading fails.
    button.interactable = false;
    try {
      await this.setRecording(!this._isStartRecorder);
      if (this.isValid) this.tellHost();
    } finally {
      button.interactable = true;
      release();
    }
  }

  private tellHost(): void {
    // The flag has already been flipped, so false here means that the player has just stopped.
    if (!this._isStartRecorder) return MySdk.ins.getRecordClipStop();
    // When the host reports an end, only flag and picture are reset; the host isn't told to stop
    // again.
    MySdk.ins.getRecordClipStart(hasEnded => hasEnded && this.isValid && this.setRecording(false));
  }

  private setRecording(isRecording: boolean): Promise<unknown> {
    this._isStartRecorder = isRecording;
    const picture = isRecording ? RECORD_PICTURES.recording : RECORD_PICTURES.idle;
    return this.loadSpriteFrame(picture, this.recordBtnNode.getComponent(Sprite));
  }
}
