/*
 * Dialog with a line of text, a countdown and buttons to refuse or accept. The line starts empty
 * and the count at 15; the view is told the count's node name through countLabel, so prop and name
 * must stay equal.
 */
import { colors, Digits, Rich, TextButton } from '@game/assets/theme';
import { PrivateHousePopApplyJoinView } from '@game/client/handle/layerScript/privateHouse/PrivateHousePopApplyJoinView';
import { call } from '@game/engine';
import { HousePanel } from './parts/pieces';

/**
 * The digits follow the disc so that they are drawn on top of it.
 */
export default (
  <node name="privateHousePopApply">
    <PrivateHousePopApplyJoinView countLabel="count" />
    <HousePanel title="有人敲门" onClose={call(PrivateHousePopApplyJoinView, 'closeClick')}>
      <Rich name="line" color={colors.white} fontSize={26} lineHeight={38} size={[540, 84]} at={[0, 96]} />
      <sprite spriteFrame="theme/disc-navy" size={[72, 72]} at={[0, 4]} />
      <Digits name="count" tone="gold" text="15" fontSize={36} at={[0, 6]} />
      <TextButton
        name="no"
        tone="red"
        text="拒绝"
        at={[-130, -96]}
        onClick={call(PrivateHousePopApplyJoinView, 'noClick')}
      />
      <TextButton name="yes" text="同意" at={[130, -96]} onClick={call(PrivateHousePopApplyJoinView, 'okClick')} />
    </HousePanel>
  </node>
);
