import { adjust, type Art, canvas, circle, colors, disc, emblem, emoji, layers, lettering } from '@game/assets/art';
import { medallion, type Picture, plate, rect, type ToneName, tones, under } from '@game/assets/art';
import { bowl } from './drawings';

const OUTLINED = { outline: colors.night };

/** A round button with its name across its lower edge. */
const round = (glyph: Picture, text: string, tone: ToneName) =>
  canvas(
    76,
    disc(60, tone, { shadow: 2 }),
    adjust(glyph, { at: [0, 7] }),
    lettering(text, 18, { fill: colors.white, edge: colors.night, at: [0, -21] }),
  );

const white = (name: string, size = 32) => emblem(name, size, { fill: colors.white, edge: colors.night });

const setting = (inside: ToneName, ring: ToneName) =>
  canvas(
    92,
    disc(80, ring, { shadow: 3 }),
    circle(68, [tones[inside].bottom, tones[inside].edge], {
      at: [0, 1.5],
      stroke: tones[ring].edge,
      strokeWidth: 1.5,
    }),
  );

const TASK_PANEL = [272, 64] as const;
const taskFrame = (tone: ToneName, rim: string) =>
  plate(TASK_PANEL, { ...tones[tone], rim }, { corner: 22, foot: 2, gloss: 0.1 });

const tag = (text: string, tone: ToneName) =>
  layers(
    plate([18 + 15 * text.length, 24], tone, { foot: 1 }),
    lettering(text, 15, { fill: colors.white, edge: tones[tone].edge }),
  );

const task: Art = {
  icon_jb: emoji('coin', 64, { outline: tones.gold.edge }),
  'uncompress/frame_off': adjust(taskFrame('navy', colors.rim), { opacity: 0.88 }),
  'uncompress/frame_on': taskFrame('orange', tones.gold.top),
  icon_bg: disc(52, 'frame', { foot: 0 }),
  icon_bg_on: disc(52, 'gold', { foot: 0 }),
  hand: emoji('backhand-index-pointing-up', 56, { outline: colors.night, rotate: 15 }),
  complete: lettering('任务完成！', 26, { tone: 'gold' }),
  fresh: lettering('新任务', 26, { tone: 'go' }),
};

export default {
  ...under('fish/gameButton/res/', {
    gear: canvas(72, disc(58, 'frame', { shadow: 2, foot: 0 }), white('cog', 38)),
    back: round(emoji('house', 34, OUTLINED), '退出', 'orange'),
    fishMap: round(emoji('open-book', 34, OUTLINED), '鱼谱', 'teal'),
    help: round(emoji('speech-balloon', 32, OUTLINED), '客服', 'purple'),
    settings: round(emoji('hammer-and-wrench', 30, OUTLINED), '设置', 'blue'),
    change: round(white('cycle'), '换桌', 'blue'),
    music: round(white('musical-notes'), '音乐', 'blue'),
    music_off: round(white('musical-notes'), '音乐', 'grey'),
    sound: round(white('speaker'), '音效', 'blue'),
    sound_off: round(white('speaker-off'), '音效', 'grey'),
    recordClipbtnstart: round(emoji('video-camera', 34, OUTLINED), '录屏', 'blue'),
    recordClipbtnstop: round(rect(22, colors.white, { corner: 4 }), '停止', 'red'),
    auto_off: round(emoji('bullseye', 36, OUTLINED), '自动', 'frame'),
    auto_on: round(emoji('bullseye', 36, OUTLINED), '取消', 'go'),
    auto_ring: circle(70, 'none', { stroke: '#c9ff9e', strokeWidth: 2, glow: '#8be95a' }),

    mall: medallion(emoji('money-bag', 46), 64, 'red'),
    offers: medallion(emoji('shopping-bags', 42), 64, 'purple'),
    activity: medallion(emoji('party-popper', 42), 64, 'paper'),
    online: emoji('wrapped-gift', 56, OUTLINED),
    dailyTask: emoji('clipboard', 56, OUTLINED),
    payDouble: tag('双倍', 'red'),
    payThree: tag('三倍', 'purple'),
    redPacket: emoji('red-envelope', 28),

    bowl: adjust(bowl(), { scale: 0.88, outline: tones.purple.edge }),
    poolSetting: setting('purple', 'gold'),
    poolLocked: layers(
      setting('navy', 'frame'),
      adjust(bowl(), { scale: 0.85, saturate: 0.35, brightness: 0.8, at: [0, 5] }),
      emoji('locked', 26, { at: [25, 24] }),
    ),
  }),
  ...under('fish/gameButton/gameTask/res/', task),
};
