import { type Curves, ease } from '@game/engine';

/** The net gives way as the ball arrives, and swings out. A clip that is played at that speed takes as long. */
export const bulgeAt = (arrival: number, speed = 1): Curves => ({
  scale: [
    [arrival, 0],
    [arrival + 0.08 * speed, 1.1, ease.cubicOut],
    [arrival + 0.2 * speed, 0.7, ease.sineInOut],
    [arrival + 0.3 * speed, 0.85, ease.sineInOut],
    [arrival + 0.5 * speed, 0, ease.sineIn],
  ],
});
