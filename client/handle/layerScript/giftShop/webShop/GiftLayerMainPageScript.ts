import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Layout, type Node, PageView, Prefab } from '@game/engine';

/** A page of cells. */
export class GiftLayerMainPageScript extends ResourceKeepComponent {
  itemLay = bind(Layout);
}

/** Replaces the view's pages with as many as the cells need. */
export function fillPages(view: PageView, pagePre: Prefab, cells: readonly Node[], perPage: number): void {
  view.removeAllPages();
  for (let first = 0; first < cells.length; first += perPage) {
    const page = pagePre.instantiate();
    const { itemLay } = page.component(GiftLayerMainPageScript);
    for (const cell of cells.slice(first, first + perPage)) itemLay.node.addChild(cell);
    view.addPage(page);
  }
}
