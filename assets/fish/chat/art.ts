/*
 * Draws the chat's pictures: the entrance and its bubble for the room, channel buttons and badges,
 * message bubbles and a few icons. Two helpers keep the badges and the bubbles alike, and the rest
 * is built directly from the art kit. The keys become paths under "fish/chat/", by which the
 * chat's prefabs ask for them.
 */
import { adjust, canvas, captioned, colors, emblem, emoji, layers, lettering, ownSheet, path } from '@game/assets/art';
import { plate, rect, sideButton, sliced, type ToneName, tones, under } from '@game/assets/art';

/**
 * The letters take their outline from the plate's own tone, so a badge stays in one colour family.
 */
const channelBadge = (text: string, tone: ToneName) =>
  layers(plate([64, 26], tone, { foot: 1 }), lettering(text, 18, { fill: colors.white, edge: tones[tone].edge }));

/**
 * The slice border of 22 must cover the 2 of margin and the corner of 18, or the round corners
 * would stretch. It leaves 16 by 8 in the middle to grow.
 */
const bubble = (fill: string[], stroke: string) =>
  sliced(canvas([60, 52], rect([56, 48], fill, { corner: 18, stroke, strokeWidth: 2 })), 22);

export default under('fish/chat/', {
  // The room shows these without the view.
  ...ownSheet('room', {
    entrance: sideButton(emoji('speech-balloon', 38), '聊天', 'frame'),
    bubble_tip: bubble([tones.navy.top, tones.navy.bottom], colors.rim),
    bubble_tail: path([22, 13], 'M1 13L11 1L21 13', tones.navy.top, { stroke: colors.rim, strokeWidth: 2 }),
  }),
  btn_tongzhuo: captioned('同桌', [112, 52], 'teal'),
  btn_fangjian: captioned('房间', [112, 52], 'orange'),
  btn_club: captioned('俱乐部', [112, 52], 'purple'),
  badge_desk: channelBadge('同桌', 'teal'),
  badge_room: channelBadge('房间', 'orange'),
  badge_club: channelBadge('俱乐部', 'purple'),
  bubble_mine: bubble(['#dcfbc0', '#b5ee8c'], '#6cbf4a'),
  bubble_other: bubble([colors.white, '#fffaf0'], colors.line),
  microphone: emblem('microphone', 40, { fill: colors.white, edge: colors.night }),
  voice: emoji('speaker-high-volume', 28),
  empty: adjust(emoji('speech-balloon', 96), { opacity: 0.9 }),
});
