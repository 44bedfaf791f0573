/** The pictures that the stand-in's shops serve, as an operator's storage would. They are 200 units square. */

import { svg, type WebFile } from '../core/WebFile';

/**
 * Draws the goods of the shops as SVG and hands each picture out as a data address. Helpers turn
 * path strings and paints into parts: `solid` fills and outlines a shape, while `line`, `dot` and
 * `amount` add details. `picture` wraps the parts in one root element in the order given, so later
 * parts cover earlier ones, and `phone` and `giftCard` are templates on top of it. The drawing is
 * done once, when the module loads, and `addressOf` encodes the result at each call.
 */
type Paint = readonly [top: string, bottom: string, edge: string];

const RED: Paint = ['#ff9a8a', '#e23a3c', '#8a1214'];
const BLUE: Paint = ['#7fd6ff', '#1c6fc8', '#0b3a78'];
const TEAL: Paint = ['#7ff0d8', '#14958d', '#084a48'];
const GOLD: Paint = ['#fff0a0', '#f7a01c', '#8a4504'];
const PURPLE: Paint = ['#c9b2ff', '#6a40d0', '#2f1770'];
const PINK: Paint = ['#ffc4e4', '#e85aa6', '#861a55'];
const WHITE: Paint = ['#ffffff', '#cfe0f2', '#4a5d78'];

/** An outlined shape that is lit from above. */
function solid(outline: string, [top, bottom, edge]: Paint): WebFile {
  // The id comes from the top colour, so RED gives `gff9a8a`. Shapes of one paint in a picture
  // repeat the same gradient under the same id, which changes nothing. Two paints with the same
  // top colour but another bottom would clash, so top colours must differ.
  const id = `g${top.slice(1)}`;
  return svg`<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <path d="${outline}" fill="url(#${id})" stroke="${edge}" stroke-width="4"/>`;
}

/**
 * Without `fill="none"` the area inside a curve would be filled with black, the default of SVG.
 */
const line = (course: string, color: string, width: number) =>
  svg`<path d="${course}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

/**
 * White that lets some colour through, so it must come after the shape that it shines on.
 */
const gloss = (course: string) => line(course, '#ffffffaa', 5);

const dot = (x: number, y: number, r: number, color: string) =>
  svg`<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`;

/**
 * Returns path data only, clockwise from the end of the top left corner. Both sides must be at
 * least `2 * r`, or the straight parts would run backwards: the phone's 108 by 174 with a radius
 * of 20 leaves 68 and 134. The path closes itself, so two boxes can be joined with `+` into one
 * shape, as the headphones do.
 */
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}q${r} 0 ${r} ${r}v${height - 2 * r}q0 ${r} ${-r} ${r}` +
  `h${2 * r - width}q${-r} 0 ${-r} ${-r}v${2 * r - height}q0 ${-r} ${r} ${-r}Z`;

/**
 * `x` is the middle of the text and `y` its baseline. The stroke is painted first, since it would
 * otherwise cover part of the thin white letters.
 */
const amount = (text: string, x: number, y: number, size: number, [, , edge]: Paint) =>
  svg`<text x="${x}" y="${y}" font-size="${size}" font-family="sans-serif" font-weight="bold" text-anchor="middle"
    fill="#fff" stroke="${edge}" stroke-width="7" paint-order="stroke">${text}</text>`;

/**
 * The namespace is needed because the picture stands alone as an image. The shadow comes before
 * the parts, so they lie on it.
 */
const picture = (...parts: WebFile[]) =>
  svg`<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300" viewBox="0 0 200 200" stroke-linejoin="round"
    stroke-linecap="round"><ellipse cx="100" cy="186" rx="64" ry="8" fill="#0002"/>${parts}</svg>`;

/**
 * The body and the screen are both centred on x = 100 (46 + 108 / 2 and 56 + 88 / 2), which is
 * where the text is anchored. In the bars, each `m` steps 12 to the right and back down to y = 74.
 */
const phone = (text: string, screen: Paint) =>
  picture(
    solid(box(46, 10, 108, 174, 20), WHITE),
    solid(box(56, 30, 88, 128, 8), screen),
    line('M88 20h24M90 171h20', WHITE[2], 5),
    line('M82 74v-5m12 5v-12m12 12v-19m12 19v-27', '#fff', 7),
    amount(text, 100, 126, 35, screen),
  );

/**
 * The white card lies behind and shows 20 units above the front one and 8 to its right. `sign` is
 * path data for the left part of the front card, as the text is centred at x = 126.
 */
