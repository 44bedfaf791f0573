/*
 * Draws the pictures of the fishing contest: its general look, the cups and list row, the
 * scoreboard and the certificate. The scoreboard and the certificate are each wrapped in a sheet
 * of their own. Views refer to the results by path, so the keys here are part of those paths.
 */
import {
  adjust,
  BACKDROP_SIZE,
  eventLook,
  layers,
  lettering,
  numbered,
  ownSheet,
  path,
  plate,
  rect,
  sliced,
  under,
} from '@game/assets/art';
import { cup, referee, rosette, stadium } from './drawings';

const frame = { top: '#8a6cf0', bottom: '#3c2494', rim: '#d8c8ff', edge: '#1a0e50', ink: '#ffffff' };
/**
 * The triangle's tip is at x 15, so it points right unless flipped.
 */
const arrowTab = (flip: boolean) =>
  layers(plate([40, 72], frame, { corner: 12 }), path([16, 26], 'M1 1L15 13L1 25Z', '#ffe680', { flip }));

/**
 * Slice margins exceed the corner radii, for example 14 against 12 on the row, so corners keep
 * their shape when stretched. The certificate's innermost frame is inset by (160 - 108) / 2 = 26,
 * within its margin of 36.
 */
export default {
  ...eventLook('fish/match', {
    title: '捕鱼大赛',
    letters: { fill: ['#ffffff', '#9ff0ff', '#3ab0f0'], edge: '#24126e' },
    backdrop: stadium(BACKDROP_SIZE),
    frame,
    paper: '#1e1654',
    figure: referee(),
    token: cup(),
  }),
  ...under('fish/match/res/', {
    cup0: cup('#e08a4a'),
    cup1: cup('#c4d4ea'),
    cup2: cup(),
    row: sliced(rect(48, ['#43348e', '#32267a'], { corner: 12, stroke: '#d8c8ff44', strokeWidth: 1.5 }), 14),
  }),
  ...ownSheet(
    'board',
    under('fish/match/res/scoringboard/', {
      plaque: plate([120, 90], frame, { corner: 16, gloss: 0, opacity: 0.88 }),
      line: sliced(rect(28, '#fff6e033', { corner: 8 }), 9),
      own: sliced(rect(32, ['#fffdf4', '#ffe7b8'], { corner: 9, stroke: '#ffc83c', strokeWidth: 2 }), 10),
      'btn-zhankai-2': arrowTab(true),
      'btn-shousuo-2': arrowTab(false),
      ...numbered(1, 3, count => lettering(`${count}`, 170, { tone: 'gold', outline: '#ffffff' })),
    }),
  ),
  ...ownSheet(
    'certificate',
    under('fish/match/res/certificate/', {
      sheet: sliced(
        layers(
          rect(160, ['#e8483c', '#b01c24'], { corner: 14, stroke: '#6a1010', strokeWidth: 3 }),
          rect(136, '#ffd65a', { corner: 8 }),
          rect(126, '#fff8e2', { corner: 6 }),
          rect(108, '#fff8e2', { corner: 2, stroke: '#e8b860', strokeWidth: 2 }),
        ),
        36,
      ),
      won: lettering('奖 状', 68, { fill: ['#ff6a5a', '#c4141c'], edge: '#ffe680', shadow: 2 }),
      lost: lettering('比赛结束', 56, { tone: 'grey' }),
      seal: rosette(),
      cup: adjust(cup(), { scale: 0.7 }),
    }),
  ),
};
