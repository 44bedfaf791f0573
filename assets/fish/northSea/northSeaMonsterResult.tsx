/*
 * Shows the end of a battle in an event panel, with the monster on the left and the message on the
 * right. The button hands control to Result, which gets no node names as props.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Rays, Rich, Text, TextButton } from '@game/assets/theme';
import { northSeaMonsterResult as Result } from '@game/client/handle/Game/northSea/northSeaMonsterResult';
import { call } from '@game/engine';
import { LOOK } from './parts/look';

/**
 * Rays and monster share one centre and must move together. At 320 against 270, the rays stand out
 * by 25 around the picture.
 */
export default (
  <node name="northSeaMonsterResult">
    <Result />
    <EventPanel look={LOOK} title="讨伐结束" size={[760, 400]}>
      <Rays size={[320, 320]} at={[-226, 0]} />
      <sprite name="monster" size={[270, 270]} at={[-226, 0]} />
      <Text name="tips" fontSize={30} color="#14508c" size={[420, 0]} at={[126, 98]} />
      <Rich name="rich" fontSize={22} lineHeight={34} size={[410, 0]} at={[126, 4]} />
      <TextButton name="leave" text="领取并返回" size={[220, 64]} at={[126, -102]} onClick={call(Result, 'onClick')} />
    </EventPanel>
  </node>
);
