/*
 * Provides the parts of a treasure ring screen: the ring of cells, the draw panel in its middle,
 * the purses, the page buttons and the frame around them. The layouts put these together, and
 * `RING_NODES` gives the handler the names of the nodes made here. Names are built from the same
 * indices on both sides, so the counts must agree: `PLACES` has 16 entries, and `RING_CELLS` has
 * to match it.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import {
  BACKDROP_SIZE,
  CloseButton,
  Glow,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  Pill,
  Rays,
  Rich,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { PMDMsgScript } from '@game/client/handle/layerScript/DragonTreasure/PMDMsgScript';
import { RingCell } from '@game/client/handle/layerScript/DragonTreasure/RingCell';
import { RING_CELLS } from '@game/common/data/dragonTreasure';
import { range } from '@game/common/range';
import { Animation, call, type Children, type Clip, type HandlerCall, type NodeProps, type Pair } from '@game/engine';
import { CELL, TREASURE } from './measures';

/**
 * Ends in a slash, so a picture's name can be added directly.
 */
export const RES = `${TREASURE}/res2/`;
/**
 * Moved right to make room for the side buttons. The frame is 6 * 140 + 66 = 906 wide, so its left
 * edge is at 92 - 453 = -361.
 */
const RING_AT: Pair = [92, -44];
/**
 * Middle of the left column. A level button 190 wide ends at -367, just short of the ring's frame.
 */
export const SIDE_X = -462;
/**
 * A cell plus a gap of 6 each way. The first place, column 0 and row 0, comes to -2.5 * 140 = -350
 * and 1.5 * 122 = 183.
 */
const PITCH = [140, 122];
/**
 * Also sets how many names go into `tenAwardPropArr`, so the slots and their bindings grow
 * together.
 */
const SLOTS = 10;
/**
 * The first four results go in the upper row and the other six in the lower one.
 */
const TOP_SLOTS = 4;

/** Clockwise from the top left, around six columns and four rows. */
const PLACES = [
  ...range(0, 5).map(column => [column, 0]),
  ...[1, 2].map(row => [5, row]),
  ...range(0, 5).map(column => [5 - column, 3]),
  ...[2, 1].map(row => [0, row]),
].map(([column, row]): Pair => [(column - 2.5) * PITCH[0], (1.5 - row) * PITCH[1]]);

/**
 * Two pulses, then the light grows and fades away. It does not play on load, and its sprite starts
 * hidden.
 */
const LANDING: Clip = {
  name: 'land',
  seconds: 0.6,
  nodes: { '.': { scale: [1, 1.16, 1, 1.16, 1.3], opacity: [255, 255, 120, 255, 0] } },
};

/** The bindings of any ring. */
export const RING_NODES = {
  propNodeArr: range(0, RING_CELLS - 1).map(index => `cell${index}`),
  lightNodeArr: range(0, 3).map(index => `light${index}`),
  lightAniNode: 'landing',
  infoNode: 'info',
  cardCntLab: 'cards/value',
  scoreLab: 'beans/value',
  drawOneLab: 'info/oneBtn/label',
  drawTenLab: 'info/tenBtn/label',
  tips: 'info/tips',
  drawAwardNode: 'results',
  topLayNode: 'topRow',
  botLayNode: 'bottomRow',
  tenAwardPropArr: range(0, SLOTS - 1).map(index => `slot${index}`),
  maskNode: 'mask',
  ruleBtn: 'rule',
  msgNoticeNode: 'marquee',
};

/**
 * The rest of the props come last and so win over the defaults; `Ring` passes the name and the
 * place this way. The flag shows the 'double' picture by default and starts hidden.
 */
const Cell = ({ frame, ...props }: NodeProps & { frame: string }) => (
  <button spriteFrame={frame} size={CELL} onClick={call(RingCell, 'onClickCell')} {...props}>
    <RingCell flagSp="flag" />
    <Rays name="aniNode" color="#ffffff" size={[124, 124]} at={[0, 10]} active={false} />
    <node name="propNode">
      <Icon name="iconName" side={72} at={[0, 14]} />
      <Outlined name="cnt" fontSize={19} outline="#fffbd8" outlineWidth={0} size={[CELL[0] - 10, 26]} at={[2, -36]} />
    </node>
    <sprite name="flag" spriteFrame={`${RES}jb_sb`} at={[-40, 46]} angle={14} active={false} />
  </button>
);

/**
 * Names follow the overall index while places count within the row, so the lower row holds `slot4`
 * to `slot9`. Rows are centred at steps of 88: four slots stand at -132, -44, 44 and 132. Both the
 * row and its slots start hidden, so both must be switched on.
 */
const Slots = ({ name, y, indices }: { name: string; y: number; indices: number[] }) => (
  <node name={name} at={[0, y]} active={false}>
    {indices.map((index, place) => (
      <PropFrame name={`slot${index}`} at={[(place - (indices.length - 1) / 2) * 88, 0]} active={false} />
    ))}
  </node>
);

