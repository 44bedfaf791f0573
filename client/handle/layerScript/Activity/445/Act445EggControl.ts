/*
 * Keeps the state of one egg and plays the clip that belongs to it. The clip is looked up by the
 * number of the state, so the array and the enum must keep the same order.
 */
import { Animation, Component } from '@game/engine';
import { Act445EggStateEnum } from './Activity445Data';

/** By `Act445EggStateEnum`. */
const CLIPS = ['egg_dark', 'egg_bright', 'egg_break', 'egg_darkTobright'];

/** An egg of the ladder. */
export class Act445EggControl extends Component {
  private state = Act445EggStateEnum.DRAK;

  get EggState(): Act445EggStateEnum {
    return this.state;
  }

  /**
   * Setting the state it already has plays the clip again, as nothing compares the two.
   */
  set EggState(state: Act445EggStateEnum) {
    this.state = state;
    this.node.component(Animation).play(CLIPS[state]);
  }
}
