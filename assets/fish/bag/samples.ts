/*
 * Sets up the backpack, compose and delivery views for viewing on their own. The first two share
 * the "backpack" scenario, and compose opens with the coral chosen.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/backpack';

export const samples: Samples = {
  backpack: { scenario: 'backpack', view: ViewConstantVals.BAG },
  compose: {
    scenario: 'backpack',
    view: ViewConstantVals.COMPOSE,
    data: () => ({ clickID: props.CORAL.id, nBagClickID: 0 }),
  },
  deliveredProp: { loggedIn: true, view: ViewConstantVals.SENDPROP, data: () => ({ id: PropId.GOLD_MISSILE, cnt: 5 }) },
};
