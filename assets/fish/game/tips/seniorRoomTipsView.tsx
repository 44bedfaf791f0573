/*
 * Lays out a small dialog whose advice text is filled in by its script through the label named
 * advice.
 */
import { Panel, panelSizes, Rich, TextButton } from '@game/assets/theme';
import { SeniorRoomTipsView } from '@game/client/handle/Game/side/SeniorRoomTipsView';
import { call } from '@game/engine';

/**
 * Shared by the panel's close button and the stay button, so staying and dismissing are the same
 * action.
 */
const close = call(SeniorRoomTipsView, 'closeClick');

export default (
  <node name="seniorRoomTipsView">
    <SeniorRoomTipsView p_label="advice" />
    <Panel title="房间推荐" size={panelSizes.small} onClose={close} />
    <Rich name="advice" fontSize={24} lineHeight={32} align="center" size={[500, 200]} at={[0, -10]} />
    <TextButton name="stay" text="留在这里" tone="blue" at={[-110, -125]} onClick={close} />
    <TextButton name="ok" text="立即前往" at={[110, -125]} onClick={call(SeniorRoomTipsView, 'okClick')} />
  </node>
);
