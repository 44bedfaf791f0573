/*
 * Shows the cards that a player has received, over turning to a full-screen button that takes a
 * touch anywhere. It prepares a single row, a grid for larger numbers and one spare card; the grid
 * and the spare card start inactive, and Activity410playerCard works on them.
 */
import { BACKDROP_SIZE, Outlined, Rays } from '@game/assets/theme';
import { Activity410playerCard } from '@game/client/handle/layerScript/Activity/410/Activity410playerCard';
import { call } from '@game/engine';
import { LargeCard } from './parts/cards';

/**
 * Cards in a row. The grid's width is written out as 5 * 172, so it has to change along with this
 * number.
 */
const ROW = 5;

export default (
  <node name="playerCardView">
    <Activity410playerCard />
    <button
      name="sheet"
      size={BACKDROP_SIZE}
      dips={false}
      silent
      onClick={call(Activity410playerCard, 'clickMaskCb')}
    />
    <Rays size={[900, 900]} opacity={120} />
    <layout name="oneCard" gap={24}>
      {Array.from({ length: ROW }, () => (
        <LargeCard scale={1.1} />
      ))}
    </layout>
    <layout name="tenView" type="grid" gap={[22, 20]} size={[5 * 172, 0]} active={false}>
      {Array.from({ length: 2 * ROW }, () => (
        <LargeCard />
      ))}
    </layout>
    <Outlined name="tips" text="点击任意位置继续" fontSize={26} at={[0, -266]} active={false} />
    <LargeCard name="temp" scale={1.2} active={false} />
  </node>
);
