/*
 * Plays the dragon boat events 422 and 441 through a started game and checks what the player sees,
 * holds and sends. Each test enters one tab through the same helper, then presses buttons or
 * pushes a page as the server would, and waits for the texts or views that follow. Counts of sent
 * commands show that a refused or repeated press stays on the client. Wallet balances are compared
 * as differences, so the starting score of the player doesn't matter.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props as festival } from '@game/common/props/activity422';
import { props as match } from '@game/common/props/activity441';
import { buildProto, CmdCode, type Draft, type MatchTeam } from '@game/common/proto';
import { Label, PageView, ProgressBar } from '@game/engine';
import { drag } from '@game/engine/testing';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { describe, expect, it } from 'vitest';
import { Activity422SubViewConfig } from '../422/Activity422Data';
import { Activit441Yyzb } from '../441/Activit441Yyzb';
import { Activity441Config, Activity441SubViewConfig } from '../441/Activity441Data';
import { Activity441Htsh } from '../441/Activity441Htsh';
import { StageTaskRow } from '../kit/rows/StageTaskRow';

const AWARDS = ViewConstantVals.OPENAWARDLAYER;
/**
 * The order of the ids decides which is which: the drumstick belongs to 422 and the horn to 441.
 * The count of 50 is the base of the later sums, such as 48 drumsticks after two are used.
 */
const [drumsticks, horns] = [festival.DRUMSTICK.id, match.HORN.id].map(id => ({ id, count: 50 }));

/**
 * Event 422 is entered by its join button, 441 by opening its view directly; from there both have
 * tabs named by index. A test that needs a player without props must pass an empty list, since
 * leaving it out gives 50 of each.
 */
async function onTab(type: 422 | 441, tab: number, held = [drumsticks, horns], cues?: Record<string, number>) {
  const event = await startEvent(type, held, cues);
  if (type === 422) await event.game.tap('立即参与');
  else await event.game.open(ViewConstantVals.ACTIVITY_441);
  await event.press(`tab${tab}`);
  // Waits for the awards to open before closing them, because they come only after a reply. The
  // step afterwards gives the closing time to finish before the next press.
  const dismiss = async () => {
    await event.game.until(() => event.isOpen(AWARDS));
    PopLayerManger.closeView(AWARDS);
    await event.game.step(600);
  };
  return { ...event, dismiss };
}

/**
 * The needs rise by 100 with the position: states 3, 1, 2 give milestones at 100, 200 and 300,
 * each with one lock as its award.
 */
const stagesOf = (...states: number[]) =>
  states.map((state, index) => ({ need: 100 * (index + 1), state, awards: [{ id: PropId.LOCK, count: 1 }] }));

it('holds the login’s other adverts back while the event that one of them opened is on the screen', async () => {
  const { game } = await onTab(422, 1);
  const waiting = () => GameUtil.globalDataInfo.popViewAdList.length;
  expect(waiting()).toBeGreaterThan(0);
  await game.tap('hub/close');
  await game.until(() => waiting() === 0);
});

describe('the milestones', () => {
  // The filled length counts the gaps between milestones. A meter of 230 has passed two and gone
  // 0.3 of the way to the third, so 2.3 gaps of 63.2 are filled, about 145.4. In 441 a meter of
  // 250 fills 2.5 gaps of 57, which is 142.5. From the last milestone on the whole bar of 315 is
  // filled, more than five gaps would give (285), and a meter of 900 adds nothing.
  it.each([
    [422, 'between two', 230, [3, 1, 2, 2, 2], -357 + 63.2, (2 + 0.3) * 63.2],
    [441, 'between two', 250, [3, 1, 2, 2, 2], -300, 2.5 * 57],
    [441, 'at the last', 500, [3, 3, 3, 3, 2], -300, 315],
    [441, 'past the last', 900, [3, 3, 3, 3, 1], -300, 315],
  ] as const)('of %i lie along the bar: %s', async (type, _where, meter, states, firstX, filled) => {
    const { game } = await onTab(type, 1);
    const command = type === 422 ? CmdCode.DW23_TRAIN_PAGE : CmdCode.DWZB_TRAIN_PAGE;
    await game.push(command, buildProto.TrainPage, { meter, awardInfo: stagesOf(...states) });
    const bar = game.get('trainingPage').get('milestones/progressBar', ProgressBar);
    expect(game.get('trainingPage').get('milestones/stage0').x).toBeCloseTo(firstX);
    // Progress is a share of the bar, so it is multiplied by the width to compare it with a
    // length.
    expect(bar.progress * bar.node.width).toBeCloseTo(filled);
  });
});

