/*
 * Renders the real row widget with varying parts, fills it through the public methods of
 * `RankListItem`, and compares the visible texts and loaded pictures.
 */
import { RankListRow, type RankListRowProps } from '@game/assets/widgets/parts/rankListRow';
import { PropId, score } from '@game/common/data/props';
import { pictureOf, stageFor } from '@game/tests/widgets/stageFor';
import { expect, it } from 'vitest';
import { RankListItem } from './RankListItem';

const AWARDS = [score(50_000), { id: PropId.LOCK, count: 3 }, { id: PropId.FREEZE, count: 9 }];
const record = (rank: number, awards = AWARDS) => ({ nickname: '鱼', points: 123_456, rank, awards, nobleLv: 0 });

async function rowWith(parts: RankListRowProps) {
  const { game, node } = await stageFor(<RankListRow {...parts} />);
  return { game, node, row: node.component(RankListItem) };
}

// Each case holds a title, the row's parts, the call that fills it and the texts expected in
// order. Amounts are cut, not rounded: 123,456 reads 12.34万. The third award never shows, as the
// row has no cell for it. A score under 10,000 keeps its text, even the space in '99 '.
it.each<[string, RankListRowProps, (row: RankListItem) => void, string[]]>([
  ['a medal in place of a number', {}, row => row.setProtoData(record(2)), ['鱼', '12.34万', '5万', '3']],
  ['the fourth place', {}, row => row.setProtoData(record(4, [])), ['4', '鱼', '12.34万']],
  ['a number without medals', { medals: false }, row => row.setProtoData1(record(2, [])), ['2', '鱼', '12.34万']],
  [
    'an own row off the list',
    { own: true, medals: false },
    row => row.setMyProtoData1(record(-1, [])),
    ['鱼', '12.34万', '未上榜', '暂无奖励'],
  ],
  ['the last place', { own: true }, row => row.refreshMyInfo(50, '99 ', { rankLength: 50 }), ['50', '99 ']],
  ['a place past the end', { own: true }, row => row.refreshMyInfo(51, 9, { rankLength: 50 }), ['9', '未上榜']],
])('shows %s', async (_what, parts, fill, texts) => {
  const { game, row } = await rowWith(parts);
  fill(row);
  expect(game.texts()).toEqual(texts);
});

it('draws the next player over the last when it is used again', async () => {
  const { game, node, row } = await rowWith({ own: true, head: true, noble: true, percentage: true });
  row.setInfo('甲', 1, 5, '7', [], { percentage: '30%' });
  // Must come before the next fill, which draws at once: 50,000 then reads 5w. The 30% stays,
  // since a record passes no percentage.
  row.bW = true;
  row.setProtoData({ nickname: '乙', points: 20_000, rank: 3, awards: AWARDS.slice(0, 1), nobleLv: 0 });
  await game.step();
  expect(game.texts()).toEqual(['乙', '2万', '30%', '5w']);
  // Award cells are renamed to their award's id, hence -1 in the path.
  expect(['medal', 'head', 'noble', 'awards/-1/icon'].map(path => pictureOf(node, path))).toEqual([
    'theme/rank-3',
    'fish/personal_data/res/touxiang_1',
    'fish/HonourNoble/image/icon0',
    'fish/bag/icon/-1',
  ]);
});
