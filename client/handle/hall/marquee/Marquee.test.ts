/*
 * Checks the hall's notices in a running game: the marquee's lines, the activity banners and the
 * confirmation of a payment. The tests set a configuration or feed in messages, let game time pass
 * and compare the texts on show.
 */
import { MESSAGE_TYPE } from '@game/client/util/CheckUtil';
import { type BroadcastMessage, buildProto, CmdCode, type Draft } from '@game/common/proto';
import type { Game } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { GameUtil } from '@game/client/util/GameUtil';
import { dealPublicSys } from './dealPublicSys';
import { startInHall } from '@game/tests/harness/startInHall';
import { SimplePaoMaDengBase } from './SimplePaoMaDengBase';
import { SystemMessageScript } from './SystemMessageScript';

/**
 * A line scrolls for 15 seconds and the marquee ticks every 2, so a line begun at 0 s is followed
 * by the next at 16 s.
 */
const SLOT_MS = 16_000;
const WELCOME = '欢迎来到游戏中心!';

const broadcast = (game: Game, message: Draft<BroadcastMessage>) =>
  game.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, message);
const banner = (game: Game, msg: string) =>
  game.push(CmdCode.SIMPLE_PAO_MA_DENG, buildProto.PaoMaDengResp, { type: 322, msg });

/**
 * The first line is read without a step, so the marquee must already be running; each further line
 * takes one slot.
 */
async function nextLines(game: Game, count: number): Promise<string[]> {
  const { msgLab } = game.get(SystemMessageScript);
  const lines = [msgLab.string];
  while (lines.length < count) {
    await game.step(SLOT_MS);
    lines.push(msgLab.string);
  }
  return lines;
}

it('lets the waiting texts through between the configured one, however short its interval', async () => {
  const config = { ROOMBROADCAST_MESSAGETIMEINTERVAL: 1000, ROOMBROADCAST_MESSAGESTRING: '广播' };
  const game = await startInHall({ config });
  // If the configured text won each turn in which it is due, the welcome would never appear; here
  // the two have to alternate.
  expect(await nextLines(game, 3)).toEqual(['广播', WELCOME, '广播']);
});

it('composes lines in order of arrival, drops the newest over the limit, and takes no markup from a name', async () => {
  const game = await startInHall({
    config: {
      ROOMBROADCAST_MESSAGETIMEINTERVAL: 0,
      ROOMBROADCASTMESSAGEMSGLISTLENLIMIT: 2,
      pao_ma_deng_config: { vipLoginConfig: { itemList: [{ vip: 9, msg: '{username}来了' }] } },
    },
  });
  // Without content this type is left to the rooms, so it takes up neither of the queue's two
  // places.
  await broadcast(game, { msgType: MESSAGE_TYPE.FISH_DEAD, msgParams: ['1'] });
  await broadcast(game, { msgType: MESSAGE_TYPE.VIP_LOGIN, msgParams: ['9'], nickname: '<size=99>大' });
  await broadcast(game, { msgType: MESSAGE_TYPE.VIP_LOGIN, msgParams: ['9'], msgContent: '现成的' });
  // The welcome has already left the queue for the bar, so the two lines above fill the limit of 2
  // and this one is dropped.
  await broadcast(game, { msgContent: '太多了' });
  const [first, second, third, fourth] = await nextLines(game, 4);
  expect([first, third]).toEqual([WELCOME, '现成的']);
  // The `<` of the name arrives escaped, so its size tag is shown as text instead of taking
  // effect.
  expect(second).toMatch(/^&lt;size=99.+大来了$/);
  // None of the messages brought this text: it fills the slot once the queue has run empty.
  expect(fourth).toContain('鱼越大');
});

it('shows banners one at a time, also across a clearing while one loads', async () => {
  const game = await startInHall();
  const shown = () => game.texts().filter(text => text.startsWith('横幅'));
  SimplePaoMaDengBase.pushMsg({ type: 322, msg: '横幅零' });
  // The first banner is still loading at this point. Its run finds the list replaced and destroys
  // the node on arrival, while a new run serves the next two.
  SimplePaoMaDengBase.clear();
  await banner(game, '横幅一');
  await banner(game, '横幅二');
  // A banner stands for 3 seconds and slides for 5. At 7 s the first is therefore still there, and
  // at 8.5 s the second has replaced it.
  await game.step(7000);
  expect(shown()).toEqual(['横幅一']);
  await game.step(1500);
  expect(shown()).toEqual(['横幅二']);
});

it('confirms a payment once, until the next begins', async () => {
  const game = await startInHall();
  const isShown = async (message: string) => {
    dealPublicSys(buildProto.SystemMessageResp.create({ source: 'pay_ok', type: 1, message }));
    await game.step(300);
    return game.texts().includes(message);
  };
  expect([await isShown('first'), await isShown('again')]).toEqual([true, false]);
  // `dealPublicSys` set this flag at the first confirmation, which is why the second was
  // swallowed.
  GameUtil.globalDataInfo.bGetTipsSmlPayOK = false;
  expect(await isShown('next')).toBe(true);
});
