/*
 * Shows the result of a match as a cup, a text named for the component to find, and a confirm
 * button.
 */
import { Icon, Text, TextButton } from '@game/assets/theme';
import { Activity431ChallengeResultTips } from '@game/client/handle/layerScript/Activity/431/Activity431ChallengeResultTips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Shared by the panel's close button and the confirm button, so both ways out run the same method.
 */
const CLOSE = call(Activity431ChallengeResultTips, 'onClose');

export default (
  <node name="challengeResultTips">
    <Activity431ChallengeResultTips p_lb="text" />
    <EventPanel look={look} title="比赛结果" size={[640, 420]} onClose={CLOSE}>
      <Icon picture={`${look}/cup`} side={150} at={[0, 80]} />
      <Text name="text" fontSize={26} wrap size={[560, 76]} at={[0, -38]} />
      <TextButton text="确定" at={[0, -120]} onClick={CLOSE} />
    </EventPanel>
  </node>
);
