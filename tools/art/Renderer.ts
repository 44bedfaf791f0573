/*
 * Passes drawing jobs to a forked worker over IPC and turns its answer, or its death, into a
 * settled promise. The worker starts with the first job and is kept for later ones.
 */
import { fork, type ChildProcess } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { PROJECT_ROOT } from './files';
import type { RenderJob } from './renderWorker';

const WORKER = fileURLToPath(new URL('./renderWorker.ts', import.meta.url));

/** Draws one SVG at a time in a process of its own, since the native renderer aborts on some input. */
export class Renderer {
  private worker?: ChildProcess;

  render(job: RenderJob): Promise<void> {
    this.worker ??= fork(WORKER, {
      cwd: PROJECT_ROOT,
      execArgv: ['--import', 'tsx'],
      stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
    });
    // Drops the listeners of the previous job, so that job must have settled before the next call.
    const worker = this.worker.removeAllListeners('message').removeAllListeners('exit');
    return new Promise((resolve, reject) => {
      worker.on('message', ({ error }: { error?: string }) => (error ? reject(new Error(error)) : resolve()));
      worker.on('exit', () => {
        // Lets the next render fork a fresh worker.
        this.worker = undefined;
        reject(new Error('the renderer crashed; does a layer lie far outside the picture?'));
      });
      worker.send(job);
    });
  }

  close(): void {
    // Without its exit listener, a deliberate kill is not reported as a crash.
    this.worker?.removeAllListeners('exit').kill();
  }
}
