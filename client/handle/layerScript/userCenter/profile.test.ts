/*
 * Plays whole scenarios through the client's interface against a simulated server, then checks the
 * texts on screen, the client's `userInfo` and the server's own records. Most cases start in the
 * hall or a room with a named scenario, tap and type as a player would, and wait for a text to
 * appear. Many add a fault, such as a slow line, a cut or a lost answer, to see that client and
 * server still agree afterwards. The helpers at the top cover the steps that several cases share.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events, host, List, Toggle } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { type Game, startGame } from '@game/tests/harness';
import { drag } from '@game/engine/testing';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { LAST_HEAD } from '@game/common/data/heads';
import { experienceAt } from '@game/common/data/levels';
import { buildProto, CmdCode } from '@game/common/proto';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { AccountManger } from '@game/client/handle/login/AccountManger';
import { PropFrameScript } from '../bag/PropFrameScript';
import { props as borderProps } from '@game/common/props/headBorders';
import { CATALOGUE } from '@game/common/data/catalogue';

const PHONE = '13912345678';
/**
 * Holds the last code sent. `sendSms` stands in for the phone, so a test can type the code that
 * the server has made up.
 */
const sms = { code: '' };
const sendSms = (_: string, code: string) => (sms.code = code);
/**
 * The account as the server holds it. Checks against it prove what was stored, not just what the
 * client shows.
 */
const playerOf = (game: Game) => game.world.accounts.online[0];

/** The web API does what it is asked next, and the player doesn't hear of it. */
function loseNextAnswer(): void {
  const { fetch } = host;
  // The original is put back before the request is made, so exactly one answer is lost. The
  // request itself is awaited first: the server has done its work by the time the client sees the
  // error.
  host.fetch = async (url, init) => {
    host.fetch = fetch;
    await fetch(url, init);
    throw new TypeError('Failed to fetch');
  };
}

async function tapTile(game: Game, list: string, index: number): Promise<void> {
  // The row must exist in the list at that moment, since the item is looked up by its index and
  // used without a check.
  await game.tap(game.find(list)!.component(List).getItemByListId(index)!.get('btn'));
  await game.step(300);
}

async function openBorderBox(game: Game): Promise<void> {
  await game.tap('bottomInfo/border');
  await game.until('headBorderBox/list');
  await game.step(300);
}

async function askForCode(game: Game): Promise<void> {
  await game.step(1000);
  await game.type('phoneNumber', PHONE);
  await game.type('password', 'secret1');
  await game.type('again', 'secret1');
  await game.tap('getCode');
}

async function fillBinding(game: Game): Promise<void> {
  await askForCode(game);
  // The code may be read only after this message, as `sms.code` is empty or stale until the server
  // has sent one.
  await game.until('发送成功');
  await game.tap('确定');
  await game.step(500);
  await game.type('code', sms.code);
  // The agreement is ticked directly on the toggle, without a tap.
  game.find('bindingPhone')!.get('agree_node/check_box', Toggle).isChecked = true;
}

