/*
 * Checks the award list and the download button, with the host's `openUrl` replaced by a spy so
 * that no page really opens.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { host } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';

it('lists what the new version brings, and opens its download, but nothing that is no web page', async () => {
  const game = await startInHall({ scenario: '337' });
  const openUrl = vi.spyOn(host, 'openUrl').mockReturnValue(undefined as never);
  await game.until('newVersion/panel/body/awards/award');
  expect(game.get('newVersion/panel/body/awards').children).toHaveLength(5);
  await game.tap('立即下载');
  expect(openUrl.mock.calls).toEqual([['https://example.com/download']]);
  // A later page brings an address that is not a web page; the touch after it must leave the count
  // of opened pages at one.
  await game.push(CmdCode.CLIENT_UPGRADE_PAGE, buildProto.ClientUpgradePageResp, { downloadUrl: 'javascript:1' });
  await game.step(600);
  await game.tap('立即下载');
  expect(openUrl).toHaveBeenCalledTimes(1);
});
