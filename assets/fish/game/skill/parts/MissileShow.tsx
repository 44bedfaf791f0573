import { Digits } from '@game/assets/theme';
import { SHOW_ART, Spotlight } from '@game/assets/UI1/parts/show';
import type { Children } from '@game/engine';

/** The "icon" of a missile over a title over the "score", with the nodes that the clip `celebrate` moves. */
export const MissileShow = ({ title, seconds, children }: { title: string; seconds: number; children?: Children }) => (
  <>
    <Spotlight coins={24} seconds={seconds} />
    <node name="body">
      <node name="figure" at={[0, 132]}>
        <sprite name="icon" />
      </node>
      <sprite name="heading" spriteFrame={`fish/game/skill/res/${title}`} at={[0, 4]} />
      <sprite name="plate" spriteFrame={`${SHOW_ART}scorePlate`} size={[400, 106]} at={[0, -92]}>
        <Digits name="score" tone="gold" fontSize={66} size={[320, 76]} at={[0, 5]} />
      </sprite>
      {children}
    </node>
  </>
);
