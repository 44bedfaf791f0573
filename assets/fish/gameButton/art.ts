/*
 * Draws the pictures of the in-game buttons and of the task panel, and files each under the path
 * by which sprites ask for it. Small helpers fix the shared looks, and `under` puts the folder
 * before each key. The keys are thus part of the paths used in the layouts and can't be renamed
 * alone.
 */
import { adjust, type Adjustments, alpha, type Art, circle, colors, disc, emblem, emoji } from '@game/assets/art';
import {
  canvas,
  layers,
  lettering,
  path,
  plate,
  rect,
  sideButton,
  sliced,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { treasureBowl } from './drawings';

/**
 * The dark edge keeps the white sign readable on a bright button.
 */
const white = (name: string, size = 32) => emblem(name, size, { fill: colors.white, edge: colors.night });

/**
 * One size for both frames, so that a change of state doesn't shift the panel.
 */
const TASK_PANEL = [272, 64] as const;
/**
 * Takes over the whole tone but replaces its rim, which is how the lit orange frame gets a gold
 * edge.
 */
const taskFrame = (tone: ToneName, rim: string) =>
  plate(TASK_PANEL, { ...tones[tone], rim }, { corner: 22, foot: 2, gloss: 0.1 });

/**
 * `how` is spread last, so a caller can override the purple outline as well as set a scale.
 */
const bowl = (how: Adjustments) => adjust(treasureBowl(), { outline: tones.purple.edge, ...how });

/**
 * The plate grows with the text: two characters give 18 + 18 × 2 = 54 in width.
 */
const tag = (text: string, tone: ToneName) =>
  layers(
    plate([18 + 18 * text.length, 26], tone, { foot: 1 }),
    lettering(text, 18, { fill: colors.white, edge: tones[tone].edge }),
  );

/**
 * Keys with a slash, such as `uncompress/frame_on`, lie in a subfolder of the task's pictures.
 */
const task: Art = {
  icon_jb: emoji('coin', 64),
  'uncompress/frame_off': adjust(taskFrame('navy', colors.rim), { opacity: 0.88 }),
  'uncompress/frame_on': taskFrame('orange', tones.gold.top),
  icon_bg: disc(52, 'frame', { foot: 0 }),
  icon_bg_on: disc(52, 'gold', { foot: 0 }),
  hand: emoji('backhand-index-pointing-up', 56, { rotate: 15 }),
  complete: lettering('任务完成！', 26, { tone: 'gold' }),
  fresh: lettering('新任务', 26, { tone: 'go' }),
};

/**
 * Buttons with a blank caption get their words in the layout, over the picture. In `stageMark` the
 * corner of 19 is half the plate's height of 38, which makes its ends round. The rail keeps
 * borders of 41 out of 84, so its corners of 40 stay whole and only the middle 2 stretch.
 */
export default {
  ...under('fish/gameButton/res/', {
    gear: sideButton(white('cog', 40), '', 'frame'),
    back: sideButton(emoji('house', 34), '退出', 'orange'),
    fishMap: sideButton(emoji('open-book', 34), '鱼谱', 'teal'),
    help: sideButton(emoji('speech-balloon', 32), '客服', 'purple'),
    settings: sideButton(emoji('hammer-and-wrench', 30), '设置', 'blue'),
    change: sideButton(white('cycle'), '换桌', 'blue'),
    music: sideButton(white('musical-notes'), '音乐', 'blue'),
    music_off: sideButton(white('musical-notes'), '音乐', 'grey'),
    sound: sideButton(white('speaker'), '音效', 'blue'),
    sound_off: sideButton(white('speaker-off'), '音效', 'grey'),
    recordClipbtnstart: sideButton(emoji('video-camera', 34), '录屏', 'blue'),
    recordClipbtnstop: sideButton(rect(22, colors.white, { corner: 4 }), '停止', 'red'),
    auto_off: sideButton(emoji('bullseye', 36), '自动', 'frame'),
    auto_on: sideButton(emoji('bullseye', 36), '取消', 'go'),
    auto_ring: circle(76, 'none', { stroke: '#c9ff9e', strokeWidth: 2, glow: '#8be95a' }),

    mall: sideButton(emoji('money-bag', 42), ' ', 'red'),
    offers: sideButton(emoji('shopping-bags', 38), ' ', 'purple'),
    activity: sideButton(emoji('party-popper', 38), ' ', 'teal'),
    online: sideButton(emoji('wrapped-gift', 38), ' ', 'orange'),
    dailyTask: sideButton(emoji('clipboard', 36), ' ', 'blue'),
    payDouble: tag('双倍', 'red'),
    payThree: tag('三倍', 'purple'),
    redPacket: emoji('red-envelope', 28),

    bowl: bowl({ scale: 0.78 }),
    emptyRing: sideButton(layers(), ' ', 'purple'),
    poolLocked: layers(sideButton(bowl({ scale: 0.72 }), ' ', 'purple'), emoji('locked', 24, { at: [13, 14] })),
    stageMark: canvas(
      [120, 50],
      path([20, 14], 'M1 1H19L10 13Z', tones.gold.bottom, { stroke: tones.gold.edge, strokeWidth: 1.5, at: [0, -17] }),
      plate([118, 38], 'gold', { at: [0, 5], corner: 19 }),
    ),
    rail: sliced(
      rect([84, 84], alpha(colors.night, 0.3), { corner: 40, stroke: alpha(colors.rim, 0.4), strokeWidth: 1.5 }),
      41,
    ),
  }),
  ...under('fish/gameButton/gameTask/res/', task),
};
