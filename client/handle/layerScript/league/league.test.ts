/*
 * Plays the league through its views, from the hub's icon to the merit stages, trials, thrones,
 * shop and supply, and checks what is shown, sent, held and paid. Most tests open the hub through
 * `inLeague`, whose helpers share one game: `press` taps and waits for quiet, `takeAwards` reads
 * and closes the award pop-up, `buy` joins the two around a payment. Where timing is the point, a
 * test taps through `game.tap` instead, so that it can act while a reply or an animation is still
 * under way. Cues, added faults and direct changes to the player set up what the views must then
 * show.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, events, Label, Skeleton } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { levelText } from './assistant/levelText';
import { leagueDrill } from './supply/leagueDrill';
import { views } from './views';

/**
 * The key under which the award pop-up is looked up, both to wait for it and to see that it is
 * gone.
 */
const AWARDS = ViewConstantVals.OPENAWARDLAYER;
/** The first week's challenges. */
const FIRST_WEEK = [5, 6, 7];

/** Opens the hub from its icon, and touches those nodes in turn. */
async function inLeague(...road: string[]) {
  // The numbers expected further down rest on this scenario's starting stock, such as 600 jade and
  // 12 balls.
  const game = await startInHall({ scenario: '427' });
  // Each target is looked up only after the one before has been tapped and the game is quiet, so a
  // road may name nodes that an earlier tap brings up.
  async function press(...targets: string[]): Promise<void> {
    for (const target of targets) {
      await game.tap(target);
      await game.step(600);
      await game.quiet();
    }
  }
  /** Closes the award pop-up, and gives what it said. */
  async function takeAwards(): Promise<string[]> {
    // The texts are read before the loop closes the pop-up, as they can't be read from it
    // afterwards.
    const popUp = await game.until(() => PopLayerManger.getPopView(AWARDS));
    await game.step(1500);
    const texts = game.texts(popUp);
    // One tap need not be enough, so this goes on until no award view is left. Without a 确定 button
    // it taps a fixed point near the edge instead.
    while (PopLayerManger.getPopView(AWARDS)) {
      await game.tap(game.find('确定') ?? { x: 568, y: 20 });
      await game.step(1500);
    }
    await game.quiet();
    return texts;
  }
  // Buying takes two presses, the pack's own button and then `pay`, and ends with its awards
  // taken, so the next press doesn't meet an open pop-up.
  async function buy(button: string): Promise<void> {
    await press(button, 'pay');
    await game.step(1100);
    await takeAwards();
  }
  await press('427/btn', ...road);
  const text = (path: string) => game.get(path).component(Label).string;
  const held = ({ id }: { id: number }) => game.player.wallet.count(id);
  return { game, press, takeAwards, buy, text, held };
}

// The awards are split at the semicolon and fill the `$` places in order: 0.07 is written as 7%,
// and 25000.9 in braces as 2.5万. A value without a place is left out, as the 0 in the second row.
// Braces may also hold a plain number, and a written-out `\n` becomes a line break.
it.each([
  ['提升$，上限{$}豆', '0.07;25000.9', '提升7%，上限2.5万豆'],
  ['提升$。', '0.3;0', '提升30%。'],
  ['第一行\\n可得{30000}', '0.1;1', '第一行\n可得3万'],
])('writes the level text %s', (desc, awards, shown) => {
  expect(levelText({ desc, awards })).toBe(shown);
});

it('hires and raises an assistant, and puts her on show in the hub', async () => {
  const { game, press, text, held } = await inLeague('assistant', 'right');
  expect(game.texts()).toEqual(expect.arrayContaining(['大师姐（1级）', '未雇佣', '0豆/2万']));
  // One hire and four upgrades lead from level 1 to level 5, the top, where the button changes its
  // label and can't be pressed.
  await press('hire', 'upgrade', 'upgrade', 'upgrade', 'upgrade');
  expect([text('roleName'), text('hireBar/label'), text('upgradeBar/label')]).toEqual([
    '大师姐（5级）',
    '7天',
    '已满级',
  ]);
  expect(game.get('upgrade').component(Button).interactable).toBe(false);
  // Of 30 writs 7 are left after the hire and the four upgrades.
  expect(held(props.WRIT)).toBe(30 - 3 - 20);

  // The button goes away for the assistant who is now on show, and is there again for her
  // neighbour, who is not.
  await press('debut');
  expect(game.find('debut')).toBeUndefined();
  await press('left');
  expect(game.find('debut')).toBeDefined();
  await press('close');
  expect(game.get('role').component(Skeleton).findBone('role1')).not.toBeNull();
  await expectSettled(game);
});

