/*
 * Builds the closing dialog of a challenge, with the activity's figure on the left and the result
 * text and confirm button on the right. The component receives the text node by name and handles
 * the close click.
 */
import { Text, TextButton } from '@game/assets/theme';
import { BingXueDaZuoZhanPkAward } from '@game/client/handle/layerScript/Activity/334/BingXueDaZuoZhanPkAward';
import { call } from '@game/engine';
import { EventPanel, Figure } from '../../kit/parts/frames';
import { look } from '../parts/look';

export default (
  <node name="bingxuePkEnd">
    <BingXueDaZuoZhanPkAward label="outcome" />
    <EventPanel look={look} title="挑战结束" size={[660, 400]}>
      <Figure look={look} at={[-196, 4]} scale={0.8} />
      <Text name="outcome" font="font/body" fontSize={24} lineHeight={48} align="center" at={[100, 44]} />
      <TextButton name="close" text="确定" at={[100, -100]} onClick={call(BingXueDaZuoZhanPkAward, 'onClickClose')} />
    </EventPanel>
  </node>
);
