import {
  adjust,
  alpha,
  type Art,
  canvas,
  emoji,
  framed,
  glow,
  ownSheet,
  path,
  type Picture,
  rays,
  rect,
  type Size,
  sunken,
  type Tone,
  toneFrom,
  tones,
  under,
} from '@game/assets/art';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { seasonLook, SEASONS } from '@game/common/data/seasons';
import { FACES } from '../looks/faces';

const DOOR: Size = [188, 344];
const GOLD: Tone = { ...tones.gold, rim: tones.gold.top };

/** A window into the season's hall, in the room's colour: steel around the junior one, gold around the senior one. */
function door(id: number, room: 0 | 1): Picture {
  const { mood, ruins, doors } = FACES[id];
  const tone = toneFrom(doors[room][1]);
  const { top, bottom, edge } = tone;
  const hall = canvas(
    DOOR,
    rect(DOOR, ['#ffffff', `${top} 0.3`, `${bottom} 0.6`, edge]),
    adjust(sunken(ruins[room], { ...mood, water: [top, top, bottom, edge] }), { scale: 0.5, at: [0, 24] }),
    rays(420, mood.light ?? '#ffffff', { at: [0, 72], opacity: 0.45 }),
    glow(250, mood.light ?? '#ffffff', { at: [0, 72], opacity: 0.7 }),
    path(DOOR, 'M0 186Q46 168 96 184T188 178V344H0Z', [alpha(bottom, 0.85), edge]),
  );
  return framed(hall, room ? GOLD : tone, 26);
}

const guest = (kind: number): Picture =>
  adjust(portrait(FIGURES[kind][0]()), { scale: 0.58, outline: '#ffffff', shadow: 4 });

/** In each season's look: the doors of its two rooms, who is met there, and what drifts past. */
export default Object.assign(
  {},
  ...SEASONS.map(({ id }) =>
    ownSheet(
      `doors${id}`,
      under(`${seasonLook(id)}/hall/`, {
        door0: door(id, 0),
        door1: door(id, 1),
        guest0: guest(FACES[id].doors[0][0]),
        guest1: guest(FACES[id].doors[1][0]),
        drift: emoji(FACES[id].drift, 32, { glow: '#ffffff' }),
      }),
    ),
  ),
) as Art;
