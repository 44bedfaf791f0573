/*
 * Builds the picture table for activity 419: the common event look, the icons of its three props,
 * and the scenes and pieces of its games. Several drawings are used more than once, such as the
 * hoop, which is both a game piece and, shrunk to 0.46, a prop icon.
 */
import { adjust, BACKDROP_SIZE, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity419';
import { packLook } from '../kit/packLook';
import { meadow, petal, timber } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/** That of a page. */
const SCENE = [760, 484] as const;

/**
 * The range and the stall are drawn at the page's size. The bow and its string are separate
 * pictures, and the hamper serves both the ground and the sign page.
 */
export default {
  ...packLook(look, {
    title: '福兔嘉年华',
    letters: { fill: ['#fff8c0', '#ffc23c', '#ff7a1c'], edge: '#14501e' },
    backdrop: draw.meadow(BACKDROP_SIZE),
    ground: meadow('#7cc84c', ['#ffffff', '#ffd23c', '#ff9ab4'], [draw.hamper(), 84, 70]),
    drift: petal('#fff0a0'),
    stuff: timber,
    frame: { top: '#6cc048', bottom: '#23803c', rim: '#fff6b8', edge: '#0e4420', ink: '#ffffff' },
    paper: '#fffbe8',
    figure: portrait(draw.archer()),
    token: draw.token(),
  }),
  ...propIcons({
    [props.ARROW.id]: icon(adjust(draw.arrow(), { scale: [1.1, 0.6], rotate: 42 })),
    [props.RING.id]: icon(adjust(draw.hoop(), { scale: 0.46 })),
    [props.RABBIT.id]: icon(draw.token()),
  }),
  ...under(`${look}/`, {
    jianianhua: draw.hamper(),
    iconjifen: draw.points(),
    range: draw.range(SCENE),
    target: draw.target(),
    bow: draw.bow(),
    bowString: draw.bowString(),
    arrow: draw.arrow(),
    stall: draw.stall(SCENE),
    hoop: draw.hoop(),
  }),
};
