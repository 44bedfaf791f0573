/*
 * Builds the season's ranking: tabs for five grades, a list of places, and the player's own line
 * below it. Both kinds of line come from `Line`, which keeps the name, score and awards in the
 * same columns, while the children differ: medals and numbers in the list, a number and the hint
 * on promotion in the own line. `SeasonRank` fills the list through `listCall` and is handed the
 * grade and standing pictures as arrays, so their order matters.
 */
import { colors, Icon, LEFT, RIGHT, Row, Text, typeSizes } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { LOW_ROW } from '@game/assets/widgets/parts/rankRow';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { SeasonRank } from '@game/client/handle/Season/season_1/SeasonRank';
import { RANK_POINTS_PER_CATCH } from '@game/common/data/seasonCentre';
import { call, type Children } from '@game/engine';
import { GradeBadge } from '../../public/parts/GradeBadge';

const GRADES = ['王者', '钻石', '黄金', '白银', '青铜'];
/**
 * Takes a picture's number, not a position: the page passes 2, 3, 4, 5, 1 in that order.
 */
const gradePicture = (picture: number) => `fish/Season/season_5/Rank_Lv/${picture}`;
const STANDINGS = [1, 2].map(state => `fish/Season/public/standing${state}`);

const WIDTH = 738;
/**
 * The centre of the place column, 56 in from the left edge, so -313. The name starts 66 further
 * on, clear of a medal 60 wide.
 */
const PLACE_X = 56 - WIDTH / 2;

/** The name, the score and the awards, which a place on the list and the own line both have. */
const Line = ({ own, children }: { own?: boolean; children: Children }) => (
  <Row name={own ? 'myRankInfo' : 'rank'} look={own ? 'chosen' : undefined} size={[WIDTH, own ? 72 : LOW_ROW]}>
    {children}
    <Text name="nick" font="font/body" anchor={LEFT} at={[PLACE_X + 66, 0]} size={[190, 34]} />
    <Text name="score" fontSize={24} color="#d2521b" anchor={RIGHT} at={[94, 0]} size={[110, 34]} />
    <AwardRow count={4} side={56} anchor={RIGHT} at={[WIDTH / 2 - 12, 0]} />
  </Row>
);

/**
 * `as const` keeps the size a pair of numbers instead of a list of unknown length. A prop written
 * after the spread overrides it, as the smaller font of `normal_index` does.
 */
const place = { fontSize: typeSizes.heading, size: [92, 40] } as const;

/**
 * Medal and number share one spot. The medals start inactive, so a fresh row shows none until its
 * place is known.
 */
const record = (
  <Line>
    <node name="index_icon" at={[PLACE_X, 0]}>
      {['first', 'second', 'third'].map((name, index) => (
        <Icon name={name} picture={`theme/rank-${index + 1}`} side={60} active={false} />
      ))}
    </node>
    <node name="index_num" at={[PLACE_X, 0]}>
      <Text name="super_index" {...place} />
      <Text name="normal_index" {...place} fontSize={24} />
    </node>
  </Line>
);

/** The season's rank. */
export default (
  <node name="seasonRank">
    <SeasonRank viewContent="list" unAtRankArray={[2, 3, 4, 5, 1].map(gradePicture)} atRankArray={STANDINGS} />
    <TabList kind="top" texts={GRADES} tabSize={[112, 54]} at={[56 - WIDTH / 2, 206]} />
    <GradeBadge name="season5_Level" at={[306, 206]} scale={0.5} active={false} />
    <Text
      text={`在赛季渔场每捕获1条鱼，得${RANK_POINTS_PER_CATCH}赛季积分`}
      fontSize={20}
      color={colors.faded}
      at={[0, 160]}
    />
    <list name="list" size={[WIDTH + 6, 304]} at={[0, -8]} gap={2} row={record} render={call(SeasonRank, 'listCall')} />
    <node at={[0, -200]}>
      <Line own>
        <Text name="super_index" {...place} at={[PLACE_X, 0]} />
        <sprite name="tips" />
        <node name="up_tips">
          <Text text="赛季积分达到" anchor={RIGHT} at={[-80, 0]} />
          <Text name="score" fontSize={28} color="#d2521b" at={[-10, 0]} />
          <Text text="即可晋级" anchor={LEFT} at={[60, 0]} />
          <Icon name="img" side={64} at={[190, 0]} />
        </node>
      </Line>
    </node>
  </node>
);
