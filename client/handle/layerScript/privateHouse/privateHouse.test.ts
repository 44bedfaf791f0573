/*
 * Plays private rooms from the player's side, by taps and typed text in a started game, and checks
 * the outcome in the shown texts, the wallet and the server's seats. `openCreation` leads from the
 * hall to the creation view, `rentForCards` pays from there, and `ownRoom` goes on until the
 * player sits in a room of his own. Other players are `ScriptedPeer`s on the same server, which
 * send raw commands and take the replies. Faults, slow loads and a hidden app are brought in where
 * a test is about timing.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { GameUtil } from '@game/client/util/GameUtil';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import type { Fault } from '@game/server/core/Faults';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { PrivateHouseView } from './PrivateHouseView';
import { PrivateHousePopInvitedView } from './PrivateHousePopInvitedView';

/**
 * Searches the joined texts, so words that are part of a longer text are found too.
 */
const says = (game: Game, words: string, ms?: number) => game.until(() => game.texts().join().includes(words), ms);

async function openCreation(): Promise<Game> {
  const game = await startInHall({ scenario: 'privateRooms' });
  await game.tap('私人房');
  await game.until('10分钟');
  await game.step(1000);
  return game;
}

async function rentForCards(game: Game, length: string): Promise<void> {
  for (const target of ['card', length, 'create']) await game.tap(target);
  await game.until('我的房间');
}

/**
 * Rents with the choices the view opens with and enters the room. The friend it hands back is
 * logged in but not seated, so he can knock or be invited.
 */
async function ownRoom() {
  const game = await openCreation();
  await game.tap('create');
  await game.until('进入房间');
  await game.tap('进入房间');
  await game.until('prompt', 15_000);
  await game.step(2000);
  const roomNumber = Number(GameUtil.globalDataInfo.privateHouseInformation?.roomNumber);
  return { game, roomNumber, friend: new ScriptedPeer(game.server).register('friend').logIn('friend') };
}

it('charges the chosen way once, returns the living room for nothing, and pays back what is left of it', async () => {
  const game = await openCreation();
  await game.tap('60分钟');
  // 8折 leaves 80 percent of the price: 12000 × 0.8 = 9600.
  expect(game.texts('beanCost')).toEqual(['幸运豆支付', '12000幸运豆', '9600幸运豆', '8折']);
  await game.tap('card');
  await game.tap('120分钟');
  // The player has fewer cards than two hours cost, so a tip comes up in place of a room.
  await game.tap('create');
  await game.until('房卡不足');
  await game.tap('privateHouseTipsCardNum/panel/close');

  await rentForCards(game, '30分钟');
  await expectSettled(game);
  // Takes the last cards away, so a second charge for the same room could not be paid and going
  // back has to be free.
  game.player.wallet.take({ id: PropId.HOUSE_CARD, count: game.player.wallet.count(PropId.HOUSE_CARD) });
  await game.tap('私人房');
  await game.until('回到我的房间');
  await game.step(1500);
  expect(game.find('beanCost') ?? game.find('cardCost')).toBeUndefined();
  await game.tap('create');
  await game.until('我的房间');
  expect([game.texts('time'), game.player.wallet.count(PropId.HOUSE_CARD)]).toEqual([['30分钟'], 0]);
  // One minute of game time takes the shown length from 30分钟 to 29分钟.
  await game.step(60_000, 1000);
  expect(game.texts('time')).toEqual(['29分钟']);
  await game.tap('解散房间');
  await game.tap('ok');
  await game.until(() => !game.find('我的房间'));
  // The room was paid by card, so the refund is a card too, and it comes by mail.
  expect(game.player.record.mails.at(-1)?.awards).toEqual([{ id: PropId.HOUSE_CARD, count: 1 }]);
});

it('leaves the player his choices when he wins a card meanwhile', async () => {
  const game = await openCreation();
  for (const target of ['60分钟', 'card']) await game.tap(target);
  game.player.wallet.give({ id: PropId.HOUSE_CARD, count: 1 });
  // Makes the open view ask for the rules again. The wait below is for that second reply, which is
  // the moment when the choices could be lost.
  noteGain();
  await game.until(() => game.received(CmdCode.PRIVATE_ROOM_GETROOMRULE).length === 2);
  const { price, cardToggle } = game.get(PrivateHouseView);
  // 12000幸运豆 belongs to the 60 minutes tapped above, so the length has outlasted the second reply
  // as well as the way to pay.
  expect([price.string, cardToggle.isChecked]).toEqual(['12000幸运豆', true]);
});

