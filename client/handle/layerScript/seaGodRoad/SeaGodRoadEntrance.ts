import { Component } from '@game/engine';

/** A sign of the event that leads nowhere: the hub opens from the activity's icon alone. */
export class SeaGodRoadEntrance extends Component {
  onClick(): void {}
}
