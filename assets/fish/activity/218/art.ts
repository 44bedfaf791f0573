/*
 * Gathers the art of activity 218 under its asset paths: the side icon, and the page's frame,
 * title, mascot, ship, tabs and ribbons. The colours of FRAME run through the icon, the frame and
 * the title, so one change there recolours them together.
 */
import {
  adjust,
  alpha,
  canvas,
  emoji,
  lettering,
  path,
  plate,
  rect,
  sideIcon,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { figure, titleLetters } from '../centre/pageArt';
import { litFrame } from '../centre/frameArt';
import { calf } from './drawings';
import { TAB_SIZE } from './measures';

const FRAME = { top: '#5fd8e8', bottom: '#1b7fc0', rim: '#e0fbff', edge: '#0b3a78', ink: '#ffffff' };

/**
 * The letters take their edge from the same tone as the plate, so a tab needs just one colour
 * choice.
 */
const tab = (text: string, glyph: string, tone: ToneName) =>
  canvas(
    TAB_SIZE,
    plate(TAB_SIZE, tone, { corner: 22 }),
    emoji(glyph, 62, { at: [-68, 22], shadow: 2 }),
    lettering(text, 32, { edge: tones[tone].edge, at: [34, 24] }),
  );

/**
 * The corner of 16 is half the height of 32, which makes both ends semicircles.
 */
const ribbon = (color: string) => rect([184, 32], color, { corner: 16 });

export default {
  ...sideIcon(218, {
    title: '新手礼包',
    letters: { fill: ['#ffffff', '#fff3a0'], edge: FRAME.edge },
    frame: FRAME,
    figure: calf(),
  }),
  ...under('/fish/activity/218/', {
    frame: litFrame(
      [980, 550],
      FRAME,
      [380, 220],
      path([980, 550], 'M0 500Q160 460 340 496T700 490T980 486V550H0Z', alpha('#ffffff', 0.25)),
    ),
    title: titleLetters('新手三重礼', FRAME.bottom, 72, 2),
    mascot: adjust(calf(), { scale: 0.5, outline: '#ffffff', shadow: 4 }),
    ship: figure(71, 250),
    '01': tab('起航礼包', 'sailboat', 'purple'),
    '02': tab('经验豪礼', 'glowing-star', 'orange'),
    '03': tab('登录好礼', 'sunrise', 'pink'),
    htkq: ribbon('#f4f0dc'),
    mtkq: ribbon('#2b3a6e'),
    end: ribbon('#c9ced6'),
  }),
};
