/** Work that is over sooner than this goes untold. */
const QUIET_MS = 1000;
const LOG_EVERY_MS = 5000;

/** Answers what to call after each piece of work. A terminal gets a line that counts up; a log, a line now and then. */
export function showProgress(doing: string, total: number): () => void {
  const { stderr } = process;
  let done = 0;
  let dueAt = Date.now() + QUIET_MS;
  let isShown = false;
  return () => {
    const isLast = ++done === total;
    if (isLast ? !isShown : Date.now() < dueAt) return;
    isShown = true;
    if (!stderr.isTTY) dueAt = Date.now() + LOG_EVERY_MS;
    stderr.write(`${doing}: ${done} of ${total}${stderr.isTTY && !isLast ? '\r' : '\n'}`);
  };
}
