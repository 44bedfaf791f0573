/*
 * Draws one day of a sign-in calendar from its state, which picks the button face, the mark for
 * today and the signed marks together.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { SignState } from '@game/common/data/claims';
import type { CmSignDay } from '@game/common/proto';
import { bind, bindAll, bindOptional, Component, Label, Node } from '@game/engine';

/** The children of `state`, by `SignState`. */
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
    // The state is used as an index, so the order of FACES must follow the numbers of SignState.
    showOnly(this.state, FACES[state]);
    this.todayMark.active = state === SignState.CLAIMABLE;
    // Without a shared mark every award cell needs a child "ticks". It is switched both ways, so a
    // row shown again loses an old tick.
    for (const mark of this.signedMark ? [this.signedMark] : this.awards.map(cell => cell.get('ticks')))
      mark.active = state === SignState.CLAIMED;
  }
}
