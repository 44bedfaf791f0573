import { StandInShell } from '@game/client/handle/hot/standIn/StandInShell';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { host, snapshots } from '@game/engine';
import { STARTING_SCORE } from '@game/server/accounts/PlayerRecord';
import { ACCOUNT, PASSWORD, startGame } from '@game/tests/harness';
import { watchViews } from '@game/tests/harness/watchViews';
import { describe, expect, it, vi } from 'vitest';
import { LoginManger } from '../LoginManger';

it('keeps a frozen account out, says why, and leads to the customer service', async () => {
  const game = await startGame();
  // The freeze is on the record before the login is tried, so the attempt must end without a
  // session.
  game.player.record.frozen = { frozenTime: '三天', frozenReason: '使用外挂' };
  const opened = watchViews();
  LoginManger.login2(ACCOUNT, PASSWORD, 2);
  await game.until('使用外挂');
  expect([game.texts('time'), game.player.session]).toEqual([['三天'], undefined]);
  await game.tap('联系客服');
  expect(opened().at(-1)?.[0]).toBe(Views.CUSTOMSERVICEVIEW.name);
});

describe('a merge', () => {
  // Registers two more accounts and puts them on offer before the login, then enters the hall as
  // if straight from the login and waits for the merge view. The returned accounts are in the
  // order of the rows.
  async function offerMerge() {
    const game = await startGame();
    const others = ['first', 'second'].map(name => game.world.accounts.register(name, 'digest', { nickname: name }));
    game.player.record.mergeable = ['first', 'second'];
    await game.login();
    GameUtil.globalDataInfo.isLoginGoHall = true;
    await game.goTo(ConstantVals.HALLSCENENAME);
    await game.until('账号合并');
    return { game, others };
  }

  it('takes the chosen accounts, each once, and then logs out', async () => {
    const { game, others } = await offerMerge();
    // Nothing is chosen yet, so this tap must send nothing; the single request expected below
    // proves it.
    await game.tap('合并');
    // Row 0 is tapped twice and ends unchosen, row 1 three times and ends chosen, so only the
    // second account's id may be sent.
    for (const index of [0, 1, 0, 1, 1]) await game.tap(others[index].record.nickname);
    await game.tap('合并');
    await game.until('合并成功，请重新登录');
    expect(game.sent(CmdCode.ACCOUNT_MERGE_DO_MERGE, buildProto.AccountMergeReq)).toEqual([
      { userIds: `${others[1].id}` },
    ]);
    // In units of the starting score, the player has his own and the second account's, the first
    // keeps its 1 and the second is left with 0.
    expect([game.player, ...others].map(({ wallet }) => wallet.score / STARTING_SCORE)).toEqual([2, 1, 0]);
    await game.tap('确定');
    await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
  });

  it('is refused for an account that is not on offer', async () => {
    const { game, others } = await offerMerge();
    // The offer shrinks after the view was filled, so the first account can still be tapped and
    // the refusal has to come from the server.
    game.player.record.mergeable = ['second'];
    await game.tap(others[0].record.nickname);
    await game.tap('合并');
    await game.until('所选账号暂时无法合并');
    expect([others[0].wallet.score, Boolean(game.find('choosing'))]).toEqual([STARTING_SCORE, true]);
  });

  it('lets the player choose again when no answer comes', async () => {
    const { game, others } = await offerMerge();
    // The request is swallowed, so neither an answer nor an error can end the wait, only the
    // view's own timer.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.ACCOUNT_MERGE_DO_MERGE });
    await game.tap(others[0].record.nickname);
    await game.tap('合并');
    // Fifteen seconds is half of the view's patience of 30, so it must still be merging. The 16
    // seconds allowed after that reach just past the limit.
    await game.step(15_000);
    expect(game.find('merging')).toBeTruthy();
    await game.until('choosing', 16_000);
  });
});

// Each row gives what is missing, the tips expected and the files expected in the album.
it.each([
  ['nothing', ['账号信息已为您保存到相册并复制到剪贴板'], ['/app/saveAc.png']],
  ['a picture', ['账号信息已为您复制到剪贴板'], []],
  ['an album', [], []],
])('the account card, lacking %s, says %j and leaves no password behind', async (lacking, tips, album) => {
  const canCapture = lacking !== 'a picture';
  const game = await startGame();
  const sdk = StandInHost.install({ accountCard: { account: 'guest7', pwd: 'k7Qm2x', popupAccount: '' } });
  if (lacking === 'an album') Object.assign(sdk, { saveImgToSdCard: undefined });
  MySdk.reset();
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  const shell = StandInShell.install();
  const copied = vi.spyOn(host, 'copyText').mockResolvedValue(true);
  // A null snapshot makes the capture fail; otherwise a single pixel of four bytes is picture
  // enough.
  vi.spyOn(snapshots, 'take').mockReturnValueOnce(
    canCapture ? { width: 1, height: 1, pixels: new Uint8ClampedArray(4) } : null,
  );
  await game.tap('answer1');
  await game.step(1000);
  expect(game.texts().filter(text => text.startsWith('账号信息已'))).toEqual(tips);
  if (!canCapture) game.log.expectError(/save image data failed/);
  // The app's own file must be gone in all three cases, whether or not the album received the
  // picture.
  expect([sdk.album, shell.fileExists('/app/saveAc.png')]).toEqual([album, false]);
  expect(copied).toHaveBeenCalledWith('账号:guest7  密码:k7Qm2x');
  expect(game.log.lines.join()).not.toContain('k7Qm2x');
});

// The columns are the answer tapped, how many times the return to the login is announced, and the
// flag afterwards.
it.each([
  ['立即绑定', 0, false],
  ['返回登录', 1, true],
])('the reminder to bind a phone answers "%s"', async (answer, leavings, flag) => {
  const game = await startGame();
  const heard = game.heard(ConstantVals.BACKLOGIN);
  // The flag starts as true, so a false at the end shows that the answer cleared it.
  GameUtil._bClickBackLogin = true;
  await game.open(Views.BACKLOGINBINDPHONETIPS);
  await game.tap(answer);
  expect([heard.length, GameUtil._bClickBackLogin]).toEqual([leavings, flag]);
  expect(game.find(answer)).toBeFalsy();
});
