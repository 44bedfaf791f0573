/*
 * Turns a tap on a prop cell into the event of the view that the cell serves. The mode flags are
 * tested in a fixed order and the first that is set wins, so a cell with both bBag and bCompose
 * answers as a bag cell.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events, scenes } from '@game/engine';
import type { PropFrameModes } from './PropFrameModes';

/** Tells the view that owns the cell of a tap. A cell in no mode describes its prop. */
export function answerTap(cell: PropFrameModes, cnt: number, countText: string): void {
  const { propID, nBagClickID, nComposeClickID, expireTime, num } = cell;
  if (cell.bBag) {
    events.emit(ConstantVals.CLICKITEM, { propID, layName: cell.bagLayName, nBagClickID, cnt: `${cnt}`, expireTime });
  } else if (cell.bCompose) {
    // bClick marks a tap by hand, upon which the compose view forgets the target picked earlier.
    events.emit(ConstantVals.CLICKCOMITEM, { id: propID, cnt, bClick: true, nComposeClickID });
  } else if (cell.bComposeSecondary) {
    const target = { id: propID, sonid: cell.sonID, bok: cell.bComposeSecondaryYes, num };
    // The check sits inside the branch, so a cell with bClick false swallows the tap and doesn't
    // open the info panel.
    if (cell.bClick) events.emit(ConstantVals.CLICKPROPITEM, target);
  } else if (cell.bActivity233 && cell.activity233Data) {
    events.emit(ConstantVals.COLLECT_SELECT_REWARD, { data: cell.activity233Data, isRefresh: false });
  } else if (cell.bQQL) {
    // Reads the leading digits of the shown text, and gives NaN when it starts with none.
    events.emit(ConstantVals.QQLEXCHANGECLICK, { itemID: propID, cnt: Number.parseInt(countText, 10) });
  } else if (scenes.current) {
    void GameUtil.addPropInfoPanel(cell, scenes.current, propID);
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    CLICKITEM: [{ propID: number; layName: string; nBagClickID: number; cnt: string; expireTime?: number }];
    CLICKCOMITEM: [{ id: number; cnt: number; bClick: boolean; nComposeClickID: number }];
    CLICKPROPITEM: [{ id: number; sonid: number; bok: boolean; num: number }];
    COLLECT_SELECT_REWARD: [{ data: object; isRefresh: boolean }];
    QQLEXCHANGECLICK: [{ itemID: number; cnt: number }];
  }
}
