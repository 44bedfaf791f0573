/*
 * Draws the round of button icons for the hall and room from one table, and puts them on a shared
 * sheet. The share button lives under another path, so it is made apart from the table and the
 * sheet.
 */
import { emblem, emoji, fromTable, icon, ownSheet, under } from '@game/assets/art';

/**
 * A value is either the name of an emoji or a finished picture, as for more and set, which need a
 * size or brightness of their own.
 */
const GLYPHS = {
  activity: 'party-popper',
  bag: 'backpack',
  bank: 'bank',
  chengjiu: 'military-medal',
  club: 'passenger-ship',
  crystal: 'crystal-ball',
  fishTest: 'fishing-pole',
  free: 'heart-with-ribbon',
  gift: 'shopping-bags',
  giftCode: 'label',
  invite: 'love-letter',
  lantern: 'red-paper-lantern',
  logOut: 'door',
  mail: 'envelope',
  mall: 'convenience-store',
  mallNewYear: 'japanese-castle',
  more: emblem('hamburger-menu', 80),
  noble: 'crown',
  notice: 'megaphone',
  rank: 'trophy',
  realName: 'identification-card',
  redPack: 'red-envelope',
  service: 'headphone',
  set: emoji('gear', 88, { brightness: 1.25 }),
  shenqi: 'trident-emblem',
  sign: 'spiral-calendar',
  smallGame: 'game-die',
  task: 'clipboard',
};

/**
 * The arrow hands icon the glyph alone, because a second argument is a caption, as the share
 * button shows.
 */
export default {
  ...ownSheet(
    'buttons',
    under(
      '/fish/room/btn/',
      fromTable(GLYPHS, glyph => icon(glyph)),
    ),
  ),
  '/fish/gzh/btn_share': icon('link', '分享'),
};
