import { colors, Text } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { LOW_ROW, RankRow } from '@game/assets/widgets/parts/rankRow';
import { RankPage } from '@game/client/handle/layerScript/Activity/kit/RankPage';
import { call, type Children, type Pair } from '@game/engine';
import { BELOW_HEAD } from './frames';

const RANK_WIDTH = BELOW_HEAD.size[0] - 6;

/** For a rank page's `bgSps`: gold, silver, bronze and the rest. */
export const RANK_GROUNDS = [...['first', 'second', 'third'].map(name => `fish/activity/kit/${name}`), 'theme/row'];

interface BoardOptions {
  /** Rows with a `RankListItem` in the place of a `newRankItem`. */
  classic?: boolean;
  /** Classic rows that are tiers of prizes. */
  tiers?: boolean;
  /** Classic rows that tell a share of a prize pool. */
  percentage?: boolean;
  /** What the own classic row says without an award. */
  noAward?: string;
  /** What else each row holds. */
  inRow?: Children;
}

function Line({ own, classic, tiers, percentage, noAward, inRow }: BoardOptions & { own?: boolean }) {
  const size: Pair = [RANK_WIDTH, own || tiers ? 76 : LOW_ROW];
  const row = { name: own ? 'myRank' : 'rank', width: RANK_WIDTH, size, awards: 3, own };
  if (classic || tiers)
    return (
      <RankListRow tiers={tiers} percentage={percentage} noAward={noAward} {...row}>
        {inRow}
      </RankListRow>
    );
  return (
    <RankRow {...row}>
      <Text name="nothing" text="暂无奖励" color={colors.faded} at={[RANK_WIDTH / 2 - 70, 0]} active={false} />
      {inRow}
    </RankRow>
  );
}

interface RankBoardProps extends BoardOptions {
  /** The height that stays free above the list. */
  head?: number;
}

/** The "list", the own line "myRank" and the note "nothing" of a `RankPage`. */
export const RankBoard = ({ head = 0, ...options }: RankBoardProps) => (
  <>
    <list
      name="list"
      size={[BELOW_HEAD.size[0], 318 - head]}
      at={[0, 7 - head / 2]}
      gap={4}
      row={<Line {...options} />}
      render={call(RankPage<unknown>, 'listCall')}
    />
    <node at={[0, -196]}>
      <Line own {...options} />
    </node>
    <Text name="nothing" text="暂无玩家上榜" fontSize={28} color={colors.faded} at={[0, -head / 2]} active={false} />
  </>
);
