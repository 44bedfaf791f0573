/*
 * Paints the melee's battlefield as one framed picture, from back to front: sky, sun with twelve
 * rays 30 degrees apart, ridges, tents and banners, then the dark ground. That order lets the
 * ground cover the feet of the tents. The sky and ground are drawn from -400 to 400, wider than
 * the 730 of FIELD, so no gap shows at the sides.
 */
import { framed, type Picture, type Size } from '@game/assets/art';
import { GILT, paler } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';
import { bannerPole, ridge, tent } from '../season_1005/image/drawings';
import { CAMP_COLORS } from '../season_1005/parts/look';

/**
 * The wei tents stand at the left, the wu tents mirror them at the right, and the smaller shu
 * tents lie between.
 */
const { wei, shu, wu } = CAMP_COLORS;
/**
 * The frame's tone is written out in full, independent of the camp colours.
 */
const BRONZE = { top: '#e8a83c', bottom: '#8a4a14', rim: '#ffe08a', edge: '#4a2408', ink: '#ffffff' };

/** Where the three camps meet at dusk. Its foreground lies in the shade, so that it can carry a text. */
export const field = (size: Size): Picture =>
  framed(
    drawing(
      size,
      shape('M-400-200H400V200H-400Z', ['#4a2a68', '#c8485a 0.34', '#ffb05a 0.62', '#ffe0a0']),
      shape(oval(0, -20, 240), { radial: ['#fff3b0dd', '#ffd06a66 0.4', '#ffd06a00'] }),
      times(12, i => at([0, -10, 1, i * 30], shape('M-12 0L-34-420H34L12 0Z', '#fff3b018'))),
      spots('#fff8d8', [0, -14, 46]),
      ridge(size, 20, 46, 150, ['#a8486a', '#e88a6a']),
      ridge(size, 48, 24, 210, ['#6a3450', '#a85a4a']),
      tent(-300, 44, 0.72, wei) + tent(-236, 54, 0.5, wei) + tent(300, 44, 0.72, wu) + tent(236, 54, 0.5, wu),
      tent(-40, 48, 0.46, shu) + tent(36, 50, 0.52, shu),
      at([-336, 18, 0.7], bannerPole(wei, '魏')) + at([344, 18, 0.7], bannerPole(wu, '吴')),
      shape('M-400 62Q0 44 400 62V200H-400Z', ['#5a2c30', '#2a1220 0.5']),
      line('M-400 62Q0 44 400 62', paler(GILT, 0.3), 3),
    ),
    BRONZE,
  );