describe('the merit stages', () => {
  it('pay the own stage only, and promote its leaders overnight', async () => {
    const { game, press, takeAwards, text } = await inLeague();
    // The merit is earned before the view opens, so that the page's first reply already puts the
    // player in a stage.
    await game.cue('earn league merit', 9000);
    // The assistant's reward is still locked, so the press answers with the hint to hire her and
    // leaves the reward unclaimed.
    await press('merit', 'assistantReward/claim');
    expect(text('myRank')).toBe('1');
    expect(game.texts()).toContain('请前往雇佣【大师姐】解锁');
    // Stage 5 is not the player's own, so pressing its pay must send nothing, which the count of 0
    // sent requests proves.
    await press('stage5', 'pay/claim');
    // No stage lies above the fifth, so the tip speaks of demotion. Its first area is empty and
    // has no toggle, and the 10 is the last place of the next area.
    expect(text('settlement')).toBe('【金仙】战功榜每天结算，第10名后结算后降阶至【大乘】');
    expect(game.find('area0')).toBeUndefined();
    expect(game.sent(CmdCode.XXLS_ZHANJIE_AWARD)).toHaveLength(0);
    await press('area2');
    expect(game.texts('list')).toEqual(expect.arrayContaining(['11-20', '上榜所需']));

    // On the own stage the same press does pay, and the cell gets its `dui` mark.
    await press('stage1', 'pay/claim');
    await takeAwards();
    expect(game.find('dui')).toBeDefined();
    await press('close');
    // First place is among the leaders, so the night lifts the player from stage 1 to stage 2, and
    // the view opens on that one.
    await game.cue('end the day');
    await press('merit');
    expect(text('settlement')).toBe('【元婴】战功榜每天结算，第1-10名结算后晋阶至【化神】');
    await expectSettled(game);
  });

  it('keep a late reply for the stage that was asked for', async () => {
    const { game, press, text } = await inLeague('merit');
    // Just one reply is held back, so the answer for stage 5 arrives after the one for stage 1,
    // which was asked for later.
    game.world.faults.add({ kind: 'delay', command: CmdCode.XXLS_ZHANJIE_RANK_INFO, ms: 1000, times: 1 });
    // A `press` would wait for the delayed reply, and the two requests would no longer overlap.
    await game.tap('stage5');
    await press('stage1');
    await game.step(1500);
    // The late reply must not replace stage 1 on the screen. It is kept all the same: the next tap
    // on stage 5 shows its tip at once, with no wait in between.
    expect(game.find('area0')).toBeDefined();
    await game.tap('stage5');
    expect(text('settlement')).toContain('降阶');
  });

  it('follow a night: the own stage is in front, and no board shows yesterday’s players', async () => {
    const { game, press, text } = await inLeague();
    await game.cue('earn league merit', 9000);
    // Ending on stage 1, the own one, clears the choice made with stage 5, so the view is free to
    // follow the player to his new stage.
    await press('merit', 'stage5', 'stage1');
    const yesterday = game.texts('list');
    async function night(): Promise<void> {
      // The cue changes the day in the world, and the event tells the open view about it. The two
      // seconds leave time for the new page and rank to arrive.
      await game.cue('end the day');
      events.emit(ConstantVals.TODAYEND);
      await game.step(2000);
    }
    await night();
    expect(text('settlement')).toContain('【元婴】');
    // Stage 1 was stored before the night, so this shows that a fresh reply replaces the stored
    // board.
    await press('stage1');
    expect(game.texts('list')).not.toEqual(yesterday);
    const today = game.texts('list');
    // This time stage 1 is a chosen stage and not the own one, and its board must be renewed as
    // well.
    await night();
    expect(game.texts('list')).not.toEqual(today);
  });
});

