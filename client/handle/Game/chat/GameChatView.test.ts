/*
 * Plays the chat in a simulated room: the tests tap, type and push server messages, then check the
 * commands sent and what the screen shows. Time moves on by the milliseconds given to step, so
 * each wait is chosen against a duration in the views, such as the bubble's five seconds or the
 * drop-down's tenth of a second.
 */
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { REG_SCORE_AFX, REG_SCORE_PFX } from '@game/client/util/PropmultManager';
import { openInTurn } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, type ChatResp, CmdCode, type Draft } from '@game/common/proto';
import { events, RichText } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { configured } from '@game/tests/harness/configured';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { GameChatItemView } from './GameChatItemView';
import { GameChatLayer } from './GameChatLayer';
import { GameChatView } from './GameChatView';

/**
 * By default these are another player's words on the desk channel. The extra fields are spread
 * last, so a test can replace even the content, with broken JSON for instance.
 */
const hear = (game: Game, msg: unknown, more: Draft<ChatResp> = {}) =>
  game.push(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp, {
    fromUid: 7,
    name: '同桌的你',
    channel: 1,
    content: JSON.stringify({ msg }),
    ...more,
  });

const sent = (game: Game) => game.sent(CmdCode.GAME_SERVER_SEND_FACE, buildProto.ChatReq);
const rows = (game: Game) => game.get(GameChatView).node.getComponentsInChildren(GameChatItemView);

/**
 * Without a text, the box is sent as it stands, which is how words from the face picker or words
 * given back are sent.
 */
async function send(game: Game, text?: string): Promise<void> {
  if (text !== undefined) await game.type('input', text);
  await game.tap('发送');
  await game.step(100);
}

async function choose(game: Game, channel: number): Promise<void> {
  await game.tap('channelBtn');
  await game.tap(`channel${channel}`);
  // Longer than the drop-down's 0.1 seconds, since the view ignores a toggle while it moves.
  await game.step(200);
}

it('sends a text with a face to the desk mate, and lists it at the right when it comes back', async () => {
  const { game, rival } = await startRoom({ rivalChair: 0 });
  await game.tap('chatBtn');
  await game.type('input', '你好');
  await game.tap('emojiBtn');
  await game.tap('face5');
  await send(game);

  const [request] = sent(game);
  // The fifth face is added to the typed words as #05, and both travel as one string.
  expect(request).toMatchObject({ channel: 1, type: 0, content: '{"msg":"你好#05"}', gameServerId: 101, roomType: 1 });
  // The player's own seat comes first, then the desk mate's.
  expect(request.mates.map(mate => mate.uid)).toEqual([game.player.record.id, rival.seat.player.record.id]);
  expect(rival.take(CmdCode.LOGIN_SERVER_CHAT_RECEIVE, buildProto.ChatResp).content).toBe(request.content);
  expect(rows(game).map(({ node }) => node.x)).toEqual([355]);
  expect(game.get(GameChatView).p_editBox.string).toBe('');
  // The player's own words return on the desk channel, yet open no bubble.
  expect(game.find('chatTip')).toBeFalsy();
});

// Each row holds a configuration, a text and the refusal expected. 21 characters are one too many.
// The third row breaks two rules, and the channel's is named because it is checked before the
// text. In the fourth, level and vip both fall short, and the level is named because it comes
// first among the rules.
it.each([
  [{}, '字'.repeat(21), '最大只能输入20个字符！'],
  [{}, '', '不能发送空内容！'],
  [{ chatVipLimit: { desk: 3 } }, '', '使用同桌频道需Vip3'],
  [{ 'chat.csv': [{ channel: 1, levelLimit: 10, vipLimit: 2 }] }, '好', '使用同桌频道需等级10'],
  [{ 'chat.csv': [{ channel: 1, levelLimit: 1, vipLimit: 2 }] }, '好', '使用同桌频道需Vip2'],
])('under %j refuses "%s" and keeps it in the box', async (config, text, refusal) => {
  const { game } = await startRoom(configured(config));
  await game.tap('chatBtn');
  await send(game, text);
  await game.until(refusal);
  expect(sent(game)).toEqual([]);
  expect(game.get(GameChatView).p_editBox.string).toBe(text);
});

it('gives back the words that the server refuses', async () => {
  const { game } = await startRoom();
  await game.tap('chatBtn');
  // Five messages in quick succession pass; the sixth is refused, and only that one returns to the
  // box.
  for (const text of ['一', '二', '三', '四', '五', '六']) await send(game, text);
  await game.until('发言太快了，请稍后再试');
  expect(game.get(GameChatView).p_editBox.string).toBe('六');
});

it('stays on its channel when another is refused, and changes to one that is allowed', async () => {
  const { game } = await startRoom();
  await game.tap('chatBtn');
  await choose(game, 2);
  await game.until('使用房间频道需等级3');
  // Tapped without opening the drop-down again, because a refused choice leaves it open.
  await game.tap('channel5');
  await game.until('您当前没有俱乐部，请先加入');
  // Twenty characters are just allowed. That they go out on channel 1 shows that neither refusal
  // changed the channel.
  await send(game, '字'.repeat(20));
  // The limit itself is enough: a level of 3 meets a limit of 3.
  GameUtil.userInfo.level = 3;
  await game.tap('channel2');
  await send(game, '好');
  // Nobody sits opposite in this room, so the player is the only mate in both requests.
  expect(sent(game).map(({ channel, mates }) => [channel, mates.length])).toEqual([
    [1, 1],
    [2, 1],
  ]);
});

