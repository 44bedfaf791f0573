/*
 * Draws the pictures for the room's notices: side icons, strips, banners and a few single emblems.
 * Small helpers keep each family alike, so that a new icon or banner needs just a name and a glyph
 * or tone. The finished pictures are exported under the folder path they are loaded by.
 */
import {
  adjust,
  canvas,
  circle,
  colors,
  emoji,
  layers,
  plate,
  rect,
  sideButton,
  sliced,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';

const SIDE = 56;
/**
 * The canvas stays 56 wide whatever the emoji's size, so icons drawn at 36 and at 50 can stand in
 * the same slot.
 */
const glyph = (name: string, size = 36) => canvas(SIDE, emoji(name, size, { at: [0, 1] }));

/**
 * Moves the tone one step darker: its bottom colour becomes the top and its edge colour the
 * bottom.
 */
const banner = (tone: ToneName) => {
  const { bottom, edge } = tones[tone];
  return plate(
    [236, 62],
    { ...tones[tone], top: bottom, bottom: edge, rim: colors.gold },
    { corner: 24, foot: 2, gloss: 0.1 },
  );
};

/**
 * The corner is half of the 34 height, which makes the ends half circles. The slice margin is also
 * 17, so stretching affects the middle and leaves the ends round.
 */
const strip = (color: string, stroke: string) =>
  sliced(rect([60, 34], color, { corner: 17, stroke, strokeWidth: 1.5, opacity: 0.62 }), 17);

/**
 * The ground is a side button with no picture and no name, scaled from 76 down to SIDE so that it
 * matches the glyph canvases.
 */
export default under('fish/gameNotify/', {
  icon_duihua: glyph('speech-balloon', 50),
  zxhb_icon: glyph('red-envelope'),
  gamenotify_giftShop: glyph('shopping-bags'),
  'gamenotify-icon-q': glyph('alarm-clock'),
  'gamenotify-icon-jjc': glyph('crossed-swords'),
  'gamenotify-icon-mail': glyph('love-letter'),
  'gamenotify-icon-task': glyph('clipboard'),
  iconGround: adjust(sideButton(layers(), '', 'frame'), { scale: SIDE / 76 }),
  redPacket: emoji('red-envelope', 58, { glow: colors.gold }),

  marquee: strip(colors.night, colors.rim),
  activityBanner: strip(tones.red.edge, colors.gold),
  horn: emoji('megaphone', 30),
  popper: emoji('party-popper', 30),
  titleBanner: banner('purple'),
  killBanner: banner('red'),
  killSetting: circle(
    64,
    { radial: [tones.gold.top, tones.orange.bottom] },
    { stroke: tones.gold.rim, strokeWidth: 2 },
  ),
  medal: emoji('sports-medal', 48),
});
