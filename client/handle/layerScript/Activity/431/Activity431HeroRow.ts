import { bind, Component, Label, Node } from '@game/engine';
import { Activity431HeroItem } from './Activity431HeroItem';

/** A row of the roster. */
export class Activity431HeroRow extends Component {
  hero = bind(Activity431HeroItem);
  select = bind(Node);
  battling = bind(Node);
  /** Marks a fighter that can be raised. */
  rp = bind(Node);
  /** Its place in the line-up that is edited. */
  title = bind(Label);
}
