/*
 * Lists ways to open the activity's views for display, pairing a view with the data it gets.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity412';
import { markedBeans } from '@game/common/markedBeans';

const { ACTIVITY_412, ACTIVITY_412_CHOOSE, ACTIVITY_412_PORB, ACTIVITY_412_RULE, ACTIVITY_412_SELECT } =
  ViewConstantVals;

/**
 * A function, so both count dialogs get a fresh object.
 */
const data = () => ({ maxCount: 47, propID: props.YAM_DUMPLING.id });

/**
 * `act412Type` copies the ACTIVITY_412_CHOOSE settings and replaces just the path, which leads it
 * to the other prefab.
 */
export const samples: Samples = {
  act412: { scenario: '412', view: ACTIVITY_412 },
  act412Choose: { loggedIn: true, view: ACTIVITY_412_CHOOSE, data },
  /** A plainer way to ask for the count, which no button leads to. */
  act412Type: { view: { ...ACTIVITY_412_CHOOSE, path: 'fish/activity/412/subView/chooseView' }, data },
  act412Select: {
    loggedIn: true,
    view: ACTIVITY_412_SELECT,
    // Keeps just the id of the four props and gives each a count of 30.
    data: () => [props.BEAN_PASTE, props.PUMPKIN, props.YAM, props.JUJUBE].map(({ id }) => ({ id, count: 30 })),
  },
  act412Rule: { view: ACTIVITY_412_RULE, data: () => '1. 捕鱼、签到、完成任务可获得食材与盛世烟花。' },
  act412Chances: {
    view: ACTIVITY_412_PORB,
    data: () => `幸运豆x${markedBeans(1500)} <color=#d9342b>24%</c><br/>绿钻x5 <color=#d9342b>14%</c>`,
  },
};
