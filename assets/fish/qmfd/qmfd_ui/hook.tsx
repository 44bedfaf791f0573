/*
 * A fishing hook on its line, with a hooked fish that wriggles and starts inactive.
 */
import { HookScript } from '@game/client/handle/Game/miniGames/luckyBag/HookScript';
import { Animation, type Clip } from '@game/engine';
import { pictureOf } from '../parts/look';

/**
 * Ends at the angle where it starts, so the loop does not jump.
 */
const WRIGGLE: Clip = { name: 'wriggle', seconds: 0.3, loop: true, nodes: { '.': { angle: [-14, 14, -14] } } };

/**
 * Anchored at its foot, the line rises 640 from y 50. The hook comes after the fish so that it is
 * drawn in front.
 */
export default (
  <node name="hook">
    <HookScript />
    <sprite name="line" spriteFrame="theme/white" size={[2, 640]} anchor={[0.5, 0]} at={[0, 50]} opacity={210} />
    <sprite name="fish" spriteFrame={pictureOf('fishHooked')} anchor={[0.5, 0.42]} at={[-10, -14]} active={false}>
      <Animation clips={[WRIGGLE]} playOnLoad />
    </sprite>
    <sprite name="yugou" spriteFrame={pictureOf('hook')} />
  </node>
);
