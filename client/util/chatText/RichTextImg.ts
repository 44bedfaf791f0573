import { resLoader } from '@game/client/res/ResLoader';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, bindOptional, type Color, Font, Label, Layout, Node, Prefab, rgb } from '@game/engine';
import { type EmojiCode, emojiPath, splitEmoji, USUAL_CODE } from './emojiCodes';

/** Shows a chat message as a row of labels and emoji. Set `str`, then call `initStr`. */
export class RichTextImg extends ResourceKeepComponent implements EmojiCode {
  p_layout = bind(Layout);
  p_fzytFont = bindOptional(Font);
  str = '';
  subSymbol = USUAL_CODE.subSymbol;
  sublenght = USUAL_CODE.sublenght;
  _emojiMaxNum = USUAL_CODE._emojiMaxNum;
  fontSize = 20;
  fontColor: Color = rgb(0, 67, 92);
  /** The scale of the emoji. */
  scaleVale = 1;
  /** The faces by their number. The rows of one chat share this list. */
  emojiNodeArray: Prefab[] = [];

  initStr(): void {
    const row = this.p_layout.node;
    row.destroyAllChildren();
    for (const piece of splitEmoji(this.str, this)) {
      if (typeof piece === 'string') row.addChild(this.makeText(piece));
      else void this.fillWithEmoji(row.addChild(new Node(String(piece))), piece);
    }
  }

  private makeText(string: string): Node {
    const { p_fzytFont: font, fontSize } = this;
    const node = new Node('text');
    node.color = this.fontColor;
    node.addComponent(Label, { font, fontSize, lineHeight: fontSize + 2, string });
    return node;
  }

  /** The place keeps the emoji's turn in the row while its prefab loads. */
  private async fillWithEmoji(place: Node, number: number): Promise<void> {
    const prefab = this.emojiNodeArray[number] ?? (await resLoader.load(emojiPath(number), Prefab));
    if (!prefab) return;
    this.emojiNodeArray[number] = prefab;
    if (!place.isValid) return;
    const emoji = place.addChild(prefab.instantiate());
    emoji.scale = this.scaleVale;
    place.setSize(emoji.width * this.scaleVale, emoji.height * this.scaleVale);
  }
}
