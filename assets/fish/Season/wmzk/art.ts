/*
 * Collects the pictures of the plum grove event by key: the backdrop, the tree, a plum and a bag
 * for every grade, the watering things and a light. The flask is drawn twice, as the item's icon
 * and as the event's token.
 */
import { glow, icon, numbered, plate, toneFrom, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/seasonCamps';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The keys of plums and bags count from 1 while the drawings index PLUMS from 0, hence grade - 1.
 * Another colour in PLUMS adds a picture to both sets.
 */
export default {
  ...propIcons({ [props.FLASK.id]: icon(draw.flask()) }),
  ...under(`/${look}/`, {
    grove: draw.grove([760, 484]),
    tree: draw.tree(),
    ...under(
      'plum',
      numbered(1, draw.PLUMS.length, grade => draw.plum(grade - 1)),
    ),
    ...under(
      'bag',
      numbered(1, draw.PLUMS.length, grade => draw.bag(grade - 1)),
    ),
    'look/band': plate([120, 60], toneFrom('#4a9a4a'), { corner: 18, gloss: 0.16 }),
    'look/token': draw.flask(),
    gourd: draw.gourd(),
    drop: draw.drop(),
    light: glow(90, '#fff6b0'),
  }),
};
