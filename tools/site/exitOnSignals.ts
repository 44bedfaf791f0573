/**
 * Ctrl+C, a closed terminal or a polite kill would end the process without its "exit" listeners, which save accounts and
 * take temporary files away.
 */
export function exitOnSignals(): void {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());
}
