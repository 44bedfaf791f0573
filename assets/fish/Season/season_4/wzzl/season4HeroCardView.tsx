import { BACKDROP_SIZE, colors, Glow, Outlined } from '@game/assets/theme';
import { Season4HeroCardView as Cards } from '@game/client/handle/Season/season_4/Season4HeroCardView';
import { call, type NodeProps, type Pair } from '@game/engine';

const CARD: Pair = [168, 220];
const PITCH: Pair = [196, 244];
const PER_ROW = 5;

const Card = (props: NodeProps) => (
  <node name="card" active={false} {...props}>
    <Glow size={[260, 320]} />
    <node name="mask">
      <sprite name="icon" sizeMode="custom" size={CARD} />
    </node>
    <sprite name="name" at={[0, -84]} />
    <sprite name="type" at={[-62, 88]} />
  </node>
);

const cards = (count: number, y: number) =>
  Array.from({ length: count }, (_, index) => (
    <Card at={[((index % PER_ROW) - 2) * PITCH[0], y - Math.floor(index / PER_ROW) * PITCH[1]]} />
  ));

export default (
  <node name="drawnCards">
    <Cards tenView="ten" oneCard="few" tips="hint" temp="leaving" />
    <button name="mask" size={BACKDROP_SIZE} dips={false} silent onClick={call(Cards, 'clickMaskCb')} />
    <node name="ten">{cards(10, PITCH[1] / 2 + 20)}</node>
    <node name="few">{cards(PER_ROW, 0)}</node>
    <Card name="leaving" />
    <Outlined name="hint" text="点击任意处收下武将" fontSize={26} color={colors.gold} at={[0, -286]} active={false} />
  </node>
);