it('applies by number: one host refuses, the other lets the player in as a guest', async () => {
  const game = await openCreation();
  await game.tap('加入房间');
  await game.until('申请加入');
  await game.tap('申请加入');
  // Nothing has been typed yet, so no application may go out.
  expect(game.sent(CmdCode.JOIN_PRIVATE_ROOM)).toHaveLength(0);
  await game.type('box', '666666');
  await game.tap('申请加入');
  await says(game, '拒绝您申请进入', 8000);
  // The refusal leaves the application view usable: once the tip is closed, the next number goes
  // into the same box.
  await game.tap('确定');
  await game.type('box', '888888');
  await game.tap('申请加入');
  await game.until(() => game.find('idInfo') && game.texts('idInfo').includes('888888'), 20_000);
  // `ownRoom` waits for this node to know that the owner is seated; a guest must not get it.
  expect(game.find('prompt')).toBeFalsy();
});

it('seats an invited friend and nobody else, and answers no for an owner who is silent', async () => {
  const { game, roomNumber, friend } = await ownRoom();
  // Angle brackets tell the two kinds of text apart: the owner's question must escape them, while
  // the invitation view further down shows the name as it is.
  friend.player.record.nickname = '<b>鱼';
  friend.send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber });
  await says(game, '&lt;b&gt;鱼');
  // Nobody touches the question for 17 seconds, and the friend gets a no without the owner's
  // doing.
  await game.step(17_000);
  expect(friend.take(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp).isAgree).toBe(false);
  // The refusal leaves no admission behind: the server still demands the owner's consent.
  expect(() => game.world.rooms.admit(friend.player, roomNumber)).toThrow('需要房主同意');

  await game.tap('邀请好友');
  await game.until('发送邀请');
  await game.type('box', `${friend.player.id}`);
  // The nickname of the typed id shows once the input has ended, so the end is called by hand
  // here.
  game.get(PrivateHousePopInvitedView).inputEndEvent();
  await game.until('玩家昵称:<b>鱼');
  await game.tap('发送邀请');
  await game.until('已发送邀请');
  // One command carries both answers: without `flag` it declines, and with `flag: true` further
  // down it accepts.
  friend.send(CmdCode.REFUSE_INVITE, buildProto.PrivRefuseInviteReq, { roomNumber });
  await game.until('谢谢邀请，这次来不了');
  await game.step(1000);
  // A declined friend can be invited again from the same view.
  await game.tap('发送邀请');
  await game.step(500);
  friend.send(CmdCode.REFUSE_INVITE, buildProto.PrivRefuseInviteReq, { roomNumber, flag: true }).enterRoom(roomNumber);
  await game.until(() => !game.find('prompt'));
  // Accepting is enough to be let in; the owner isn't asked a second time.
  expect(friend.seat.opposite?.player).toBe(game.player);
});

it('lets an owner who looks away answer when he is back, and asks him once about a friend who has knocked twice', async () => {
  const { game, roomNumber, friend } = await ownRoom();
  const knock = () => friend.send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber });
  appState.hidden = true;
  // Each wait of 25 seconds is longer than the 17 that end in a refusal above, so it is the hidden
  // app that keeps the question open.
  for (const _ of [1, 2]) {
    knock();
    await game.step(25_000, 500);
  }
  appState.hidden = false;
  await game.until('有人敲门');
  // Twelve seconds after his return the owner can still answer.
  await game.step(12_000);
  await game.tap('同意');
  await game.step(1000);
  // Both knocks share one question, so a single answer leaves none behind.
  expect(game.find('有人敲门')).toBeUndefined();
  expect(friend.take(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp).isAgree).toBe(true);
  expect(friend.enterRoom(roomNumber).seat.opposite?.player).toBe(game.player);
});

it('asks for each of two who knock at once', async () => {
  const { game, roomNumber, friend } = await ownRoom();
  const other = new ScriptedPeer(game.server).register('other').logIn('other');
  for (const peer of [friend, other])
    peer.send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber });
  await says(game, other.player.record.nickname);
  await game.step(500);
  // The later question lies on top: the first tap refuses `other`, and the second agrees to
  // `friend` beneath.
  for (const button of ['拒绝', '同意']) {
    await game.tap(button);
    await game.step(500);
  }
  const agreedTo = (peer: ScriptedPeer) =>
    peer.take(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp).isAgree;
  expect([agreedTo(other), agreedTo(friend)]).toEqual([false, true]);
});

