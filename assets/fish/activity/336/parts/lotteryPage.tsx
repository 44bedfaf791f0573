/*
 * Lays out the prize draw as a ring of cells around the edge of a grid, with the wish bar, cost
 * and draw buttons in the free middle. One list of grid places yields both the cells and the paths
 * handed to YouMingLottery, so their order agrees. The script also gets the two light sprites by
 * name.
 */
import { Bar, Icon, Outlined, Pill, Row, Text, TextButton } from '@game/assets/theme';
import { YouMingLottery } from '@game/client/handle/layerScript/Activity/336/YouMingLottery';
import { props } from '@game/common/props/activity336';
import { call, type Pair } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

const FLAME = `fish/bag/icon/${props.FLAME.id}`;
/**
 * The edge of a 5 by 4 grid has 14 cells and leaves 3 by 2 free. RING spells out the indexes, so a
 * new grid size needs changes there too.
 */
const [COLUMNS, ROWS] = [5, 4];
const PITCH: Pair = [BELOW_HEAD.size[0] / COLUMNS, BELOW_HEAD.size[1] / ROWS];
const CELL: Pair = [PITCH[0] - 8, PITCH[1] - 8];

/** Clockwise around the edge, from the top left. */
const RING: readonly Pair[] = [
  ...[0, 1, 2, 3, 4].map((column): Pair => [column, 0]),
  ...[1, 2].map((row): Pair => [COLUMNS - 1, row]),
  ...[4, 3, 2, 1, 0].map((column): Pair => [column, ROWS - 1]),
  ...[2, 1].map((row): Pair => [0, row]),
];
/**
 * Centres the grid: column 0 lands two pitches left of the middle and column 4 two pitches right.
 * The row is subtracted because y grows upwards, so row 0 is 1.5 pitches above the centre.
 */
const placeOf = ([column, row]: Pair): Pair => [
  (column - (COLUMNS - 1) / 2) * PITCH[0],
  BELOW_HEAD.at[1] - (row - (ROWS - 1) / 2) * PITCH[1],
];
/**
 * Names of the two sprites drawn after the cells, and so above them; both start inactive.
 */
const LIGHTS = ['light', 'sparkle'];

/**
 * The node numbers follow the ring: node0 is top left, node4 top right, node7 bottom right and
 * node11 bottom left.
 */
export const lotteryPage = (
  <node name="lottery">
    <YouMingLottery
      p_ligthNode={LIGHTS}
      p_progress="wish"
      p_myCount="held/value"
      p_lotteryOneLb="cost"
      _itemNodeAry={RING.map((_, cell) => `node${cell}`)}
    />
    <PageHead look={look} text="祈愿值集满，额外获得好礼">
      <Pill name="held" icon={FLAME} width={170} at={[268, 2]} onAdd={call(YouMingLottery, 'onClickAdd')} />
    </PageHead>
    {RING.map((place, cell) => (
      <node name={`node${cell}`} at={placeOf(place)}>
        <Row size={CELL}>
          <Icon name="sp" side={54} at={[0, 12]} />
          <Text name="name" fontSize={20} size={[CELL[0] - 12, 24]} at={[0, -30]} />
        </Row>
      </node>
    ))}
    <sprite name="light" spriteFrame={`${look}/light`} size={[CELL[0] + 8, CELL[1] + 8]} active={false} />
    <sprite name="sparkle" spriteFrame="theme/glow" color="#6affe0" size={[210, 170]} blend="add" active={false} />
    <Text text="祈愿值" fontSize={24} at={[-170, 14]} />
    <Bar name="wish" tone="teal" text="" size={[300, 28]} at={[40, 14]} />
    <Icon picture={FLAME} side={40} at={[-134, -30]} />
    <Outlined name="cost" fontSize={22} at={[-96, -31]} />
    <TextButton name="one" text="探宝1次" at={[-110, -82]} onClick={call(YouMingLottery, 'onOneClick')} />
    <TextButton name="all" tone="gold" text="全部探宝" at={[110, -82]} onClick={call(YouMingLottery, 'onAllClick')} />
  </node>
);
