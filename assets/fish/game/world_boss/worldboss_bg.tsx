/*
 * Draws the sky behind the boss: a whirl, bolts, clouds and two washes. The washes come first, so
 * they tint the backdrop without covering the rest. Clips move the nodes by name.
 */
import { Spin } from '@game/assets/theme/Spin';
import { WorldBossBgScript } from '@game/client/handle/Game/worldboss/scenery';
import { BACKGROUND_CLIPS } from '@game/client/handle/Game/worldboss/states';
import { Animation, DESIGN } from '@game/engine';
import { RES } from './parts/places';
import { FLICKER, Lightning, stateClips, Wash } from './parts/weather';

/**
 * Undoes APPEAR: the whirl shrinks to nothing and the clouds leave by the 220 they came down.
 */
const CLEARING = { whirl: { scale: [1, 0] }, clouds: { y: [0, 220] } };

/**
 * Every clip that follows APPEAR starts from scale 1 and clouds at 0. DEAD plays the flicker twice
 * within its one clip.
 */
const CLIPS = stateClips(BACKGROUND_CLIPS, {
  APPEAR: { whirl: { scale: [0, 1.2, 1] }, clouds: { y: [220, 0] } },
  RUN: { whirl: { scale: [1, 1.06, 1] }, clouds: { x: [0, 16, 0, -16, 0] } },
  HIT: { whirl: { scale: [1, 0.9, 1] } },
  SKILL1: { night: { opacity: [0, 170, 170, 0] }, bolts: { opacity: FLICKER }, clouds: { y: [0, -40, -40, 0] } },
  SKILL2: { frost: { opacity: [0, 70, 70, 0] }, whirl: { scale: [1, 1.5, 1.5, 1] } },
  DIS_APPEAR: CLEARING,
  DEAD: { ...CLEARING, night: { opacity: [0, 190, 190, 0] }, bolts: { opacity: [...FLICKER, ...FLICKER] } },
});

/**
 * The whirl's sprite sits inside a node of its own, so the clips' scale multiplies its 2.7 instead
 * of replacing it.
 */
export default (
  <node name="worldboss_bg" at={[DESIGN.width / 2, DESIGN.height / 2]} zIndex={1}>
    <Animation clips={CLIPS} />
    <WorldBossBgScript />
    <Wash name="night" color="#0a0630" />
    <Wash name="frost" color="#c8f4ff" />
    <node name="whirl">
      <sprite spriteFrame={`${RES}maelstrom`} scale={2.7} blend="add" opacity={120}>
        <Spin degreesPerSecond={-30} />
      </sprite>
    </node>
    <node name="bolts" opacity={0}>
      {[-470, -170, 190, 450].map(x => (
        <Lightning scale={1.3} at={[x, 80]} angle={x / 30} />
      ))}
    </node>
    <node name="clouds">
      {[-580, -300, 0, 300, 580].map((x, index) => (
        <sprite spriteFrame={`${RES}cloud`} scale={1.4} opacity={210} at={[x, 316 - (index % 2) * 22]} />
      ))}
    </node>
  </node>
);