describe('the player centre', () => {
  it('knows the player before its page is there, and saves what he has touched by then', async () => {
    const game = await startInHall({ scenario: 'profile' });
    const { record } = playerOf(game);
    // The slow line keeps the profile away long enough for the tap on the gender to come first.
    game.network.latencyMs = 1500;
    // The view is opened without the harness's own `open`, and the test goes on as soon as the
    // toggle can be found.
    open(ViewConstantVals.USERCENTER);
    await game.until('woman');
    await game.tap('woman');
    game.network.latencyMs = 10;
    // Leaves ample time for the replies that were sent on the slow line.
    await game.step(5000);
    expect(game.texts('userCenter')).toContain(record.nickname);
    // The save button must have survived the late profile, which would hide it if the touched
    // gender were not seen as unsaved.
    await game.tap('save');
    await game.until('修改成功');
  });

  it('renames for nothing once, and then at a price', async () => {
    const game = await startInHall({ scenario: 'profile' });
    const { score } = playerOf(game).wallet;
    await game.open(ViewConstantVals.USERCENTER);
    // The first round uses up the free rename, and the second has to be paid for.
    for (const name of ['海上老王', '海上小李']) {
      await game.step(500);
      await game.tap('rename');
      await game.until('修改昵称');
      await game.step(500);
      await game.type('newName', name);
      await game.tap('sure');
      await game.until('点击保存后生效');
      await game.step(500);
      await game.tap('save');
      await game.until('修改成功');
      await game.tap('确定');
    }
    expect(playerOf(game).record.nickname).toBe('海上小李');
    // The accounts remembered on the device follow the new name too.
    expect(AccountManger.getLocalStorageAccounts()[0].nickName).toBe('海上小李');
    // Exactly one price is gone after two renames: 0 for the first and 10,000 for the second.
    expect(playerOf(game).wallet.score).toBe(score - 10_000);
    await expectSettled(game);
  });

  it.each(['userCenter', 'personalData'])('calls no rename free whose price it has yet to hear (%s)', async design => {
    const game = await startInHall({ scenario: 'profile' });
    // The request for the profile disappears, so the page opens without having heard a price.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_FETCH_PLAYER_INFO });
    await game.open({ ...ViewConstantVals.USERCENTER, path: `fish/userCenter/${design}` });
    // Past the wait layer.
    await game.step(10_500);
    await game.tap('rename');
    // An unknown price must not read as free. The label may appear once the price has been asked
    // for again and heard.
    expect(game.find('(本次免费)')).toBeUndefined();
    await game.until('(本次免费)');
  });

  // With `mute` the server saves the name but its answer is lost; with `swallow` the request
  // itself is lost and nothing is saved. The flag tells whether the page must still offer to save
  // after the next login.
  it.each([
    ['mute', false],
    ['swallow', true],
  ] as const)('keeps what was to be saved on a lost line only if it was not (%s)', async (kind, isUnsaved) => {
    const game = await startInHall({ scenario: 'profile' });
    await game.open(ViewConstantVals.USERCENTER);
    await game.step(500);
    events.emit(ConstantVals.CHANGENAME, { name: '海上老王' });
    game.world.faults.add({ kind, command: CmdCode.USERINFO_UPDATE_COMMONINFO });
    await game.tap('save');
    await game.step(500);
    // Cutting the line forces a new login, whose data settles what was saved.
    game.cut();
    await game.step(5000);
    // The new name is on the page in both cases: as the saved one after `mute`, and as the
    // player's unsaved edit after `swallow`. Only the save button tells them apart.
    expect([Boolean(game.find('card/save')), game.texts()]).toEqual([isUnsaved, expect.arrayContaining(['海上老王'])]);
  });

  it('shows the experience within the level, and keeps the total for the seat', async () => {
    // Stands 500 past the start of level 20, so the page has to show 500 of the 2000 that the
    // level takes.
    const total = experienceAt(20) + 500;
    const game = await startInHall({ player: ({ record }) => (record.experience = total) });
    await game.open(ViewConstantVals.USERCENTER);
    await game.until('500/2000');
    // The total and the share within the level live in separate fields, and showing the one must
    // not overwrite the other.
    expect(GameUtil.userInfo).toMatchObject({ experience: total, dwExperience: 500, nextExp: 2000 });
  });

  it('saves gender and face in its other design', async () => {
    const game = await startInHall({ scenario: 'profile' });
    await game.open({ ...ViewConstantVals.USERCENTER, path: 'fish/userCenter/personalData' });
    await game.quiet();
    await game.tap('woman');
    // Face 9 is among the women's faces, which the tap before has brought up.
    await game.tap('face9');
    await game.tap('save');
    // In this design a save by the button closes the page, so its disappearance is the sign of
    // success.
    await game.until(() => !game.find('personalData'));
    expect(game.player.record).toMatchObject({ gender: 0, faceId: 9 });
    await expectSettled(game);
  });

  it('takes no blanks for a name, and keeps none around one', async () => {
    const { player, server } = await startInHall({ scenario: 'profile' });
    // Taken by the first player, so that the same name with a blank behind it must be refused as a
    // duplicate.
    player.record.nickname = '海上老王';
    const other = new ScriptedPeer(server).register('other').logIn('other');
    // Four blanks would pass a length check of 4 to 16 if they weren't trimmed first. The second
    // name trims to one in use, and the third to a free one, which is accepted.
    for (const userNickName of ['    ', '海上老王 ', ' 海上小李 '])
      other.send(CmdCode.USERINFO_UPDATE_COMMONINFO, buildProto.UpdateUserCommonInfoReq, { userNickName });
    const refusals = other.takeAll(CmdCode.SERVER_ERROR, buildProto.ErrorMsg).map(({ msg }) => msg);
    expect(refusals).toEqual(['昵称长度为4-16个字符', '该昵称已被使用']);
    expect(other.player.record.nickname).toBe('海上小李');
  });

  it.each([false, true])('saves a head and a border, and says what unlocks another; line breaks: %s', async breaks => {
    const game = await startInHall({ scenario: 'profile' });
    await game.open(ViewConstantVals.USERCENTER);
    await game.step(500);
    await game.tap('头像');
    await game.step(1000);
    // Index 2 is head 3, which is what the record holds in the end: the tap on the VIP head that
    // follows doesn't replace the choice.
    await tapTile(game, 'normalList', 2);
    await tapTile(game, 'vipList', 1);
    await tapTile(game, 'borderList', 1);
    // The fifth border is locked. The tap brings up its condition and leaves the second one
    // chosen, so border 2 is what gets saved.
    await tapTile(game, 'borderList', 4);
    await game.until('45级解锁');
    game.network.latencyMs = 100;
    await game.tap('saveHead');
    // With 100 ms of latency the cut comes while the requests or their answers are still under
    // way.
    if (breaks) game.cut();
    await game.step(breaks ? 10_000 : 1000);
    expect(playerOf(game).record.faceId).toBe(3);
    expect(GameUtil.userInfo).toMatchObject({ wFaceID: 3, headIconBorder: { id: 2, stage: 1 } });
  });
});

