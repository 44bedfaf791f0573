/*
 * Sets up sample openings of the activity: its centre, the game, the end view and one rank row
 * with made-up values.
 */
import type { Samples } from '@game/assets/Sample';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { Label } from '@game/engine';

/**
 * Gives three props in the shape { id, count: 2 }.
 */
const propGetList = [PropId.DIAMOND, PropId.LOCK, PropId.FREEZE].map(id => ({ id, count: 2 }));

export const samples: Samples = {
  centre102: { scenario: '102', view: ViewConstantVals.ACTIVITY, data: () => ({ type: 102 }) },
  hookGame: { scenario: '102', show: () => GameUtil.gotoQMFD() },
  hookGameEnd: {
    loggedIn: true,
    view: ViewConstantVals.QMFDNEWENDVIEW,
    // The total must equal the other two: 8200 + 1230 = 9430.
    data: () => ({ normalGetScore: 8200, vipBuffGetScore: 1230, allGetScore: 9430, propGetList }),
  },
  hookGameRank: {
    prefab: 'fish/qmfd/qmfd_ui/rankItem',
    // Fills the labels by the node names in rankItem.tsx.
    show(row) {
      row.get('name', Label).string = '贪吃的金鱼';
      row.get('score', Label).string = '9430';
    },
  },
};
