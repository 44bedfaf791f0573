/*
 * Supplies the pictures of activity 317: its board, its poster figure, the look of its ranking
 * window, and a few pieces of its own.
 */
import { adjust, captioned, eventLook, lettering, ownSheet, rect, sliced, under } from '@game/assets/art';
import { CLAIM_SIZE } from '../centre/measures';
import { boardArt, figure } from '../centre/pageArt';
import { bossMedal } from './drawings';
import { look } from './parts/look';

/**
 * Id of the fish that appears on the board, the poster and the ranking window.
 */
const LION_KING = 86;

/**
 * Where two spreads give the same key, the later one wins, so the poster figure must stay below
 * `boardArt` to take precedence. The keys under `look` are the paths that the page and the ranking
 * ask for, such as `go`, `unranked` and `boss`.
 */
export default {
  ...boardArt(317, ['首领大战', '#8a2c1c', LION_KING, 'crossed-swords', 'fire']),
  // The lion king stands upright, so at a fish's length he would wear his crown above the page.
  ...ownSheet('317', {
    '/fish/activity/317/poster/figure': adjust(figure(LION_KING, 124), { outline: '#ffffff', shadow: 3 }),
  }),
  ...eventLook(look, {
    title: '首领大战',
    letters: { fill: ['#ffffff', '#ffe39a', '#ff9a2c'], edge: '#4a0c08' },
    backdrop: null,
    frame: { top: '#d8583a', bottom: '#7a1c1c', rim: '#ffc86a', edge: '#340808', ink: '#ffffff' },
    paper: '#fff2e2',
    figure: figure(LION_KING, 280),
    token: bossMedal(),
  }),
  ...under(`${look}/`, {
    go: captioned('去挑战', CLAIM_SIZE, 'gold'),
    unranked: lettering('未上榜', 24, { fill: '#7d5a36', edge: '#fff6dd' }),
    boss: sliced(rect(96, ['#5c1a1acc', '#2a0a14cc'], { corner: 16, stroke: '#ffb85c', strokeWidth: 2.5 }), 20),
  }),
};