describe('binding a phone', () => {
  it('pays its award once', async () => {
    const game = await startInHall({ scenario: 'bindPhone', sendSms });
    await game.open(ViewConstantVals.BINDINGPHONE);
    await fillBinding(game);
    await game.tap('确认绑定');
    // The number is masked once bound: the first three and the last four digits remain.
    await game.until('139****5678');
    await game.step(3000);
    // The client's balance and the server's must both hold the award a single time.
    expect(GameUtil.userInfo.serverScore).toBe(40_000);
    expect(playerOf(game).wallet.score).toBe(40_000);
  });

  // The typed code is wrong in both rows. After six minutes the verdict is nevertheless that the
  // code has expired, so age counts before the digits do.
  it.each([
    [0, '验证码输入错误'],
    [6 * 60_000, '验证码已失效，请重新获取'],
  ])('tells a wrong code from one that is %i ms old', async (age, verdict) => {
    const game = await startInHall({ scenario: 'bindPhone', sendSms });
    await game.open(ViewConstantVals.BINDINGPHONE);
    await fillBinding(game);
    game.world.clock.leap(age);
    // Picks digits that differ from the code sent, whatever that was, so the case can't pass or
    // fail by chance.
    await game.type('code', sms.code === '123456' ? '654321' : '123456');
    await game.tap('确认绑定');
    await game.until(verdict);
  });

  it('sends no code to a phone that belongs to another account', async () => {
    const texts: string[] = [];
    const game = await startInHall({ scenario: 'bindPhone', sendSms: phone => void texts.push(phone) });
    // Another account owns the number before the player asks for a code.
    game.world.accounts.register('friend', 'digest', { phone: PHONE });
    await game.open(ViewConstantVals.BINDINGPHONE);
    await askForCode(game);
    await game.until('该手机号码已经绑定过账号!');
    // Nothing was sent, so the owner of the number isn't bothered either.
    expect(texts).toEqual([]);
    // He may try another at once.
    expect(game.find('getCode')).toBeTruthy();
  });

  it.each(['hall', 'room'])('finds out in the %s that it was bound and paid when the reply is lost', async place => {
    const options = { scenario: 'bindPhone', sendSms };
    const game = place === 'hall' ? await startInHall(options) : (await startRoom(options)).game;
    await game.open(ViewConstantVals.BINDINGPHONE);
    await fillBinding(game);
    // The server binds the phone and pays, but the client doesn't hear of it.
    game.world.faults.add({ kind: 'mute', command: CmdCode.LOGIN_ACCOUNTS_BIND });
    await game.tap('确认绑定');
    // Allows up to 30 seconds, as the client must first notice the silence and then learn the
    // outcome by another way.
    await game.until('139****5678', 30_000);
    expect(game.find('bindingPhone')).toBeFalsy();
    await closeAwards(game);
    await expectSettled(game);
  });

  it.each([false, true])('goes by the web API where the login demands it; answer lost: %s', async isLost => {
    const game = await startGame({ sendSms });
    await game.boot();
    await game.login();
    const { record } = playerOf(game);
    // The demand is set for the next login, so the player goes back to the login scene and logs in
    // with the same account.
    await game.cue('demand a phone at the next login');
    await game.goTo(ConstantVals.LONGINSCENENAME);
    LoginManger.login2(LoginManger.lastAccount!, LoginManger.lastPswd!, AccountManger.ACCOUNTLOGIN);
    await game.until('bindingPhone');
    await fillBinding(game);
    if (isLost) {
      // The phone is bound although the client reports a failure. The second press must therefore
      // end in success, not in a complaint that the phone is taken.
      loseNextAnswer();
      await game.tap('确认绑定');
      await game.until('请求失败，请稍后再试');
      await game.tap('确定');
    }
    await game.tap('确认绑定');
    await game.until(() => game.texts().some(text => text.startsWith('绑定成功')));
    expect(record.phone).toBe(PHONE);
    // Strangers know the password that all guests share.
    expect(record.phonePassword).toBeUndefined();
  });
});

