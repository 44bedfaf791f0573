import type { Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE } from '@game/assets/theme';
import { FixMaxBg } from '@game/client/util/screen/FixMaxBg';
import { Particles } from '@game/engine';

/** The season's sea in the place of the hall's, with what drifts through it. */
export const SeasonSea = ({ look }: Looks) => (
  <sprite name="sea" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <FixMaxBg />
    <node name="drift" size={[1300, 60]} at={[60, 300]} opacity={190}>
      <Particles
        spriteFrame={`${look}/hall/drift`}
        rate={2.4}
        life={[9, 13]}
        speed={[30, 60]}
        direction={[240, 275]}
        spin={[-50, 50]}
        diameter={[12, 30]}
      />
    </node>
  </sprite>
);
