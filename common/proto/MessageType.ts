import protobuf, { type Reader, type Writer } from 'protobufjs/minimal.js';
import { Message } from './Message';
import { type ValueCodec, WireType } from './scalars';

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

export interface Field {
  readonly name: string;
  readonly id: number;
  readonly required: boolean;
  readonly repeated: boolean;
  readonly packed: boolean;
  readonly codec: ValueCodec;
  readonly fallback: unknown;
}

type Values = Readonly<Record<string, unknown>>;

const NO_BYTES = new Uint8Array();

/** Reads and writes one message type by walking its table of fields, so that no code is generated at run time. */
export class MessageCodec implements MessageType<Values>, ValueCodec<Values | null> {
  readonly wireType = WireType.delimited;
  readonly empty = null;
  private readonly fields: Field[] = [];
  private readonly fieldsById: (Field | undefined)[] = [];

  constructor(readonly name: string) {}

  /** Fields come after construction, since a type may contain itself. */
  addField(field: Field): void {
    this.fields.push(field);
    this.fields.sort((a, b) => a.id - b.id);
    this.fieldsById[field.id] = field;
  }

  create(draft: Values = {}): Values {
    const sent: string[] = [];
    const message = this.blank(sent);
    for (const field of this.fields) {
      if (!isGiven(draft, field)) continue;
      const { name, codec } = field;
      const complete = (value: unknown) => (codec instanceof MessageCodec ? codec.create(value as Values) : value);
      message[name] = field.repeated ? (draft[name] as unknown[]).map(complete) : complete(draft[name]);
      sent.push(name);
    }
    return message;
  }

  encode(draft: Values): Uint8Array {
    const writer = new protobuf.Writer();
    this.writeFields(writer, draft);
    return writer.finish();
  }

  decode(bytes: Uint8Array | null): Values {
    const reader = new protobuf.Reader(bytes ?? NO_BYTES);
    return this.readFields(reader, reader.len);
  }

  read(reader: Reader): Values {
    return this.readFields(reader, reader.uint32() + reader.pos);
  }

  write(writer: Writer, draft: Values | null): void {
    this.writeFields(writer.fork(), draft ?? {});
    writer.ldelim();
  }

  private blank(sent: string[]): Message {
    const message = new Message(sent);
    for (const field of this.fields) message[field.name] = field.repeated ? [] : field.fallback;
    return message;
  }

  private readFields(reader: Reader, end: number): Values {
    const sent: string[] = [];
    const message = this.blank(sent);
    while (reader.pos < end) {
      const tag = reader.uint32();
      const field = this.fieldsById[tag >>> 3];
      if (field && readField(reader, tag & 7, field, message)) sent.push(field.name);
      else reader.skipType(tag & 7);
    }
    if (reader.pos > end) throw new Error(`${this.name} runs past its end`);
    const missing = this.fields.find(field => field.required && !sent.includes(field.name));
    if (missing) throw new Error(`${this.name} lacks its required field ${missing.name}`);
    return message;
  }

  private writeFields(writer: Writer, draft: Values): void {
    for (const field of this.fields) {
      if (isGiven(draft, field)) writeField(writer, field, draft[field.name]);
      else if (field.required) writeField(writer, field, field.fallback);
    }
  }
}

function isGiven(draft: Values, { name, fallback }: Field): boolean {
  const value = draft[name];
  return value != null && !(value === fallback && Message.omits(draft, name));
}

/** False when what arrived is of another kind than the field: it is then skipped like an unknown one. */
function readField(reader: Reader, wireType: number, { name, codec, repeated }: Field, message: Message): boolean {
  if (wireType === codec.wireType) {
    if (repeated) (message[name] as unknown[]).push(codec.read(reader));
    else message[name] = codec.read(reader);
    return true;
  }
  if (!repeated || wireType !== WireType.delimited) return false;
  const packedEnd = reader.uint32() + reader.pos;
  while (reader.pos < packedEnd) (message[name] as unknown[]).push(codec.read(reader));
  return true;
}

function writeField(writer: Writer, { id, codec, repeated, packed }: Field, value: unknown): void {
  const items = repeated ? (value as unknown[]) : [value];
  if (packed && items.length > 0) {
    writer.uint32((id << 3) | WireType.delimited).fork();
    for (const item of items) codec.write(writer, item);
    writer.ldelim();
    return;
  }
  for (const item of items) codec.write(writer.uint32((id << 3) | codec.wireType), item);
}
