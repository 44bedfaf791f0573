import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bindOptional, Component, Label } from '@game/engine';
import { Activity431Config, Activity431Texts } from './Act431Data';

/** What the event's views have around them: its time, its rule and a way out. */
export class Activity431Frame extends Component {
  p_timeLb = bindOptional(Label);

  override onLoad(): void {
    if (this.p_timeLb) this.p_timeLb.string = Activity431Texts.Activity431Time;
  }

  onRule(): void {
    open(Activity431Config.ViewConfig.RULE, Activity431Texts.Activity431Rule);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}
