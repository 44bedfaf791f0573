/*
 * Shows a ranking: three cards for the leaders above a board for the list. The place in STEPS ties
 * the parts together, since it gives a card its name, its x and its position in the array handed
 * to Activity446Rank.
 */
import { colors, Icon, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity446Rank } from '@game/client/handle/layerScript/Activity/446/Activity446Rank';
import { newRankItem as NewRankItem } from '@game/client/util/Components/rows/newRankItem';
import { PageHead } from '../../kit/parts/frames';
import { RankBoard } from '../../kit/parts/rank';
import { look } from './look';

const PODIUM_HEIGHT = 152;
/**
 * In order of rank, not from left to right: the first place stands in the middle, the second at
 * its left, the third at its right. The cards are 240 wide, which leaves gaps of 8.
 */
const STEP_XS = [0, -248, 248];
const STEPS = STEP_XS.map((_, place) => `step${place}`);

/** One of the first three: head, name, score and prizes, or nobody yet. */
const Step = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, 93]}>
    <NewRankItem iconNode="badges" awardsNode="awards" />
    <Row look="chosen" size={[240, PODIUM_HEIGHT - 4]} />
    <Text name="nothing" text="虚位以待" color={colors.faded} active={false} />
    <node name="touxiang" active={false}>
      <mask name="icon_mask" size={[66, 66]} radius={33} at={[-72, 28]}>
        <Icon name="icon" side={66} />
      </mask>
      <node name="badges" at={[-98, 58]}>
        {['first', 'second', 'third'].map((badge, index) => (
          <Icon name={badge} picture={`theme/rank-${index + 1}`} side={46} active={false} />
        ))}
      </node>
      <Text name="nick" font="font/body" size={[140, 30]} at={[40, 46]} />
      <Text name="score" fontSize={24} color="#d2521b" size={[140, 30]} at={[40, 14]} />
      <AwardRow count={3} side={58} at={[0, -40]} />
      <Text name="index" active={false} />
      <node name="wsb" active={false} />
      <Icon name="spec" side={40} active={false} />
    </node>
  </node>
);

/**
 * The board receives the full podium height of 152, while the cards take 4 less.
 */
export const rankPage = (
  <node name="rank">
    <Activity446Rank p_list="list" cupNode={STEPS} />
    <PageHead look={look} text="狂欢榜：用出的彩棒越多，名次越高" />
    {STEPS.map((name, place) => (
      <Step name={name} x={STEP_XS[place]} />
    ))}
    <RankBoard head={PODIUM_HEIGHT} />
  </node>
);
