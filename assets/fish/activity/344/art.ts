/*
 * Collects the event's pictures under its `look` folder, along with the icon of the ball. Each
 * gift has a chest and a lettered name that share one index, and both prefabs build their picture
 * paths from these keys.
 */
import { BACKDROP_SIZE, eventLook, icon, layers, lettering, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity344';
import * as draw from './drawings';
import { GIFT_NAMES, look } from './parts/look';

/**
 * The index of `GIFT_NAMES` also picks from `draw.chests`, so the two lists must have the same
 * length and order. Index 1, for example, yields `baoxiang1` and `name1`. A fourth name without a
 * fourth chest would leave `baoxiang3` undefined.
 */
export default {
  ...eventLook(look, {
    title: '幸运暴击',
    letters: { fill: ['#ffffff', '#fff07a 0.4', '#ff9a1c'], edge: '#8a1230' },
    backdrop: draw.beachPitch(BACKDROP_SIZE),
    frame: { top: '#ff6a7a', bottom: '#b81c4a', rim: '#ffe9a8', edge: '#5a0a2a', ink: '#ffffff' },
    paper: '#fff6e4',
    figure: portrait(draw.striker()),
    sideType: 344,
    token: draw.token(),
  }),
  ...propIcons({ [props.BALL.id]: icon(draw.token()) }),
  ...under(`${look}/textures/`, {
    ...Object.fromEntries(
      GIFT_NAMES.flatMap((name, index) => [
        [`baoxiang${index}`, draw.chests[index]],
        [`name${index}`, lettering(name, 34, { fill: ['#fff8c8', '#ffc21a'], edge: '#8a1230' })],
      ]),
    ),
    lit: draw.riseMark('#ff5a2c'),
    dark: draw.riseMark('#a8a0b8'),
    burst: layers(draw.burst(), lettering('暴击', 84, { fill: ['#ffffff', '#ffe04a'], edge: '#8a1230' })),
  }),
};
