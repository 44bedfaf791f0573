/*
 * Plays scenarios on stages beside the main game, through real HTTP requests and sockets. Opening
 * a scenario returns a path, under which web API requests and sockets reach that stage. The tests
 * check that a stage stays apart from the main game, that callers from elsewhere are turned away,
 * and that the declared scenarios start without errors.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { expect, it, onTestFinished } from 'vitest';
import { WebSocket } from 'ws';
import { listen } from '../listen';
import { TestServer } from '../testing/TestServer';

async function start() {
  const { game, port, close } = await listen(0, { dataFolder: null, takesOrders: true });
  onTestFinished(close);
  /** Posts without `fetch`, which wouldn't send another `Host`. */
  async function post(path: string, headers = {}) {
    const [response] = await once(
      request({ host: '127.0.0.1', port, path, method: 'POST', headers }).end(),
      'response',
    );
    // An empty body counts as `{}`, so that a bare 404 still yields its status.
    return { status: response.statusCode, ...JSON.parse((await text(response)) || '{}') };
  }
  const connects = (path: string, headers = {}) =>
    once(new WebSocket(`ws://127.0.0.1:${port}${path}/ws`, { headers }), 'open').then(
      () => true,
      () => false,
    );
  return { game, port, post, connects };
}

it('plays a scenario beside the main server, and goes on with it after a reload', async () => {
  const { game, port, post, connects } = await start();
  const own = { Origin: `http://127.0.0.1:${port}` };
  const { path } = await post('/scenarios/open?name=veteran', own);
  expect(await connects(path, own)).toBe(true);
  // The socket opened on the stage must not count among the main game's sessions.
  expect(game.world.sessions.size).toBe(0);
  // A reloaded page names the stage it has, and must get the same path back.
  expect((await post(`/scenarios/open?name=veteran&stage=${path}`)).path).toBe(path);
  expect((await post('/scenarios/open?name=nothing')).refusal).toBe('There is no scenario "nothing"');
  expect((await post(`/scenarios/cue?name=level+up&stage=${path}`)).refusal).toBe('Nobody is logged in');
});

it.each([
  { Origin: 'https://example.com' },
  { Origin: 'http://127.0.0.1:1' },
  { Host: 'example.com', Origin: 'http://example.com' },
  { 'Sec-Fetch-Site': 'cross-site' },
  { 'X-Forwarded-For': '10.0.0.7' },
])('does not answer %o', async headers => {
  const { post, connects } = await start();
  // Without the headers the stage opens, so the refusals below are due to the headers alone.
  const { path } = await post('/scenarios/open?name=veteran');
  expect((await post('/scenarios/open?name=veteran', headers)).status).toBe(403);
  expect((await post(`${path}/index.php/Api/Maintain`, headers)).status).toBe(404);
  expect(await connects(path, headers)).toBe(false);
});

// The names come from a server made while the tests are collected, so a newly declared scenario
// gets its test by itself.
it.each([...new TestServer().game.world.scenarios.declared.entries.keys()])('can play the scenario %s', scenario => {
  const server = new TestServer({ scenario });
  const { player } = server.guest();
  const { calendar, scenarios } = server.game.world;
  const declared = new Set(calendar.activities.map(({ type }) => type));
  expect(scenarios.programme?.activities.filter(type => !declared.has(type)) ?? []).toEqual([]);
  expect(calendar.occasions.filter(one => one.key === scenario && !one.isOpen(player))).toHaveLength(0);
  expect(server.errors).toEqual([]);
});
