/*
 * Gathers the pictures of event 324 into one table from path to picture. The painters come from
 * the drawings module, and the table files their results under the look's prefix, in groups for
 * the board, the levels, the prizes and the winnings. Sets of pictures are numbered by their place
 * in a list, so the order of those lists is part of the names.
 */
import {
  BACKDROP_SIZE,
  eventLook,
  icon,
  lettering,
  numbered,
  oneByOne,
  type Picture,
  plate,
  rays,
  sliced,
  star,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity324';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Shared by the event's windows and the ground of the board, so a change recolours both.
 */
const frame = { top: '#e0483c', bottom: '#9a1428', rim: '#ffd878', edge: '#5a0a18', ink: '#ffffff' };
const LETTERS = { fill: ['#fffce0', '#ffe06a 0.5', '#ff9a2c'], edge: '#7a0c1c' };

/**
 * Numbers run from 0 to the last index: five medals become 0 to 4.
 */
const listed = (pictures: readonly Picture[]) => numbered(0, pictures.length - 1, index => pictures[index]);
/**
 * Paints one picture for each level, numbered as in LEVELS; reordering that list renumbers the
 * icons, cards, launchers, sparks and winnings together.
 */
const byLevel = (paint: (level: (typeof draw.LEVELS)[number]) => Picture) => listed(draw.LEVELS.map(paint));

/**
 * Where two spreads hold the same key, the later one wins.
 */
export default {
  ...eventLook(look, {
    title: '五福临门',
    letters: LETTERS,
    backdrop: draw.gate(BACKDROP_SIZE),
    frame,
    paper: '#fff4e0',
    figure: portrait(draw.bat()),
    token: draw.token(),
    sideType: 324,
  }),
  ...propIcons({
    [props.BLESSING_CARD.id]: icon(draw.blessingCard()),
    [props.NEW_BOARD.id]: icon(draw.newBoard()),
  }),
  ...under(`${look}/board/`, {
    ...under('closed', listed(draw.cards.closed)),
    ...under('opened', listed(draw.cards.opened)),
    ...under('blessed', listed(draw.cards.blessed)),
    ...under('waiting', listed(draw.waitingMedals)),
    ...under('found', listed(draw.foundMedals)),
    gifts: draw.gifts(),
    sign: draw.sign(),
    ribbon: draw.ribbon(),
    ground: sliced(plate([120, 120], frame, { corner: 24, foot: 0, gloss: 0 }), 34),
  }),
  ...under(`${look}/level/`, byLevel(draw.levelIcon)),
  ...under(`${look}/prize/`, {
    ...under('card', byLevel(draw.levelCard)),
    ...under('launcher', byLevel(draw.launcher)),
    ...under(
      'spark',
      byLevel(({ colour }) => star(28, ['#ffffff', colour], { points: 5 })),
    ),
    hidden: draw.hiddenCard(),
  }),
  ...oneByOne(
    under(`${look}/won/`, {
      ...under('box', byLevel(draw.levelBox)),
      ...under(
        'light',
        byLevel(({ colour }) => rays(460, colour)),
      ),
      ...under(
        'name',
        byLevel(({ name }) => lettering(name, 64, { ...LETTERS, outline: '#ffffff' })),
      ),
      night: draw.night(),
      curtain: draw.curtain(),
    }),
  ),
};
