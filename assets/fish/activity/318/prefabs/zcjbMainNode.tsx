/*
 * Builds the lottery page for the cannons: the grand prize on a podium in the middle, nine other
 * prizes around it, and buttons to draw once or ten times. Everything about a prize is indexed by
 * slot, with 0 for the cannon and 1 to 9 for the rest, and `ZcjbMainLayer` receives its icons,
 * names and lights as arrays in that order. Adding a place to `PLACES` therefore extends the
 * cells, the lights and these arrays together.
 */
import {
  Caption,
  CheckBox,
  Glow,
  Icon,
  Outlined,
  Rays,
  Rich,
  SignButton,
  Toast,
  type ToneName,
} from '@game/assets/theme';
import { WingConstantVals } from '@game/client/handle/Game/wing/WingConstanVals';
import { ZcjbMainLayer } from '@game/client/handle/layerScript/bigAwardLottery/ZcjbMainLayer';
import { LOTTERY_CANNONS } from '@game/common/data/lotteryCannons';
import { props } from '@game/common/props/bigAwardLottery';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { look } from '../parts/look';

/**
 * Places in a column are 120 apart, which leaves 12 between cells.
 */
const CELL = 108;
/** The cannon's, and those of the other prizes, which stand around it from the left to the right. */
const PLACES: readonly Pair[] = [
  [0, 40],
  ...[142, 22, -98].map((y): Pair => [-335, y]),
  ...[-167, 0, 167].map((x): Pair => [x, -98]),
  ...[-98, 22, 142].map((y): Pair => [335, y]),
];
/**
 * Slots run down the left side, along the bottom and up the right side: 1 is the top left, 5 is at
 * [0, -98] and 9 is the top right. Slot 0 has its own larger markup, hence the `slice(1)` wherever
 * the small cells are built.
 */
const SLOTS = PLACES.map((_, slot) => slot);

/**
 * A small prize cell for slots 1 to 9. It passes its slot to the handler as a string, as the
 * cannon's button does with '0'.
 */
const Prize = ({ slot }: { slot: number }) => (
  <button
    name={`prize${slot}`}
    spriteFrame={`${look}/cell`}
    size={[CELL, CELL]}
    at={PLACES[slot]}
    onClick={call(ZcjbMainLayer, 'onClickProp', `${slot}`)}
  >
    <Icon name="icon" side={66} at={[0, 14]} />
    <Outlined name="name" fontSize={20} size={[CELL - 8, 24]} at={[0, -36]} />
  </button>
);

/**
 * A draw button with a token icon and an empty `cost` label, which the script is given to fill.
 */
const DrawButton = ({
  name,
  text,
  tone,
  x,
  onClick,
}: {
  /**
   * Also the first part of the label's path, as in `one/cost`, so it must match what the script is
   * given.
   */
  name: string;
  text: string;
  /**
   * Selects both the button's picture, such as `theme/button-go`, and the style of its captions.
   */
  tone: ToneName;
  /**
   * Centre of the button. At -130 and 130 two buttons 236 wide stay 24 apart.
   */
  x: number;
  onClick: HandlerCall;
}) => (
  <button name={name} spriteFrame={`theme/button-${tone}`} size={[236, 72]} at={[x, -200]} onClick={onClick}>
    <Caption tone={tone} text={text} fontSize={28} at={[-50, 3]} />
    <Icon picture={`fish/bag/icon/${props.TOKEN.id}`} side={46} at={[28, 3]} />
    <Caption name="cost" tone={tone} fontSize={28} at={[76, 3]} />
  </button>
);

/**
 * Order sets depth: rays, the cannon's glow, podium, cannon nodes, then the small lights and the
 * cells over them. A light's frame is 14 larger than its cell, so 7 shows on each side from
 * behind. The lights start hidden. Each `cannonNode` and each name picture follows the order of
 * `LOTTERY_CANNONS`, so a single tab index fits both. The icon of `prize0` is inactive but must
 * exist, because slot 0 is in the icon array too.
 */
export default (
  <node name="zcjbMainNode">
    <ZcjbMainLayer
      p_awardIconAry={SLOTS.map(slot => `prize${slot}/icon`)}
      p_awardNameAry={['badge/name', ...SLOTS.slice(1).map(slot => `prize${slot}/name`)]}
      p_ligthNodeAry={SLOTS.map(slot => `light${slot}`)}
      p_lastTime="lastTime"
      p_tip="tip"
      p_one="one/cost"
      p_ten="ten/cost"
      p_cannonNameSprite="cannonName"
      p_cannonNameSpriteFrame={LOTTERY_CANNONS.map(({ kind }) => WingConstantVals.getCannonNamePath(kind))}
      p_breakAnimToggle="skip"
    />
    <Rays size={[520, 520]} opacity={90} at={[0, 90]} />
    <node name="light0" active={false}>
      <Glow color="#fff08a" size={[460, 420]} at={[0, 70]} />
    </node>
    <sprite spriteFrame={`${look}/podium`} at={[0, -4]} />
    {LOTTERY_CANNONS.map((_, tab) => (
      <node name={`cannonNode${tab}`} at={[0, 30]} />
    ))}
    <button
      name="prize0"
      size={[230, 200]}
      at={[0, 100]}
      dips={false}
      onClick={call(ZcjbMainLayer, 'onClickProp', '0')}
    >
      <sprite name="icon" active={false} />
      <sprite name="badge" spriteFrame="theme/button-red" size={[116, 42]} at={[140, 42]} angle={-8}>
        <Outlined name="name" fontSize={20} size={[100, 28]} at={[0, 2]} />
      </sprite>
    </button>
    <sprite name="cannonName" at={[0, -14]} />
    {SLOTS.slice(1).map(slot => (
      <node name={`light${slot}`} at={PLACES[slot]} active={false}>
        <Glow color="#fff08a" size={[220, 220]} />
        <sprite spriteFrame={`${look}/light`} size={[CELL + 14, CELL + 14]} />
      </node>
    ))}
    {SLOTS.slice(1).map(slot => (
      <Prize slot={slot} />
    ))}
    <Toast size={[360, 38]} at={[0, 229]}>
      <Outlined name="lastTime" fontSize={20} size={[340, 30]} />
    </Toast>
    <DrawButton name="one" text="抽1次" tone="go" x={-130} onClick={call(ZcjbMainLayer, 'onClickOne')} />
    <DrawButton name="ten" text="抽10次" tone="gold" x={130} onClick={call(ZcjbMainLayer, 'onClickTen')} />
    <CheckBox
      name="skip"
      text="跳过动画"
      dark
      isChecked={false}
      at={[-390, -200]}
      onToggle={call(ZcjbMainLayer, 'onCheckBreakAnim')}
    />
    <SignButton sign="help" at={[360, -200]} onClick={call(ZcjbMainLayer, 'onClickRule')} />
    <Rich name="tip" font="font/display" fontSize={20} at={[0, -252]} />
  </node>
);
