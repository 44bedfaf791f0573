import { score } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';
import { monthlySignIn } from './signIn';

it('mails the double of the day’s award to whoever first pays after he has closed the sign-in', () => {
  const server = TestServer.bare({ extraFeatures: [monthlySignIn], scenario: { date: '2030-04-03' } });
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).send(CmdCode.SIGN_IN));
  ann.player.record.recharged = 6;
  server.game.world.scenarios.cue('end the day', ann.player);
  server.game.world.today();
  const mailed = [ann, bob].map(({ player }) => player.record.mails.flatMap(({ awards }) => awards));
  expect(mailed).toEqual([[score(2000)], []]);
});
