import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { log, overlaps, type Rect, ScrollView } from '@game/engine';

/** The margin on every side, as a share of the view's own size. */
const MARGIN = 0.25;

function widened({ x, y, width, height }: Rect): Rect {
  const growth = 1 + 2 * MARGIN;
  return { x: x - width * MARGIN, y: y - height * MARGIN, width: width * growth, height: height * growth };
}

/** Makes the rows that lie well outside its node's scroll view transparent, so that they are not drawn. */
export class ScrollViewOptimize extends ResourceKeepComponent {
  override onLoad(): void {
    const content = this.getComponent(ScrollView)?.content;
    if (!content) return log.error('不存在ScrollView组件！');
    this.node.on('scrolling', this.updateOpacities, this);
    // A frame later, when a layout has closed the gap.
    content.on('childrenChanged', this.forceRefresh, this);
  }

  override onEnable(): void {
    this.forceRefresh();
  }

  forceRefresh(): void {
    this.scheduleOnce(this.updateOpacities);
  }

  private updateOpacities(): void {
    const scrollView = this.getComponent(ScrollView);
    if (!scrollView) return;
    const area = widened(scrollView.view.worldBox);
    for (const row of scrollView.content.children) row.opacity = overlaps(row.worldBox, area) ? 255 : 0;
  }
}
