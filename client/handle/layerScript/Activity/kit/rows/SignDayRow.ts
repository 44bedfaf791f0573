import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import type { CmSignDay } from '@game/common/proto';
import { bind, bindAll, bindOptional, Component, Label, Node } from '@game/engine';

export enum DayState {
  TO_COME,
  TODAY,
  SIGNED,
  /** It can be made up for. */
  MISSED,
  /** It can be signed in advance. */
  AHEAD,
}

/** The children of `state`, by `DayState`. */
const FACES = ['unget', 'get', 'already', 'addSign', 'advSign'];

export class SignDayRow extends Component {
  day = bind(Label);
  awards = bindAll(Node);
  state = bind(Node);
  todayMark = bind(Node);
  /** Without it, each award has a mark of its own, "ticks". */
  signedMark = bindOptional(Node);

  show({ state, awards }: CmSignDay, caption: string): void {
    this.day.string = caption;
    GameUtil.setAwardIconPrefixComponent(this.awards, awards, { prefix: 'x' });
    showOnly(this.state, FACES[state]);
    this.todayMark.active = state === DayState.TODAY;
    for (const mark of this.signedMark ? [this.signedMark] : this.awards.map(cell => cell.get('ticks')))
      mark.active = state === DayState.SIGNED;
  }
}
