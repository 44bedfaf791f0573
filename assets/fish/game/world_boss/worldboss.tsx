/*
 * Draws what lies in front of the boss: surf, bolts, snow and two washes of colour. The clips
 * reach these nodes by name, so a renamed node drops out of its state.
 */
import { Bubbles } from '@game/assets/fish/texiao/parts/sprays';
import { WorldBossScript } from '@game/client/handle/Game/worldboss/scenery';
import { STATE_CLIPS } from '@game/client/handle/Game/worldboss/states';
import { Animation, DESIGN } from '@game/engine';
import { Loop } from '../boss/parts/overlay';
import { RES } from './parts/places';
import { FLICKER, Lightning, Snow, stateClips, Wash } from './parts/weather';

/**
 * Sinks by the same 160 that APPEAR rises.
 */
const EBB = { y: [0, -160] };

/**
 * APPEAR ends with the surf at 0, where RUN and HIT begin and end, so states join without a jump.
 * SKILL2 must switch the snow on, as it starts inactive.
 */
const CLIPS = stateClips(STATE_CLIPS, {
  APPEAR: { surf: { y: [-160, 30, 0] } },
  RUN: { surf: { y: [0, 8, 0, -6, 0] } },
  HIT: { surf: { y: [0, 14, 0] } },
  SKILL1: { flash: { opacity: [0, 0, 110, 0, 70, 0, 0] }, bolts: { opacity: FLICKER } },
  SKILL2: { frost: { opacity: [0, 50, 30, 0] }, snow: { active: [1], opacity: [255, 255, 255, 0] } },
  DIS_APPEAR: { surf: EBB },
  DEAD: { surf: EBB, flash: { opacity: [0, 40, 0, 60, 0, 200, 0] } },
});

/**
 * Three breakers of 800 span -1200 to 1200, and -1100 to 1300 after their drift of 100.
 */
export default (
  <node name="worldboss" at={[DESIGN.width / 2, DESIGN.height / 2]}>
    <Animation clips={CLIPS} />
    <WorldBossScript />
    <node name="surf">
      {[-800, 0, 800].map(x => (
        <sprite spriteFrame={`${RES}breakers`} size={[800, 80]} at={[x, -292]}>
          <Loop seconds={2} x={[x, x + 100]} />
        </sprite>
      ))}
      <Bubbles rate={7} life={[2, 3]} node={{ size: [DESIGN.width, 40], at: [0, -320] }} />
    </node>
    <node name="bolts" opacity={0}>
      <Lightning scale={2} at={[-290, 10]} angle={8} />
      <Lightning scale={2} at={[280, 10]} angle={172} />
    </node>
    <Snow rate={70} size={[1400, 500]} at={[100, 140]} active={false} />
    <Wash name="flash" />
    <Wash name="frost" color="#a8ecff" />
  </node>
);
