import type { Color } from '@game/engine';
import { colors } from './tokens';

/** The game's own colour, by the sum of the channels that are full: 4 is red, 2 green, 1 blue. */
const OWN: Record<number, Color> = { 2: '#8bec5a', 3: '#74e3ff', 6: '#ffe95a' };
const RED = 4;
const RED_ON_DARK = '#ff6b5c';
const [FAINT, FULL] = [0x60, 0xde];
/** With more green than this, a red is an orange or a softer tone, which doesn't glare. */
const GREEN_IN_RED = 0x38;

/**
 * Pure screen colours glare, and texts from everywhere name them, the server's too: the game's own are drawn in their
 * place. Red is lighter on a dark ground.
 */
export function inkFor(color: number, text: { isOnDark: boolean }): Color {
  const channels = [color >> 16, (color >> 8) & 255, color & 255];
  if (channels.some(channel => channel > FAINT && channel < FULL)) return color;
  const own = channels.reduce((sum, channel) => sum * 2 + Number(channel >= FULL), 0);
  if (own !== RED) return OWN[own] ?? color;
  if (channels[1] > GREEN_IN_RED) return color;
  return text.isOnDark ? RED_ON_DARK : colors.bad;
}
