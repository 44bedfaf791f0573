const exit = () => process.exit();

/**
 * Ctrl+C, a closed terminal or a polite kill would end the process without its "exit" listeners, which save accounts and
 * take temporary files away. The listeners stay, since a second signal would cut these short.
 */
export function exitOnSignals(): void {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.off(signal, exit).on(signal, exit);
}
