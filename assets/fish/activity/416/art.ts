/*
 * Collects the joker activity's pictures into one map from path to picture. The drawings module
 * makes the shapes, packLook turns a palette and a few of them into the common look, and propIcons
 * keys the item icons by prop id. `under` puts the activity's prefix before the names that are its
 * own.
 */
import { BACKDROP_SIZE, icon, path, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/activity416';
import { packLook } from '../kit/packLook';
import { confetti, sailcloth } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/** Light, since the titles on them are dark. */
const tab = sliced(
  path([150, 62], 'M19 1H143q6 0 6 6V55q0 6-6 6H19Q1 61 1 43V19Q1 1 19 1Z', ['#fff0f8', '#ffb0d4'], {
    stroke: '#c2287c',
  }),
  20,
);

/**
 * Numbers pictures from 1, not 0: three faces become `face1`, `face2` and `face3`, so type index 0
 * is `face1`.
 */
const listed = (name: string, pictures: ReturnType<typeof draw.cardFaces>) =>
  Object.fromEntries(pictures.map((picture, index) => [`${name}${index + 1}`, picture]));

/**
 * The groups are spread in order, so on an equal key the later one wins. The drawing functions run
 * as this module loads. For the reels, `map` passes the index along with the colour, and
 * `reelSign` needs it to pick the shape.
 */
export default {
  ...packLook(look, {
    title: '小丑嘉年华',
    letters: { fill: ['#ffffff', '#fff3a0 0.45', '#ffb42a'], edge: '#7f0452' },
    backdrop: draw.bigTop(BACKDROP_SIZE),
    ground: draw.ringside(),
    drift: confetti('#ff5aa8', '#ffd23c', '#8a6cff'),
    stuff: sailcloth,
    frame: { top: '#f0569c', bottom: '#8a1a6c', rim: '#ffe0a0', edge: '#4a0838', ink: '#ffffff' },
    paper: '#fff4fa',
    figure: portrait(FIGURES[FISHNAMETYPE.JOKER][0]()),
    token: draw.magicCard(),
  }),
  ...propIcons({
    [props.MAGIC_CARD.id]: icon(draw.magicCard()),
    [props.TOKEN.id]: icon(draw.coin()),
    [props.FRAGMENT.id]: icon(draw.fragment()),
    [props.HAT.id]: icon(draw.bellHat()),
    [props.NOSE.id]: icon(draw.redNose()),
    [props.BOW.id]: icon(draw.bowTie()),
    [props.SHOES.id]: icon(draw.curlyShoes()),
  }),
  ...under(`${look}/`, {
    'look/tab': tab,
    stage: draw.stage(),
    arena: draw.arena(),
    ball: draw.dayBall(),
    magicHat: draw.magicHat(),
    cards: draw.flyingCards(),
    board: draw.cardBack(),
    ...listed('face', draw.cardFaces()),
    ...listed('type', draw.badges()),
    machineHead: draw.machineHead(),
    machine: draw.machineBody(),
    lever: draw.lever(),
    ...listed('reel', ['#ffb42a', '#ee3440', '#4ab8ff'].map(draw.reelSign)),
    burst: draw.burst(),
  }),
};
