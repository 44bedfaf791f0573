import { InviteDetailGXScript } from '@game/client/handle/layerScript/invite/InviteDetailGXScript';
import { Table } from './parts/Table';

export default (
  <node name="inviteGiftCont">
    <InviteDetailGXScript itemLay="itemLay" tipLab="tipLab" />
    <Table title="好友贡献" headings={['好友', '贡献积分', '贡献幸运豆', '状态']} />
  </node>
);
