/*
 * Shows the heroes just drawn, with ten cards in a grid or up to five in a row. The Cards
 * component is handed both groups, the hint and a spare inactive card by name. A button the size
 * of the backdrop lies behind the cards and reports a press to clickMaskCb.
 */
import { BACKDROP_SIZE, colors, Glow, Outlined } from '@game/assets/theme';
import { Season4HeroCardView as Cards } from '@game/client/handle/Season/season_4/Season4HeroCardView';
import { call, type NodeProps, type Pair } from '@game/engine';

const CARD: Pair = [168, 220];
const GAP: Pair = [28, 24];
/**
 * Sets the width of the grid as well as the number of cards: 5 times 196 less the last gap is 952,
 * just enough for five in a row. The grid holds two such rows.
 */
const PER_ROW = 5;

const Card = (props: NodeProps) => (
  <node name="card" size={CARD} {...props}>
    <Glow size={[260, 320]} />
    <node name="mask">
      <sprite name="icon" sizeMode="custom" size={CARD} />
    </node>
    <sprite name="name" at={[0, -84]} />
    <sprite name="type" at={[-62, 88]} />
  </node>
);

export default (
  <node name="drawnCards">
    <Cards tenView="ten" oneCard="few" tips="hint" temp="leaving" />
    <button name="mask" size={BACKDROP_SIZE} dips={false} silent onClick={call(Cards, 'clickMaskCb')} />
    <layout name="ten" type="grid" gap={GAP} size={[PER_ROW * (CARD[0] + GAP[0]) - GAP[0], 0]} at={[0, 20]}>
      {Array.from({ length: 2 * PER_ROW }, () => (
        <Card />
      ))}
    </layout>
    <layout name="few" gap={GAP[0]}>
      {Array.from({ length: PER_ROW }, () => (
        <Card />
      ))}
    </layout>
    <Card name="leaving" active={false} />
    <Outlined name="hint" text="点击任意处收下武将" fontSize={26} color={colors.gold} at={[0, -286]} active={false} />
  </node>
);
