import { Container, Text } from 'pixi.js';
import type { Line, Run } from './text/lines';
import { parseMarkup } from './text/markup';
import { TextWidget } from './text/TextWidget';

/** Where a run's middle lies above the baseline, in font sizes. */
const MIDDLE_HEIGHT = 0.35;

/** A text with `<color=#rrggbb>` and `<size=n>` tags. Outside them its colour is its node's. */
export class RichText extends TextWidget<Container<Text>> {
  protected runs(): Run[] {
    const runs = parseMarkup(this.string, this.fontSize);
    return runs.map(run => ({ ...run, text: this.face.spell(run.text) }));
  }

  protected draw(): void {
    const { block, corner } = this;
    const picture = this.picture ?? new Container<Text>();
    // In "2/20 shots" only the number is drawn anew.
    const parts = [...picture.children];
    let top = corner.y;
    for (const line of block.lines) {
      const height = this.heightOf(line);
      const left = corner.x + (block.width - line.width) * this.alignShare;
      this.drawLine(line, left, top + height / 2, () => parts.shift() ?? picture.addChild(new Text({ anchor: 0.5 })));
      top += height;
    }
    for (const part of parts) part.destroy();
    this.showPicture(picture, false);
    this.node.stretchPicture(block.scale, block.scale);
  }

  private drawLine({ runs }: Line, left: number, middle: number, nextPart: () => Text): void {
    const largest = Math.max(...runs.map(run => run.size));
    let x = left;
    for (const { text, size, color, width } of runs) {
      const part = nextPart();
      part.style = this.styleOf({ fontSize: size }, color ?? undefined);
      part.text = text;
      part.position.set(x + width / 2, middle + (largest - size) * MIDDLE_HEIGHT);
      x += width;
    }
  }
}