it('shows only the desk mate in the bubble, for five seconds from his last word', async () => {
  const { game } = await startRoom();
  // Neither the room's words nor a desk text that does not parse may open the bubble.
  await hear(game, '大家好', { channel: 2 });
  await hear(game, '', { content: '{oops' });
  expect(game.find('chatTip')).toBeFalsy();
  await hear(game, '你好');
  await game.step(4000);
  // Coming at four seconds, this restarts the five: the bubble still stands at eight seconds and
  // is gone at 9.2.
  await hear(game, '', { type: 2, content: '{"time":5}' });
  await game.step(4000);
  expect(game.texts('chatTip')).toEqual(['这是一条语音内容']);
  await game.step(1200);
  expect(game.find('chatTip')).toBeFalsy();

  // A msg that is not a string reads as empty, but the message is kept and listed all the same.
  await hear(game, { no: 'text' });
  await hear(game, '点我打开聊天');
  await game.tap('点我打开聊天');
  await game.until('5"');
  await game.quiet();
  // Six messages were heard, and the one that does not parse was not kept, which leaves five rows,
  // all at the left.
  expect(rows(game).map(({ node }) => node.x)).toEqual(Array(5).fill(-355));
});

it('moves the bubble aside once the latest task is claimed', async () => {
  const { game } = await startRoom();
  const { p_top } = game.get(GameChatLayer);
  await game.push(CmdCode.GAME_TASK_INFO, buildProto.GameTaskItem, { taskId: 90 });
  expect(p_top.x).toBe(166);
  // Claiming the same id is enough to move the node, as the task must be greater than the claimed
  // one to count as under way.
  await game.push(CmdCode.GAME_TASK_AWARD, buildProto.GameTask2AwardResp, { taskId: 90, errCode: 1 });
  expect(p_top.x).toBe(302);
});

it('takes no markup from a name or a message', async () => {
  const { game } = await startRoom();
  const [name, text] = ['<size=99>大', '<color=#ff0000>红</c>&lt;'];
  // The score marks around the digits are to vanish, while the tags before them must show as
  // typed.
  await hear(game, `${text}${REG_SCORE_AFX}123456${REG_SCORE_PFX}`, { name });
  expect(game.texts('chatTip')).toEqual([`${text}123456`]);
  await game.tap('chatBtn');
  expect(game.texts(await game.until('gameChatItem'))).toEqual([name, `${text}123456`]);
  // With no RichText in the row, nothing there could read the tags as markup.
  expect(game.get('gameChatItem').getComponentInChildren(RichText)).toBeNull();
});

it('keeps 81 messages, while the open view lists them all in order and follows the newest', async () => {
  const { game } = await startRoom();
  await game.tap('chatBtn');
  // Three more than the layer keeps, so its oldest messages are dropped while the view is still
  // listing.
  const texts = Array.from({ length: 84 }, (_, index) => `第${index}条`);
  for (const text of texts) await hear(game, text, { channel: 2 });
  expect(game.get(GameChatLayer).chatMessage).toHaveLength(81);
  expect(rows(game).map(row => JSON.parse(row.content).msg)).toEqual(texts);
  const { offset, maxOffset } = game.get(GameChatView).p_scrollView;
  expect(offset.y).toBe(maxOffset.y);
});

it('puts the words back that were lost with the line', async () => {
  const { game } = await startRoom();
  await game.tap('chatBtn');
  // The request gets lost, so the words are neither refused nor sent back to the player before the
  // line is cut.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.GAME_SERVER_SEND_FACE });
  await send(game, '等等我');
  await game.cut();
  await game.step(3000);
  // The words are in the box again and no row was made for them; the second attempt then goes
  // through as usual.
  expect([game.get(GameChatView).p_editBox.string, rows(game)]).toEqual(['等等我', []]);
  await send(game);
  expect([game.get(GameChatView).p_editBox.string, rows(game).length]).toEqual(['', 1]);
});

// The icon and the chat button must both bring back the same view, with its draft, rather than a
// new one.
it.each([ConstantVals.GAME_NOTIFY_ICON_CHAT, 'chatBtn'])('goes on receiving while minimised, until %s', async way => {
  const { game } = await startRoom();
  await game.tap('chatBtn');
  await game.type('input', '草稿');
  await game.tap('minimise');
  const icon = await game.until(ConstantVals.GAME_NOTIFY_ICON_CHAT);
  await hear(game, '还在吗', { channel: 2 });
  expect(icon.get('redDot').active).toBe(true);

  await game.tap(way);
  // Outlasts the 0.2 seconds in which the view grows back, so the scale has reached 1.
  await game.step(300);
  expect(game.texts('gameChatView')).toEqual(expect.arrayContaining(['还在吗', '草稿']));
  expect(game.get('gameChatView').scale).toBe(1);
  expect(icon.isValid).toBe(false);
});

it('keeps neither news nor the room’s red points from its player while minimised', async () => {
  const { game } = await startRoom();
  await game.tap('chatBtn');
  await game.tap('minimise');
  await game.until(ConstantVals.GAME_NOTIFY_ICON_CHAT);
  // The count is compared before and after the event, since requests may have been sent earlier.
  const asked = () => game.sent(CmdCode.SEASON_FUNCTION_STATUS).length;
  const before = asked();
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => asked() > before);

  // A view that cannot be found is put in front, and the one after it must still get its turn.
  const missing = { name: 'missing', path: 'missing' };
  GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => PopLayerManger.popView(missing));
  openInTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, ViewConstantVals.CRYSTALTIPSANIMATION);
  await game.until('太好了');
});
