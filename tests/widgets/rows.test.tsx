/*
 * Fills task rows, rank rows and rule views with records and checks what they show and which taps
 * they let through. Rows are given several records in a row, as happens in a list that reuses
 * them, so nothing of an earlier record may remain. The multiplier and the noble switch are static
 * fields that the rows read, and both are set back after each test.
 */
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { FeatureRuleView } from '@game/assets/widgets/parts/rules';
import { ClaimButton, NewTaskRow, TaskRow } from '@game/assets/widgets/parts/taskRows';
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager, REG_SCORE_AFX, REG_SCORE_PFX } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Label, ProgressBar, RichText } from '@game/engine';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { pictureOf, shownIn, stageFor } from './stageFor';

const TASK = {
  name: '捕鱼',
  doneCount: 15_000,
  needCount: 30_000,
  awards: [{ id: -1, count: 8 }],
  status: 1,
  roomId: 7,
};

afterEach(() => {
  vi.restoreAllMocks();
  // restoreAllMocks undoes spies but not plain assignments, so these two fields need resetting by
  // hand.
  PropmultManager.MultRate = 1;
  HonourNobleUtil.NobleEntranceState = false;
});

describe('the classic task row', () => {
  test('claims once for a double tap, leads to the room while unfinished, and rests when claimed', async () => {
    const { game, node } = await stageFor(<TaskRow />);
    const gotoRoom = vi.spyOn(GameUtil, 'gotoRoom').mockReturnValue(true);
    const [claim, goOn] = [vi.fn(), vi.fn()];
    const captions = [];
    // All four records go through the same row, and each is tapped twice. The first tap blocks the
    // second, and new data must open the button again, or the later statuses would get no call.
    // Status 2 leads to room 7 unless a callback is given instead, which then receives the row's
    // index 4.
    for (const [status, instead] of [[1], [2], [2, goOn], [3]] as const) {
      node.component(TaskItemC).setDataByProto({ ...TASK, status }, 4, claim, instead);
      await game.tap('taskBtn');
      await game.tap('taskBtn');
      captions.push(pictureOf(node, 'taskBtn/caption'));
    }
    expect([claim, gotoRoom, goOn].map(each => each.mock.calls)).toEqual([[[4]], [[7]], [[4]]]);
    expect(captions).toEqual(['widgets/claim', 'widgets/goto', 'widgets/goto', 'widgets/claimed']);
  });

  test('multiplies its counts beside a marked score, and shows nothing of the record before', async () => {
    const { node } = await stageFor(<TaskRow />);
    const row = node.component(TaskItemC);
    PropmultManager.MultRate = 10;
    // The multiplier applies only if the name has a score between the two markers: 15000 * 10
    // reads 15w. The next record has no markers and reads 1.5w, although MultRate is still 10.
    row.setDataByProto({ ...TASK, name: `赢取${REG_SCORE_AFX}30000${REG_SCORE_PFX}` }, 0);
    expect([row.p_progressLabel.string, shownIn(node.get('awards'))]).toEqual(['15w/30w', ['award0']]);
    row.setDataByProto({ ...TASK, awards: undefined }, 0);
    expect([row.p_progressLabel.string, shownIn(node.get('awards'))]).toEqual(['1.5w/3w', []]);
  });
});

test('the newer task row shows one face for each state, and never more than a full bar', async () => {
  const { node } = await stageFor(<NewTaskRow />);
  const row = node.component(newTaskItem);
  // flatMap joins the visible faces of the three states, so a state showing two faces, or none,
  // would change the length of the list.
  const faces = [1, 2, 3].flatMap(status => shownIn(row.initTaskItem({ ...TASK, doneCount: 45_000, status }).state));
  expect(faces).toEqual(['exchange', 'goto', 'already']);
  // The text gives the true count, 45000 of 30000, while the bar is held at 1 instead of 1.5.
  expect([row.progressData.string, node.get('progressBar', ProgressBar).progress]).toEqual(['4.5万/3万', 1]);
});

