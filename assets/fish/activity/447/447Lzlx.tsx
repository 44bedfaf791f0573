/*
 * Lays out a five-by-five grid of lamps, with an award at the end of each row and column and an
 * extra one in the corner. All these places come from one function, so the ends line up with the
 * lamps. Clicking a lamp sends its row and column to the handler, which is given the grid, both
 * sets of ends and the coin labels by name.
 */
import { Icon, Outlined, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { Activity447LzLine } from '@game/client/handle/layerScript/Activity/447/Activity447LzLine';
import { Animation, call, type Clip, type Pair } from '@game/engine';
import { look } from './parts/look';
import { Dragon, PlayScene } from './parts/PlayScene';

/**
 * Also serves as the index just past the last lamp, which is where the ends of the lines are
 * placed.
 */
const SIDE = 5;
const LINE = Array.from({ length: SIDE }, (_, index) => index);
/**
 * Lamps are 4 smaller than this, which keeps their click areas from touching.
 */
const PITCH = 82;
/**
 * Rows count downwards and columns to the right. Row 2, column 3 is at -400 + 246 = -154 and 178 -
 * 164 = 14. An index of 5 is valid too: the corner is at (10, -232).
 */
const placeOf = (row: number, column: number): Pair => [-400 + column * PITCH, 178 - row * PITCH];

/**
 * Fades the highlight down to 90 and back without a break; it never vanishes fully while it is
 * shown.
 */
const BECKON: Clip = { name: 'beckon', seconds: 1.4, loop: true, nodes: { '.': { opacity: [90, 255, 90] } } };

/**
 * The node's name and the click argument are the same "row_column" string, such as "2_3". Two
 * nodes are called "select": the pulsing highlight directly under the button and the lit lamp
 * inside "state", so the parent matters when looking one up.
 */
const Lamp = ({ row, column }: { row: number; column: number }) => (
  <button
    name={`${row}_${column}`}
    size={[PITCH - 4, PITCH - 4]}
    at={placeOf(row, column)}
    onClick={call(Activity447LzLine, 'clickPropCb', `${row}_${column}`)}
  >
    <sprite name="select" spriteFrame="widgets/highlight" size={[92, 92]} active={false}>
      <Animation clips={[BECKON]} playOnLoad />
    </sprite>
    <node name="state">
      <sprite name="select" spriteFrame={`${look}/party/litLamp`} active={false} />
      <sprite name="unselect" spriteFrame={`${look}/party/lamp`} scale={0.86} at={[0, 10]} />
    </node>
    <node name="award" at={[0, -24]}>
      <AwardIconComponent AwardBreak />
      <Icon side={32} at={[-13, 0]} />
      <Outlined name="cnt" fontSize={24} at={[14, 0]} />
    </node>
  </button>
);

/** The award at the end of a line. */
const End = ({ name, at }: { name: string; at: Pair }) => (
  <node name={name} at={at}>
    <AwardCell side={72} />
    <Icon name="get" picture="theme/tick" side={52} active={false} />
  </node>
);

/**
 * Lamps are created row by row, so lamp 2_3 is child 2 * 5 + 3 = 13 of the grid. The backing panel
 * is centred at (-195, -27), the middle of the six-by-six block that lamps and ends form together;
 * a new pitch or side means moving it as well.
 */
export default (
  <node name="447Lzlx">
    <Activity447LzLine
      gridLayout="grid"
      rightAwardLayout="rowAwards"
      downAwardLayout="columnAwards"
      costAssets="stock"
      totalCoin="total"
      exCoin="extra"
    />
    <PlayScene scene="lake">
      <Toast size={[520, 512]} at={[-195, -27]} />
      <node name="grid">{LINE.flatMap(row => LINE.map(column => <Lamp row={row} column={column} />))}</node>
      <node name="rowAwards">
        {LINE.map(row => (
          <End name={`row${row}`} at={placeOf(row, SIDE)} />
        ))}
      </node>
      <node name="columnAwards">
        {LINE.map(column => (
          <End name={`column${column}`} at={placeOf(SIDE, column)} />
        ))}
      </node>
      <node name="corner" at={placeOf(SIDE, SIDE)}>
        <Icon picture="widgets/chest" side={74} at={[0, 8]} />
        <Outlined name="extra" fontSize={20} color="#ffe680" at={[0, -28]} />
      </node>
      <Dragon breed="bailong" scale={1.1} at={[300, 30]} />
      <Toast size={[340, 124]} at={[300, -210]}>
        <Outlined text="点亮整行或整列即得尽头的奖励" fontSize={20} size={[320, 28]} at={[0, 36]} />
        <Outlined text="全部幸运豆奖励" fontSize={22} at={[-76, -18]} />
        <Outlined name="total" fontSize={32} color="#ffe680" at={[84, -18]} />
      </Toast>
    </PlayScene>
  </node>
);
