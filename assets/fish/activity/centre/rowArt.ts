import {
  type Art,
  canvas,
  emoji,
  adjust,
  lettering,
  ownSheet,
  type Picture,
  plate,
  tones,
  type Tone,
  under,
} from '@game/assets/art';
import { tabTone } from '@game/assets/theme/tokens';
import { ROW_SIZE } from './measures';

/**
 * The two pictures of an activity's button in the centre. `key` is its type; spread them into the activity's own art. The
 * centre shows them beside other activities' pages, so they don't bring the rest of that art.
 */
export function centreRow(key: number | string, glyph: string | Picture, caption: string): Art {
  const sign = adjust(typeof glyph === 'string' ? emoji(glyph, 48) : glyph, { shadow: 2, at: [-68, 3] });
  const face = (tone: Tone) =>
    canvas(
      ROW_SIZE,
      plate(ROW_SIZE, tone, { corner: 18 }),
      sign,
      lettering(caption, Math.min(28, 132 / caption.length), { fill: tone.ink, edge: 'none', at: [26, 3] }),
    );
  const faces = { [`normal_${key}`]: face(tabTone), [`select_${key}`]: face(tones.gold) };
  return ownSheet(`row${key}`, under('/fish/activity/res/', faces));
}
