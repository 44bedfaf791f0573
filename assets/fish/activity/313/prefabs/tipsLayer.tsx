/*
 * Shows a plain message with a confirm button. The button and the notice share one `close`
 * handler, so either way out runs `onClickClose`.
 */
import { Paragraph, TextButton } from '@game/assets/theme';
import { ShanHaiTipsLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiTipsLayer';
import { call } from '@game/engine';
import { Notice } from '../parts/popUps';

const close = call(ShanHaiTipsLayer, 'onClickClose');

export default (
  <node name="tipsLayer">
    <ShanHaiTipsLayer />
    <Notice onClose={close}>
      <Paragraph name="tips" fontSize={26} lineHeight={40} size={[500, 0]} at={[0, 40]} />
      <TextButton text="确定" at={[0, -108]} onClick={close} />
    </Notice>
  </node>
);
