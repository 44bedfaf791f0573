import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('announces a noble who comes online, and not again when only his line has broken', () => {
  const server = new TestServer({ scenario: 'noble' });
  const witness = server.guest('witness');
  server.guest('duke');
  server.connect().logIn('duke');
  expect(witness.takeAll(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes)).toHaveLength(1);
});
