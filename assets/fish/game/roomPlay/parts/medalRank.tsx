/*
 * Lays out the medal ranking: the heads, the ranked rows and the player's own row. They take their
 * column centres from one table, so heads and cells stay aligned when a column moves.
 */
import { colors, Icon, Row, type SpriteProps, Text } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';
import { RewardRow } from './rewards';

/**
 * Measured from the row's middle, so the edges of a 736 wide row are at -368 and 368. Three award
 * cells of 56 with gaps of 6 take 180, which around 272 spans 182 to 362 and just fits.
 */
const X = { rank: -296, name: -116, score: 90, awards: 272 };
export const MEDAL_ROW_SIZE = [736, 68] as const;

/**
 * "rankLabel" and "rankSf" share one place, so a row should fill one of them.
 */
const Columns = () => (
  <>
    <Text name="rankLabel" fontSize={28} size={[120, 40]} at={[X.rank, 0]} />
    <Icon name="rankSf" size={[90, 56]} at={[X.rank, 0]} />
    <Text name="name" font="font/body" size={[220, 34]} at={[X.name, 0]} />
    <Text name="score" fontSize={26} size={[170, 34]} at={[X.score, 0]} />
    <RewardRow cells={3} at={[X.awards, 0]} />
  </>
);

/** What stands above the rows; "scoreDesc" names the points. */
export const MedalHeads = (props: NodeProps) => (
  <node name="heads" {...props}>
    <Text text="排名" color={colors.faded} at={[X.rank, 0]} />
    <Text text="昵称" color={colors.faded} at={[X.name, 0]} />
    <Text name="scoreDesc" text="积分" color={colors.faded} at={[X.score, 0]} />
    <Text text="奖励" color={colors.faded} at={[X.awards, 0]} />
  </node>
);

/** A row for a `MedalRankLayer`. */
export const MedalRow = (props: SpriteProps) => (
  <sprite name="rank" size={MEDAL_ROW_SIZE} {...props}>
    <Columns />
  </sprite>
);

/** The player's own. */
export const OwnMedalRow = (props: SpriteProps) => (
  <Row name="ownRow" look="chosen" size={MEDAL_ROW_SIZE} {...props}>
    <Columns />
    <Text name="noRewardTag" text="无" color={colors.faded} at={[X.awards, 0]} active={false} />
  </Row>
);