it('counts as the hall’s room with its cannons: no task leads its player away from there', async () => {
  const { game } = await ownRoom();
  // The private room already counts as the one this call leads to, so a tip comes up and the
  // player stays seated.
  GameUtil.gotoRoom(1);
  await says(game, '您当前已在任务房间内');
  expect([GameUtil.sitsIn('新手房'), GameUtil.sitsIn('百炮房')]).toEqual([true, false]);
});

it('makes way for a boss instance, and tells the room’s time again after it', async () => {
  const { game } = await ownRoom();
  const seat = game.world.rooms.seatOf(game.player);
  // The check is for the type; if there were no seat, no instance would be offered and the wait
  // below would run out.
  if (seat) offerBossInstance(seat);
  await game.until('6000/6000', 15_000);
  // While the instance runs, neither the owner's prompt nor the room's own display may be left.
  expect([game.find('prompt'), game.find('房间')]).toEqual([undefined, undefined]);
  await game.step(20_000);
  await game.tap('离开');
  await game.until('prompt');
  await game.step(1500);
  // Between 21 and 40 of the ten minutes' 600 seconds are gone, the 20 spent in the instance among
  // them: the room's clock doesn't stop for it.
  expect(game.texts().join()).toMatch(/房间,\d+,09:[23]\d/);
});

it('takes an invited player into the room', async () => {
  const game = await startInHall({ scenario: 'privateRooms' });
  await game.cue('invite me to a private room');
  await game.until('同意');
  await game.tap('同意');
  await game.until('888888', 15_000);
});

it('tells a guest who has too few beans to fire there, at the door and when he is invited', async () => {
  const game = await startInHall({ scenario: 'privateRooms' });
  // Leaves 999 in the wallet, one short of the 1000 that the room asks for.
  game.player.wallet.take({ id: PropId.SCORE, count: game.player.wallet.score - 999 });
  await game.open(ViewConstantVals.PRIVATEHOUSEAPPLYJOIN);
  await game.type('box', '888888');
  await game.tap('申请加入');
  await game.until('* 入场需要携带1000幸运豆');
  await game.cue('invite me to a private room');
  await game.tap(await game.until('同意'));
  await game.until('入场需要携带1000幸运豆');
  // Neither the application nor the accepted invitation has seated him.
  expect(game.world.rooms.seatOf(game.player)).toBeUndefined();
});

// Each row gives the words for the test's name, the reason the guest must read, and the act that
// ends the room.
it.each<[string, string, (game: Game, host: ScriptedPeer) => unknown]>([
  ['dissolves the room', '房主已解散房间', (_game, host) => host.send(CmdCode.DISSOLBE_PRIVATE_ROOM)],
  [
    'lets its time run out',
    '私人房时间已到',
    ({ world }, { player }) => world.scenarios.cue('shorten my private room', player, 5),
  ],
])('tells a guest why he is taken home when his host %s', async (_how, reason, end) => {
  const game = await startInHall({ scenario: 'privateRooms' });
  const host = new ScriptedPeer(game.server).register('host').logIn('host');
  const roomRuleItem = { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE, count: 1 };
  const { roomNumber } = host
    .send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem })
    .take(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp);
  await game.open(ViewConstantVals.PRIVATEHOUSEAPPLYJOIN);
  // As the host’s panel copies it.
  await game.type('box', `房间ID:${roomNumber}`);
  await game.tap('申请加入');
  await game.until('申请已发送');
  const inviteduid = game.player.id;
  // The host answers by the applicant's id, so it has to be that of the player under test.
  host.send(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, buildProto.PrivAgreeJoinReq, { flag: true, inviteduid });
  // Waits for the client's display and the server's seat together, so that the room ends with the
  // guest truly inside.
  await game.until(() => game.find('idInfo') && game.world.rooms.seatOf(game.player), 20_000);
  end(game, host);
  await game.until(reason, 40_000);
  expect(game.find('idInfo')).toBeUndefined();
});

it('takes an invitation away that was refused as the line broke', async () => {
  const game = await startInHall({ scenario: 'privateRooms' });
  await game.cue('invite me to a private room');
  await game.tap(await game.until('拒绝'));
  // The line is cut right after the tap, so the invitation has to close without counting on a
  // reply.
  game.cut();
  await game.until(() => !game.find('房间邀请'));
});

