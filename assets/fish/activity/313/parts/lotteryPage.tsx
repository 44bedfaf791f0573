/*
 * Lays out the prize draw as a ring of places around a middle field with the draw buttons. The
 * ring is computed from the grid's measures, and its names go to the script in clockwise order
 * together with the prize prefab. The middle field holds two things in the same spot: the
 * controls, which the script is given as a node to hide, and the grid for what was won.
 */
import { Icon, Outlined, Pill, RIGHT, Row, Text, TextButton } from '@game/assets/theme';
import { ShanHaiLotteryLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/lottery/ShanHaiLotteryLayer';
import { ShanHaiLotteryLayerItem } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/lottery/ShanHaiLotteryLayerItem';
import { props } from '@game/common/props/demonHunt';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { look, res } from './look';
import { Golden, Hunter, Night, propIcon, RuleButton, Slot } from './pieces';
import { TurningSigil } from './popUps';

/**
 * Places lie along the border of this grid alone, which makes 5 + 3 + 5 + 3 = 16 of them.
 */
const [COLUMNS, ROWS] = [6, 4];
/**
 * With the gap, places are 131 apart across and 109 down, so the first one, in the top left
 * corner, lies at -327.5, 163.5 from the ring's centre.
 */
const CELL: Pair = [126, 104];
const GAP = 5;

/**
 * Stops one short of the side's end, because that corner is the start of the next side; otherwise
 * the corners would be listed twice. For 6 it gives 0 to 4.
 */
const steps = (count: number) => Array.from({ length: count - 1 }, (_, step) => step);

/** Clockwise from the top left corner. */
const RING = [
  ...steps(COLUMNS).map(step => [step, 0]),
  ...steps(ROWS).map(step => [COLUMNS - 1, step]),
  ...steps(COLUMNS).map(step => [COLUMNS - 1 - step, ROWS - 1]),
  ...steps(ROWS).map(step => [0, ROWS - 1 - step]),
].map(([column, row], index) => ({
  name: `place${index}`,
  at: [(column - (COLUMNS - 1) / 2) * (CELL[0] + GAP), ((ROWS - 1) / 2 - row) * (CELL[1] + GAP)] as Pair,
}));

/**
 * Both flags take the same corner and are handed to the script as a pair, rare first. The count is
 * anchored on the right, so longer numbers grow inwards over the icon.
 */
const prize = (
  <button name="prize" size={CELL} onClick={call(ShanHaiLotteryLayerItem, 'onAwardClick')}>
    <ShanHaiLotteryLayerItem p_iconSp="icon" p_propName="name" p_propCount="count" p_falgIcon={['rare', 'supreme']} />
    <Row size={CELL} />
    <Icon side={68} at={[0, 13]} />
    <Outlined name="count" fontSize={19} outline="#5a2b00" anchor={RIGHT} at={[56, -10]} />
    <Text name="name" fontSize={20} size={[114, 24]} at={[0, -35]} />
    <sprite name="rare" spriteFrame={res('rare')} at={[-38, 37]} />
    <sprite name="supreme" spriteFrame={res('supreme')} at={[-38, 37]} />
  </button>
);

/**
 * The side decides the colour: a button left of the centre is green, the other gold. The cost
 * label's name is built from the button's, so one becomes oneCost, which is the name the layer is
 * given; renaming a button breaks that link.
 */
const DrawButton = ({ name, text, x, onClick }: { name: string; text: string; x: number; onClick: HandlerCall }) => (
  <node name={name} at={[x, -22]}>
    <TextButton text={text} tone={x < 0 ? 'go' : 'gold'} size={[196, 66]} onClick={onClick} />
    <layout gap={4} at={[0, -56]}>
      <Icon picture={propIcon(props.TICKET)} side={40} />
      <Golden name={`${name}Cost`} fontSize={24} />
    </layout>
  </node>
);

/**
 * The light is 10 larger than a cell, so it stands out by 5 on every side and just fills the gap
 * to the neighbours. The grid for the winnings fits a tenfold draw: five slots of 88 with gaps of
 * 8 take 472 of its 474, and two rows take 184 of its 186.
 */
export const lotteryPage = (
  <node name="lottery">
    <ShanHaiLotteryLayer
      p_itemNodeAry={RING.map(({ name }) => name)}
      p_itemPre={prize}
      p_oneLb="oneCost"
      p_tenLb="tenCost"
      p_leftDrawLb="drawsLeft"
      p_leftCertificateCnt="tickets/value"
      p_ligthNode={['light']}
      p_hideNode={['controls']}
      p_awardShowNode="won"
      p_awardPrefab={<Slot side={88} dark />}
    />
    <Hunter at={[-420, 50]} scale={0.84} />
    <Night size={[230, 112]} at={[-426, -174]}>
      <Pill name="tickets" icon={propIcon(props.TICKET)} width={170} at={[0, 24]} />
      <layout gap={6} at={[0, -26]}>
        <Outlined text="今日剩余" />
        <Golden name="drawsLeft" fontSize={26} />
        <Outlined text="次" />
      </layout>
    </Night>
    <node name="ring" at={[134, 0]}>
      <sprite spriteFrame={`${look}/look/frame`} size={[856, 504]} />
      <Night size={[516, 210]} />
      <mask size={[510, 204]} radius={16}>
        <TurningSigil opacity={50} scale={1.4} />
      </mask>
      {RING.map(place => (
        <node {...place} />
      ))}
      <sprite name="light" spriteFrame={res('light')} size={[CELL[0] + 10, CELL[1] + 10]} active={false} />
      <node name="controls">
        <Golden text="秘境夺宝" fontSize={44} at={[0, 58]} />
        <DrawButton name="one" text="夺宝一次" x={-116} onClick={call(ShanHaiLotteryLayer, 'onOneClick')} />
        <DrawButton name="ten" text="夺宝十次" x={116} onClick={call(ShanHaiLotteryLayer, 'onTenClick')} />
      </node>
      <layout name="won" type="grid" gap={8} size={[474, 186]} />
    </node>
    <RuleButton onClick={call(ShanHaiLotteryLayer, 'ruleClick')} />
  </node>
);
