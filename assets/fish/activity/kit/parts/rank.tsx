import { colors, Text } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { RankPage } from '@game/client/handle/layerScript/Activity/kit/RankPage';
import { call, type Element } from '@game/engine';
import { BELOW_HEAD } from './frames';

export const RANK_WIDTH = BELOW_HEAD.size[0] - 6;

/** For a rank page's `bgSps`: gold, silver, bronze and the rest. */
export const RANK_GROUNDS = [...['first', 'second', 'third'].map(name => `fish/activity/kit/${name}`), 'theme/row'];

const Line = ({ own }: { own?: boolean }) => (
  <RankRow name={own ? 'myRank' : 'rank'} width={RANK_WIDTH} awards={3} own={own}>
    <Text name="nothing" text="暂无奖励" color={colors.faded} at={[RANK_WIDTH / 2 - 70, 0]} active={false} />
  </RankRow>
);

/**
 * The "list", the own line "myRank" and the note "nothing" of a `RankPage`. Spread it among the page's own children,
 * where the page looks for the note.
 */
export const rankBoard = (row: Element = <Line />, own: Element = <Line own />) => [
  <list
    name="list"
    size={[BELOW_HEAD.size[0], 318]}
    at={[0, 7]}
    gap={4}
    row={row}
    render={call(RankPage<unknown>, 'listCall')}
  />,
  <node name="ownPlace" at={[0, -196]}>
    {own}
  </node>,
  <Text name="nothing" text="暂无玩家上榜" fontSize={28} color={colors.faded} active={false} />,
];