it('gives a dumpling for a task, a prize for the dumpling, and the awards on the way only with the pack', async () => {
  const { game, press, dismiss } = await onTab(422, 0, [], { 'add to the dumplings of activity422': 5 });
  const counts = () => game.texts('head')[0];
  await press('可领取');
  await dismiss();
  await game.until(() => counts() === '剩余次数:7,已吃次数:0');
  // Seven dumplings are left after the claim. Each round moves one from left to eaten, so the loop
  // ends with 2 left and 5 eaten.
  for (let eaten = 1; eaten <= 5; eaten++) {
    await press('吃粽子');
    await dismiss();
    await game.until(() => counts() === `剩余次数:${7 - eaten},已吃次数:${eaten}`);
  }
  // Without the pack, the milestone answers with a hint only, and no claim goes to the server.
  await press('stage0');
  await game.until('购买礼包后即可领取');
  expect(game.sent(CmdCode.DW23_ZONG_AWARD)).toHaveLength(0);
  expect(game.find('购买礼盒，领取累计奖励')).toBeDefined();
  await press('buyBtn');
  await press('pay');
  await dismiss();
  await game.until('已购买');
  // Read after the purchase, so that what the pack itself pays is not counted in the 20,000 of the
  // milestone.
  const before = game.player.wallet.score;
  await press('stage0');
  expect(game.player.wallet.score - before).toBe(20_000);
  await expectSettled(game);
});

it('shows what is left when the reply to a hunt is lost', async () => {
  const { game } = await onTab(441, 0, [], { 'add to the treasures of activity441': 3 });
  // The head is passed as a function so that its text is read afresh at each look, not once before
  // the reply is lost.
  await expectCatchUp(game, '寻宝', CmdCode.DWZB_ZONG_LOTTERY, () => game.texts('head')[0]);
  await expectSettled(game);
});

describe('the boats', () => {
  it('take a player aboard, once and for one team', async () => {
    const { game, press } = await onTab(422, 2);
    // Looked up again at each call, so a check sees the seats as they are at that moment.
    const seats = (boat: number) => game.get(`boat${boat}`).get('body/headNode').children;
    await press(seats(1)[5]);
    await press('确定');
    await game.until(() => seats(1).some(seat => seat.get('me').active));
    expect(game.get('boat0').get('body/anniu').active).toBe(false);
    await press(seats(1)[5]);
    await game.until('您已在座位上');
    await press(seats(0)[5]);
    await game.until('您已加入红队');
    // Three presses on seats, one request: the second finds the player seated already, and the
    // third is refused because he belongs to the other team.
    expect(game.sent(CmdCode.DW23_MATCH_JOIN)).toHaveLength(1);
    await expectSettled(game);
  });

  it('rise in popularity with a cheer, which binds the player to his team', async () => {
    const { game, press, count, dismiss } = await onTab(422, 2);
    // Takes what follows the first colon. If the text had no colon this would be NaN, which equals
    // nothing, and the wait for the rise below would not end well.
    const popularity = () => Number(game.get('title2').get('lb', Label).string.split(':')[1]);
    const before = popularity();
    const chooseBoat = async () => {
      await press(game.get('boat2').get('body/anniu/zwBtn'));
      await press('确定');
    };
    await chooseBoat();
    // The panel starts with no amount chosen, so this cheer is refused. After the message is
    // confirmed, the boat has to be chosen again.
    await press(game.get('popZw').get('panel/body/cheer'));
    expect(game.texts()).toContain('请先选择助威数量');
    await press('确定');
    await chooseBoat();
    await press('plus');
    await press('plus');
    await press(game.get('popZw').get('panel/body/cheer'));
    // Two presses on plus make a cheer of 2 drumsticks: popularity rises by 20, 10 for each, and
    // 48 of 50 are left.
    await game.until(() => popularity() === before + 20);
    expect(count(drumsticks)).toBe(48);
    await dismiss();
    await press('排行');
    // Teams count from 1, so boat2 is team 3. The other query carries team 0, and the ranks shown
    // for tab0 have no own row.
    expect(game.sent(CmdCode.DW23_MATCH_RANK, buildProto.MatchRankReq)).toMatchObject([{ team: 3 }, { team: 0 }]);
    expect(game.texts('own')).toContain('20');
    await press(game.get('popRank').get('panel/body/tagList/tab0'));
    expect(game.find('own')).toBeUndefined();
    await expectSettled(game);
  });

  it('tell the awards of a cheer once, and lead the ranks to the own boat', async () => {
    const { game, press, isOpen, dismiss } = await onTab(441, 4);
    await press(game.get('boat1').get('body/anniu/zwBtn'));
    expect(game.texts('popLogin')).toContain('红玛瑙号');
    await press('popLogin/panel/body/ok');
    expect(Activity441Config.MY_TEAM).toBe(2);
    await press('全部');
    const before = game.player.wallet.score;
    await press('popZw/panel/body/cheer');
    await dismiss();
    // Leaves time for a second award view to appear after the first was closed; none may.
    await game.step(2000);
    expect(isOpen(AWARDS)).toBe(false);
    // All 50 horns are used at once, and each pays 600, which makes 30,000. The own rank then
    // shows 500, 10 for each horn.
    expect(game.player.wallet.score - before).toBe(50 * 600);
    await press('tab6');
    expect(game.texts('myRank')).toContain('500');
    await press('team0');
    expect(game.find('myRank')).toBeUndefined();
    await expectSettled(game);
  });

  it('offer packs to a player without props, and the shop for tickets that are short', async () => {
    const { game, press, isOpen } = await onTab(441, 4, []);
    await press(game.get('boat0').get('body/anniu/zwBtn'));
    await press('popLogin/panel/body/ok');
    await game.until('助威螺号数量不足');
    await press('确定');
    await game.until(() => isOpen(Activity441SubViewConfig.ACT441_ZWGIFT));
    await press('pack0/buyBtnB');
    await press('pay');
    await game.until('限购:1/5');
    expect(game.player.wallet.count(match.HORN.id)).toBeGreaterThanOrEqual(5);
  });

  it('ask again when a seat has run out, and hide its time', async () => {
    const { game } = await onTab(422, 2);
    const team = (...seconds: number[]): Draft<MatchTeam> => ({
      members: seconds.map(leftSeconds => ({ avatar: '3', leftSeconds })),
      prize: 1,
    });
    // The query that follows a seat's end gets no answer, so the pushed page stays and the
    // client's own countdown can be watched.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.DW23_MATCH_PAGE });
    await game.push(CmdCode.DW23_MATCH_PAGE, buildProto.MatchPage, { green: team(90, 2), red: team(), blue: team() });
    const asked = game.sent(CmdCode.DW23_MATCH_PAGE).length;
    // After 2.5 seconds the seat of 2 seconds stands at zero but is still shown. One second later
    // the page has been asked for once more, and the only time left is that of the 90 second seat,
    // at about 86 seconds.
    await game.step(2500);
    expect(game.texts('boat0')).toContain('00:00:00');
    await game.step(1000);
    expect(game.sent(CmdCode.DW23_MATCH_PAGE)).toHaveLength(asked + 1);
    expect(game.texts('boat0').filter(text => text.includes(':'))).toEqual([expect.stringMatching(/^00:01:2/)]);
  });
});

