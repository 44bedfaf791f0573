/*
 * Collects the pictures of event 332 into one table keyed by asset path. Shared builders take the
 * title, colours and drawings for the common look, and the spreads after it add prop icons, the
 * mall ship and the pictures of the race and treasure pages.
 */
import { BACKDROP_SIZE, eventLook, icon, oneByOne, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { drawing, sized } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/activity332';
import { petal, wood } from '../kit/place';
import { ripples, step } from '../314/drawings';
import { RIPPLE, SCENE_SIZE } from '../314/parts/sizes';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * For bare ink, which needs a canvas first; oars() and galleon() already return pictures, so they
 * go round this helper.
 */
const iconOf = (ink: string) => icon(sized(drawing([104, 104], ink), 90));

/**
 * A later spread wins where two yield the same key. The sites become treat0, treat1 and treat2 by
 * their position in the array.
 */
export default {
  ...eventLook(look, {
    title: '航海时代',
    letters: { fill: ['#fffbe0', '#ffd86a', '#ff9a2a'], edge: '#5a1430' },
    backdrop: draw.ocean(BACKDROP_SIZE),
    ground: draw.bulwark(),
    drift: petal('#ffffff'),
    stuff: wood,
    frame: { top: '#a83a52', bottom: '#5a1838', rim: '#ffd98a', edge: '#300a20', ink: '#ffffff' },
    paper: '#fbeccb',
    figure: draw.admiral(),
    token: drawing([100, 100], draw.treasureMap()),
  }),
  ...propIcons({
    [props.OAR.id]: icon(draw.oars()),
    [props.SHOVEL.id]: iconOf(draw.shovel()),
    [props.BELL.id]: iconOf(draw.divingBell()),
    [props.MAP.id]: iconOf(draw.treasureMap()),
  }),
  ...oneByOne({ 'fish/common3/mall/chuan': icon(sized(draw.galleon(), 96)) }),
  ...under(`${look}/`, {
    boat: draw.galleon(),
    step: step(['#ffdca0', '#f2a86a'], '#b8603a'),
    course: draw.horizon(SCENE_SIZE),
    ripples: ripples(SCENE_SIZE[0] + 2 * RIPPLE, '#ffd8b8aa'),
    ...Object.fromEntries(draw.sites.map((site, kind) => [`treat${kind}`, site])),
  }),
};
