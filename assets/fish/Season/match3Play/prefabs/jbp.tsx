/*
 * Lays out a bowl and its title under a spotlight with coins, and gives the root an `overflow`
 * clip that drops the bowl in and rocks it. The clip finds its nodes by paths from the root, such
 * as `body/bowl`, so names in the clip and in the tree must change together.
 */
import { entrance, Spotlight, STAMPED } from '@game/assets/UI1/parts/show';
import { math3JBP as Bowl } from '@game/client/handle/Game/miniGames/match3/math3JBP';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Effect } from '@game/client/util/sound/Effect';
import { Animation, type Clip, ease } from '@game/engine';
import { res } from '../parts/look';

/**
 * The clip, its entrance and the spotlight share this length, so they end together.
 */
const SECONDS = 2.2;

/**
 * The bowl falls from 460 to 50, the same height that the layout gives it, and the rocking ends at
 * angle 0. The sound starts at 0.3, just before the landing at 0.4.
 */
const OVERFLOW: Clip = {
  name: 'overflow',
  seconds: SECONDS,
  events: [[0.3, 'playEffect', Effect.COINFLAYCANNON]],
  nodes: {
    ...entrance(SECONDS),
    'body/bowl': {
      y: [
        [0, 460],
        [0.4, 50, ease.backOut],
      ],
      angle: [0, 0, 7, -7, 7, -7, 5, -5, 0, 0],
    },
    'body/title': STAMPED,
  },
};

export default (
  <node name="jbp">
    <Bowl p_anim="." />
    <Animation clips={[OVERFLOW]} />
    <ClipSound />
    <Spotlight coins={40} seconds={SECONDS} />
    <node name="body">
      <sprite name="bowl" spriteFrame={`${res}/bowl`} scale={1.2} at={[0, 50]} />
      <sprite name="title" spriteFrame={`${res}/bowlTitle`} at={[0, -160]} />
    </node>
  </node>
);
