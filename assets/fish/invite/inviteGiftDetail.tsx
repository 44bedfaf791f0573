/*
 * Shows the friends invited today in a ranked table, under a line of totals, two tabs and two
 * buttons. The table draws the panel, list and headings, while InviteDetailLayerScript answers the
 * tabs and buttons.
 */
import { colors, LEFT, Outlined, Tab, TextButton } from '@game/assets/theme';
import { InviteDetailLayerScript } from '@game/client/handle/layerScript/invite/InviteDetailLayerScript';
import { InviteDetailItemScript } from '@game/client/handle/layerScript/invite/inviteRows';
import { call, type MethodName } from '@game/engine';
import { Table } from './parts/Table';

/**
 * The table's own close button does not go through here, as Table wires it to InviteTable.
 */
const on = (method: MethodName<InviteDetailLayerScript>) => call(InviteDetailLayerScript, method);

/**
 * A head of 110 shortens the list from 386 to 276 and moves the headings from y 194 to 84. That
 * frees the band in which the children sit, from y 136 to 196. The totals are in a layout, so a
 * longer number pushes the words after it along.
 */
export default (
  <node name="inviteGiftDetail">
    <InviteDetailLayerScript />
    <Table
      title="邀请详情"
      headings={{ rankLab: '名次', nameLab: '好友', scoreLab: '今日贡献' }}
      rowScript={<InviteDetailItemScript />}
      head={110}
    >
      <layout gap={8} anchor={LEFT} at={[-430, 196]}>
        <Outlined text="今日邀请人数:" />
        <Outlined name="inviteCntLab" fontSize={28} color={colors.gold} />
        <node size={[30, 10]} />
        <Outlined name="labFlag" />
        <Outlined name="inviteScoreLab" fontSize={28} color={colors.gold} />
      </layout>
      <Tab name="getLuckBeanBtn" kind="top" text="幸运豆" at={[-350, 136]} onClick={on('onClickGetLuckBeanBtn')} />
      <Tab name="getScoreBtn" kind="top" text="积分" at={[-192, 136]} onClick={on('onClickGetScoreBtn')} />
      <TextButton tone="gold" text="好友贡献" size={[150, 52]} at={[200, 146]} onClick={on('onClickGongXianRank')} />
      <TextButton tone="gold" text="兑换记录" size={[150, 52]} at={[362, 146]} onClick={on('onClickRecord')} />
    </Table>
  </node>
);