it('raises the party, sells both passes and pays all three lines at once', async () => {
  const { game, press, isOpen, dismiss } = await onTab(422, 3, [{ id: festival.SACHET.id, count: 8 }]);
  await press('升级');
  await game.until(() => isOpen(Activity422SubViewConfig.ACT422_LEVELUP));
  await game.until(() => !isOpen(Activity422SubViewConfig.ACT422_LEVELUP));
  expect(game.texts('head')).toContain('2');
  // The rise to level 2 costs 5 of the 8 sachets.
  expect(game.player.wallet.count(festival.SACHET.id)).toBe(3);
  await press('解锁礼包');
  for (const pack of ['pack0', 'pack1']) {
    await press(`${pack}/buyBtn`);
    await press('pay');
    await dismiss();
    await game.until(() => game.texts(pack).includes('已购买'));
  }
  await press('popBuyGift/panel/close');
  // Read after both packs are paid for, so the 90,000 comes from the claim alone.
  const before = game.player.wallet.score;
  await press('一键领取');
  await dismiss();
  expect(game.player.wallet.score - before).toBe(2 * (15_000 + 30_000));
  // With nothing left to claim, the button shows a message and sends no second command.
  await press('一键领取');
  await game.until('暂无可领取奖励!');
  expect(game.sent(CmdCode.DW23_PARTY_AWARD)).toHaveLength(1);
  await expectSettled(game);
});

it('leads from the task of cheering to the boats', async () => {
  const { game, press } = await onTab(441, 2);
  await press(game.get(Activity441Htsh).p_tagLig.getTagNodes()[1]);
  // The text is only a label inside the row, so the search climbs to the row and presses its
  // button.
  await press(game.find('消耗5只助威螺号')!.getComponentInParents(StageTaskRow)!.button.node);
  expect(game.get(Activit441Yyzb).node.activeInHierarchy).toBe(true);
});

it('drives the food cart round its stops, by the buttons alone', async () => {
  const { game, press } = await onTab(422, 4);
  const stop = () => game.get('stops').component(PageView).currentPage;
  // Dragging must not turn the page, so the list starts with 0. The buttons wrap round the three
  // stops: back from 0 leads to 2, and on from 2 leads to 0.
  await drag(game.get('stops'), { x: -500, y: 0 });
  const stops = [stop()];
  for (const button of ['上一站', '上一站', '下一站', '下一站']) {
    await press(button);
    stops.push(stop());
  }
  expect(stops).toEqual([0, 2, 1, 2, 0]);
});
