/*
 * Wraps the shared skin list in a titled window; the dimmer and panel are passed as children, so
 * they lie beneath the scrolling row.
 */
import { colors, Dim, Panel, Text } from '@game/assets/theme';
import { CannonSelect } from '@game/client/handle/Game/cannon/select/CannonSelect';
import { call } from '@game/engine';
import { SkinList } from './parts/SkinList';

export default (
  <SkinList name="cannonSelect" size={[936, 400]}>
    <Dim />
    <Panel title="更换炮台" size={[990, 530]} at={[0, -6]} onClose={call(CannonSelect, 'clickClose')} />
    <Text text="左右滑动，查看更多炮台" color={colors.faded} fontSize={20} at={[0, -222]} />
  </SkinList>
);
