/** What may be written for a message: any field may be left out, at any depth. */
export type Draft<T> = { [Name in keyof T]?: DraftValue<T[Name]> | null };

type DraftValue<Value> = Value extends Uint8Array
  ? Value
  : Value extends readonly (infer Item)[]
    ? readonly DraftValue<Item>[]
    : Value extends object
      ? Draft<Value>
      : Value;

/** One message type of the schema. */
export interface MessageType<T> {
  readonly name: string;
  /** A whole message: what the draft leaves out gets its default. */
  create(draft?: Draft<T>): T;
  /** Writes the fields that the draft gives, zeros too. */
  encode(draft: Draft<T>): Uint8Array;
  /** Throws when the bytes are no such message. No body reads as an empty one. */
  decode(bytes: Uint8Array | null): T;
}
