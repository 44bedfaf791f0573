/*
 * Defines the pictures of activity 247: the common event set from eventLook, two sides for each of
 * three treasure cards, the deck they lie on and the plates for the day boxes. The card pictures
 * are built first as pairs of key and picture, then spread in among the others.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  emoji,
  eventLook,
  lettering,
  type Picture,
  plate,
  under,
} from '@game/assets/art';
import { pirateCrab } from '@game/assets/fish/fish/drawings/bosses';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { beach, cadet, card, deck, lifebuoy } from './drawings';

/**
 * The position becomes the number in the picture's key: the second entry yields back1 and face1,
 * so reordering swaps cards for whoever asks by number.
 */
const CARDS: [name: string, fill: string[], edge: string, emblem: Picture][] = [
  ['海盗宝藏', ['#ff8a6c', '#b8282e'], '#5a1014', sized(pirateCrab(), 160)],
  ['海王宝藏', ['#b48cff', '#5a34c0'], '#28126a', emoji('trident-emblem', 140)],
  ['龙宫宝藏', ['#4fdcc8', '#14788a'], '#083c4e', sized(dragon(), 196, { rotate: 38 })],
];

/**
 * Each card gives two pairs, and flatMap joins them into one flat list of six, the form
 * Object.fromEntries needs.
 */
const cardArt = CARDS.flatMap(([name, fill, edge, emblem], slot) => {
  // Both sides carry the same name and colours and differ only in height and size.
  const caption = (y: number, size: number) =>
    lettering(name, size, { fill: ['#fffbd0', '#ffd23c'], edge, at: [0, y] });
  // Used for both sides, so they match in size when a card is turned.
  const ground = card(fill, edge);
  return [
    [
      `back${slot}`,
      canvas(ground.size, ground, adjust(emblem, { outline: '#ffffff', shadow: 4, at: [0, 38] }), caption(-64, 34)),
    ],
    [`face${slot}`, canvas(ground.size, ground, caption(98, 28))],
  ];
});

export default {
  ...eventLook('fish/activity/247', {
    title: '新手启航',
    letters: { fill: ['#ffffff', '#ffe98a', '#ffa02e'], edge: '#c2302a' },
    backdrop: beach(BACKDROP_SIZE),
    frame: { top: '#ff9a72', bottom: '#e0503c', rim: '#fff0d8', edge: '#7a1c14', ink: '#ffffff' },
    paper: '#fffaec',
    figure: cadet(),
    sideType: 247,
    token: lifebuoy(),
  }),
  ...under('/fish/activity/247/', {
    ...Object.fromEntries(cardArt),
    deck: deck([760, 484]),
    day: plate([98, 54], 'blue', { corner: 16 }),
    today: plate([98, 54], 'gold', { corner: 16 }),
    laterDay: plate([98, 54], 'grey', { corner: 16 }),
    notYet: lettering('未到时间', 25),
  }),
};
