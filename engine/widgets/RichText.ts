import { Container, Text } from 'pixi.js';
import type { Line, Run } from './text/lines';
import { parseMarkup } from './text/markup';
import { TextWidget } from './text/TextWidget';

/** Where a run's middle lies above the baseline, in font sizes. */
const MIDDLE_HEIGHT = 0.35;

/** A text with `<color=#rrggbb>` and `<size=n>` tags. Outside them its colour is its node's. */
export class RichText extends TextWidget {
  protected runs(): Run[] {
    const runs = parseMarkup(this.string, this.fontSize);
    return runs.map(run => ({ ...run, text: this.face.spell(run.text) }));
  }

  protected draw(): void {
    const { block, corner } = this;
    const picture = new Container();
    let top = corner.y;
    for (const line of block.lines) {
      const height = this.heightOf(line);
      this.drawLine(picture, line, corner.x + (block.width - line.width) * this.alignShare, top + height / 2);
      top += height;
    }
    this.showPicture(picture, false);
    this.node.stretchPicture(block.scale, block.scale);
  }

  private drawLine(picture: Container, { runs }: Line, left: number, middle: number): void {
    const largest = Math.max(...runs.map(run => run.size));
    let x = left;
    for (const { text, size, color, width } of runs) {
      const style = this.styleOf({ fontSize: size }, color ?? undefined);
      const y = middle + (largest - size) * MIDDLE_HEIGHT;
      picture.addChild(new Text({ text, style, anchor: 0.5, x: x + width / 2, y }));
      x += width;
    }
  }
}
