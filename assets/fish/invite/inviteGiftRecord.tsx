import { InviteDetailExchangeRecordScript } from '@game/client/handle/layerScript/invite/InviteDetailExchangeRecordScript';
import { Table } from './parts/Table';

export default (
  <node name="inviteGiftRecord">
    <InviteDetailExchangeRecordScript itemLay="itemLay" />
    <Table title="兑换记录" headings={['礼品', '消耗积分', '时间']} />
  </node>
);
