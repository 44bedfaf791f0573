import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { bind, Node } from '@game/engine';

/** The tab that holds the cannon's build panel, which asks for its parts by itself. */
export class Activity445Make extends ActivitySubContentBaseComponent {
  buildView = bind(Node);

  setData(): void {}
}
