/*
 * Plays the real-name check from the alert through the notice to the form and its verdict.
 * hallThatAsks reaches the hall with a given demand on the player's record, while openForm opens
 * the view directly, without an enter type. submit fills in and sends the form, and some tests
 * push the server's messages themselves instead. Outcomes are read from the scene, the texts on
 * the screen, the commands sent and the player's record.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { isIdNumber } from '@game/common/idNumber';
import { buildProto, CmdCode } from '@game/common/proto';
import { host } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { expect, it, vi } from 'vitest';

const NAME = '张三丰';
const NUMBER = '11010120000101001X';

async function hallThatAsks(realNameDemand: number): Promise<Game> {
  const game = await startGame();
  // Set before the login, so that it already holds when the hall is reached. In these tests 3
  // brings the advice to verify.
  game.player.record.realNameDemand = realNameDemand;
  await game.login();
  await game.goTo(ConstantVals.HALLSCENENAME);
  return game;
}

async function openForm(view = Views.REALNAME): Promise<Game> {
  const game = await startGame();
  await game.login();
  await game.open(view);
  return game;
}

async function submit(game: Game, name: string, number: string): Promise<void> {
  await game.type('form/name', name);
  await game.type('idNumber', number);
  await game.tap('提交认证');
  await game.quiet();
}

it('knows the two forms of a card number', () => {
  expect([NUMBER, '110101900231001', '110101200000000011'].every(isIdNumber)).toBe(true);
  // In turn: a small x, month 13, a year 0200, sixteen digits, and day 32 in the short form with
  // its two-digit year.
  const wrong = [
    '11010120000101001x',
    '11010120001301001X',
    '11010102000101001X',
    '1101012000010100',
    '110101900132001',
  ];
  expect(wrong.filter(isIdNumber)).toEqual([]);
});

it('verifies a player who is advised to, after a refused try, and keeps his data nowhere', async () => {
  const game = await hallThatAsks(3);
  const stored = vi.spyOn(host.storage, 'setItem');
  await game.tap('前往认证');
  // One space is not an empty name, so the form sends it and the refusal comes from the server.
  await submit(game, ' ', NUMBER);
  await game.until('姓名或身份证号码有误');
  // isIdNumber refuses a small x, as the test above shows, so this passes only because the form
  // turns it into a capital first.
  await submit(game, NAME, NUMBER.toLowerCase());
  await game.until('认证成功');
  await game.tap('确定');
  await game.quiet();
  expect(game.find('提交认证')).toBeFalsy();
  // The score has to match the wallet after the award; onVerdict fetches the player's info again
  // for that.
  expect(GameUtil.userInfo).toMatchObject({ bRealNameAuth: true, serverScore: game.player.wallet.score });
  expect(game.sent(CmdCode.OLD_USER_RETURN_OPEN_PAGE)).toHaveLength(1);
  expect([...game.log.lines, ...stored.mock.calls.flat()].join()).not.toMatch(new RegExp(`${NAME}|${NUMBER}`));
});

it('lets him play as a guest when the advice runs out', async () => {
  const game = await hallThatAsks(3);
  // Nobody taps here: the notice runs out, which counts as closing it, and with an advising code
  // that means guest play.
  await game.until('健康游戏提示', 33_000);
  expect(game.sent(CmdCode.REALNAME_ENTER_GUEST)).toHaveLength(1);
});

it('takes a player who must verify from the room to the form, and logs him out when he closes it', async () => {
  const game = await startGame();
  await game.login();
  await game.enterEmptyRoom();
  // Code 2 demands the name. The notice runs out after a second, and since a room can't show the
  // form, the demand is carried to the hall, where it opens.
  await game.push(CmdCode.REALNAME_ALERT, buildProto.RealNameAlertResp, { code: 2, msg: '请认证', countdown: 1 });
  await game.until('提交认证');
  expect(game.scene).toBe(ConstantVals.HALLSCENENAME);
  // The form was opened as required, so closing it drops the connection and leads to the login
  // scene.
  await game.tap('realName/panel/close');
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
});

it('asks in the login scene itself when the server wants the name before it lets anybody in', async () => {
  const game = await startGame();
  await game.login();
  game.emptyScene(ConstantVals.LONGINSCENENAME);
  await game.push(CmdCode.REALNAME_ALERT, buildProto.RealNameAlertResp, { code: 2, msg: '请认证', countdown: 9 });
  await game.tap('前往认证');
  await game.until('提交认证');
  // Here the form opens on the spot, without the detour through the hall.
  expect(game.scene).toBe(ConstantVals.LONGINSCENENAME);
});

it('asks for the offer itself where none is known, and only closes when nobody demanded it', async () => {
  const game = await openForm();
  // No offer was stored, so these texts can only come from the answer to the view's own request.
  expect([game.texts('price'), game.texts('awards')]).toEqual([['1元'], ['5000', '8', '8']]);
  await game.tap('close');
  await game.quiet();
  expect([game.find('提交认证'), game.sent(CmdCode.REALNAME_ENTER_GUEST)]).toEqual([undefined, []]);
  expect(GameUtil.globalDataInfo._realNameAlertSpecialQuery).toBe(false);
});

it('ends the session of a verified player who may not play', async () => {
  const game = await openForm();
  // The name is accepted but play is refused: flag is true and canGame is 0. The notice that
  // follows has a countdown of 5 and needs no tap.
  await game.push(CmdCode.REALNAME_AUTH, buildProto.RealNameAuthResp, { flag: true, canGame: 0, msg: '未成年' });
  await game.until(() => game.scene === ConstantVals.LONGINSCENENAME);
});

it('sends the data with a new login in the login scene', async () => {
  const game = await startGame();
  await game.login();
  game.emptyScene(ConstantVals.LONGINSCENENAME);
  await game.open(Views.REALNAME);
  await submit(game, NAME, NUMBER);
  // The record is verified although no REALNAME_AUTH went out, so the data must have travelled
  // with the login.
  expect([game.player.record.realNameVerified, game.sent(CmdCode.REALNAME_AUTH)]).toEqual([true, []]);
});

it('shows the offer of the login scene, with a wing to try', async () => {
  const game = await startGame();
  game.emptyScene(ConstantVals.LONGINSCENENAME);
  // The empty first entry stands for the equipment and isn't listed. The second keeps its id -1
  // and shows 7; the third has no id, falls back to its icon and shows 2.
  const awardShow = [{}, { id: -1, count: 7 }, { icon: PropId.LOCK, count: 2 }];
  GameUtil.globalDataInfo._realNameAlertResp1 = buildProto.RealNameAlertResp.create({ showEq: 'CB32', awardShow });
  await game.open(Views.REALNAME);
  await game.until('体验限定翅膀');
  expect(game.texts('awards')).toEqual(['7', '2']);
});

it.each([
  ['realName', '', '', '姓名不能为空'],
  ['realName', NAME, '123', '身份证号码错误'],
  ['realNamePlain', NAME, '', '* 身份号码不能为空!'],
])('%s sends nothing for "%s" and "%s"', async (layout, name, number, complaint) => {
  // Only the path differs, so both layouts run through the same checks of RealNameForm.
  const game = await openForm({ ...Views.REALNAME, path: `fish/realName/${layout}` });
  await submit(game, name, number);
  await game.until(complaint);
  expect(game.sent(CmdCode.REALNAME_AUTH)).toEqual([]);
});

// The verdict is muted in both runs; one also cuts the line, the other leaves it open. Either way
// the player must still learn what he was awarded.
it.each(['with the line', 'on its way'])('tells the award also when the verdict was lost %s', async how => {
  const game = await hallThatAsks(0);
  await game.step(2000);
  await game.open(Views.REALNAME);
  await game.type('form/name', NAME);
  await game.type('idNumber', NUMBER);
  game.world.faults.add({ kind: 'mute', command: CmdCode.REALNAME_AUTH });
  await game.tap('提交认证');
  // Gives the request time to leave before the line is cut.
  await game.step(250);
  if (how === 'with the line') game.cut();
  await game.until('openAwardLayer', 12_000);
  await game.until(() => ['5000', '锁定', '定屏'].every(text => game.texts('openAwardLayer').includes(text)));
});
