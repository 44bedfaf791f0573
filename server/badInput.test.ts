/*
 * Sends each numeric command code with several extreme bodies through one guest's connection, and
 * collects the commands that log an error or change the wallet although refused. The same player
 * and server serve the whole run, so the effects of one command carry over to the next.
 */
import { expect, it } from 'vitest';
import protobuf from 'protobufjs/minimal.js';
import { encodeFrame, LOGINCODE } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { commandName } from './core/Router';
import { VETERAN } from './scenarios/Scenario';
import { TestServer } from './testing/TestServer';

/** A body whose first four fields hold these numbers, the last of them repeated. */
function bodyOf(numbers: number[]): Uint8Array {
  const writer = protobuf.Writer.create();
  // The shift leaves wire type 0, a varint, in the tag: field 2 gets tag 16.
  for (let field = 1; field <= 4; field++) writer.uint32(field << 3).int64(numbers[field - 1] ?? numbers.at(-1));
  return writer.finish();
}

const HUGE = 2 ** 31 - 1;
const BODIES = [[-1], [0], [HUGE], [Number.MAX_SAFE_INTEGER], [1, -1], [1, HUGE]].map(bodyOf);

it('no command fails on absurd numbers, and none that is refused changes the wallet', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: 'calendar' } });
  const peer = server.guest();
  const { record } = peer.player;
  const holdings = () => JSON.stringify([record.props, record.bank]);
  const faulty = new Set<string>();
  for (const cmd of Object.values(CmdCode).filter(value => typeof value === 'number')) {
    if (!server.game.world.rooms.seatOf(peer.player)) peer.enterRoom();
    for (const body of BODIES) {
      const before = holdings();
      peer.heard();
      peer.connection.receive(encodeFrame({ mainCode: LOGINCODE, cmd, userId: -1, body }));
      const isChangedThoughRefused = peer.heard().includes('SERVER_ERROR') && holdings() !== before;
      // Emptying the list here ties each error to the command that caused it.
      if (server.errors.splice(0).length > 0 || isChangedThoughRefused) faulty.add(commandName(cmd));
    }
  }
  expect([...faulty]).toEqual([]);
  // The negated form also reports NaN, for which both comparisons are false.
  expect(Object.values(record.props).filter(count => !(count >= 0 && count < 2 * VETERAN.score))).toEqual([]);
});
