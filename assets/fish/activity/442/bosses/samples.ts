/*
 * Sample openings of the three boss fights and of the quantity and reclaim dialogs. The fights
 * share one made-up page of bosses and differ in the index they open.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity442Config } from '@game/client/handle/layerScript/Activity/442/Activity442Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity442';
import { buildProto } from '@game/common/proto';

const { CHALLENGEGAME, EXCHANGESELECT, RECLAAIMTIPS } = Activity442Config.SubView;

const awards = [
  { i1: -1, i2: 30_000, i3: 1 },
  { i1: -1, i2: 10_000 },
  { i1: props.JADE.id, i2: 8 },
];
/**
 * Blood at 2000 of 3000 shows a bar that is partly used up.
 */
const boss = (id: number) => ({
  id,
  costScore: 500,
  curBlood: 2000,
  blood: 3000,
  hitAwards: awards,
  killAwards: awards,
});
/**
 * The ids run from 1 to 3 while the list counts from 0, so game(2) opens the boss whose id is 3.
 */
const mainData = buildProto.XlzlChallengePage.create({
  bossInfo: [1, 2, 3].map(boss),
  have: { id: props.ORDER.id, count: 200 },
});

const game = (bossIndex: number, view: typeof CHALLENGEGAME = CHALLENGEGAME) => ({
  scenario: '442',
  view,
  // Each call wraps the same mainData object, so a view that changed it would change it for the
  // other fights too.
  data: () => ({ mainData, bossIndex }),
});

export const samples: Samples = {
  act442Mermaid: game(0),
  act442Moon: game(1),
  act442Emperor: game(2, ViewConstantVals.ACTIVITY_442GAME),
  act442Quantity: {
    loggedIn: true,
    view: EXCHANGESELECT,
    data: () => ({ id: 1, lfetCount: 10, myHave: 50, oneCost: 2, costId: props.JADE.id }),
  },
  act442Reclaim: {
    loggedIn: true,
    view: RECLAAIMTIPS,
    // The callback does nothing, so confirming has no effect beyond the dialog's own.
    data: () => ({ price: 12, priceId: props.JADE.id, count: 600, countId: -1, okCall() {} }),
  },
};