test('a claim button works only while there is something to collect', async () => {
  const { game, node } = await stageFor(<ClaimButton />);
  const clicked = vi.fn();
  node.on('click', clicked);
  for (const state of [0, 1, 2]) {
    node.component(TaskStateButton).setTaskState(state);
    await game.tap('claimBtn');
    // In state 2 the total stays at the one click from state 1, hence the minimum; the dot belongs
    // to state 1 alone.
    expect([clicked.mock.calls.length, node.get('dot').active]).toEqual([Math.min(state, 1), state === 1]);
  }
});

describe('a rank row', () => {
  // A top place gets its badge only in other players' rows, and hidesTop then drops the number
  // beside it. One's own row shows the number without a badge, and -1 stands for no place at all.
  test.each([
    [2, false, true, ['second'], []],
    [2, false, false, ['second'], ['2']],
    [4, false, true, [], ['4']],
    [2, true, true, [], ['2']],
    [-1, true, true, [], ['未上榜']],
  ])('place %i, own %s, hiding the top places %s', async (rank, isOwn, hidesTop, badges, place) => {
    const { game, node } = await stageFor(<RankRow />);
    node.component(newRankItem).initSpecIndex();
    node.component(newRankItem).initRankInfo({ rank, nickname: '鲨', score: 0, points: 120_000 }, isOwn, hidesTop);
    // The row takes points here, not the score of 0, and groups the digits by four: 120000 becomes
    // 12,0000.
    expect(game.texts(node)).toEqual([...place, '鲨', '12,0000']);
    expect([shownIn(node.get('badges')), node.get('badges').active]).toEqual([badges, true]);
  });

  test.each([
    [1, ['first'], ['1']],
    [-1, [], ['未上榜']],
  ])('place %i from loose values', async (rank, badges, place) => {
    const { game, node } = await stageFor(<RankRow />);
    // Loose values know no own row and no hiding, so first place shows badge and number together,
    // and the score text is used as it is.
    node.component(newRankItem).initRankItemInfo(rank, '鲨', '9分');
    expect([game.texts(node), shownIn(node.get('badges'))]).toEqual([[...place, '鲨', '9分'], badges]);
  });

  test('shows the noble badge only while that feature is on', async () => {
    const { game, node } = await stageFor(<RankRow />);
    for (const isOn of [true, false]) {
      HonourNobleUtil.NobleEntranceState = isOn;
      node.component(newRankItem).initRankInfo({ rank: 1, nobleLv: 3 });
      await game.step();
      expect(node.get('noble').active).toBe(isOn);
    }
    // The node is hidden by now, but it still holds the picture from the first round, whose number
    // comes from nobleLv 3.
    expect(pictureOf(node, 'noble')).toBe('fish/HonourNoble/image/icon3');
  });
});

describe('rule views', () => {
  test('show a text in the server’s colours, or chances in two columns', async () => {
    const { game } = await stageFor(<node />);
    await game.open(ViewConstantVals.RULE, { str: '<div fontcolor=#ff0000>红</div>' });
    // The div with its fontcolor has to be rewritten into the color tag that RichText understands,
    // closed by a short </c>.
    expect(game.get('text').component(RichText).string).toBe('<color=#ff0000>红</c>');
    await game.tap('close');
    expect(game.find('规则说明')).toBeFalsy();

    await game.open(ViewConstantVals.RULE1, { str: 'a;b;c', type: 1 });
    const columns = ['left', 'right'].map(name => game.get(name).getComponentsInChildren(Label));
    // The entries are dealt out in turn, left then right, so an odd one at the end lands on the
    // left.
    expect(columns.map(labels => labels.map(label => label.string))).toEqual([['a', 'c'], ['b']]);
    expect(game.texts()).toContain('概率公示');
  });

  test('a feature’s own takes its data as the text', async () => {
    const { game } = await stageFor(
      <FeatureRuleView>
        <PopDataLayer data="每天三次" />
      </FeatureRuleView>,
    );
    expect(game.texts()).toContain('每天三次');
  });
});
