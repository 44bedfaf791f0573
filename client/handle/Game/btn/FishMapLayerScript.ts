/*
 * Switches between pages by tab and lists the guests. onLoad connects the tabs and sizes the list,
 * and showGuest fills the row of one index.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { GUESTS } from '@game/common/fish/guests';
import { bind, Label, List, Node } from '@game/engine';

/** The fish map: what swims here and what it pays, a page for each tab. */
export class FishMapLayerScript extends ResourceKeepComponent {
  fishMapTagList = bind(TagList);
  views = bind(Node);
  guestList = bind(List);

  override onLoad(): void {
    this.fishMapTagList.setTagSelectEvent((_tag, chosen) => {
      // Pages pair with tabs by child order: choosing 1 shows the second child and hides the
      // others, so reordering the children changes what a tab opens.
      for (const [index, page] of this.views.children.entries()) page.active = index === chosen;
    });
    this.guestList.numItems = GUESTS.length;
  }

  showGuest(row: Node, index: number): void {
    const { name, gain } = GUESTS[index];
    row.get('name', Label).string = name;
    row.get('gain', Label).string = gain;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
