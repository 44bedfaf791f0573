/*
 * Maps asset names to the pictures of the bow event, merging prop icons, the event's common look
 * and its own resources. The shapes come from the drawings module; here they are sized, tinted,
 * framed and lettered. Paths under RES must match those the page parts ask for.
 */
import { adjust, canvas, eventLook, lettering, ownSheet, rect, sliced, toneFrom, under } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/bowPlay';
import { clouds, scroll, spark } from '@game/assets/fish/activity/kit/place';
import * as draw from './drawings';
import { look, PIECE, RES } from './parts/look';

/** The grounds of the first three rows of a rank, and of all others. */
const ROW_COLOURS = ['#ffd86a', '#d4e2f4', '#ffc8a0', '#ffeccc'];

/**
 * The found piece is a bare outline, so the map shows through it, while the lost piece is opaque.
 * Its 74 wide rectangle with a stroke of 2 fills the same 76 as the lost one. The row grounds
 * become row0 to row3, and their slice margin of 18 exceeds the corner of 14, so stretching leaves
 * the corners round.
 */
export default {
  ...propIcons({
    [props.BOW.id]: shiny(adjust(draw.sunBow(), { scale: 0.54 })),
    [props.EMPEROR_TOKEN.id]: shiny(draw.emperorToken()),
  }),
  ...eventLook(look, {
    title: '后羿神弓',
    letters: { fill: ['#fffbe0', '#ffd23c', '#ff7a1c'], edge: '#5a0c28' },
    backdrop: draw.tenSuns(),
    ground: clouds('#fff0dc', '#f0a078'),
    drift: spark('#ffd86a'),
    stuff: scroll,
    frame: { top: '#c8481c', bottom: '#6a1430', rim: '#ffd86a', edge: '#380818', ink: '#ffffff' },
    paper: '#fff0d8',
    figure: draw.archer(),
    token: draw.sunBow(),
  }),
  ...under(RES, {
    ...ownSheet('room', { bow: draw.sunBow(), emblem: draw.bowBeforeSun() }),
    smithy: draw.smithy(),
    anvil: draw.anvil(),
    hammer: draw.hammer(),
    brazier: draw.brazier(),
    fire: draw.fire(),
    streak: rect([120, 26], { across: ['#ff4a1c00', '#ff8a1c', '#fff3a0'] }, { corner: 13 }),
    sunLit: draw.sunMark('#ff5a1c'),
    sunDim: adjust(draw.sunMark('#c88a6a'), { opacity: 0.6 }),
    rare: adjust(
      canvas(
        [60, 32],
        rect([54, 26], ['#ff7ae0', '#a02ad8'], { corner: 9, stroke: '#fff' }),
        lettering('稀有', 18, { fill: '#fff', edge: '#5a1080' }),
      ),
      { rotate: 10 },
    ),
    map: draw.treasureMap(),
    foundPiece: canvas(PIECE, rect(PIECE - 2, 'none', { corner: 4, stroke: '#8a5a3a88', strokeWidth: 2 })),
    lostPiece: canvas(
      PIECE,
      rect(PIECE, ['#8a5a3a', '#5a3420'], { stroke: '#3a2010' }),
      lettering('?', 40, { fill: '#c8986a', edge: '#4a2814' }),
    ),
    ...Object.fromEntries(
      ROW_COLOURS.map((colour, index) => [
        `row${index}`,
        sliced(rect(60, ['#fffdf4', colour], { corner: 14, stroke: toneFrom(colour).bottom }), 18),
      ]),
    ),
  }),
};
