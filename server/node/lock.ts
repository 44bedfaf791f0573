import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** The process and its start. Its number alone may return after a restart, above all in a container. */
const THIS_PROCESS = `${process.pid} ${startOf(process.pid) ?? performance.timeOrigin}`;

/** Takes the lock. Returns false while another process holds it. The lock of a process that has ended is taken over. */
export function takeLock(file: string): boolean {
  try {
    writeFileSync(file, THIS_PROCESS, { flag: 'wx' });
    return true;
  } catch (error) {
    const isHeld = codeOf(error) === 'EEXIST';
    if (isHeld && !isAbandoned(file)) return false;
    // A full disk leaves an empty lock, which would keep everybody out for ever, so it is removed.
    rmSync(file, { force: true });
    if (!isHeld) throw error;
    return takeLock(file);
  }
}

function isAbandoned(file: string): boolean {
  try {
    const holder = readFileSync(file, 'utf8');
    const id = Number.parseInt(holder) || 0;
    if (id === process.pid) return holder !== THIS_PROCESS;
    // Signal 0 only asks whether the process exists. A lock without a number yet counts as held.
    process.kill(id, 0);
    const start = startOf(id);
    return start !== undefined && holder !== `${id} ${start}`;
  } catch (error) {
    return codeOf(error) === 'ESRCH';
  }
}

/** When a process began, in ticks since the machine's start. Only Linux tells it. */
function startOf(id: number): string | undefined {
  try {
    // The process's name before it, in brackets, may hold anything.
    return readFileSync(`/proc/${id}/stat`, 'utf8').split(') ').at(-1)!.split(' ')[19];
  } catch {
    return undefined;
  }
}

const codeOf = (error: unknown) => (error as NodeJS.ErrnoException).code;
