/*
 * Registers sample openings of the activity's views under short keys. Entries pair a view with the
 * scenario or login it needs, and some add a function that supplies the opening data.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity408Data } from '@game/client/handle/layerScript/Activity/408/Activity408Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity408';

/**
 * Read once at import, so the view entries must already exist on the data class by then.
 */
const { tokenView, speedView, awardView, rankView } = Activity408Data;

/**
 * Both box samples open the same award view and differ just in the prop id.
 */
export const samples: Samples = {
  centre408: { scenario: '408', view: ViewConstantVals.ACTIVITY, data: () => ({ type: 408 }) },
  act408Tokens: { scenario: '408', view: tokenView, data: () => true },
  act408Speed: { scenario: '408', view: speedView },
  act408Rank: { scenario: '408', view: rankView },
  act408Box: { loggedIn: true, view: awardView, data: () => props.BIG_BOX.id },
  act408SmallBox: { loggedIn: true, view: awardView, data: () => props.SMALL_BOX.id },
};
