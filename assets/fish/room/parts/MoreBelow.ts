import { Component, Layout, ScrollView } from '@game/engine';

/** Neighbours may overlap by this much, so that one more is seen: a ring has a little air around it. */
const CLOSEST = 5;

/** The space between icons of these heights with which a column of that height ends with a whole one. */
function gapFor(heights: readonly number[], columnHeight: number): number {
  let spare = columnHeight;
  let shown = 0;
  while (shown < heights.length && spare - heights[shown] >= -CLOSEST * shown) spare -= heights[shown++];
  return shown < heights.length ? spare / shown : Math.min(0, spare / Math.max(1, shown - 1));
}

/** Shows its node while the column of icons around it goes on further down, and spaces them so that none is cut off. */
export class MoreBelow extends Component {
  override onLoad(): void {
    const column = this.node.parent;
    const scrollView = column?.getComponent(ScrollView);
    if (!column || !scrollView) return;
    const { content } = scrollView;
    const look = () => {
      const { y: end } = scrollView.maxOffset;
      this.node.opacity = scrollView.offset.y < end - 1 ? 255 : 0;
      // Around the icons of a column that needs no scrolling, the hall's pages below take the touches.
      column.swallowsTouches = end > 0;
    };
    const arrange = () => {
      const heights = content.drawOrder.filter(icon => icon.active).map(icon => icon.height * icon.scaleY);
      content.component(Layout).gap = gapFor(heights, column.height);
      look();
    };
    column.on('scrolling', look, this);
    content.on('sizeChanged', arrange, this);
    arrange();
  }
}
