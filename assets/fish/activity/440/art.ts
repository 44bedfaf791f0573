/*
 * Builds the table of pictures for this activity, keyed by the paths that the pages use as sprite
 * frames. The drawings come from drawings.ts, are scaled or lettered here, and are merged from the
 * common look, the prop icons and the pictures under the activity's own prefix.
 */
import { adjust, BACKDROP_SIZE, icon, layers, lettering, medallion, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity440';
import { packLook } from '../kit/packLook';
import { bamboo, meadow, petal } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

const arrows = layers(...[-48, -22].map(rotate => adjust(draw.arrow(), { rotate, scale: 0.77 })));

/**
 * On equal keys a later spread replaces an earlier one. The prefix turns `pot` into
 * `fish/activity/440/pot`, so renaming a key breaks the sprites that ask for it. Keep thrower and
 * sleeve at one scale, 0.72, or the arm no longer fits the body.
 */
export default {
  ...packLook(look, {
    title: '曲水流觞',
    letters: { fill: ['#fff6fa', '#ffb0cc', '#ff6fa0'], edge: '#14564c' },
    backdrop: draw.valley(BACKDROP_SIZE),
    ground: meadow('#7cc860', ['#ff8fb8', '#ffffff']),
    drift: petal('#ff9cc0'),
    stuff: bamboo,
    frame: { top: '#5cc7a6', bottom: '#1d7a6c', rim: '#d8fbe8', edge: '#0c443e', ink: '#ffffff' },
    paper: '#f6fbe9',
    figure: draw.scholar(),
    token: draw.wineCup(),
  }),
  ...propIcons({ [props.ARROW.id]: icon(arrows), [props.CUP.id]: icon(adjust(draw.wineCup(), { scale: 0.95 })) }),
  ...under(`${look}/`, {
    blossom: draw.peachBlossom(),
    exp: medallion(lettering('经验', 30), 80, 'teal'),
    vignette: draw.vignette(),
    garden: draw.garden(),
    thrower: adjust(draw.thrower(), { scale: 0.72 }),
    sleeve: adjust(draw.throwingArm(), { scale: 0.72 }),
    arrow: draw.arrow(),
    pot: draw.pot(),
    stream: draw.stream(),
    tray: draw.tray(),
    leaf: draw.leaf(),
    success: lettering('挑战成功', 52, { tone: 'gold', shadow: 3 }),
    failed: lettering('再接再厉', 52, { tone: 'silver', shadow: 3 }),
  }),
};
