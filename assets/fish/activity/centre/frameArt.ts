import { alpha, canvas, clip, glow, type Picture, plate, rays, rect, type Size, type Tone } from '@game/assets/art';

/** The ground of a view that has no paper: a glossy frame in its colours, lit from one point. */
export function litFrame(size: Size, tone: Tone, light: readonly [number, number], ...scenery: Picture[]): Picture {
  const inner: Size = [size[0] - 12, size[1] - 12];
  return canvas(
    [size[0] + 24, size[1] + 24],
    plate(size, tone, { corner: 36, rim: 5, foot: 0, gloss: 0, shadow: 8 }),
    clip(
      canvas(
        inner,
        rays(1200, '#ffffff', { at: light, opacity: 0.2, count: 18 }),
        glow(520, alpha(tone.rim, 0.8), { at: light }),
        ...scenery,
      ),
      rect(inner, '#fff', { corner: 30 }),
    ),
  );
}
