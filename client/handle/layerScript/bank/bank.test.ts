/*
 * Plays the bank and the safe code through the test harness, by tapping and typing as a player
 * would, and then looks at the texts shown, the commands sent and the player's record. The bank
 * tests cover saving, taking, refusals, the paged records and the view offered in a room. The last
 * test sets a safe code from the backpack, once with the answer arriving and once with it lost.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CATALOGUE } from '@game/common/data/catalogue';
import { CmdCode } from '@game/common/proto';
import { type Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { BackpackLayerScript } from '../bag/backpack/BackpackLayerScript';
import { PropFrameScript } from '../bag/PropFrameScript';

async function inBank() {
  const game = await startInHall({ scenario: 'bank' });
  await game.open(ViewConstantVals.BANK);
  await game.step(500);
  return game;
}

const rowsOf = (game: Game) => game.find('records')!.get('view/content').children;

describe('the bank', () => {
  it('saves and takes', async () => {
    const game = await inBank();
    await game.tap('option2');
    await game.tap('save');
    await game.until('205,0000');
    await game.type('amount', '50000');
    await game.tap('take');
    await game.until('200,0000');
    await expectSettled(game);
  });

  it.each([
    ['00', 'take', '请输入正确的金额'],
    ['99999999', 'take', '银行余额不足,请充值!'],
    ['99999999', 'save', '你的账户幸运豆不足'],
  ])('answers %s to %s with "%s"', async (amount, button, tip) => {
    const game = await inBank();
    await game.type('amount', amount);
    await game.tap(button);
    await game.until(tip);
    // The refusal must come from the client itself, so neither command may have gone out.
    expect([...game.sent(CmdCode.BANK_TAKE), ...game.sent(CmdCode.BANK_SAVE)]).toEqual([]);
  });

  it('adds its records page by page', async () => {
    const game = await inBank();
    // The row counts are totals: five, five more, and then the last two. The fourth request below
    // finds nothing left.
    for (const [button, rows] of [
      ['记录', 5],
      ['more', 10],
      ['more', 12],
    ] as const) {
      await game.tap(button);
      await game.until(() => rowsOf(game).length === rows);
    }
    // The row's first text is skipped. The others agree with one another: 197.5万 less 2.5万 is
    // 195万.
    expect(game.texts(rowsOf(game)[0]).slice(1)).toEqual(['取出', '-2.5万', '197.5万', '195万']);
    await game.tap('more');
    await game.until('没有多余的记录了!');
  });

  it('opens in a room for a player without beans, and not for a mere look at the score', async () => {
    const { game } = await startRoom({ scenario: 'savings' });
    await game.until('全部取出');
    await game.step(500);
    await game.tap('全部取出');
    await game.until(() => GameUtil.userInfo.serverScore === 50_000);
    await game.tap({ x: 568, y: 400 });
    await game.until(() => game.player.wallet.score !== 50_000);

    // Beans are put back in the bank behind the client's back, so the score queries have something
    // to find, and still the offer must not open.
    game.player.record.bank = 9000;
    GameUtil.queryUserScore();
    GameUtil.queryUserScore();
    await game.step(1000);
    expect(game.texts()).not.toContain('全部取出');
  });
});

it.each([false, true])('sets the safe code by a text message, and keeps it sealed; answer lost: %s', async isLost => {
  let sms = '';
  const game = await startInHall({ scenario: 'safeCode', sendSms: (_phone, code) => (sms = code) });
  await game.tap('背包');
  await game.step(1000);
  const cells = game.get(BackpackLayerScript).node.getComponentsInChildren(PropFrameScript);
  // Looks for a cell whose item is marked `bonding` in the catalogue, since the path to the safe
  // code starts from such an item.
  await game.tap(
    cells.find(({ propID }) => CATALOGUE.some(({ id, bonding }) => id === propID && bonding))!.node.worldPosition,
  );
  await game.tap('thank');
  await game.tap('设置安全码');
  await game.until('again');
  await game.step(500);
  await game.type('code', '246810');
  // Differs in the last digit on purpose, to see the mismatch reported before it is put right.
  await game.type('again', '246811');
  await game.tap('ask');
  await game.until('两次安全码输入不一致');
  await game.step(500);
  await game.tap('确定');
  await game.type('again', '246810');
  await game.tap('ask');
  // After a full minute the button must still be missing, and it must then appear within three
  // seconds more.
  await game.step(60_000);
  expect(game.find('askAgain')).toBeFalsy();
  await game.until('askAgain', 3000);
  await game.type('verification', sms);
  // With this answer muted, success can be learned only through the status request, hence the
  // longer wait below.
  if (isLost) game.world.faults.add({ kind: 'mute', command: CmdCode.LOGIN_SERVER_SET_GIVE_PWD });
  await game.tap('sure');
  await game.until('设置安全码成功!', 15_000);
  expect(game.find('safeCodeLayer')).toBeFalsy();
  expect(game.player.record.safeCode).toBeDefined();
  // Searches the whole record as text, so the plain code would be found in whichever field it lay.
  expect(JSON.stringify(game.player.record)).not.toContain('246810');
});
