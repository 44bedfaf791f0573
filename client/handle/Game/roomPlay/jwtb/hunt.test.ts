/*
 * Plays treasure hunts through the client and checks what it shows, what was sent and what the
 * wallet gains. hunt() pins the shuffle, enters a hunt and hands each test the helpers to turn
 * cells and count hearts. The steps are in milliseconds and depend on how long the cover and the
 * ball take, so waits and tap order belong together.
 */
import { ROOM_KINDS } from '@game/common/data/rooms';
import { buildProto, CmdCode } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { appState } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';

const CLICK = CmdCode.JU_WU_TAN_BAO_CLICK;
/** Where they lie when the cells are not shuffled. */
const [GOLD, MERMAN, SKULLS] = [0, 5, [9, 10, 11]];

async function hunt() {
  const { game, place, setLuck } = await startRoom({ scenario: 'treasureHunt', kind: ROOM_KINDS[2] });
  // Pinned before the fish is tapped, so that the cells lie in the order that GOLD, MERMAN and
  // SKULLS rely on.
  vi.spyOn(game.world.dice, 'shuffled').mockImplementation(items => [...items]);
  await place(1, { x: 568, y: 300 });
  setLuck(true);
  await game.tap({ x: 568, y: 300 });
  await game.until('jwtbEntrance');
  await game.step(1500);
  await game.tap('hunt');
  await game.until('jwtbView');
  await game.step(500);
  // A row holds four cells: position 5 is child 1 of "layout2".
  const turn = async (pos: number, ms = 2000) => {
    await game.tap(game.get(`layout${Math.floor(pos / 4) + 1}`).children[pos % 4]);
    await game.step(ms);
  };
  const hearts = () => game.get('jwtbView/hp').children.filter(({ active }) => active).length;
  return { game, turn, hearts, before: game.player.wallet.score };
}

it('turns cells until no hit point is left, and ends once with two skulls in flight', async () => {
  const { game, turn, hearts, before } = await hunt();
  await turn(GOLD);
  // A second tap on an uncovered cell sends nothing, hence two requests for three taps.
  await turn(GOLD);
  await turn(MERMAN, 3000);
  expect([game.sent(CLICK).length, game.texts('jwtbView/score')]).toEqual([2, ['33000']]);
  // The ball starts after 1.65 s and flies for 0.8 s, so it lands at 2.45 s: three hearts are left
  // at 2.2 s, and two at 2.8 s.
  await turn(SKULLS[0], 2200);
  expect(hearts()).toBe(3);
  await game.step(600);
  expect(hearts()).toBe(2);
  // The third skull is tapped 1.8 s after this one, whose ball is then still under way.
  await turn(SKULLS[1], 1800);
  await turn(SKULLS[2], 7000);
  expect([game.find('jwtbView'), game.texts('jwtbResult')]).toEqual([undefined, ['33000', '收下']]);
  await game.tap('收下');
  await game.step(1000);
  expect([game.find('jwtbResult'), game.player.wallet.score - before]).toEqual([undefined, 33_000]);
  await expectSettled(game);
});

it('frees a cell whose reply is lost, pays it once, and still ends if that was the last skull', async () => {
  const { game, turn, before } = await hunt();
  const turnInVain = async (pos: number) => {
    // Only the answer is swallowed; 11 s later the cell can be tapped again.
    const silence = vi.spyOn(game.player.session!, 'send').mockReturnValue();
    await turn(pos, 100);
    silence.mockRestore();
    await game.step(11_000);
  };
  await turnInVain(GOLD);
  await turn(GOLD);
  await turn(SKULLS[0]);
  await turn(SKULLS[1], 3000);
  await turnInVain(SKULLS[2]);
  await turn(MERMAN, 7000);
  expect([game.texts('jwtbResult')[0], game.player.wallet.score - before]).toEqual(['8000', 8000]);
});

it('adds to the seat what was found before the back key closed it', async () => {
  const { game, turn } = await hunt();
  await turn(GOLD);
  appState.emit('keydown', { key: 'Back' });
  await game.tap('继续捕鱼');
  await expectSettled(game);
});

it('closes with a cut, and mails what was left to find', async () => {
  const { game, turn } = await hunt();
  const send = vi.spyOn(game.world.post, 'send');
  await turn(GOLD);
  await game.cut();
  await expectSettled(game);
  const [{ totalScore }] = game.received(CLICK, buildProto.JuWuTanBaoClickRes);
  expect([game.find('jwtbView'), totalScore]).toEqual([undefined, 8000]);
  // 8,000 of 90,000 was found, so 82,000 goes out by mail.
  expect(send.mock.calls).toMatchObject([[game.player, { awards: [{ count: 82_000 }] }]]);
  expect(game.find(ConstantVals.GAME_NOTIFY_ICON_MALL)).toBeDefined();
});