const giftCard = (text: string, paint: Paint, sign: string) =>
  picture(
    solid(box(28, 36, 160, 110, 14), WHITE),
    solid(box(10, 56, 170, 120, 14), paint),
    gloss('M24 70h90'),
    solid(sign, GOLD),
    amount(text, 126, 136, 42, paint),
  );

/**
 * An outlined tube is one course drawn twice: the mug's handle is 20 wide in dark and then 12 wide
 * in light, which leaves an edge of 4 on each side. The handle precedes the body, which hides its
 * ends.
 */
export const GOODS_PICTURES = {
  credit1: phone('¥1', TEAL),
  credit5: phone('¥5', BLUE),
  credit10: phone('¥10', PURPLE),
  credit30: phone('¥30', RED),
  credit50: phone('¥50', GOLD),
  shoppingCard: giftCard('¥50', RED, 'M28 104h44l4 46H24ZM38 104q12-34 24 0Z'),
  videoCard: giftCard('VIP', PURPLE, 'M30 92l46 28-46 28Z'),
  bookCard: giftCard('¥20', TEAL, 'M22 98q14-8 28 2q14-10 28-2v42q-14-8-28 2q-14-10-28-2ZM50 100v42'),
  mug: picture(
    line('M140 82q46-4 40 36t-44 34', BLUE[2], 20),
    line('M140 82q46-4 40 36t-44 34', BLUE[0], 12),
    solid('M30 58h116v96q0 28-28 28H58q-28 0-28-28Z', BLUE),
    solid('M58 120q28-32 52-4l16-14v36l-16-14q-24 28-52-4Z', GOLD),
    dot(73, 116, 4, GOLD[2]),
    gloss('M43 74v60'),
    line('M70 44q-10-12 0-24m34 24q-10-12 0-24', '#b9cde0', 6),
  ),
  whale: picture(
    solid(
      'M12 122q0-60 68-60q56 0 70 52q14-4 12-26q-16-8-12-28q14 2 20 14q10-10 24-6q2 18-14 24q4 90-96 90q-72 0-72-60Z',
      BLUE,
    ),
    solid('M16 142q60 24 132 10q-20 30-64 30q-56 0-68-40Z', WHITE),
    dot(66, 116, 8, BLUE[2]),
    dot(63, 113, 3, '#fff'),
    dot(84, 132, 8, PINK[0]),
    line('M28 128q14 12 28 4', BLUE[2], 4),
    line('M76 54q0-30-22-28m22 28q0-34 24-32', BLUE[0], 8),
    gloss('M34 92q14-18 40-18'),
  ),
  headphones: picture(
    line('M36 124V92a64 66 0 0 1 128 0v32', PINK[2], 22),
    line('M36 124V92a64 66 0 0 1 128 0v32', PINK[0], 14),
    solid(box(14, 110, 36, 62, 16) + box(150, 110, 36, 62, 16), PINK),
    solid(box(42, 100, 26, 82, 12) + box(132, 100, 26, 82, 12), WHITE),
    gloss('M56 48q18-20 44-22'),
  ),
  powerBank: picture(
    solid(box(80, 12, 40, 20, 6), WHITE),
    solid(box(48, 26, 104, 158, 20), TEAL),
    solid('M110 50l-36 62h24l-8 48 38-66h-24Z', GOLD),
    gloss('M61 48v70'),
  ),
  chest: picture(
    solid(box(24, 100, 152, 80, 10), RED),
    solid('M24 104V84q0-44 44-44h64q44 0 44 44v20Z', RED),
    solid('M48 44h18v136H48ZM134 44h18v136h-18Z', GOLD),
    solid(box(82, 86, 36, 42, 10), GOLD),
    dot(100, 106, 6, GOLD[2]),
    gloss('M78 54h44'),
  ),
  missile: picture(
    solid('M74 122l-28 30v30l54-20 54 20v-30l-28-30Z', RED),
    solid('M100 10q52 40 24 152H76Q48 50 100 10Z', WHITE),
    solid('M100 10q24 18 31 52q-31 12-62 0q7-34 31-52Z', RED),
    solid('M100 86l6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2Z', GOLD),
  ),
};

export type GoodsPicture = keyof typeof GOODS_PICTURES;

/** A data address, which holds the picture itself. The stand-in doesn't know under which host it is reached. */
export function addressOf(name: GoodsPicture): string {
  // The encoding is needed because colours and `url(#…)` hold a `#`, which would end the data and
  // start a fragment.
  return `data:image/svg+xml,${encodeURIComponent(String(GOODS_PICTURES[name].body))}`;
}
