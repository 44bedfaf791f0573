/*
 * Tests run.cjs from outside, by starting it on small programs in temporary folders and reading
 * what they print. The cases cover the sentence for a refusal by the system, signals that arrive
 * during a slow save, and the death of the npm above.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { text } from 'node:stream/consumers';
import { expect, it, onTestFinished } from 'vitest';

/** Saves slowly at its end, as a server with many accounts does. */
const SERVER = `
import { exitOnSignals } from ${JSON.stringify(resolve('tools/site/exitOnSignals.ts'))};
exitOnSignals();
process.on('exit', () => {
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 400);
  console.log('saved');
});
setInterval(() => {}, 1000);
console.log('ready');
`;

/** Runs a program of this text. With a shell around it, as npm starts it. */
function run(source: string, { inShell = false } = {}): ChildProcess {
  const folder = mkdtempSync(join(tmpdir(), 'program-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const program = join(folder, 'program.mts');
  writeFileSync(program, source);
  const command = `${process.execPath} tools/commands/run.cjs ${program}`;
  // The outer shell plays npm and the inner one the shell that npm starts. The trailing "true"
  // keeps both alive, as some shells would otherwise turn into their last command.
  return inShell
    ? spawn('sh', ['-c', `sh -c '${command}; true'; true`])
    : spawn(process.execPath, ['tools/commands/run.cjs', program]);
}

it.each([
  [
    "EACCES: permission denied, rename '/a/b.new' -> '/a/b'",
    'You have no access to /a/b. Another user may have made it.',
  ],
  ["EROFS: read-only file system, open '/a/b'", 'This disk can only be read: /a/b'],
  ['ENOSPC: no space left on device, write', `This disk is full: ${process.cwd()}`],
])('says in a sentence what "%s" means', async (message, sentence) => {
  // The refusal sits in the cause, so the sentence can't come from the outer message.
  const program = run(`throw new Error('The build failed', { cause: new Error(${JSON.stringify(message)}) })`);
  expect(await text(program.stderr!)).toBe(`${sentence}\n`);
});

it('lets a program save to its end, whatever signals come meanwhile', async () => {
  const program = run(SERVER);
  const said = text(program.stdout!);
  // Waits for "ready", which is printed after the signal handlers are in place.
  await once(program.stdout!, 'data');
  // The second signal comes about 50 ms after the first, within the 400 ms that the save takes.
  for (const _ of [1, 2]) {
    program.kill('SIGHUP');
    await new Promise(done => setTimeout(done, 50));
  }
  expect(await said).toBe('ready\nsaved\n');
});

it('ends a program with the npm that has started it', async () => {
  const npm = run(SERVER, { inShell: true });
  const said = text(npm.stdout!);
  await once(npm.stdout!, 'data');
  // SIGKILL can't be caught or passed on, so the program ends only because run.cjs looks regularly
  // whether npm is alive.
  npm.kill('SIGKILL');
  expect(await said).toBe('ready\nsaved\n');
});
