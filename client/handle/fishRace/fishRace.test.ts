/*
 * Plays the fish race through the game's harness and checks what the player sees, what is sent and
 * what his wallet holds. Many tests begin with startBetting, then advance the game's time with
 * step, wait for signs with until, and read nodes by the ends of their paths. Lists from
 * game.heard keep filling after they are taken, so they are fetched ahead of the events they
 * count. Faults, latency and cues bring about the rare cases.
 */
import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RACE_LENGTH, RACE_ODDS, RaceStage } from '@game/common/data/fishRace';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, appState, Label, type Node, scenes } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { startSmallGame } from '@game/tests/harness/startSmallGame';
import { describe, expect, it } from 'vitest';
import { chipsOf } from './betting/MatchFishBetItemView';
import { RaceEvent } from './events';
import { MatchFishFishView, swimRateAt } from './track/MatchFishFishView';

/**
 * Serves as the limit for waits that may span a round and as a unit for long pauses: 1.5 of it is
 * 90 seconds.
 */
const ROUND_MS = 60_000;
/** Shown or not, by the end of its path. */
const node = (path: string): Node => [...scenes.canvas!.subtree()].find(node => node.path.endsWith(`/${path}`))!;
const textOf = (path: string) => node(path).component(Label).string;
const racers = () => scenes.canvas!.getComponentsInChildren(MatchFishFishView);
/**
 * The server numbers the fish from 1; the index used by blocks and racers starts at 0.
 */
const winnerIn = (game: Game) => game.received(CmdCode.SAI_YU_PUSH_PATH, buildProto.PushSaiYuResult).at(-1)!.ids[0] - 1;
const states = (game: Game) => game.received(CmdCode.SAI_YU_SITDOWN_REQ, buildProto.SaiYuSitDownResp);

async function startBetting(before?: (game: Game) => unknown): Promise<Game> {
  const game = await startSmallGame('fishRace', before);
  await game.until('请助威');
  // The last block starts to grow after 3 × 0.2 seconds and needs 0.5 more, so after 1.2 seconds
  // all four stand at full size.
  await game.step(1200);
  return game;
}

async function pause(game: Game, ms: number): Promise<void> {
  appState.hidden = true;
  await game.step(ms);
  appState.hidden = false;
  await game.step(1500);
}

async function touch(game: Game, ...targets: string[]): Promise<void> {
  for (const target of targets) await game.tap(target);
  await game.step(200);
}

// 120,000 is one chip of 100,000 and two of 10,000, listed by level.
it.each([
  [120_000, [1000, 10_000, 100_000], [2, 1, 1]],
  [57, [5, 50, 500], [1, 0]],
])('%i is laid in chips from the highest down', (amount, stakes, levels) =>
  expect(chipsOf(amount, stakes)).toEqual(levels),
);

it('a faster fish beats its tail faster', () => expect([0, 400, 800].map(swimRateAt)).toEqual([1, 2, 6]));

