import { Component, ScrollView } from '@game/engine';

/** Shows its node while the scroll view around it goes on further down. */
export class MoreBelow extends Component {
  override onLoad(): void {
    const { parent } = this.node;
    const scrollView = parent?.getComponent(ScrollView);
    if (!parent || !scrollView) return;
    const look = () => {
      this.node.opacity = scrollView.offset.y < scrollView.maxOffset.y - 1 ? 255 : 0;
    };
    parent.on('scrolling', look, this);
    scrollView.content.on('sizeChanged', look, this);
    look();
  }
}