// The suffix is both part of the test's name and the switch: an empty one leaves the answer alone,
// the other loses it.
it.each(['', ', and tells so though the answer is lost'])('gives props to another account%s', async lost => {
  const game = await startInHall({ scenario: 'giving', sendSms });
  const friend = game.world.accounts.register('friend', 'digest');
  const { id } = CATALOGUE.find(({ bonding }) => bonding)!;
  await game.tap('背包');
  await game.quiet();
  await game.tap(
    game
      .get('bag')
      .getComponentsInChildren(PropFrameScript)
      .find(cell => cell.propID === id)!.node,
  );
  await game.tap('赠送');
  await game.until('thank');
  await game.step(500);
  await game.tap('getCode');
  await game.until('发送成功');
  await game.tap('确定');
  await game.step(500);
  for (const [box, text] of Object.entries({ friend: `${friend.id}`, count: '3', safeCode: '123456', code: sms.code }))
    await game.type(box, text);
  // The first press looks the friend up and shows his nickname; the second, below, asks for
  // confirmation.
  await game.tap('thank');
  await game.until(`昵称:${friend.record.nickname}`);
  await game.step(500);
  await game.tap('thank');
  await game.until('确认答谢');
  await game.step(500);
  if (lost) game.world.faults.add({ kind: 'mute', command: CmdCode.LOGIN_SERVER_PROP_GIVE });
  await game.tap('sure');
  await game.until('答谢成功,被答谢玩家需在邮件中领取!', 15_000);
  // The props reach the friend by mail, as an award that he has yet to claim.
  expect(friend.record.mails.at(-1)).toMatchObject({ awards: [{ id, count: 3 }] });
  await game.quiet();
  // Giving 3 leaves 7. If the lost answer had led to a second gift, 4 would be left.
  expect(BackpackManager.getUserItemCount(id)).toBe(7);
});

it('locks the account to this machine, so that no other logs in', async () => {
  const game = await startGame({ scenario: 'safeCode', sendSms, device: { native: true, shell: 'app' } });
  await game.login();
  await game.open(ViewConstantVals.CUSTOMSERVICEVIEW);
  await game.tap('feedback');
  await game.tap(await game.until('lock'));
  await game.tap('getCode');
  await game.until('验证码已发送');
  await game.tap('确定');
  await game.step(500);
  await game.type('code', sms.code);
  // The first attempt locks the account without the client knowing, so the second has to succeed
  // on an account that is already locked.
  loseNextAnswer();
  await game.tap('sure');
  await game.step(500);
  await game.tap('sure');
  await game.until('锁定成功');

  // Uses the right name and password from another connection, so the refusal can only come from
  // the lock.
  const stranger = new ScriptedPeer(game.server).logIn(LoginManger.lastAccount!, LoginManger.lastPswd!);
  expect(stranger.refusal()?.msg).toContain('已锁定');
  await game.cut();
  // A second login answer after the cut shows that the player's own machine still gets in.
  await game.until(() => game.received(CmdCode.LOGINSERVER_LOGIN_BYPHONE).length === 2, 20_000);
});

