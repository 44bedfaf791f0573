/** Drop cuts the socket, swallow loses the request, mute loses the reply, duplicate sends the reply twice. */
export const FAULT_KINDS = ['drop', 'swallow', 'mute', 'delay', 'refuse', 'duplicate'] as const;

/** Something that goes wrong on purpose when a command arrives. */
export interface Fault {
  kind: (typeof FAULT_KINDS)[number];
  command: number;
  /** Strikes only the player who is logged in with this account. */
  account?: string;
  /** How many requests it strikes: one, unless said. */
  times?: number;
  /** How long a delay lasts. */
  ms?: number;
  /** What a refusal says. */
  message?: string;
  code?: number;
}

/** The faults that wait for their command. */
export class Faults {
  /** While set, the web API reports maintenance and nobody may log in. */
  maintenance = false;
  private waiting: { fault: Fault; left: number }[] = [];

  add(fault: Fault): void {
    this.waiting.push({ fault, left: fault.times ?? 1 });
  }

  clear(): void {
    this.waiting = [];
    this.maintenance = false;
  }

  /** The fault that strikes this request, if any. */
  strike(command: number, account?: string): Fault | undefined {
    const entry = this.waiting.find(
      ({ fault, left }) => left > 0 && fault.command === command && (fault.account ?? account) === account,
    );
    if (entry) entry.left--;
    return entry?.fault;
  }
}
