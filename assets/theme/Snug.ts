import { bindAll, clamp, Component, Node, ScrollView, TextWidget } from '@game/engine';

const LOWEST_PANEL = 270;
/** Content that is no higher is still to come. */
const EMPTY = 50;
/** The frame reaches beyond its panel for its shadow. */
const MARGIN = 40;

interface Part {
  node: Node;
  y: number;
  height: number;
  spansMiddle: boolean;
}

/**
 * Takes out of the middle of the nearest "panel" the height that its scroll views or its texts leave free: what spans the
 * middle gets lower, and the rest draws together.
 */
export class Snug extends Component {
  pages = bindAll(ScrollView);
  /** The nodes of texts in boxes of a fixed size, which keep their places. */
  texts = bindAll(Node);

  private parts: Part[] = [];
  private panelHeight = 0;
  private taken = 0;

  override start(): void {
    const panel = this.panel;
    if (!panel) return;
    this.panelHeight = panel.height;
    if (panel.parent) this.gather(panel.parent);
  }

  override update(): void {
    const free = [...this.freeInPages(), ...this.freeInTexts()];
    if (free.length === 0) return;
    const taken = clamp(Math.min(...free), 0, this.panelHeight - LOWEST_PANEL);
    if (taken === this.taken) return;
    this.taken = taken;
    for (const { node, y, height, spansMiddle } of this.parts) {
      if (spansMiddle) node.height = height - taken;
      else node.y = y - (Math.sign(y) * taken) / 2;
    }
  }

  private freeInPages(): number[] {
    const filled = this.pages.filter(({ content }) => content.height > EMPTY);
    return filled.map(({ content, view }) => this.taken + Math.floor(view.height - content.height));
  }

  private freeInTexts(): number[] {
    const shown = this.texts.filter(({ activeInHierarchy }) => activeInHierarchy);
    return shown.map(node => Math.floor(node.height - node.component(TextWidget).textBox.height));
  }

  private get panel(): Node | null {
    for (let node: Node | null = this.node; node; node = node.parent) {
      const panel = node.name === 'panel' ? node : node.child('panel');
      if (panel) return panel;
    }
    return null;
  }

  /** Groups without a size stay where they are, and so does what dims the screen. */
  private gather(group: Node): void {
    for (const node of group.children) {
      if (this.texts.includes(node)) continue;
      const { y, height } = node;
      if (height > 0 && height <= this.panelHeight + MARGIN)
        this.parts.push({ node, y, height, spansMiddle: height > this.panelHeight / 2 });
      if (height === 0 || node.name === 'panel') this.gather(node);
    }
  }
}
