/*
 * Lays out the rank panel: three cups for the top places, a list whose rows listCall renders, and
 * the player's own row below it. Cups and rows both carry a NewRankItem with the same RANK_NODES
 * map, so both need nodes under those names. Texts for an empty place start hidden.
 */
import { colors, Icon, LEFT, Outlined, RIGHT, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Season1007Rank } from '@game/client/handle/Season/season_1007/Season1007Rank';
import { newRankItem as NewRankItem } from '@game/client/util/Components/rows/newRankItem';
import { call, type Pair } from '@game/engine';
import { SkyPanel } from '../parts/SkyPanel';

/**
 * Offsets inside a row are measured from its centre and don't follow this width; the awards end at
 * 402, just inside the half width of 413.
 */
const WIDTH = 826;
/**
 * Indexed by place from zero, so gold stands in the middle, silver on the left and bronze on the
 * right. The tone completes a sprite name such as "theme/card-gold".
 */
const CUPS: { at: Pair; scale: number; tone: string }[] = [
  { at: [0, 142], scale: 0.92, tone: 'gold' },
  { at: [-268, 134], scale: 0.84, tone: 'silver' },
  { at: [268, 134], scale: 0.84, tone: 'bronze' },
];

/**
 * Keys are properties of NewRankItem and values are node names. Badges, score, wsb and spec are
 * supplied by Unused alone, so dropping it would leave those names without a node.
 */
const RANK_NODES = {
  iconNode: 'badges',
  awardsNode: 'awards',
  index: 'index',
  nick: 'nick',
  score: 'score',
  wsb: 'wsb',
  spec: 'spec',
  nobleIcon: 'noble',
};

/** What a rank row may show of a place, and this rank never does. */
const Unused = () => (
  <>
    <node name="badges" active={false} />
    <Text name="score" active={false} />
    <node name="wsb" active={false} />
    <node name="spec" active={false} />
  </>
);

/**
 * Both disc and mask follow the side: at 48 the disc is 58 wide, a rim of 5, and a radius of 24
 * makes the mask a circle.
 */
const Head = ({ side, at }: { side: number; at: Pair }) => (
  <node name="touxiang" at={at}>
    <sprite spriteFrame="theme/disc-gold" size={[side + 10, side + 10]} />
    <mask name="icon_mask" size={[side, side]} radius={side / 2}>
      <Icon name="icon" side={side} />
    </mask>
    <Text name="nobody" text="?" fontSize={side * 0.6} active={false} />
  </node>
);

/**
 * The nick and the waiting text share one spot, so just one of them should show at a time. The
 * same holds for the awards and the extra text of the own row.
 */
const Place = ({ own }: { own?: boolean }) => (
  <Row name={own ? 'myRank' : 'place'} look={own ? 'chosen' : undefined} size={[WIDTH, 68]}>
    <NewRankItem {...RANK_NODES} />
    <Text name="index" fontSize={24} color={own ? colors.bad : colors.ink} size={[150, 34]} at={[-326, 0]} />
    <Head side={48} at={[-216, 0]} />
    <Icon name="noble" side={44} at={[-160, 0]} active={false} />
    <Text name="nick" font="font/body" anchor={LEFT} size={[220, 34]} at={[-130, 0]} />
    <Text name="wait" text="虚位以待" color={colors.faded} anchor={LEFT} at={[-130, 0]} active={false} />
    {own && (
      <Text name="nothing" text="上榜即可获得奖励" color={colors.faded} anchor={RIGHT} at={[390, 0]} active={false} />
    )}
    <AwardRow count={4} side={54} anchor={RIGHT} at={[402, 0]} />
    <Unused />
  </Row>
);

const Cup = ({ place }: { place: number }) => {
  // A place above 2 has no entry here, and taking it apart would throw.
  const { at, scale, tone } = CUPS[place];
  // Node names count from zero but pictures from one: place 1 is "cup1" with "theme/rank-2". The
  // scale covers the whole node, so a card 262 wide shows at about 220.
  return (
    <node name={`cup${place}`} at={at} scale={scale}>
      <NewRankItem {...RANK_NODES} />
      <sprite spriteFrame={`theme/card-${tone}`} size={[262, 218]} />
      <Icon picture={`theme/rank-${place + 1}`} side={62} at={[-92, 76]} />
      <Head side={74} at={[0, 52]} />
      <Outlined name="nothing" text="虚位以待" fontSize={24} at={[0, 52]} active={false} />
      <Outlined name="index" fontSize={20} at={[88, 84]} />
      <Icon name="noble" side={42} at={[76, 44]} active={false} />
      <Outlined name="nick" font="font/body" fontSize={21} size={[230, 30]} at={[0, -8]} />
      <Outlined name="wait" text="虚位以待" fontSize={21} at={[0, -8]} active={false} />
      <AwardRow count={4} side={56} gap={5} at={[0, -62]} />
      <Unused />
    </node>
  );
};

/**
 * Place takes no position, so the own row gets its height from a plain node around it.
 */
export default (
  <node name="season1007_Rank">
    <Season1007Rank rankList="places" cupNode={['cup0', 'cup1', 'cup2']} />
    <SkyPanel title="闯关排行" onClose={call(Season1007Rank, 'clickCloseCb')}>
      {[0, 1, 2].map(place => (
        <Cup place={place} />
      ))}
      <list
        name="places"
        size={[WIDTH + 6, 196]}
        at={[0, -62]}
        gap={4}
        row={<Place />}
        render={call(Season1007Rank, 'listCall')}
      />
      <node at={[0, -202]}>
        <Place own />
      </node>
    </SkyPanel>
  </node>
);
