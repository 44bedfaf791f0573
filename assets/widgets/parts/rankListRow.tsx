import { Cell, colors, Icon, LEFT, RIGHT, Row, type SpriteProps, Text, typeSizes } from '@game/assets/theme';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { awardNames } from './awards';

const CELL_SIDE = 60;
const SCORE_WIDTH = 120;
const MARK_WIDTH = 58;

export interface RankListRowProps extends SpriteProps {
  width?: number;
  /** How many award cells it has. */
  awards?: number;
  /** The player's own row, with its marks "not ranked" and "no award". */
  own?: boolean;
  /** Off, the first three places are numbers like the rest. */
  medals?: boolean;
  /** Each row is a tier of prizes: its places stand beside the medal. */
  tiers?: boolean;
  head?: boolean;
  noble?: boolean;
  /** A line below the score, for the share of a prize pool. */
  percentage?: boolean;
  /** What the own row says without an award. */
  noAward?: string;
}

/** A `RankListItem` with the parts that are asked for. */
export function RankListRow(row: RankListRowProps) {
  const {
    width = 682,
    awards = 2,
    own,
    medals = true,
    tiers,
    head,
    noble,
    percentage,
    noAward = '暂无奖励',
    children,
    ...props
  } = row;
  const place = 52 - width / 2;
  const placeX = place + (tiers ? MARK_WIDTH + 12 : 0);
  const headX = placeX + 76;
  const nobleX = headX + (head ? MARK_WIDTH : 0);
  const nickStart = nobleX + (noble ? MARK_WIDTH : 0) - 24;
  const awardsEnd = width / 2 - 14;
  const scoreEnd = awardsEnd - awards * (CELL_SIDE + 8) - 14;
  return (
    <Row name="rank" look={own ? 'chosen' : undefined} size={[width, 76]} {...props}>
      <RankListItem
        p_rankIconSpAry={['theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
        p_rankLb="place"
        p_name="nick"
        p_score="score"
        p_awardAry={awardNames(awards)}
        {...(medals && { p_rankIcon: 'medal' })}
        {...(head && { p_head: 'head' })}
        {...(noble && { p_nobleLv: 'noble' })}
        {...(percentage && { p_percentageLb: 'percentage', p_percentageNode: 'percentage' })}
        {...(own && { p_wsbNode: 'wsb', p_wjlNode: 'wjl' })}
      />
      <Text name="place" fontSize={typeSizes.heading} size={[84, 40]} at={[placeX, 0]} />
      {medals && <Icon name="medal" side={62} at={[place, 0]} active={false} />}
      {head && <Icon name="head" side={56} at={[headX, 0]} />}
      {noble && <Icon name="noble" side={44} at={[nobleX, 0]} />}
      <Text
        name="nick"
        font="font/body"
        anchor={LEFT}
        at={[nickStart, 0]}
        size={[scoreEnd - SCORE_WIDTH - nickStart - 8, 34]}
      />
      <layout name="figures" type="column" align="end" anchor={RIGHT} at={[scoreEnd, 0]}>
        <Text name="score" fontSize={24} color="#d2521b" anchor={RIGHT} size={[SCORE_WIDTH, 30]} />
        {percentage && <Text name="percentage" fontSize={typeSizes.small} color={colors.good} active={false} />}
      </layout>
      <layout name="awards" gap={8} anchor={RIGHT} at={[awardsEnd, 0]}>
        {awardNames(awards).map(name => (
          <Cell name={name} side={CELL_SIDE} active={false} />
        ))}
      </layout>
      {own && <Text name="wsb" text="未上榜" color={colors.faded} at={[placeX, 0]} active={false} />}
      {own && (
        <Text name="wjl" text={noAward} color={colors.faded} anchor={RIGHT} at={[awardsEnd - 8, 0]} active={false} />
      )}
      {children}
    </Row>
  );
}
