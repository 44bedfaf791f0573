/*
 * Fills one row of the older boards and reports its buttons. The row sends nothing to the server
 * itself: a click emits a global event with the row's id, which has to be set before.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { countsOf, isOn } from '@game/client/util/shorthands';
import { bind, Component, events, Label, Node } from '@game/engine';
import { PropFrameScript } from '../bag/PropFrameScript';

/** Fills the prop cells of a row from "id,count;id,count". */
export function showAwardText(cells: Node, text: string, marksUsable = false): void {
  const awards = countsOf(text);
  cells.children.forEach((node, index) => {
    // Spare cells are hidden, and the return below keeps them from reading an award that isn't
    // there.
    node.active = index < awards.length;
    if (!node.active) return;
    const cell = node.component(PropFrameScript);
    cell.bGet = marksUsable;
    cell.onSetProp(...awards[index]);
  });
}

/** A row of the older boards. */
export class RankItemScript extends Component {
  rankLab = bind(Label);
  nameLab = bind(Label);
  scoreLab = bind(Label);
  awardLay = bind(Node);
  statusNode = bind(Node);
  praiseBtn = bind(Node);
  joinBtn = bind(Node);
  praiseSp = bind(Node);
  praiseLab = bind(Node);
  /** A player's id, or a club's. */
  userID = 0;

  /**
   * Shows the given child alone; the switch decides whether the whole group is seen.
   */
  showStatus(shown: Node): void {
    this.statusNode.active = isOn('rank_everyday_praise');
    for (const node of this.statusNode.children) node.active = node === shown;
  }

  onClickPraise(): void {
    events.emit(ConstantVals.SENDPRAISE, { uid: this.userID });
  }

  onClickJoin(): void {
    events.emit(ConstantVals.RANKJOINCLUB, { clubID: this.userID, clubName: this.nameLab.string });
  }
}

/**
 * Merged into the engine's events, so that `emit` and `on` are checked against these payloads.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    SENDPRAISE: [{ uid?: number }];
    RANKJOINCLUB: [{ clubID: number; clubName: string }];
  }
}
