/** A created or decoded message. Its fields are plain properties; out of sight it remembers which of them were sent. */
export class Message {
  [field: string]: unknown;

  readonly #fields: readonly { name: string }[];
  /** The values that were sent, in the order of the fields, with a gap for each that was left out. */
  readonly #sent: readonly unknown[];

  constructor(fields: readonly { name: string }[], sent: readonly unknown[]) {
    this.#fields = fields;
    this.#sent = sent;
  }

  /** Whether the field was left out, so that it was given its default. */
  static omits(message: object, field: string): boolean {
    return #sent in message && message.#sent[message.#fields.findIndex(({ name }) => name === field)] === undefined;
  }
}

/** Tells an optional field that the peer sent as 0, '' or false from one that it left out. */
export function wasSent<T extends object>(message: T, field: keyof T & string): boolean {
  return message[field] != null && !Message.omits(message, field);
}
