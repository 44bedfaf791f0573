/*
 * Plays the wishing tree in a simulated hall by taps, steps of time and the texts on the screen.
 * underTheTree() brings each test to the open tree and lends it the helpers for pressing and
 * wishing. The tests follow a wish to its pay, give up and reset one, have one refused, share a
 * link and watch the ticker.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { md5 } from '@game/common/md5';
import { buildProto, CmdCode } from '@game/common/proto';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';

async function underTheTree() {
  const game = await startInHall({ scenario: '216' });
  const openTree = async () => {
    await game.open(ViewConstantVals.PROMISETREE);
    await game.quiet();
  };
  const press = async (target: string) => {
    await game.tap(target);
    await game.step(700);
  };
  const wish = async (name: string) => {
    await press(name);
    // The pop-up holds its open button back for about 3.7 seconds, so it must not be there right
    // after the tap.
    expect(game.find('打开愿望')).toBeUndefined();
    await press('打开愿望');
  };
  await press('去许愿');
  return { game, openTree, press, wish };
}

it('leads from a wish to its room, and pays it when the fish are caught', async () => {
  const { game, openTree, press, wish } = await underTheTree();
  const isLit = () => RedPointManager.getRedPointByKey('ACT_216');
  expect(isLit()).toBe(true);
  await wish('晶石成山');
  expect(isLit()).toBe(false);
  // The last two texts are the number label and the unit label of the time left.
  expect(game.texts('promiseTree/gift').join()).toMatch(/x200,在《万炮房》捕获".+" \d+ 条,.*24,小时/);
  await press('前往捕鱼');
  await game.until(() => GameUtil.getCurrSceneName() === ConstantVals.GAMESCENENAME);
  // Only the first character of 万炮房 is handed on for the journey.
  expect(GameUtil._gameRoomName).toBe('万');
  await game.quiet();

  await openTree();
  // The player now sits in the right room, so the same button tells about the task instead of
  // travelling.
  await press('前往捕鱼');
  await game.until('尚未达成领取条件,请完成任务后再领取!');
  await press('确定');
  await press('tree_close');
  await game.cue('fulfil the wish');
  // The tree knows the catch only from a page, so it is opened anew to fetch one.
  await openTree();
  const before = game.player.wallet.count(PropId.SPAR);
  await press('领取奖励');
  // The 200 spar match the x200 shown above, and the node now offers a reset because the wish is
  // used.
  expect([game.player.wallet.count(PropId.SPAR) - before, game.texts('wish0')]).toEqual([200, ['点击重置']]);
  await expectSettled(game);
});

it('gives up a wish only after a question, and resets it as long as there are cards', async () => {
  const { game, press, wish } = await underTheTree();
  // The first round spends the only card. The second finds none and stops in the client, which is
  // why a single reset is sent in the end.
  for (const tip of ['重置成功', '重置卡数量不足']) {
    await wish('豆豆大把');
    await press('放弃愿望');
    // The wish must still be running while the question stands open.
    expect(game.find('点击重置')).toBeUndefined();
    await press('确定');
    await press('点击重置');
    await press('reset');
    await game.until(tip);
    await press('确定');
  }
  expect(game.sent(CmdCode.WISHING_RESET)).toHaveLength(1);
  await expectSettled(game);
});

it('lets the player leave a wish that was refused', async () => {
  const { game, press, wish } = await underTheTree();
  // The refused request makes wishResp() reveal the close button, which the test then uses.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.WISHING_REQ });
  await wish('弹头多多');
  await press('确定');
  await press('promiseTreeOpenWish/close');
  expect(game.find('打开愿望')).toBeUndefined();
});

it('shares a signed link from the reset', async () => {
  const { game, press } = await underTheTree();
  const share = vi.spyOn(MySdk.ins, 'getThirdshare');
  // The share button is hidden where the SDK cannot share, so the test has to allow it.
  vi.spyOn(MySdk.ins, 'canShare').mockReturnValue(true);
  const { key, url } = JSON.parse(GameUtil.getValForKey('wishing_share'));
  await game.open(ViewConstantVals.PROMISETREERESET, { wishType: 0, wishCnt: 0 });
  await press('share');
  const { id } = game.player;
  // The signature is the md5 of the player's id, server 1 and the key, joined without separators
  // in that order.
  expect(share.mock.calls[0][3]).toBe(`${url}?userid=${id}&serverid=1&sign=${md5(`${id}1${key}`)}`);
});

it('runs the broadcast and then the last record, whose name is no markup', async () => {
  const { game } = await underTheTree();
  expect(game.texts('message')[0]).toMatch(/^欢迎/);
  // The name looks like a closing tag, so it would break the record's markup if it were not
  // escaped. The count also shows the shortening: 25,000 becomes 2.5万.
  const recordList = [{ nickname: '</aaaaaac>', itemId: PropId.SCORE, itemCount: 25_000 }];
  await game.push(CmdCode.WISHING_GET_RECORD, buildProto.RUserWishRecordResp, { recordList });
  // Looked at twice, because the last record has to run again when nothing new follows it.
  for (const _ of [1, 2]) {
    await game.step(17_000);
    expect(game.texts('message')).toEqual(['玩家&lt;/****c&gt;许愿成功,获得幸运豆x2.5万!']);
  }
});
