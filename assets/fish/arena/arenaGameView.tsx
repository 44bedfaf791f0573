/*
 * Lays out the display during an arena round: points and bullets in two plaques at the upper left,
 * and a vertical prize bar at the right. ArenaView is given the names of the bar, the two counters
 * and the gain label, and the bar starts empty.
 */
import { Digits, LEFT, Outlined } from '@game/assets/theme';
import { GivesWayToMenu } from '@game/client/handle/Game/btn/exit/GivesWayToMenu';
import { ArenaView } from '@game/client/handle/layerScript/arena/ArenaView';
import { type NodeProps } from '@game/engine';
import { Gold } from './parts/pieces';

/**
 * Half of the plaque is 100 wide, so the gain label at 108 starts just outside its right edge and
 * can't cover the points.
 */
const Gauge = ({ text, children, ...props }: NodeProps & { text: string }) => (
  <sprite spriteFrame="fish/arena/game/plaque" size={[200, 52]} {...props}>
    <Gold text={text} at={[-58, 2]} />
    {children}
  </sprite>
);

/**
 * The bar is anchored at its foot, so it rises from -195 to 65. A padding of 4 on both sides
 * leaves 16 of its 24 for the fill, the width at which that picture is drawn.
 */
export default (
  <node name="arenaGameView" at={[568, 320]}>
    <ArenaView progressBar="prizes" scoreLabel="points" bulletLabel="bullets" addScore="gain" />
    <Gauge text="积分" at={[-440, 284]}>
      <Digits name="points" tone="gold" fontSize={30} at={[30, 2]} />
      <Outlined name="gain" color="#8bf95a" fontSize={28} anchor={LEFT} at={[108, 2]} active={false} />
    </Gauge>
    <Gauge text="子弹" at={[-440, 228]}>
      <sprite spriteFrame="theme/pill" size={[110, 36]} at={[32, 2]} />
      <Digits name="bullets" text="" fontSize={30} at={[32, 2]} />
    </Gauge>
    <progressBar
      name="prizes"
      spriteFrame="fish/arena/game/track"
      barFrame="fish/arena/game/fill"
      padding={4}
      vertical
      progress={0}
      size={[24, 260]}
      anchor={[0.5, 0]}
      at={[520, -195]}
    >
      <GivesWayToMenu />
      <sprite spriteFrame="fish/arena/game/shield" at={[0, -14]} />
    </progressBar>
  </node>
);
