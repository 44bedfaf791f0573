/*
 * Shows the ranking of the king road as a scrolling list with the player's own row fixed below it.
 * Both use the same Line, so their columns stay aligned.
 */
import { colors, Text } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { Season4WzzlRank } from '@game/client/handle/Season/season_4/Season4WzzlRank';
import { call } from '@game/engine';
import { ChapterBadge } from '../../parts/ChapterBadge';

const WIDTH = 920;
const AWARDS = 3;

/**
 * The own row adds a text for having no award, at x 340, which is 120 in from the right edge. List
 * rows leave it out.
 */
const Line = ({ own }: { own?: boolean }) => (
  <RankRow width={WIDTH} awards={AWARDS} own={own}>
    <ChapterBadge at={[20, 0]} />
    {own && <Text name="nothing" text="暂无奖励" fontSize={20} color={colors.faded} at={[WIDTH / 2 - 120, 0]} />}
  </RankRow>
);

export const RankPage = () => (
  <node name="roadRank">
    <Season4WzzlRank rankList="list" myRankNode="own/rank" />
    <list
      name="list"
      size={[WIDTH + 10, 420]}
      at={[0, 42]}
      gap={5}
      row={<Line />}
      render={call(Season4WzzlRank, 'listCall')}
    />
    <node name="own" at={[0, -218]}>
      <Line own />
    </node>
  </node>
);
