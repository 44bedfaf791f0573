/*
 * Marches eight times with a fixed roll while a cue moves the camp along its road. Each time the
 * beans and merit gained must equal what the main page showed just before, and the whole run has
 * to meet every buff.
 */
import { Marches } from '@game/common/data/campMarch';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';
import { BUFFS } from './campMarch/cities';

it('promises for a march what the city adds to it, and pays that', () => {
  const server = new TestServer({ scenario: 'campMarch' });
  const peer = server.guest().enterRoom();
  const { scenarios } = server.game.world;
  const page = () =>
    peer.send(CmdCode.SEASON_WCZB_MAIN_PAGE).take(CmdCode.SEASON_WCZB_MAIN_PAGE, buildProto.SeasonWczbMainPage);
  const seen = new Set<number>();
  // Counts rounds; the camp's real city follows from its road.
  for (let city = 1; city < 9; city++) {
    const { forward, awards1, myScore, buff } = page();
    if (buff) seen.add(buff.type);
    server.roll = 0;
    const { score } = peer.player.wallet;
    peer.send(CmdCode.SEASON_WCZB_FORWARD, buildProto.SeasonCampForwardReq, { type: 0, count: Marches.ONE });
    const [first] = awards1;
    expect([peer.player.wallet.score - score, page().myScore - myScore]).toEqual([first.count, forward?.step1]);
    // The next march then crosses a border, yet has to pay by the city it leaves.
    scenarios.cue('bring the camp before its next city', peer.player);
  }
  expect(seen.size).toBe(Object.keys(BUFFS).length);
});
