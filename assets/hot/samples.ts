/*
 * Previews the update screen in several situations: a normal update, a failing or altered file,
 * and offers of a whole new package.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { StandInShell } from '@game/client/handle/hot/standIn/StandInShell';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { host, memoryStorage } from '@game/engine';

const MEGABYTE = 1024 * 1024;

/** Starts the game as a packaged app, once the publisher has done this. */
const appAfter = (publish: (shell: StandInShell) => unknown): Sample => ({
  show() {
    host.storage = memoryStorage();
    const shell = StandInShell.install({ 'main.js': 'old' });
    // A quarter of a megabyte each second makes the one-megabyte file take about four seconds,
    // long enough to watch the bar.
    shell.bytesPerSecond = MEGABYTE / 4;
    StandInHost.install();
    MySdk.reset();
    // Publishing comes before the restart, so the restarted app already finds the new release.
    publish(shell);
    shell.restart();
  },
});

/** Gives the address of the changed file. */
const release = ({ site }: StandInShell) =>
  `${site.publish('1.0.1.0', { 'main.js': 'x'.repeat(MEGABYTE) }).packageUrl}main.js`;

/**
 * release() runs as an argument, so the altered file is stored after the proper one and replaces
 * it.
 */
export const samples: Samples = {
  hotUpdate: appAfter(release),
  hotUpdateBroken: appAfter(shell => shell.breaks.set(release(shell), 1)),
  hotUpdateForged: appAfter(shell => shell.site.files.set(release(shell), new Uint8Array(MEGABYTE / 4))),
  packageOffered: appAfter(({ site }) => site.offerPackage(2 * MEGABYTE)),
  packageBroken: appAfter(({ site, breaks }) => breaks.set(site.offerPackage(MEGABYTE, { updateMode: '2' }), 1)),
  packageManual: appAfter(({ site }) => site.offerPackage(0, { updateType: '1' })),
};
