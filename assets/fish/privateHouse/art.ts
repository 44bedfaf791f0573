/*
 * Maps sprite paths to drawings for the private-room screens: the event look, the two states of a
 * choice button, and the plaque and captions used in play. The in-play pieces and the shared
 * captions go into sheets of their own.
 */
import { BACKDROP_SIZE, eventLook, fromTable, lettering, ownSheet, plate, rect, sliced, under } from '@game/assets/art';
import { tones } from '@game/assets/theme/tokens';
import { cabin, goldenKey, landlord } from './drawings';

/**
 * Shared by the event look and the plaque, so a change here recolours both.
 */
const frame = { top: '#38b8a8', bottom: '#0e625c', rim: '#ffe2a0', edge: '#06322f', ink: '#ffffff' };
const caption = (text: string) => lettering(text, 28, { fill: '#ffffff', edge: tones.go.edge });
/**
 * The slice border of 16 is wider than the 14 corner, so the rounded corners are not stretched.
 * One small picture can then serve both the 158 by 58 buttons and the 410 by 60 rows.
 */
const choice = (fill: string[], stroke: string) => sliced(rect(56, fill, { corner: 14, stroke, strokeWidth: 3 }), 16);

export default {
  ...eventLook('fish/privateHouse', {
    title: '私人房',
    letters: { fill: ['#fffdf0', '#ffe0a0', '#ffae4a'], edge: '#0a4a46' },
    backdrop: cabin(BACKDROP_SIZE),
    frame,
    paper: '#0c3438',
    figure: landlord(),
    token: goldenKey(),
  }),
  ...under('fish/privateHouse/res/', {
    on: choice(['#0c4a30', '#06281c'], '#8bf95a'),
    off: choice(['#1c6064', '#144a50'], '#3c8c8c'),
  }),
  ...ownSheet(
    'room',
    under('fish/privateHouse/inside_game/', {
      plaque: plate([120, 70], frame, { corner: 16, opacity: 0.92 }),
      ...fromTable({ btn_wz_30: '续30分钟', btn_wz_60: '续60分钟', leave: '离开' }, caption),
    }),
  ),
  ...ownSheet(
    'captions',
    under(
      'fish/common2/',
      fromTable({ wz_xf: '续费', wz_js: '解散', wz_zwh: '再玩会', wz_cz: '充值', wz_qx: '取消' }, caption),
    ),
  ),
};
