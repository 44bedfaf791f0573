/** What the server takes from its surroundings, so that it runs in Node.js, in a test and in a page alike. */

export interface Timer {
  cancel(): void;
}

export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  setTimeout(callback: () => void, ms: number): Timer;
}

export interface Random {
  /** A number from 0 up to, but not including, 1. */
  next(): number;
}

export interface Log {
  warn(message: string): void;
  error(message: string, cause: unknown): void;
}

/** The client's end of a socket. */
export interface Peer {
  /** The address of the client's machine. */
  readonly address?: string;
  send(bytes: Uint8Array): void;
  close(): void;
}
