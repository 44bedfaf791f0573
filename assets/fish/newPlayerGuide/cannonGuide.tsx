/*
 * Shows the player which cannon is theirs, with a glow, a caption and a finger. A button of
 * backdrop size lies behind them and passes a tap to CannonGuideScript.
 */
import { BACKDROP_SIZE, Glow, Title } from '@game/assets/theme';
import { CannonGuideScript } from '@game/client/handle/NewPlayerGuide/CannonGuideScript';
import { call } from '@game/engine';
import { Finger } from './parts/pieces';

/**
 * Turned by 180 degrees, the hand hangs above its spot and points down into the glow.
 */
export default (
  <node name="cannonGuide">
    <CannonGuideScript />
    <button name="bg" size={BACKDROP_SIZE} dips={false} silent onClick={call(CannonGuideScript, 'onClickBG')} />
    <node name="node_ptwz" at={[0, -250]}>
      <Glow size={[260, 260]} blend="add" />
      <Title name="wz_ptwz" text="你的炮台在这里" fontSize={34} at={[0, 170]} />
      <Finger name="fish_ptwz" at={[0, 40]} angle={180} />
    </node>
  </node>
);