it('claims one trial, then the rest with the stage that they open', async () => {
  const { game, press, takeAwards, text } = await inLeague();
  await game.cue('earn league merit');
  await press('trials', 'tab1', 'receive');
  expect(await takeAwards()).toEqual(expect.arrayContaining(['招贤令', '试炼积分']));
  // The claimed trial has moved to the end of the list, so its mark is looked for among the last
  // four texts.
  expect(game.texts('taskList').slice(-4)).toContain('已领取');
  // One press claims all the trials that remain, and with them the reward of the stage they open.
  // Nothing is left to claim then, so the button is disabled.
  await press('oneKey');
  await takeAwards();
  expect(text('bq/prog')).toBe('60');
  expect(game.find('dui')).toBeDefined();
  expect(game.get('oneKey').component(Button).interactable).toBe(false);
  await expectSettled(game);
});

it('shows thrones held and empty, and leads into a room that has its rank', async () => {
  const { game, press, text } = await inLeague();
  await game.cue('earn league merit', 900_000);
  await press('battle');
  expect(game.texts()).toEqual(
    expect.arrayContaining([`霸主:${game.player.record.nickname}`, '虚位以待', '所需战功:3400000']),
  );
  // Finds the challenge button of a throne by its row and its position in that row.
  const challenge = (row: string, index: number) => game.get(row).children[index].get('plate/challenge');
  const { wallet } = game.player;
  // Takes whatever lies above 500,000, so exactly that much is left, too little for the room in
  // the bottom row but enough for the first in the top row. The push lets the client know the new
  // score.
  wallet.take(score(wallet.score - 500_000));
  game.player.pushScore();
  await game.tap(challenge('bottom', 1));
  // The amount is part of a longer message, so the texts are joined and searched for the fixed
  // words.
  await game.until(() => game.texts().join().includes('此房间最低需要携带'));
  await press('确定');
  await game.tap(challenge('top', 0));
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  await game.until('entranceMatchBattleRank');
  await game.step(2000);
  await press('entranceMatchBattleRank');
  expect([text('myRank'), text('myPower')]).toEqual(['1', '900000kj0']);
  expect(game.find('titleAward')).toBeDefined();
});

it('opens the hub from its icon in a room', async () => {
  // Doesn't use `inLeague`, since the hub is to be opened from a room, by way of the activities
  // there, and not from the hall.
  const game = await startInHall({ scenario: '427' });
  await game.quiet();
  await game.enterRoom();
  await game.step(2000);
  await game.tap('活动');
  await game.step(1000);
  await game.tap('act_427/btn');
  await game.until(() => PopLayerManger.getPopView(views.ACTIVITY_427));
});

it('gives the free gift once and sells a pack, and the hub follows', async () => {
  const { game, press, takeAwards, buy, text } = await inLeague('shop', '免费领取');
  await takeAwards();
  // A claimed gift no longer offers its button text, so it can't be claimed twice.
  expect(game.find('免费领取')).toBeUndefined();
  await buy('680');
  // Two cells show 1/1: the free gift and the pack just bought.
  expect(game.texts().filter(it => it === '限购(1/1)')).toHaveLength(2);
  await press('close');
  // The gift and the pack bring 780 jade on top of 600, so the hub shows 1380 without being opened
  // again.
  expect(text('jade/value')).toBe(`${600 + 20 + 760}`);
  expect(game.find('shop/redDot')).toBeUndefined();
  await expectSettled(game);
});

