import { BACKDROP_SIZE, colors, type Tone } from '../../theme/tokens';
import { adjust } from './adjust';
import { lettering } from './lettering';
import { alpha, mix, type Paint } from './paint';
import { type Art, canvas, layers, oneByOne, ownSheet, type Picture, type Size, sliced, under } from './Picture';
import { plate, ringed } from './plates';
import { path, rect } from './shapes';

const SIDE_ICON = 88;

/** The face of an event, which its hub, pages, icon, entrance and advert all take. */
export interface EventLook {
  /** The event's name, and the colours of its letters. */
  title: string;
  /** What its icon says, where the name is too long for that. */
  short?: string;
  letters: { fill: Paint; edge: string };
  /** A scene of 1386 × 640, of which the hub leaves the top and both sides in sight. Null for an event without a hub. */
  backdrop: Picture | null;
  /** In front of a hub's frame, at its corners: see `fish/activity/kit/place/`, as for the next two. */
  ground?: Picture;
  /** What drifts behind a hub's frame. */
  drift?: Picture;
  /** What frames are made of, if not of the game's glossy stuff. */
  stuff?: (frame: Tone) => Picture;
  /** The colours of frames, tabs and bands. */
  frame: Tone;
  /** The light ground of the pages. */
  paper: string;
  /** The leading figure, upright and facing left or forwards. */
  figure: Picture;
  /** The event's currency, or else its emblem. It flanks the title and marks the pages. */
  token: Picture;
  /** The type of an event with a small icon: see `sideIcon`. */
  sideType?: number;
}

const fitted = (picture: Picture, [width, height]: Size): Picture =>
  canvas([width, height], adjust(picture, { scale: Math.min(width / picture.size[0], height / picture.size[1]) }));

function titleOf({ title, letters, token }: EventLook): Picture {
  const name = lettering(title, 62, { ...letters, outline: '#ffffff', shadow: 3 });
  const isLettered = token.svg.includes('<text');
  const flank = (side: number) =>
    adjust(fitted(token, [58, 58]), {
      at: [side * (name.size[0] / 2 + 26), -4],
      rotate: -12 * side,
      flip: side > 0 && !isLettered,
    });
  return layers(flank(-1), flank(1), name);
}

/** What of an event's face its icon takes. */
export type IconLook = Pick<EventLook, 'title' | 'short' | 'letters' | 'frame' | 'figure'>;

/** An event's icon: its figure leans out of the common ring, above its name. */
export function eventIcon({ title, short = title, letters, frame, figure }: IconLook, side: number): Picture {
  return canvas(
    side,
    adjust(ringed(side * 0.8, { radial: [frame.rim, frame.top, frame.bottom] }), { at: [0, side * 0.05] }),
    adjust(fitted(figure, [side * 0.8, side * 0.86]), { at: [0, side * 0.06] }),
    lettering(short, Math.min(side * 0.23, (side * 0.92) / short.length), {
      // Nearly white: the title's own colours are too deep at this size.
      fill: ['#ffffff', '#ffffff 0.4', frame.rim],
      edge: letters.edge,
      outline: colors.night,
      at: [0, -side * 0.35],
    }),
  );
}

/** The small icon of an event, by whose type the side columns of hall and room find it. */
export const sideIcon = (type: number | string, look: IconLook): Art =>
  oneByOne({ [`/fish/room/act_Icon/act_${type}`]: eventIcon(look, SIDE_ICON) });

const glossy = (frame: Tone): Picture =>
  plate([200, 280], frame, { corner: 34, rim: 4, foot: 0, gloss: 0, shadow: 10 });

function tabOf({ top, bottom, rim, edge }: Tone): Picture {
  const fill = [mix(top, bottom, 0.7), mix(bottom, edge, 0.45)];
  return sliced(path([150, 62], 'M19 1H143q6 0 6 6V55q0 6-6 6H19Q1 61 1 43V19Q1 1 19 1Z', fill, { stroke: rim }), 20);
}

function paperOf({ paper, frame }: EventLook): Picture {
  const shade = [alpha(frame.bottom, 0.25), `${alpha(frame.bottom, 0)} 0.13`];
  const line = { corner: 22, stroke: mix(frame.top, paper, 0.3), strokeWidth: 3 };
  return sliced(layers(rect(120, paper, { corner: 22 }), rect(120, shade, line)), 24);
}

/** On which awards are shown over an event. */
export const eventBand = (tone: Tone): Picture => plate([120, 60], tone, { corner: 18, gloss: 0.16 });

/** The pictures "look/…" in an event's folder, which the pieces of `fish/activity/kit/` find by that folder. */
export function eventLook(folder: string, look: EventLook): Art {
  const { ground, drift, stuff = glossy } = look;
  const pictures = under(`${folder}/look/`, {
    ...(look.backdrop && { backdrop: canvas(BACKDROP_SIZE, look.backdrop) }),
    ...(ground && { ground }),
    ...(drift && { drift }),
    frame: stuff(look.frame),
    band: eventBand(look.frame),
    paper: paperOf(look),
    tab: tabOf(look.frame),
    title: titleOf(look),
    figure: fitted(look.figure, [280, 380]),
    token: fitted(look.token, [96, 96]),
    // The hall shows this one without the others.
    ...ownSheet('icon', { icon: eventIcon(look, 132) }),
  });
  return look.sideType ? { ...pictures, ...sideIcon(look.sideType, look) } : pictures;
}
