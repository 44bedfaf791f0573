/*
 * Checks how raw key and text pairs from the server turn into client state, and what the getters
 * then answer. A test starts a game first, feeds entries through `setValForKey`, directly or by
 * way of `put`, and then reads a getter or the shared state on `GameUtil`. Later entries may
 * replace what earlier ones stored, so their order within a test matters. The last tests cover
 * marquee lines, which are built from the message configuration, and the stored machine id.
 */
import { dateTimeText, HOUR_MS } from '@game/common/days';
import { startGame } from '@game/tests/harness';
import { host } from '@game/engine';
import { expect, test } from 'vitest';
import { BackpackManager } from '../BackpackManager';
import { ConstantVals } from '../ConstantVals';
import { GameUtil } from '../GameUtil';

/**
 * Serialises the value, so a plain string would arrive in quotes. Texts such as '7, 12' therefore
 * go straight to `setValForKey`.
 */
const put = (key: string, value: unknown) => GameUtil.setValForKey(key, JSON.stringify(value));

test('prop keys fill the catalogue; one with a sign stays a text', async () => {
  await startGame();
  put('i__900', { id: 900, fullname: '贝壳', bonding: 1 });
  // The minus sign keeps this key from matching `PROP_KEY`, so nothing enters the catalogue and
  // the JSON stays readable under its own key.
  put('i_-4', { id: -4, fullname: '活跃度' });

  expect(BackpackManager.getItemInfoForID(900)).toMatchObject({ sName: '贝壳', nBinding: 1, nType: 0, sDesc: '0' });
  expect(BackpackManager.getPropNameForId(-4)).toBe('未知物品');
  expect(GameUtil.getClientNeedJson('i_-4')?.id).toBe(-4);
});

test('tables are taken apart, and only this build’s own values count', async () => {
  await startGame();
  put('flags.csv', [
    { key: 'a', value: 1 },
    { key: 'b', value: 1 },
  ]);
  put('chat.csv', [{ channel: 'room', levelLimit: 3, vipLimit: 1 }]);
  // Overwrites the 1 that flags.csv gave `a`. The next entry names another channel, so it is kept
  // as plain text under its own key and `b` stays 1.
  put(`${ConstantVals.version}_${ConstantVals.channelId}`, { a: 0 });
  put(`${ConstantVals.version}_999`, { b: 0 });
  GameUtil.setValForKey('rightOutFish', '7, 12');
  // An empty text must leave the earlier set alone.
  GameUtil.setValForKey('rightOutFish', '');

  expect(['a', 'b', 'neverSent'].map(GameUtil.getFeatureShow)).toEqual([false, true, false]);
  expect(GameUtil.getValForKey('room_levelLimit')).toBe(3);
  expect([...GameUtil.globalDataInfo.rightOutFish]).toEqual([7, 12]);
});

// The rows fail in different ways: broken JSON, a record where a list is due, a bare number, and
// null where a record is due. All throw before anything is stored.
test.each([
  ['chat.csv', '{oops'],
  ['xp.csv', '{"level":1}'],
  ['flags.csv', '7'],
  ['i_901', 'null'],
])('a malformed %s is logged and left out', async (key, text) => {
  const game = await startGame();
  GameUtil.setValForKey(key, text);

  game.log.expectError(new RegExp(key));
  expect([GameUtil.kvMap.size, GameUtil.levelArray]).toEqual([0, []]);
});

test.each([
  ['77', false],
  ['78', true],
  ['79', false],
])('the daily gift on channel %s: %s', async (channel, shown) => {
  await startGame();
  ConstantVals.channelId = channel;
  // Flag 1 hides the gift on 77 and flag 0 shows it on 78. Channel 79 isn't named, so the default
  // of 1 hides it.
  put('everyDayLimit', { channel: `${ConstantVals.version}_77_1#${ConstantVals.version}_78_0`, default: 1 });
  expect(GameUtil.bGameShowDayGift()).toBe(shown);
});

test('the new-year skin runs within its dates, and leaves word for the next start before their end', async () => {
  const game = await startGame();
  const key = ConstantVals.NEWYEARSKINSWITCHNAME;
  const [startTime, endTime] = [-HOUR_MS, 2000].map(ms => dateTimeText(game.world.clock.now() + ms));
  const period = { startTime, endTime };
  // The order counts: the call may write the stored word that is read right after it.
  const state = () => [GameUtil.getIsNweYearSkin(), host.storage.getItem(key)];
  expect(state()).toEqual([false, '0']);
  // The list names the channels that go without the skin. With this channel on it the answer is
  // no, and the '0' from before stays.
  put(key, { ...period, channel: `5:${ConstantVals.channelId}` });
  expect(state()).toEqual([false, '0']);
  put(key, { ...period, channel: '5' });
  expect(state()).toEqual([true, '1']);
  expect(GameUtil.startsInNewYearSkin()).toBe(true);
  // The clock reaches the end time. The stored '1' is still there, so it is the stored end that
  // turns the answer to false.
  await game.step(2000);
  expect(GameUtil.startsInNewYearSkin()).toBe(false);
});

test('the real-name gate compares whole ids', async () => {
  await startGame();
  // 10020 is the beginning of 100202, so a plain substring search would wrongly find it.
  GameUtil.setValForKey('usePropByAuth', '100202,100203');
  expect([10020, 100203].map(GameUtil.onCheckRealNameAuth)).toEqual([false, true]);
});

test('a nickname can’t smuggle a placeholder into a marquee line', async () => {
  await startGame();
  const itemList = [{ fishId: 30, msgList: ['{username}在{roomName}获得{gamescore}'] }];
  GameUtil.globalDataInfo.messageConfig = { fishConfig: { itemList } };

  // `$&` in a replacement string stands for the matched text, so the nickname tests both that and
  // a second round of filling in. 15,000 is written as 1.5万, in units of ten thousand.
  expect(GameUtil.concatFishConfig('30', '千炮房', '{gamescore}$&', 15_000)).toBe('{gamescore}$&在千炮房获得1.5万');
  expect(GameUtil.concatFishConfig('', '千炮房', '甲', 1)).toBeNull();
});

test('a device keeps its machine id', async () => {
  await startGame();
  expect(GameUtil.getMachineId()).toMatch(/^[\da-f]{32}$/);
  expect(GameUtil.getMachineId()).toBe(GameUtil.getMachineId());
});
