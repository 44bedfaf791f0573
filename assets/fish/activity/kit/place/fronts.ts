/**
 * What people have built before an event's frame, as its look's `ground`: a low wall that bends around it, as a ring or a
 * counter does. A theme says what its panels and its rim are made of.
 */

import { type Picture } from '@game/assets/art';
import { darker, edgeOf, inks, paler, rod } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, type Ink, line, solid, times } from '@game/assets/fish/fish/drawings/pen';
import { ground, stand, type Standing } from './grounds';

interface Front {
  /** The colours of the panels. */
  panels: readonly string[];
  /** By how much each panel is higher than the rim: for blocks that stand side by side. */
  lifts?: readonly number[];
  /** What is on each panel: around the origin, some 44 wide. */
  marks?: readonly Ink[];
  /** What hangs from the top of each: 50 wide, from the origin downwards. */
  hanging?: readonly Ink[];
  /** What rises between them: from the origin upwards. */
  posts?: readonly Ink[];
  /** The colour of the broad rim that joins them. */
  rim?: string;
}

const PANEL = 50;
/** Where the wall begins, and its number of panels. It ends at the stage's edge, beyond which a phone lets all fade. */
const [FROM, COUNT] = [-198, 6];
/** The first post beside the frame. One that rose before it would stand in the page. */
const FIRST_POST = 4;

/** How high the wall is there: it bends around the frame. */
const rimAt = (x: number): number => 220 * Math.sqrt(1 - ((x + 391) / 640) ** 2) - 132;
const tiltAt = (x: number): number => (Math.atan2(rimAt(x + 4) - rimAt(x - 4), 8) * 180) / Math.PI;

/** A line over so many panels. */
const course = (heightAt: (x: number) => number, from = FROM, panels = COUNT): string =>
  times(5 * panels + 1, i => {
    const x = from + (i * PANEL) / 5;
    return `${i ? 'L' : 'M'}${x.toFixed(1)} ${heightAt(x).toFixed(1)}`;
  });

const inTurn = <T>(all: readonly T[], i: number): T => all[i % all.length];

const rimOf = (colour: string): Ink => {
  const edge = course(rimAt);
  return at([0, -7], line(edge, edgeOf(colour), 17), line(edge, paler(colour, 0.35), 13)) + rod(edge, colour, 8);
};

/** The wall of panels. Each list's entries are dealt to the panels in turn. The `things` stand on top of the wall. */
export function front(
  { panels, lifts = [0], marks = [''], hanging = [''], posts = [''], rim }: Front,
  ...things: Standing[]
): Picture {
  const panel = (i: number): Ink => {
    const [x, colour, lift] = [FROM + i * PANEL, inTurn(panels, i), inTurn(lifts, i)];
    const [middle, top] = [x + PANEL / 2, rimAt(x + PANEL / 2) - lift];
    const fill = [paler(colour, 0.3), colour, darker(colour, 0.25), darker(colour, 0.5)];
    return inks(
      solid(`${course(each => rimAt(each) - lift, x, 1)}V150H${x}Z`, fill, edgeOf(colour)),
      at([middle, top + 25, 1, tiltAt(middle)], inTurn(marks, i)),
      at([middle, top + 2, 1, tiltAt(middle)], inTurn(hanging, i)),
    );
  };
  const post = (i: number): Ink =>
    i < FIRST_POST ? '' : at([FROM + i * PANEL, rimAt(FROM + i * PANEL) - 8], inTurn(posts, i));
  const topAt = (x: number): number => rimAt(x) - inTurn(lifts, Math.floor((x - FROM) / PANEL));
  return ground(
    times(COUNT + 1, post),
    inks(
      times(COUNT, panel),
      rim && rimOf(rim),
      stand(things, x => topAt(x) - (rim ? 5 : -2)),
    ),
  );
}
