import { bind, Button, Label, RichText, Sprite } from '@game/engine';
import { forPaper } from './ModalTip';
import { OkCancelTip } from './OkCancelTip';

/** The tip with two buttons. Pictures can take the place of its buttons, their captions and its title. */
export class TipsLayerTwo extends OkCancelTip {
  closebtn = bind(Button);
  okTextSp = bind(Sprite);
  cannleSpText = bind(Sprite);
  tipsSp = bind(Sprite);
  text = bind(RichText);

  setContent(markup: string): void {
    this.text.string = forPaper(markup);
  }

  hideCannelBtn(): void {
    this.cannelbtn.node.active = false;
    this.okbtn.node.x = 0;
  }

  setOKsp(path: string): void {
    void this.loadSpriteFrame(path, this.okbtn.getComponent(Sprite));
  }

  setcannleSp(path: string): void {
    void this.loadSpriteFrame(path, this.cannelbtn.getComponent(Sprite));
  }

  setOKTxsp(path: string): void {
    void this.replaceLettering(this.okTextSp, path);
  }

  setcannleTxSp(path: string): void {
    void this.replaceLettering(this.cannleSpText, path);
  }

  setTipsSp(path: string): void {
    void this.replaceLettering(this.tipsSp, path);
  }

  /** The label beside the sprite stays when the picture doesn't come. */
  private async replaceLettering(sprite: Sprite, path: string): Promise<void> {
    if (!(await this.loadSpriteFrame(path, sprite))) return;
    const label = sprite.node.parent?.getComponentInChildren(Label);
    if (label) label.node.active = false;
  }
}