describe('the fish race', () => {
  it('has a dolphin that leaps in time with its speed, and never stops', async () => {
    const game = await startBetting();
    const [dolphin, model] = [racers()[3], node('fish3/RootNode').component(Animation)];
    dolphin.setSpeed(800);
    expect(model.speed).toBe(24);
    await game.step(1400);
    expect(model.isPlaying()).toBe(true);
  });

  it('takes bets, runs the server’s race with a frozen fish, pays, and begins again', async () => {
    const game = await startBetting();
    const { wallet } = game.player;
    const beans = wallet.score;
    // Stake level 1 holds through the switch of kind: it means 10,000 beans on each of the four
    // blocks, then 50 diamonds on block2. Hence the 40,000 beans missing below.
    await touch(game, 'stake1', 'block0', 'block1', 'block2', 'block3', 'diamonds', 'block2');
    expect([textOf('block2/well/own/ownBeans/value'), textOf('block2/well/own/ownDiamonds/value')]).toEqual([
      '10000',
      '50',
    ]);
    expect(textOf('beans/value')).toBe(`${beans - 40_000}`);

    await game.until('first', ROUND_MS);
    await game.step(2000);
    const last = racers().find(fish => fish.rank === 3)!;
    // Held from before the freeze. The comparison below works only if the skill puts a new array
    // into duan, since an array changed in place would be compared with itself.
    const plan = last.duan;
    // No skill is chosen yet, so this tap must send nothing; the list of requests below would show
    // it.
    await game.tap(last.node.worldPosition);
    await touch(game, 'flake');
    await game.tap(last.node.worldPosition);
    await game.until('bingdongNode');
    const uses = game.sent(CmdCode.SAI_YU_USE_SKILL, buildProto.SaiYuUseSkillReq);
    expect(uses).toEqual([{ skillType: 2, fish: last.fishId }]);
    expect(last.duan.filter((speed, entry) => speed === plan[entry] - 400)).toHaveLength(3);

    await game.until('viewfinder', ROUND_MS);
    const arrived = racers().filter(fish => fish.length > RACE_LENGTH);
    expect(arrived.map(fish => fish.fishId)).toEqual([winnerIn(game)]);
    // The race is decided, so a tap on the winner must not add a second skill request.
    await game.tap(racers()[winnerIn(game)].node.worldPosition);
    expect(game.sent(CmdCode.SAI_YU_USE_SKILL)).toHaveLength(1);

    const recorded = game.heard(RaceEvent.NOTIFY_UPDATEHISTORY);
    await game.until(`block${winnerIn(game)}/win`);
    await game.step(800);
    expect(node('payment').children.map(coin => coin.opacity)).toEqual([255, 255, 255, 255, 255]);
    expect(game.texts().join()).toContain(`恭喜获得幸运豆x${amountText(10_000 * RACE_ODDS)}`);
    expect(recorded).toEqual([[winnerIn(game)]]);
    // All four fish were backed, so whichever wins, one stake of 10,000 is paid out at the odds
    // and the four stakes stay spent.
    expect(wallet.score).toBe(beans - 40_000 + 10_000 * RACE_ODDS);
    await expectSettled(game);
    await game.until(() => game.find('请助威') && !game.find('own'), ROUND_MS);
    expect(racers().map(fish => fish.length)).toEqual([0, 0, 0, 0]);
  });

  it.each([
    ['looks away', (game: Game) => pause(game, 5000)],
    ['looks away for more than a race', (game: Game) => pause(game, 1.5 * ROUND_MS)],
    ['leaves', (game: Game) => game.goTo(ConstantVals.HALLSCENENAME)],
  ])('tells a player who %s before the payout is shown what he has won', async (_what, miss) => {
    const game = await startBetting();
    await touch(game, 'block0', 'block1', 'block2', 'block3');
    // The race is over for the server, but the payout isn't on show yet; the player goes missing
    // in between. With 1000 beans on each fish, the win is the same whoever comes first.
    await game.until(() => game.received(CmdCode.SAI_YU_PUSH_RACE_END).length > 0, 2 * ROUND_MS);
    await game.step(300);
    await miss(game);
    expect(await closeAwards(game)).toContain(`${1000 * RACE_ODDS}`);
    await expectSettled(game);
  });

  it('takes a bet while the blocks are still growing', async () => {
    const game = await startSmallGame('fishRace');
    await game.until('请助威');
    // Taps the block's parent, which takes the touches, while the block itself is still growing
    // from scale 0.
    await game.tap(node('block3').parent!.worldPosition);
    expect(game.sent(CmdCode.SAI_YU_BET_REQ)).toHaveLength(1);
  });

  it('takes no tap for a bet that was meant for the track', async () => {
    const game = await startBetting();
    await game.until(() => !game.find('请助威'), ROUND_MS);
    const place = node('block3').parent!.worldPosition;
    // Taps on the same spot go on right up to the opening, so the next one comes from a player
    // still tapping the track and must not become a bet.
    while (!game.find('请助威')) {
      await game.tap(place);
      await game.step(200);
    }
    await game.tap(place);
    expect(game.sent(CmdCode.SAI_YU_BET_REQ)).toHaveLength(0);
    await game.step(1200);
    await game.tap(place);
    expect(game.sent(CmdCode.SAI_YU_BET_REQ)).toHaveLength(1);
  });

  it('mails the win of a player who has gone on to the lucky bag', async () => {
    const game = await startInHall({ scenario: '102' });
    for (const button of ['小游戏', '赛鱼']) await game.tap(button);
    await game.until('请助威', ROUND_MS);
    await game.step(1200);
    await touch(game, 'block0', 'block1', 'block2', 'block3');
    await game.cue('begin a lucky-bag round');
    await game.until('立即参与');
    await game.step(1000);
    await game.tap('立即参与');
    await game.until(() => game.scene === ConstantVals.QMFDSCENE);
    const { record } = game.player;
    await game.until(() => record.mails.some(({ title }) => title.includes('赛鱼')), 2 * ROUND_MS);
  });

  it('shows a bet of the last moment, whose reply comes after the betting', async () => {
    const game = await startBetting();
    const closings = game.heard(RaceEvent.NOTIFY_STOPBET);
    await game.until(() => textOf('seconds') === '1', ROUND_MS);
    // With one second on the count, the bet goes out half a second later and its answer is held up
    // by 600 ms, so betting closes first. The bet must still reach its block.
    game.network.latencyMs = 600;
    await game.step(500);
    await game.tap('block3');
    expect(closings).toHaveLength(0);
    await game.quiet();
    expect([closings.length, textOf('block3/well/own/ownBeans/value')]).toEqual([1, '1000']);
  });

  it('introduces a jackpot race, keeps the player to one fish, and gives its verdict', async () => {
    const game = await startBetting();
    await game.cue('make the next race a jackpot race');
    await game.until('percent', ROUND_MS);
    const [{ awardPoolInfo: pool }] = game.received(CmdCode.SAI_YU_PUSH_BET_BEGIN, buildProto.SaiYuBetBegin);
    // num4 is the leading digit; joining as text and converting drops leading zeros, so 0, 1, 2, 5
    // reads as 125.
    const digits = () => Number([4, 3, 2, 1].map(place => textOf(`num${place}`)).join(''));
    expect([digits(), game.find('block0')]).toEqual([pool!.awardRate, undefined]);
    await game.until('tenThousands');
    expect(digits()).toBe(Math.floor(pool!.awardScore / 10_000));

    await game.until('block0');
    await game.step(1200);
    const beans = game.player.wallet.score;
    // Only the first tap may cost beans: once fish 1 is backed, the other three blocks are locked.
    await touch(game, 'block1', 'block2');
    expect(game.player.wallet.score).toBe(beans - 1000);
    expect([0, 1, 2, 3].map(fish => node(`block${fish}/lock`).active)).toEqual([true, false, true, true]);

    // Children 0 to 4 are the coins, so index 5 is the verdict. It depends on whether fish 1, the
    // one backed, has won.
    const verdict = await game.until(() => node('payment').children.at(5), ROUND_MS);
    expect(verdict.name).toBe(winnerIn(game) === 1 ? 'chenggong' : 'shibai');
    await game.step(1500);
    expect([verdict.scale, textOf('payout')]).toEqual([1, '0']);
    await expectSettled(game);
  });

  it.each([
    [4000, RaceStage.BET, '请助威'],
    [13_500, RaceStage.COUNTDOWN, '比赛即将开始'],
    [24_000, RaceStage.RUN, 'first'],
    [41_000, RaceStage.AWARD, '上局游戏正在结算，请稍等。'],
  ])('after a pause of %i ms it sits down in stage %i, with its bets', async (ms, stage, sign) => {
    const game = await startBetting();
    await touch(game, 'block0', 'block1', 'block2', 'block3');
    const [starts, joins] = [RaceEvent.NOTIFY_STARTMOVE, RaceEvent.NOTIFY_JUNMPTO_POS].map(event => game.heard(event));
    await pause(game, ms);
    expect(states(game).at(-1)!.currentStage).toBe(stage);
    await game.until(sign);
    expect(textOf('block3/well/own/ownBeans/value')).toBe('1000');
    if (stage !== RaceStage.AWARD) await game.until('trophy', ROUND_MS);
    // The race either starts from the line or is joined on its way, but not both; in the award
    // stage neither happens, as that race is past.
    expect(starts.length + joins.length).toBe(stage === RaceStage.AWARD ? 0 : 1);
    await expectSettled(game);
  });

  it('shows no bet that was refused, and is not put out of step by lost replies', async () => {
    const game = await startBetting(({ world, player }) => {
      player.wallet.take({ id: PropId.DIAMOND, count: 5000 });
      world.faults.add({ kind: 'swallow', command: CmdCode.LITTLE_GAME_SITDOWN, times: 1 });
    });
    game.world.faults.add({ kind: 'refuse', command: CmdCode.SAI_YU_BET_REQ, times: 1 });
    await touch(game, 'block0');
    await touch(game, '确定');
    await touch(game, 'diamonds', 'block1');
    await game.until('消耗道具不足，请购买!');
    await touch(game, 'beans', 'block2');
    // showBet learns the block from the waiting bet, not from the reply, so a refused bet left
    // waiting could put the third bet on the wrong block.
    expect([0, 1, 2].map(fish => node(`block${fish}/well/own`).active)).toEqual([false, false, true]);

    await game.until('first', ROUND_MS);
    await touch(game, 'hammer');
    await game.tap(racers()[0].node.worldPosition);
    await game.until('消耗道具不足，请购买!');
    game.world.faults.add({ kind: 'swallow', command: CmdCode.TIME_SYN, times: 1 });
    await game.until('请助威', ROUND_MS);
    await expectSettled(game);
  });

  it.each([
    [5000, '需要1000幸运豆，先把银行的存款取出来吧~'],
    [0, '幸运豆不足，用完后可在渔场领救济金，每天5次'],
  ])('tells a player who lacks the beans for a bet, with %i in the bank: %s', async (bank, advice) => {
    const game = await startBetting(({ player: { wallet, record } }) => {
      record.vip = 0;
      // Leaves 100 beans, too few for the stake of 1000. Taking out a bank balance of 5000 makes
      // the 5100 expected below.
      wallet.take(score(wallet.score - 100));
      record.bank = bank;
      GameUtil.queryLoginScore();
    });
    await touch(game, 'block0');
    await game.until(advice);
    if (!bank) return;
    await touch(game, '全部取出');
    await game.until(() => textOf('beans/value') === '5100');
    await touch(game, 'block0');
    expect(textOf('block0/well/own/ownBeans/value')).toBe('1000');
  });

  it('goes back to the hall when it is given no seat', async () => {
    const game = await startInHall({ scenario: 'fishRace' });
    game.world.faults.add({ kind: 'refuse', command: CmdCode.LITTLE_GAME_SITDOWN, times: 9 });
    await game.tap('小游戏');
    await game.tap('赛鱼');
    await game.until('确定');
    // Waits twice the slowest answer, so a request repeated behind the dialog would be seen by
    // now.
    await game.step(2 * SLOWEST_ANSWER_MS);
    expect(game.sent(CmdCode.LITTLE_GAME_SITDOWN)).toHaveLength(1);
    await game.tap('确定');
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
    await expectSettled(game);
  });

  it.each([
    ['the help', 'help', '赛鱼规则'],
    ['the history', 'history', '近期冠军'],
    ['the jackpot’s rules', 'jackpot', 'explanation'],
  ])('closes %s by the back key, and stays', async (_what, button, panel) => {
    const game = await startBetting();
    await game.tap(button);
    await game.step(500);
    expect(game.find(panel)).toBeDefined();
    // The key must close only the panel; with no panel open the same key leads to the hall, as the
    // next test shows.
    appState.emit('keydown', { key: 'Back' });
    await game.step(1000);
    expect([game.find(panel), game.scene]).toEqual([undefined, ConstantVals.MATCHFISHGAMESCENENAME]);
  });

  it.each([
    ['the back button', (game: Game) => game.tap('back')],
    ['the back key', () => appState.emit('keydown', { key: 'Back' })],
    ['a lost connection', (game: Game) => game.cut()],
  ])('%s leads to the hall, which doesn’t welcome the player anew', async (_way, leave) => {
    const game = await startBetting();
    await touch(game, 'block0');
    // Counted while in the race, so that comparing after the return proves that the hall sent no
    // further query.
    const welcomes = game.sent(CmdCode.QUERY_CLIENT_NEED).length;
    await leave(game);
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME && game.player.session);
    // The seat must be given up on each way out, a cut connection included.
    expect(game.world.parlours.find(201)!.players).toEqual([]);
    await game.step(3000);
    expect(game.sent(CmdCode.QUERY_CLIENT_NEED)).toHaveLength(welcomes);
    await expectSettled(game);
  });
});
