import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';
import { SMALL_FRY } from '@game/common/fish/species';

/** Named here, the small fry load behind the progress bar; any other kind loads when it is first announced. */
export const FirstFish = () => (
  <node name="firstFish" active={false}>
    {SMALL_FRY.map(({ kind }) => (
      <sprite spriteFrame={FISH_PICTURES + bodyNameOf(kind)} />
    ))}
  </node>
);
