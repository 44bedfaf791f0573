/*
 * Produces the pictures of a card game about beasts: the event's look, the faces and back of the
 * cards, a plate for every hand, and the ranking's headings and rows. Numbered pictures take their
 * number from a list's order, so reordering FACES or CardsTypeToDisplay changes what a given
 * number shows.
 */
import {
  adjust,
  canvas,
  emoji,
  eventLook,
  lettering,
  ownSheet,
  type Picture,
  plate,
  rect,
  sliced,
  toneFrom,
  under,
} from '@game/assets/art';
import { CardsTypeToDisplay } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoConfig';
import * as draw from './drawings';
import { CARD_SIZE, FACES, look } from './parts/look';

/**
 * Keys each picture by name plus position, so the first of the faces becomes card0 and the second
 * card1.
 */
const byIndex = <Item>(name: string, items: readonly Item[], drawOne: (item: Item, index: number) => Picture) =>
  Object.fromEntries(items.map((item, index) => [name + index, drawOne(item, index)]));

/**
 * A letter of two characters is centred at -10 and not -18, since it is wider and would otherwise
 * run over the card's left edge.
 */
const cardOf = ([letter, beast, colour]: (typeof FACES)[number]) =>
  canvas(
    CARD_SIZE,
    rect([80, 110], ['#ffffff', '#ffeec8'], { corner: 9, stroke: colour, strokeWidth: 3 }),
    emoji(beast, 60, { at: [4, -20], shadow: 1 }),
    lettering(letter, 46, { fill: colour, edge: '#ffffff', at: [letter.length > 1 ? -10 : -18, 30] }),
  );

/** A pair is written in silver and three of a kind in gold, beside the beast of its cards. */
function handOf(name: string, type: number): Picture {
  // Type 0 has no beast, and it must return here because type - 1 would give the index -1.
  if (type === 0) return canvas([190, 48], lettering(name, 32, { tone: 'grey' }));
  // Types 1 to FACES.length are the pairs and the next FACES.length the threes, both in the order
  // of FACES. With ten faces, types 3 and 13 would both give index 2, the first in silver and the
  // second in gold.
  const [, beast, colour] = FACES[(type - 1) % FACES.length];
  const fill = type > FACES.length ? ['#fffbe0', '#ffd23c', '#f7901c'] : ['#ffffff', '#cfeeff'];
  const { edge } = toneFrom(colour);
  // The fonts lack the second letter of the three bears' name, which is 罢 over four dots.
  const dots = name.includes('罴') ? [-6, 2, 10, 18] : [];
  // The dots are placed for a name of this size centred at x 22, so a change to the font size or
  // position has to move them too.
  return canvas(
    [190, 48],
    emoji(beast, 42, { at: [-70, 0] }),
    lettering(name.replace('罴', '罢'), 32, { fill, edge, at: [22, 0] }),
    ...dots.map(x => rect([6, 8], fill, { corner: 3, stroke: edge, strokeWidth: 1.5, at: [x, -19] })),
  );
}

const ROW_COLOURS = ['#d4ecfa', '#ffd8c8', '#d8f4c4', '#ffe8b0'];

export default {
  ...eventLook(look, {
    title: '翻牌赢积分',
    letters: { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#6a0a1c' },
    backdrop: draw.cardRoom(),
    frame: { top: '#a81c38', bottom: '#5a0a20', rim: '#ffd86a', edge: '#34040f', ink: '#ffffff' },
    paper: '#fff5dc',
    figure: draw.dealer(),
    token: draw.pointsChip(),
  }),
  ...under(`${look}/res/`, {
    // The room shows these without the views.
    ...ownSheet('room', {
      emblem: draw.cardsAndChip(),
      points: draw.pointsChip(),
      cabinet: draw.cabinet(),
      back: draw.cardBack(),
      flyingCard: adjust(draw.cardBack(), { scale: 0.7, rotate: 12, glow: '#ffe680' }),
      ...byIndex('card', FACES, cardOf),
      ...byIndex('hand', CardsTypeToDisplay, handOf),
    }),
    baize: plate(
      [120, 60],
      { top: '#14905e', bottom: '#0a5a3e', rim: '#5cd8a0', edge: '#04301f', ink: '#fff' },
      { corner: 14, gloss: 0, foot: 0 },
    ),
    trophy: emoji('trophy', 72, { shadow: 2 }),
    day: lettering('今日排行', 40, { tone: 'gold' }),
    week: lettering('本周排行', 40, { tone: 'gold' }),
    unranked: lettering('未上榜', 24, { fill: '#7d5a36', edge: '#fff6dd' }),
    ...byIndex('row', ROW_COLOURS, colour =>
      sliced(rect(60, ['#ffffff', colour], { corner: 14, stroke: toneFrom(colour).bottom }), 18),
    ),
  }),
};
