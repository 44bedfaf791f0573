import { Component, Layout, ScrollView } from '@game/engine';

/** Shows its node while the column of icons around it goes on further down, and spaces them so that none is cut off. */
export class MoreBelow extends Component {
  override onLoad(): void {
    const column = this.node.parent;
    const scrollView = column?.getComponent(ScrollView);
    if (!column || !scrollView) return;
    const { content } = scrollView;
    const look = () => {
      this.node.opacity = scrollView.offset.y < scrollView.maxOffset.y - 1 ? 255 : 0;
    };
    const arrange = () => {
      const heights = content.drawOrder.filter(icon => icon.active).map(icon => icon.height * icon.scaleY);
      let spare = column.height;
      const cut = heights.findIndex(height => (spare -= height) < 0);
      content.component(Layout).gap = cut > 0 ? (spare + heights[cut]) / cut : 0;
      look();
    };
    column.on('scrolling', look, this);
    content.on('sizeChanged', arrange, this);
    arrange();
  }
}
