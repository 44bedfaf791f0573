import { Spotlight, SumPlate } from '@game/assets/UI1/parts/show';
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
      <SumPlate size={[520, 118]} at={[0, -98]} />
      {children}
    </node>
  </>
);
