/*
 * Shows the jackpot of the golden fish with the shared BigWin layout. The clip sets the pace by
 * firing a sound and two callbacks, while the script gets score, figure and animation by name.
 */
import { soundOf } from '@game/assets/fish/fish/species/puppet';
import { BigWin, bigWinClip } from '@game/assets/UI1/parts/BigWin';
import { FishBaoJiangScript } from '@game/client/handle/Game/fishKinds/effects/FishBaoJiangScript';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { Animation } from '@game/engine';

const SECONDS = 4.2;
/**
 * The sound starts at once, callback1 follows at 0.6 s, and callback2 comes at 2.75 s, just ahead
 * of the 2.8 passed above.
 */
const SHOW = bigWinClip(
  SECONDS,
  [2.8],
  [
    [0, 'playEffect', soundOf('result')],
    [0.6, 'callback1'],
    [2.75, 'callback2'],
  ],
);

/**
 * The heroes are two empty nodes of fixed size, named after their fish kinds.
 */
export default (
  <node name="goldFishBaojiang">
    <Animation clips={[SHOW]} />
    <FishBaoJiangScript lb_score="score" spr_fish="figure" p_anim="." />
    <ClipSound />
    <BigWin
      seconds={SECONDS}
      title="jackpot"
      isDazed={false}
      hero={[FISHNAMETYPE.BONUS, FISHNAMETYPE.LANDGOD].map(kind => (
        <node name={`fish${kind}`} size={[330, 250]} />
      ))}
    />
  </node>
);
