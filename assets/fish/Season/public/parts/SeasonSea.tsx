import type { Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE } from '@game/assets/theme';
import { Drift } from '@game/assets/widgets/parts/motion';
import { FixMaxBg } from '@game/client/util/screen/FixMaxBg';

/** The season's sea in the place of the hall's, with what drifts through it. */
export const SeasonSea = ({ look }: Looks) => (
  <sprite name="sea" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <FixMaxBg />
    <Drift picture={`${look}/hall/drift`} />
  </sprite>
);
