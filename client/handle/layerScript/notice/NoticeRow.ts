import { bind, Button, Component, Label, Sprite } from '@game/engine';

/** One title in the list of announcements. */
export class NoticeRow extends Component {
  ground = bind(Sprite);
  title = bind(Label);
  button = bind(Button);
}
