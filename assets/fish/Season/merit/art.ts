/*
 * Names the merit pictures and puts them under the folder from `look`. Pictures that differ by
 * camp are made in a loop over `CAMP_LOOKS`, so a camp added there gets its emblem, lord and bar
 * here too.
 */
import { numbered, plate, rect, toneFrom, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Camps are numbered from 1 but the array starts at 0, hence the minus one: camp 1 takes
 * `CAMP_LOOKS[0]`.
 */
const perCamp = (name: string, drawCamp: (camp: (typeof draw.CAMP_LOOKS)[number]) => ReturnType<typeof draw.emblem>) =>
  under(
    name,
    numbered(1, draw.CAMP_LOOKS.length, camp => drawCamp(draw.CAMP_LOOKS[camp - 1])),
  );

/**
 * `bar` takes a bare colour and so needs a wrapper, while `emblem` and `lordCard` accept the camp
 * entry as it is. The sizes nest: the lord's card is 140 by 128, `frame` adds 4 on each side and
 * `chosen` 2 more.
 */
export default under(`/${look}/`, {
  map: draw.map([760, 484]),
  ...perCamp('emblem', draw.emblem),
  ...perCamp('lord', draw.lordCard),
  ...perCamp('bar', ({ color }) => draw.bar(color)),
  'look/band': plate([120, 60], toneFrom('#a8503a'), { corner: 18, gloss: 0.16 }),
  'look/token': draw.throne(),
  track: draw.track(),
  front: draw.crossedSwords(),
  throne: draw.throne(),
  frame: rect([148, 136], 'none', { corner: 22, stroke: '#c89a5a', strokeWidth: 5 }),
  chosen: rect([152, 140], 'none', { corner: 24, stroke: '#ffd21f', strokeWidth: 8, glow: '#fff0a0' }),
});
