/*
 * Checks that a paid order brings blessing cards at one for two yuan, and that offering tickets
 * changes which packs count as bought with money. A guest reads the rule text, then orders each
 * pack for 6 yuan, which must add 6 / 2 = 3 cards or none.
 */
import { props } from '@game/common/props/activity324';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { feature } from '../../feature';
import { TestServer } from '../../testing/TestServer';

it.each([
  [1, '购买点券', { SC_60: 0, ticket_60: 3 }],
  [0, '充值', { SC_60: 3 }],
])('gives blessing cards for what money buys, with tickets offered: %i', (hasTickets, named, gains) => {
  const channel = feature('channel', ({ when }) =>
    when('configure', config => (config.feature_isShowGiftTicket = hasTickets)),
  );
  const server = new TestServer({ scenario: '324', extraFeatures: [channel] });
  const peer = server.guest();
  const { id, wallet } = peer.player;
  peer.send(CmdCode.WU_FU_PAGE_INFO);
  expect(peer.take(CmdCode.WU_FU_PAGE_INFO, buildProto.WuFuPageInfoResp).rules).toContain(`活动期间${named}，每2元`);
  for (const [pack, gain] of Object.entries(gains)) {
    // The wallet carries over between packs, so each purchase is measured by its own difference.
    const before = wallet.count(props.BLESSING_CARD.id);
    server.post('/index.php/Pay/Getorder/order.php', { userid: `${id}`, paymoney: '6', prop_id: pack });
    expect(wallet.count(props.BLESSING_CARD.id) - before).toBe(gain);
  }
});
