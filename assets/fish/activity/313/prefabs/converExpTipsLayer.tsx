/*
 * A notice that shows one prop and a rich-text message over a confirm button. The script finds its
 * labels by node name, and the button and the notice's own close share one handler.
 */
import { Rich, TextButton } from '@game/assets/theme';
import { ShanHaiConverExpTips } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiConverExpTips';
import { props } from '@game/common/props/demonHunt';
import { call } from '@game/engine';
import { Showpiece } from '../parts/pieces';
import { Notice } from '../parts/popUps';

const close = call(ShanHaiConverExpTips, 'onClick');

export default (
  <node name="converExpTipsLayer">
    <ShanHaiConverExpTips p_tips="tips" p_countLb="cnt" />
    <Notice onClose={close}>
      <Showpiece prop={props.PILL} at={[0, 10]} />
      <Rich name="tips" fontSize={26} size={[540, 0]} at={[0, 116]} />
      <TextButton text="确定" at={[0, -112]} onClick={close} />
    </Notice>
  </node>
);
