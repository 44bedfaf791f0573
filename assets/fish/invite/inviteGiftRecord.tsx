/*
 * Lists the gifts a player has exchanged points for, with the cost and the time, through the same
 * table as the other invitation lists.
 */
import { InviteDetailExchangeRecordScript } from '@game/client/handle/layerScript/invite/InviteDetailExchangeRecordScript';
import { InviteDetailRecordItemScript } from '@game/client/handle/layerScript/invite/inviteRows';
import { Table } from './parts/Table';

/**
 * The three label names appear both as heading keys and as props of the row script, and the two
 * sets have to match.
 */
export default (
  <node name="inviteGiftRecord">
    <InviteDetailExchangeRecordScript />
    <Table
      title="兑换记录"
      headings={{ giftLab: '礼品', scoreLab: '消耗积分', timeLab: '时间' }}
      rowScript={<InviteDetailRecordItemScript giftLab="giftLab" scoreLab="scoreLab" timeLab="timeLab" />}
    />
  </node>
);