/** Sixteen cells with their lights. The children lie in the middle, where the results of ten draws show too. */
export const Ring = ({ look, cell, children }: { look: string; cell: string; children?: Children }) => (
  <node name="ring" at={RING_AT}>
    <sprite name="frame" spriteFrame={`${look}/look/frame`} size={[6 * PITCH[0] + 66, 4 * PITCH[1] + 64]} />
    <Glow opacity={60} size={[620, 300]} />
    {PLACES.map((place, index) => (
      <Cell name={`cell${index}`} frame={cell} at={place} />
    ))}
    {range(0, 3).map(index => (
      <sprite name={`light${index}`} spriteFrame={`${RES}light`} opacity={255 - 65 * index} active={false} />
    ))}
    <sprite name="landing" spriteFrame={`${RES}light`} active={false}>
      <Animation clips={[LANDING]} />
    </sprite>
    {children}
    <node name="results" active={false}>
      <Slots name="topRow" y={68} indices={range(0, TOP_SLOTS - 1)} />
      <Slots name="bottomRow" y={-42} indices={range(TOP_SLOTS, SLOTS - 1)} />
    </node>
  </node>
);

/**
 * Extra node props override the default name, which is how a second panel becomes `freeInfo`.
 */
interface DrawPanelProps extends NodeProps {
  /**
   * The first text goes on `oneBtn`, the second on `tenBtn`.
   */
  texts?: readonly [string, string];
  onOne: HandlerCall;
  onTen: HandlerCall;
}

/** "oneBtn", "tenBtn" and "tips". */
export const DrawPanel = ({ texts = ['抽一次', '抽十次'], onOne, onTen, children, ...props }: DrawPanelProps) => (
  <node name="info" {...props}>
    {children}
    <TextButton name="oneBtn" text={texts[0]} size={[220, 68]} fontSize={28} at={[-130, -32]} onClick={onOne} />
    <TextButton
      name="tenBtn"
      tone="gold"
      text={texts[1]}
      size={[220, 68]}
      fontSize={28}
      at={[130, -32]}
      onClick={onTen}
    />
    <Outlined name="tips" fontSize={20} color="#cfeeff" size={[520, 26]} at={[0, -96]} />
  </node>
);

/**
 * Adds no node of its own, so the pills become direct children of the panel. Their names must stay
 * `cards` and `beans` for `RING_NODES`.
 */
export const Purses = ({ token, onCards, onBeans }: { token: string; onCards: HandlerCall; onBeans: HandlerCall }) => (
  <>
    <Pill name="cards" icon={token} width={210} at={[-136, 86]} onAdd={onCards} />
    <Pill name="beans" width={210} at={[124, 86]} onAdd={onBeans} />
  </>
);

/** The whole screen around a ring: backdrop, title, marquee and the close button. */
export const RingScreen = ({
  look,
  onClose,
  children,
}: {
  /**
   * Folder of the event; the backdrop and the title are read from `look/` inside it.
   */
  look: string;
  onClose: HandlerCall;
  children?: Children;
}) => (
  <blocker name="screen" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    {children}
    <Icon name="title" picture={`${look}/look/title`} size={[420, 96]} at={[-330, 266]} />
    <Toast name="marquee" size={[430, 40]} at={[200, 262]}>
      <PMDMsgScript msgLab="text" />
      <mask size={[400, 40]}>
        <Rich name="text" color="#ffffff" wrap={false} anchor={LEFT} />
      </mask>
    </Toast>
    <CloseButton at={[520, 268]} onClick={onClose} />
  </blocker>
);

/**
 * A key is the node name, the picture's name after `RES` and the argument of the click at once, so
 * a new page needs a picture of the same name.
 */
const PAGE_CAPTIONS = { rule: '规则', rank: '排行', record: '记录' };
type Page = keyof typeof PAGE_CAPTIONS;

/** A button for each page of the frame view, named like the page. */
export const PageButtons = <P extends Page>({
  pages,
  onClick,
}: {
  /**
   * Stand from left to right, centred around the middle: three come to -70, 0 and 70.
   */
  pages: readonly P[];
  /**
   * Runs while the buttons are being built, once for each page, and returns the call to make on a
   * click.
   */
  onClick: (page: P) => HandlerCall;
}) => (
  <node name="pages" at={[SIDE_X, -252]}>
    {pages.map((page, index) => (
      <IconButton
        name={page}
        icon={RES + page}
        text={PAGE_CAPTIONS[page]}
        side={54}
        autoGrey={false}
        at={[(index - (pages.length - 1) / 2) * 70, 0]}
        onClick={onClick(page)}
      />
    ))}
  </node>
);

/**
 * Starts hidden and is bound as `maskNode`. Place it after everything it has to block.
 */
export const DrawMask = () => <blocker name="mask" size={BACKDROP_SIZE} active={false} />;
