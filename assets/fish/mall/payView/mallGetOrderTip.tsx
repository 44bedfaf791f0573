/*
 * Shows how an order is getting on after payment: a spinner while it is awaited, or a panel with a
 * note and a way forward. Both start hidden, and MallPayTip holds the names of both.
 */
import { Outlined, Panel, panelSizes, Paragraph, TextButton, Toast, Spinner } from '@game/assets/theme';
import { MallPayTip } from '@game/client/handle/layerScript/mall/MallPayTip';
import { call } from '@game/engine';

/**
 * Retry and service sit at the same spot, so if both were active the later one would cover the
 * first.
 */
export default (
  <node name="mallGetOrderTip">
    <MallPayTip
      tipOneNode="waiting"
      tipFrameNode="delay"
      waitLab="progress"
      noteLab="note"
      closeNode="close"
      retryNode="retry"
      serviceNode="service"
    />
    <Toast name="waiting" size={[520, 180]} active={false}>
      <Spinner at={[0, 28]} />
      <Outlined name="progress" fontSize={24} at={[0, -48]} />
    </Toast>
    <Panel name="delay" title="提示" size={panelSizes.small} active={false} onClose={call(MallPayTip, 'onClickClose')}>
      <Paragraph name="note" fontSize={24} lineHeight={40} align="center" size={[520, 0]} at={[0, 24]} />
      <TextButton name="retry" text="重试" at={[0, -120]} onClick={call(MallPayTip, 'onClickRetry')} />
      <TextButton name="service" text="在线客服" at={[0, -120]} onClick={call(MallPayTip, 'onClickService')} />
    </Panel>
  </node>
);
