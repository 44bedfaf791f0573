import { LEFT, Outlined } from '@game/assets/theme';
import { LeftGiftExpandListScript } from '@game/client/handle/hall/icons/LeftGiftExpandListScript';
import { call, Layout, type NodeProps } from '@game/engine';

/** What a group's icon unfolds to its right. */
export const GroupPanel = (props: NodeProps) => (
  <node name="groupPanel" active={false} {...props}>
    <LeftGiftExpandListScript p_layout="members" p_layoutAry={['ground']} p_nothing="nothing" />
    <button
      name="ground"
      spriteFrame="theme/row-dark"
      size={[424, 212]}
      anchor={LEFT}
      at={[-26, 0]}
      dips={false}
      onClick={call(LeftGiftExpandListScript, 'click')}
    >
      <Layout type="row" padding={12} autoWidth autoHeight />
      <layout name="members" type="grid" size={[400, 0]} anchor={LEFT} at={[12, 0]} />
      <Outlined name="nothing" text="暂时没有优惠活动" />
    </button>
  </node>
);
