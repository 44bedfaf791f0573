import { BACKDROP_SIZE, colors } from '@game/assets/theme';
import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';
import { SMALL_FRY } from '@game/common/fish/species';
import { Animation, type Clip, ease } from '@game/engine';

const LIFT: Clip = {
  name: 'lift',
  seconds: 0.9,
  easing: ease.sineInOut,
  nodes: { veil: { opacity: [255, 230, 90, 0], active: [1, 1, 1, 0] } },
};

/** The room comes up out of the dark, which hides how its sea and its seats fall into place. */
export const Arrival = () => (
  <node name="arrival">
    <Animation clips={[LIFT]} playOnLoad />
    <sprite name="veil" spriteFrame="theme/white" color={colors.night} size={BACKDROP_SIZE} />
    {/* Named here, the small fry load behind the progress bar; any other kind loads when it is first announced. */}
    <node name="firstFish" active={false}>
      {SMALL_FRY.map(({ kind }) => (
        <sprite spriteFrame={FISH_PICTURES + bodyNameOf(kind)} />
      ))}
    </node>
  </node>
);
