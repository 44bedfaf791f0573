/*
 * Collects the pictures of activity 347: the common event set from eventLook, and beside it, under
 * the res folder, a lettered name and a drawn bag for each lucky bag, and three rebate badges. The
 * bag pictures are numbered by their place in LUCKY_BAGS.
 */
import { BACKDROP_SIZE, eventLook, lettering, under } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { LUCKY_BAGS, luckyBagId } from '@game/common/data/luckyBags';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * draw.bag has silks and signs for indexes 0 to 5, so LUCKY_BAGS may hold six names at most. The
 * token uses the last of them, bag 5.
 */
export default {
  ...eventLook(look, {
    title: '连环福袋',
    letters: { fill: ['#ffffff', '#fff0a0', '#ffb04a'], edge: '#6a1458' },
    backdrop: draw.street(BACKDROP_SIZE),
    frame: { top: '#d85aa8', bottom: '#7a1c78', rim: '#ffd86a', edge: '#3a0c40', ink: '#ffffff' },
    paper: '#fff2f6',
    figure: portrait(draw.dog()),
    token: draw.bag(5),
    sideType: 347,
  }),
  ...under(`${look}/res/`, {
    ...Object.fromEntries(
      LUCKY_BAGS.map((name, index) => [
        luckyBagId(index),
        lettering(name, 32, { fill: ['#ffffff', '#ffe680'], edge: '#6a1458' }),
      ]),
    ),
    ...Object.fromEntries(LUCKY_BAGS.map((_, index) => [`bag${index}`, draw.bag(index)])),
    fanli_green: draw.rebate('#2ba644'),
    fanli_blue: draw.rebate('#2a7ce0'),
    fanli_red: draw.rebate('#e8303c'),
  }),
};