it('renews during the last count, and leaves when the time is over again', async () => {
  const { game } = await ownRoom();
  const before = game.player.wallet.score;
  await game.cue('shorten my private room', 5);
  await says(game, '房间时长还剩1分钟');
  await game.until('(3)', 20_000);
  // During the count `right` brings up the renewal with its price, and only the `left` that
  // follows pays.
  await game.tap('right');
  await says(game, '续费30分钟,消耗5400幸运豆');
  await game.tap('left');
  await says(game, '续费成功,房间剩余30分钟');
  // One more tap on the same spot after the success. The wallet check below allows a single 5400,
  // so this one must buy nothing.
  await game.tap('left');
  await game.step(15_000);
  // Some 15 seconds after the renewal, 30:00 has gone down to 29:4x.
  expect([game.texts('idInfo/time')[0].slice(0, 4), game.player.wallet.score]).toEqual(['29:4', before - 5400]);
  await expectSettled(game);

  // This time nobody renews, and the player ends up outside the room.
  await game.cue('shorten my private room', 2);
  await game.until('经典捕鱼', 25_000);
});

it('asks before it renews, also who taps twice while its picture loads', async () => {
  const { game } = await ownRoom();
  const before = game.player.wallet.score;
  // Loads now take 900 ms, so both taps below, 150 ms apart, come before the question's picture is
  // there.
  loadSlowly(900);
  await game.cue('shorten my private room', 90);
  await says(game, '房间时长还剩1分钟');
  await game.step(2000);
  // The position is read once, so the second tap hits the same place whatever has become of the
  // button by then.
  const { x, y } = game.find('left')!.worldPosition;
  for (let tap = 0; tap < 2; tap++) {
    await game.tap({ x: x + 70, y });
    await game.step(150);
  }
  await game.step(2000);
  // The double tap has paid nothing: the wallet is untouched and the question still waits for its
  // answer.
  expect([game.player.wallet.score, game.texts('renewal').join()]).toEqual([
    before,
    expect.stringContaining('续费30分钟,消耗5400幸运豆'),
  ]);
  await game.tap('left');
  // More than a minute was left when he paid, so 30 more make 31, not 30 as in the tests that
  // renew at the last moment.
  await says(game, '续费成功,房间剩余31分钟');
});

it('lets the owner stay who has paid for more time, also when the answer comes late or never', async () => {
  const { game } = await ownRoom();
  // Adds the fault between the two taps: `right` only opens the question, and `left` sends the
  // `RENEW` that the fault has to meet.
  const renewBefore = async (moment: string, fault: Omit<Fault, 'command'>) => {
    await game.until(moment, 20_000);
    await game.tap('right');
    game.world.faults.add({ ...fault, command: CmdCode.RENEW });
    await game.tap('left');
    await says(game, '续费成功,房间剩余30分钟', 15_000);
  };
  await game.cue('shorten my private room', 5);
  // He pays at (1) and the answer takes 3 seconds, so the count is over before it comes; he must
  // not be sent out meanwhile.
  await renewBefore('(1)', { kind: 'delay', ms: 3000 });
  await game.cue('shorten my private room', 5);
  // With no answer at all, the success still has to show within the 15 seconds of `says`.
  await renewBefore('(8)', { kind: 'mute' });
  // Long enough for a forgotten count to run out; he still sits there, with 29 minutes left.
  await game.step(12_000);
  expect(game.texts('idInfo/time')[0].slice(0, 2)).toBe('29');
});

it('shares the room with its values encoded, and offers a copy where no host can share', async () => {
  const { game, roomNumber } = await ownRoom();
  const share = vi.spyOn(MySdk.ins, 'getThirdshare').mockReturnValue();
  // Holds for the first click only. The second meets the real `canShare` and gets the view with
  // the texts to copy.
  vi.spyOn(MySdk.ins, 'canShare').mockReturnValueOnce(true);
  GameUtil.userInfo.szNickName = 'a&b';
  await game.tap('邀请好友');
  await game.until('发送邀请');
  const view = game.get(PrivateHousePopInvitedView);
  view.leftClick();
  // The fourth argument is the link. The `&` in the name is encoded, while the `~` stays, since
  // `encodeURIComponent` leaves it alone.
  expect(share.mock.calls[0][3]).toContain(`&type=4&roomid=${roomNumber}&name=a%26b&cannon=10~100&time=10`);

  view.leftClick();
  await game.until(() => !game.find('发送邀请'));
  expect(game.texts('privateHouseInvitedViewCopy')).toEqual(expect.arrayContaining([`${roomNumber}`, '10~100']));
});
