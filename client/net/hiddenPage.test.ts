import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { appState } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

/** What the server tells once and of its own accord, and a text that shows it. The last takes the seat for itself. */
const MOMENTS = [
  ['open the dragon palace', '初级夺宝'],
  ['send the system’s lucky bag', '抢福袋,靠运气'],
  ['offer a lucky bag', '发福袋'],
  ['invite me to a private room', '房间邀请'],
  ['bring extras with a recharge', '额外赠送'],
  ['offer the boss instance', '是否开启副本'],
  ['play earthGod', '翻一张牌'],
];

it('shows after a hidden page whatever came to it', async () => {
  const { game } = await startRoom({ scenario: VETERAN });
  const missed: string[] = [];
  for (const [cue, text] of MOMENTS) {
    appState.hidden = true;
    await game.cue(cue);
    await game.step(3000, 500);
    appState.hidden = false;
    await game.until(text, 5000).catch(() => missed.push(cue));
    if (game.find('放弃')) await game.tap('放弃');
    PopLayerManger.closeAllPopView();
    await game.step(500);
  }
  expect(missed).toEqual([]);
});
