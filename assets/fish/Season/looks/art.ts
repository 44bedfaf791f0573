/*
 * Turns each season's row of FACES into pictures: an event look with title, figure and medallion,
 * and for the hall a framed tile and a smaller hero. The default export merges them all with the
 * prop icons into one object. Seasons come from SEASONS but rows are looked up by id, so a season
 * listed without a row throws as soon as this module loads.
 */
import {
  adjust,
  canvas,
  circle,
  eventLook,
  framed,
  glow,
  icon,
  medallion,
  ownSheet,
  type Picture,
  rays,
  rect,
  seascape,
  sliced,
  sunken,
  toneFrom,
} from '@game/assets/art';
import * as ruins from '@game/assets/art/backgrounds/ruins';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { TILE_SIZE } from '@game/assets/fish/room/tiles';
import { seasonLook, SEASONS } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasons';
import { FACES } from './faces';

/**
 * The frame's tone also supplies the edge of the letters, so one colour of the row tints both.
 */
function faceOf(id: number, title: string) {
  const { color, paper, hero, emblem, ruins: sides, mood } = FACES[id];
  const frame = toneFrom(color);
  return eventLook(seasonLook(id), {
    title,
    letters: { fill: ['#ffffff', '#fff3c0 0.45', '#ffc93c'], edge: frame.edge },
    backdrop: seascape({ ...mood, ruin: ruins.aside(...sides) }),
    frame,
    paper,
    figure: portrait(hero()),
    token: medallion(emblem, 92, 'gold'),
  });
}

/** The season's scene behind the hall's tile, framed in its colour. */
function tile(id: number): Picture {
  // Takes just the left one of the two ruins; the tile has room for a single ruin, while the
  // backdrop in faceOf gets both.
  const {
    color,
    mood,
    ruins: [ruin],
  } = FACES[id];
  const height = TILE_SIZE[1];
  // The ruin scales with the tile: at a height of 320 it would be drawn at half size. The rays
  // turn white where the mood has no light, as in season 1.
  const scene = canvas(
    TILE_SIZE,
    rect(TILE_SIZE, mood.water),
    rays(height * 1.2, mood.light ?? '#ffffff', { opacity: 0.35 }),
    glow(height * 0.8, '#ffffff', { opacity: 0.5 }),
    adjust(sunken(ruin, mood), { scale: height / 640, at: [0, height * 0.1] }),
  );
  return sliced(framed(scene, toneFrom(color)), 44);
}

/** What the hall shows of a season. Each loads by itself. */
const tiles = SEASONS.map(({ id }) =>
  ownSheet(`tile${id}`, {
    [`${seasonLook(id)}/hall/tile`]: tile(id),
    [`${seasonLook(id)}/hall/hero`]: adjust(portrait(FACES[id].hero()), { scale: 0.7 }),
  }),
);

/** An old coin with its square hole, in blue enamel: it must not pass for a bean. */
const coin: Picture = canvas(
  88,
  circle(82, { radial: ['#fff3b0', '#f7b02c 0.8', '#c8741a'] }, { stroke: '#7a3b06', strokeWidth: 4 }),
  circle(62, { radial: ['#b8f4ff', '#2f9af0 0.6', '#1a4fb8'] }, { stroke: '#7a3b06', strokeWidth: 2 }),
  rect(26, '#0a2a6a', { corner: 4, stroke: '#ffe680', strokeWidth: 6 }),
);

/**
 * The looks and tiles are merged into a fresh object, where a later entry replaces an earlier one
 * with the same key.
 */
export default {
  ...Object.assign({}, ...SEASONS.map(({ id, name }) => faceOf(id, name)), ...tiles),
  ...propIcons({
    [props.COIN.id]: icon(coin),
    [props.HORN.id]: icon('postal-horn'),
    [props.DRUM.id]: icon('drum'),
    [props.WEEK_KEY.id]: icon('scroll'),
  }),
};
