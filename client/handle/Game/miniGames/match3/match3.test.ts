/*
 * Checks the match-3 model by itself, then the whole hero play in a simulated room. The model
 * tests replay the sample game and read both text formats. The play tests all begin with fight,
 * which catches the fish that opens the view, and then differ in how the play ends: undisturbed,
 * with lost replies, hidden for a while, or closed early. In each, the player must end up with the
 * win that the page data promised.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { findLines, playOut, textFormOf } from '@game/common/match3';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { describe, expect, it } from 'vitest';
import { XXLGame } from './XXLGame';
import { XXLMapScript } from './XXLMapScript';
import { sampleGame, XXLMapUtil } from './XXLMapUtil';

describe('the model', () => {
  it('replays the built-in game in eleven rounds', () => {
    const model = new XXLGame();
    XXLMapUtil.setMap(sampleGame(), false);
    model.productMap();
    // Two lines vanish at once: kind 0 in column 6 of rows 0 to 2, and kind 2 in columns 3 to 5 of
    // row 2.
    expect([...model.yan().keys()].sort()).toEqual(['0_6', '1_6', '2_3', '2_4', '2_5', '2_6']);
    let rounds = 0;
    while (model.yan().size > 0) model.down(model.yan(), rounds++);
    // down marks removed cells with -1, so none may be left once the moves have refilled the grid.
    expect([rounds, model.getMapDate().flat().includes(-1)]).toEqual([11, false]);
  });

  it('reads the text form back as the game that was played', () => {
    const { y: grid, xl } = sampleGame();
    // The kinds of the new cells, in the order of the moves. Fed back to playOut, they make it
    // repeat the same game.
    const dropping = xl.flat().filter(({ a }) => a);
    const text = textFormOf(
      grid,
      playOut(grid, () => dropping.shift()?.t ?? 0),
    );
    // The first record is an old cell of kind 1 falling from row 3 to row 2 in column 3. The third
    // is a new one of kind 2, which starts in row 5, just above the top row 4.
    expect(text.xl[0].split(';').slice(0, 3)).toEqual(['3,3,2,3|0,1', '4,3,3,3|0,0', '5,3,4,3|1,2']);
    expect(XXLMapUtil.setMap(text, true).xl).toEqual(xl);
  });

  // Reading stops at the first empty round, so "1,1" after ";;" is dropped, and a number without a
  // partner, like the 2 in "1,10,2", is ignored.
  it.each([
    ['', []],
    [';', []],
    ['1,10,2;', [['1_10']]],
    ['0,1,0,2;3,4;;1,1', [['0_1', '0_2'], ['3_4']]],
  ])('reads the removals %j', (text, rounds) => {
    const model = new XXLGame();
    model.moveUpdate(text.split(';'));
    expect(model.removeData.map(set => [...set.keys()])).toEqual(rounds);
  });
});

describe('the hero play', () => {
  const AWARD = CmdCode.LIN_CHONG_AWARD;

  async function fight() {
    const { game, place, setLuck } = await startRoom({ scenario: 'heroPlay' });
    await place(1, { x: 568, y: 300 });
    setLuck(true);
    await game.tap({ x: 568, y: 300 });
    await game.until('match3Main');
    const [{ itemList }] = game.received(CmdCode.LIN_CHONG_PAGE_DATA, buildProto.SnLinChongPageResp);
    // Adds up the same multiples that the view gathers round by round.
    const won = 10 * itemList.reduce((sum, { fishMulti }) => sum + fishMulti, 0);
    return { game, itemList, won, before: game.player.wallet.score };
  }

  it('rests for the treasure bowl, plays the other rounds and settles', async () => {
    const { game, itemList, won, before } = await fight();
    const rounds = game.heard(ConstantVals.SEASON_NOTIFYXXLONERoundEnd);
    const board = game.get(XXLMapScript);
    await game.until('jbp', 30_000);
    await game.step(8000);
    // The board rests after the round that leaves no blood. If that is index 4, five rounds have
    // been heard, and the eight seconds before the awards are closed add none.
    expect(rounds).toHaveLength(itemList.findIndex(({ gaoBlood }) => gaoBlood === 0) + 1);
    await closeAwards(game);
    await game.until(() => game.sent(AWARD).length === 2, 30_000);
    await game.step(2000);
    const shown = board.cells.map(row => row.map(({ cellEnum }) => cellEnum));
    // What is shown must match the model's grid, hold no further line, and consist of 5 * 12 = 60
    // nodes, so no removed cell lingers.
    expect([shown, findLines(shown).size, board.node.children.length]).toEqual([board.xXLGame.mapDate, 0, 60]);
    await game.until(String(won));
    await game.step(3000);
    expect([game.find('match3Main'), game.player.wallet.score - before]).toEqual([undefined, won]);
    await expectSettled(game);
  });

  it('comes to its end when both replies are lost', async () => {
    const { game, won, before } = await fight();
    // One loss for the boss's claim and one for the end's.
    game.world.faults.add({ kind: 'swallow', command: AWARD, times: 2 });
    await game.until(() => !game.find('match3Main'), 70_000);
    await game.step(60_000);
    expect(game.player.wallet.score - before).toBe(won);
    await expectSettled(game);
  });

  it('tells what the bowl held also to a player who has looked away for long', async () => {
    const { game, won, before } = await fight();
    appState.hidden = true;
    await game.step(70_000);
    appState.hidden = false;
    await game.until('jbp', 30_000);
    expect(await closeAwards(game)).toContain('锁定');
    await game.until(() => !game.find('match3Main'), 30_000);
    expect(game.player.wallet.score - before).toBe(won);
    await expectSettled(game);
  });

  it('settles also when it is closed after its last round', async () => {
    const { game, won } = await fight();
    await game.until('jbp', 30_000);
    await closeAwards(game);
    await game.until(() => game.received(AWARD).length === 2, 40_000);
    // The end reply is in, but the view still waits SETTLE_SECONDS before it settles, so the tap
    // falls into that pause.
    await game.tap('match3Main/close');
    await game.until(String(won));
    await expectSettled(game);
  });

  it('settles at once when it is closed', async () => {
    const { game, won, before } = await fight();
    await game.step(2000);
    await game.tap('match3Main/close');
    await game.until(String(won));
    // Only the end claim has gone out, as the boss was not yet beaten.
    expect([game.sent(AWARD).length, game.player.wallet.score - before]).toEqual([1, won]);
    expect(await closeAwards(game), 'the bowl').toContain('锁定');
    await game.step(60_000);
    await expectSettled(game);
  });
});
