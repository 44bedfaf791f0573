/*
 * Shows what each invited friend has contributed, as a four-column table run by
 * InviteDetailGXScript and filled row by row through InviteDetailGXItemScript.
 */
import { InviteDetailGXScript } from '@game/client/handle/layerScript/invite/InviteDetailGXScript';
import { InviteDetailGXItemScript } from '@game/client/handle/layerScript/invite/inviteRows';
import { Table } from './parts/Table';

/**
 * The keys of the headings become the names of the labels in a row, so renaming one means changing
 * rich and the row script's props too. Four columns of 215 have their centres at -322.5, -107.5,
 * 107.5 and 322.5.
 */
export default (
  <node name="inviteGiftCont">
    <InviteDetailGXScript />
    <Table
      title="好友贡献"
      headings={{ nameLab: '好友', gxScoreLab: '贡献积分', gxLuckBeanLab: '贡献幸运豆', statusLab: '状态' }}
      rich={['gxScoreLab', 'gxLuckBeanLab']}
      rowScript={
        <InviteDetailGXItemScript
          nameLab="nameLab"
          gxScoreLab="gxScoreLab"
          gxLuckBeanLab="gxLuckBeanLab"
          statusLab="statusLab"
        />
      }
    />
  </node>
);
