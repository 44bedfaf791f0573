import { adjust, canvas, circle, layers, emoji, lettering, path, rect, sliced, star, under } from '@game/assets/art';
import { colors, tones } from '@game/assets/theme/tokens';

const CAPTION_SIZE = 25;

const plain = (text: string, fill: string) => lettering(text, CAPTION_SIZE, { fill, edge: 'none' });

/** The theme's rows are too tall to be squeezed to one line of text. */
const chip = (fill: string[], stroke: string) => sliced(rect([64, 50], fill, { corner: 14, stroke }), 15);

export default under('widgets/', {
  claim: lettering('领取', CAPTION_SIZE, { edge: tones.go.edge }),
  goto: plain('前往', tones.gold.ink),
  unfinished: plain('未完成', colors.faded),
  claimed: plain('已领取', colors.faded),
  // For a script that always shows a plate: where there is nothing to press, it shows this one.
  'no-plate': canvas(8),
  // Over a picture.
  'unfinished-over': lettering('未完成', CAPTION_SIZE),
  'claimed-over': lettering('已领取', CAPTION_SIZE),
  'radio-checked': layers(
    circle(40, ['#ecd9b4', '#fffefa 0.3'], { stroke: tones.go.bottom }),
    circle(24, [tones.go.top, tones.go.bottom], { stroke: tones.go.edge, strokeWidth: 1.5 }),
  ),
  'radio-disabled': circle(40, [tones.grey.top, tones.grey.rim], { stroke: tones.grey.bottom }),
  highlight: sliced(rect(72, 'none', { corner: 16, stroke: '#ff8a00', strokeWidth: 5, glow: '#ffb400' }), 28),
  chip: chip([tones.paper.top, tones.paper.bottom], colors.line),
  'chip-chosen': chip([tones.gold.rim, '#ffc94a'], '#f0a020'),
  'chip-dark': chip([tones.navy.top, tones.navy.bottom], tones.navy.rim),
  chest: canvas(80, adjust(emoji('wrapped-gift', 68), { shadow: 2 })),
  star: star(36, ['#fff8c0', '#ffc21a'], { stroke: '#a85a08', strokeWidth: 2 }),
  arrow: path([20, 14], 'M3 3H17L10 11Z', tones.gold.ink, { stroke: tones.gold.ink, strokeWidth: 3 }),
});