it('sends a note to the service, and refuses a blank one', async () => {
  const game = await startInHall();
  await game.open(ViewConstantVals.CUSTOMSERVICEVIEW);
  await game.step(500);
  await game.tap('feedback');
  // The blank note comes first: its refusal must leave the form usable for the real one.
  for (const [note, tip] of [
    ['  ', '内容不能为空!'],
    ['鱼再多些', '提交成功，感谢您的反馈'],
  ]) {
    await game.step(500);
    await game.type('note', note);
    await game.tap('commit');
    await game.until(tip);
    await game.tap('确定');
  }
  // The full allowance of 50 characters is back, so the box was emptied after the note was sent.
  await game.until('(还可输入50字)');
});

it('claims the border task in a room on a line that breaks, and raises the worn border', async () => {
  const { game } = await startRoom({ scenario: 'headBorders' });
  await game.cue('finish the border task');
  await game.until('100/100');
  await game.step(500);
  // The line breaks before the answer comes, and the seat is built anew.
  game.network.latencyMs = 400;
  await game.tap('entranceHeadBorder/toggle');
  await game.step(500);
  await game.cut();
  game.network.latencyMs = 0;
  await closeAwards(game);
  // The claimed task has started over, which shows that the claim reached the server in spite of
  // the cut.
  await game.until('0/100');
  await openBorderBox(game);
  await game.until('450/100');
  // The next level costs more than the page has shown when the second touch comes.
  game.network.latencyMs = 800;
  await tapTile(game, 'headBorderBox/list', 1);
  await game.step(600);
  await tapTile(game, 'headBorderBox/list', 1);
  // One raise took 100 of the 450, and the next level costs 200.
  await game.until('350/200');
  await game.step(3000);
  // Checked again after a wait: had the second touch been paid for as well, 150 would be left in
  // place of 350.
  expect(game.texts('headBorderBox')).toContain('350/200');
});

it('marks the own head for as long as a border that the player has can be raised', async () => {
  const { game } = await startRoom({ scenario: 'headBorders' });
  // Each of his four borders takes 100 of the 500; the rest would do for one that he hasn't unlocked.
  game.player.wallet.give({ id: borderProps.BORDER_EXP.id, count: 150 });
  // The mark is there at the start, while borders can still be raised.
  expect(game.find('CANNONHEADBORDER')).toBeDefined();
  await openBorderBox(game);
  for (const index of [0, 1, 2, 3]) {
    await tapTile(game, 'headBorderBox/list', index);
    await game.step(600);
    await tapTile(game, 'headBorderBox/list', index);
    await game.step(600);
  }
  // Four raises at 100 take 400 of the 500. The 100 left don't cover the 200 of a next level, so
  // the mark must go.
  expect(game.texts('headBorderBox')).toContain('100/200');
  expect(game.find('CANNONHEADBORDER')).toBeUndefined();
  // Moves the list so that the fifth tile comes into view.
  await drag(game.get('headBorderBox/list'), { x: -200, y: 0 });
  await game.step(1000);
  await tapTile(game, 'headBorderBox/list', 4);
  await game.until('45级解锁');
  GameUtil.onKeyDown({ key: 'Back' });
  await game.step(500);
  // The back key closes the border box and must not open the exit dialog as well.
  expect([game.find('headBorderBox'), game.find('ExitLayer')]).toEqual([undefined, undefined]);
});

it('begins the border task anew for a player who stays in the room past midnight', async () => {
  const { game } = await startRoom({ scenario: 'headBorders' });
  await game.cue('finish the border task');
  await game.until('100/100');
  // The day ends while the player sits in the room, so the reset has to reach him without a new
  // login.
  await game.cue('end the day');
  await game.until('0/100');
});

it('leaves a noble’s or a VIP’s head to a player who changes only his name in the other design', async () => {
  // This head is none of the stock faces that the page can show, so the page falls back to a stock
  // one on screen.
  const game = await startInHall({ scenario: 'profile', player: ({ record }) => (record.faceId = LAST_HEAD) });
  await game.open({ ...ViewConstantVals.USERCENTER, path: 'fish/userCenter/personalData' });
  await game.quiet();
  await game.tap('rename');
  await game.until('修改昵称');
  await game.type('newName', '海上老王');
  await game.tap('sure');
  await game.until('修改成功');
  // The head is unchanged, as the rename sent the stored id and not the stock face on display.
  expect(game.player.record).toMatchObject({ nickname: '海上老王', faceId: LAST_HEAD });
});