describe('the supply', () => {
  it('turns a challenge into a level, and pays it on the tier that was bought', async () => {
    const { game, press, takeAwards, buy, text } = await inLeague('supply', 'tab1', 'hire', 'hire', 'close');
    expect(text('wgy/status')).toBe('已雇佣');
    await press('btnGetAll');
    await takeAwards();
    expect(game.find('ylq')).toBeDefined();

    // The third week is still locked, so its tab must be ignored and the second week stay in view.
    await press('upgrade', '第三周');
    expect(text('taskProgress/script')).toBe('第2周进度奖励');
    await press('第一周', 'task/klq');
    expect(await takeAwards()).toContain('助理加成:x1.1');
    // The claim refreshes the page, and the week that was chosen must outlast that.
    expect(text('taskProgress/script')).toBe('第1周进度奖励');

    await press('tab0', 'luxury/btn');
    expect([text('banner/level'), text('banner/count')]).toEqual(['2', '10/100']);
    // The better tier is bought before anything is claimed, so the level pays on it as well.
    await buy('left/buyBtnB');
    expect(text('luxury/btn/label')).toBe('已激活');
    // Read after the purchase, so that the difference holds just the level's pay: 2 * 8000 + 2000
    // = 18,000.
    const before = game.player.wallet.score;
    await press('foot/btn');
    await takeAwards();
    expect(game.player.wallet.score - before).toBe(2 * 8000 + 2000);
    expect(game.find('tab0/redDot')).toBeUndefined();
    await expectSettled(game);
  });

  it('stays on the tab that is chosen before its pages have loaded', async () => {
    const { game } = await inLeague();
    // With loading slowed down, the tap on the tab comes before the pages are there. The choice
    // has to be kept and applied once they are.
    loadSlowly(900);
    await game.tap('supply');
    await game.tap('tab4');
    await game.until('仙玉兑换，每日限量', 20_000);
    // Waits on after the page has appeared, to catch a late switch back to the first tab.
    await game.step(1000);
    expect(game.find('仙玉兑换，每日限量')).toBeDefined();
  });

  it('exchanges within its limits, also after a lost request, and sells a pack without one', async () => {
    const { game, press, takeAwards, buy, text } = await inLeague('supply', 'tab4', '700', '70');
    await takeAwards();
    // With 600 jade the 700 can't be paid, so of the two presses just the one for 70 reached the
    // server.
    expect(game.sent(CmdCode.XXLS_EXCHANGE, buildProto.LeagueExchangeReq)).toEqual([{ id: 2 }]);
    // The request is lost without a reply. After 12 seconds the view must accept the same press
    // again.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.XXLS_EXCHANGE, times: 1 });
    await game.tap('25');
    await game.step(12_000);
    await press('25');
    await takeAwards();
    // 600 - 70 - 25 = 505: the lost request has cost nothing.
    expect(text('di/count')).toBe(`${600 - 70 - 25}`);

    await press('tab5');
    await buy('pack2/buyBtnB');
    await buy('pack3/buyBtnB');
    expect([text('pack2/descript'), text('pack3/descript')]).toEqual(['每日限购（1/1）', '不限购']);
    // Pack 2 has reached its limit of one and is marked as sold out; pack 3 has no limit and stays
    // on sale after a purchase.
    expect([game.find('pack2/buyBtnB/ygm'), game.find('pack3/buyBtnB/ygm')].map(Boolean)).toEqual([true, false]);
    await expectSettled(game);
  });

  it('shows every pack of supplies as sold out to a player who has the top level', async () => {
    const { game, press } = await inLeague();
    // Given before the supply opens, so the packs are drawn for a player already at the top. Even
    // the pack without a limit must then be closed.
    game.player.wallet.give({ id: props.SUPPLY_EXP.id, count: 2000 });
    await press('supply', 'tab5');
    const packs = [0, 1, 2, 3].map(index => game.find(`pack${index}/buyBtnB/ygm`));
    expect(packs.map(Boolean)).toEqual([true, true, true, true]);
  });

  it('runs the ring and the shares to what the server drew, once for two presses', async () => {
    const { game, press, takeAwards, text } = await inLeague('supply', 'tab3');
    await game.cue('hit the pool with the next kick');
    // The second kick is tapped 700 ms into the first, while that is still running, and must not
    // lead to a draw of its own.
    await game.tap('times10');
    await game.step(700);
    await game.tap('times1');
    await game.until(() => PopLayerManger.getPopView(AWARDS));
    const draws = game.received(CmdCode.XXLS_DUO_BAO_DO_DRAW, buildProto.LeagueDuoBaoResp);
    const [{ idx, count }] = draws[0].prizeList;
    expect(draws).toHaveLength(1);
    // The ring and the share marker are moved by changing their parent, so the parents tell where
    // they stopped. Both are compared with the draw that was received.
    expect(game.get('fg').parent?.name).toBe(`prize${idx}`);
    expect(game.get('yellow').parent).toBe(game.get('rate').children[count]);
    await takeAwards();
    // Ten of the 12 balls are used, and the 2 left are too few for another ten.
    expect(text('times10/count')).toBe('2/10');
    await press('times10');
    expect(game.texts().join()).toContain('灵蹴球数量不足');
    await press('确定');
    await expectSettled(game);
  });

  it('pays this week’s progress before any week is chosen', async () => {
    const { game, press, takeAwards, held } = await inLeague();
    // Raises the three measures far enough to complete challenges and the week's progress, without
    // playing them.
    for (const measure of ['catches', 'shots', 'league.merit'] as const)
      game.world.tally.add(game.player, measure, 12_000);
    await press('supply', 'tab2');
    // These claims go past the view, so the page has to be asked for again before the tabs can
    // show the new state.
    for (const targetId of FIRST_WEEK)
      WebSocketUtil.sendLoginMsg(
        CmdCode.XXLS_CHALLENGE_RCV_AWARD,
        buildProto.LeagueChallengeRcvAwardReq.encode({ targetId }),
      );
    ask(CmdCode.XXLS_CHALLENGE_PAGE);
    await game.quiet();
    // The first week keeps its red dot although these three are claimed, as its progress can still
    // be. The third and fourth have none.
    expect(game.get(leagueDrill).weekTabs.children.map(tab => tab.get('redPoint').active)).toEqual([
      true,
      true,
      false,
      false,
    ]);
    await press('taskProgress/get');
    await takeAwards();
    // The progress pays 3 balls on top of 12. No tab was pressed, so the view sent the claim with
    // week 0.
    expect(held(props.BALL)).toBe(12 + 3);
    expect(game.find('taskProgress/ylq')).toBeDefined();
  });

  it('lets a ball be kicked that another page has just paid', async () => {
    const { game, press, takeAwards, text } = await inLeague('supply', 'tab3', 'tab4', 'tab3');
    // Coming back to a tab doesn't ask for its page again.
    expect(game.sent(CmdCode.XXLS_DUO_BAO_PAGE)).toHaveLength(1);
    await press('tab4', '130');
    await takeAwards();
    await press('tab3');
    // The exchange has paid one ball, 12 + 1 = 13, and the kick page must show it although it
    // isn't loaded anew.
    expect(text('times1/count')).toBe('13/1');
  });

  it('refuses a claim and leaves the player free when the league ends under the open view', async () => {
    const { game, press } = await inLeague('supply', 'tab2');
    // Ends the league while the supply is open, so the view still offers a claim that the server
    // will refuse.
    await game.cue('end the event');
    await game.step(3000);
    await press('task/klq');
    await game.until('活动已结束');
    await press('确定');
    expect(game.find('活动已结束')).toBeUndefined();
    await expectSettled(game);
  });

  it.each(['refuse', 'drop'] as const)('takes the next kick after a %s', async kind => {
    const { game, press, takeAwards, held } = await inLeague('supply', 'tab3');
    game.world.faults.add({ kind, command: CmdCode.XXLS_DUO_BAO_DO_DRAW, times: 1, message: '请稍后再试' });
    await game.tap('times1');
    await game.step(5000);
    // A failure doesn't have to bring up a dialog, so one is closed just if it is there.
    if (game.find('确定')) await press('确定');
    await press('times1');
    await takeAwards();
    // 12 - 1 = 11: the failed kick has used no ball, and the second one has.
    expect(held(props.BALL)).toBe(11);
    await expectSettled(game);
  });

  it.each(['tab0', 'leagueOfImmortal/panel/close'])('still pays a kick that %s cuts short', async target => {
    const { game, takeAwards, held } = await inLeague('supply', 'tab3');
    await game.tap('times1');
    // 400 ms is early enough to leave in the middle of the kick, by another tab or by closing the
    // supply. The awards must still be shown and one ball be gone.
    await game.step(400);
    await game.tap(target);
    await takeAwards();
    expect(held(props.BALL)).toBe(11);
    await expectSettled(game);
  });
});
