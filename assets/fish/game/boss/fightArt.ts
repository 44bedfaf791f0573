/*
 * Turns the colours of one fight into the pictures its views share. The look gets a backdrop and
 * goes through `eventLook`; the rows and the overlay's pieces are mixed from its frame and paper
 * and put in the folder's `res`.
 */
import {
  alpha,
  type Art,
  BACKDROP_SIZE,
  eventLook,
  type EventLook,
  mix,
  ownSheet,
  path,
  plate,
  rect,
  sliced,
  under,
} from '@game/assets/art';

/**
 * The points keep 4 from the picture's edge, enough for half of the 5 wide stroke.
 */
const arrow = (data: string) => path([18, 28], data, 'none', { stroke: '#ffe680', strokeWidth: 5 });

/** What both bosses' rooms are framed with, in the colours of one: the pictures of its views, and `more` for its overlay. */
export function fightArt(folder: string, look: Omit<EventLook, 'backdrop'>, more: Art): Art {
  const { frame, paper } = look;
  // The slice is 2 more than the corner, so neither the rounding nor the outline is stretched: a
  // corner of 14 keeps 16 on each side and leaves 24 of the 56 to stretch.
  const ground = (fill: string, stroke: string, corner: number) =>
    sliced(rect(56, fill, { corner, stroke, strokeWidth: 2 }), corner + 2);
  // `more` is spread last, so a picture of the same name replaces the shared one.
  return {
    ...eventLook(folder, { ...look, backdrop: rect(BACKDROP_SIZE, { radial: [frame.top, `${paper} 0.6`] }) }),
    ...under(`${folder}/res/`, {
      row: ground(mix(paper, frame.top, 0.22), alpha(frame.rim, 0.25), 14),
      myRow: ground(mix(frame.bottom, '#f7a01c', 0.35), '#ffe680', 14),
      ...ownSheet('overlay', {
        board: ground(alpha(paper, 0.86), frame.rim, 14),
        tab: plate([60, 40], frame, { corner: 12, foot: 1, gloss: 0.14 }),
        tabChosen: plate([60, 40], 'gold', { corner: 12, foot: 1 }),
        tuck: arrow('M4 4L14 14L4 24'),
        pull: arrow('M14 4L4 14L14 24'),
        track: sliced(rect([60, 34], '#0a0616e6', { corner: 16, stroke: frame.rim, strokeWidth: 3 }), 16),
        ...more,
      }),
    }),
  };
}
