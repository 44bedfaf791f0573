import protobuf, { type Reader, type Writer } from 'protobufjs/minimal.js';
import { Message } from './Message';
import type { MessageType } from './MessageType';
import { type ValueCodec, WireType } from './scalars';

export interface Field {
  readonly name: string;
  readonly id: number;
  readonly required: boolean;
  readonly repeated: boolean;
  readonly packed: boolean;
  readonly codec: ValueCodec;
  readonly fallback: unknown;
}

interface Layout {
  readonly fields: readonly Field[];
  /** A tag holds the wire type too, so a value of another kind than its field is skipped like an unknown one. */
  readonly placesByTag: (number | undefined)[];
  readonly requiredPlaces: number[];
}

type Values = Readonly<Record<string, unknown>>;

const NO_BYTES = new Uint8Array();

const tagOf = (id: number, wireType: number) => (id << 3) | wireType;

/** Reads and writes one message type by walking its table of fields, so that no code is generated at run time. */
export class MessageCodec implements MessageType<Values>, ValueCodec<Values | null> {
  readonly wireType = WireType.delimited;
  readonly empty = null;
  private laidOut?: Layout;

  constructor(
    readonly name: string,
    private readonly describeFields: () => Field[],
  ) {}

  private get layout(): Layout {
    return (this.laidOut ??= layOut(this.describeFields()));
  }

  create(draft: Values = {}): Values {
    return this.assemble(
      this.layout.fields.map(field => {
        if (!isGiven(draft, field)) return undefined;
        const { name, codec, repeated } = field;
        const complete = (value: unknown) => (codec instanceof MessageCodec ? codec.create(value as Values) : value);
        return repeated ? (draft[name] as unknown[]).map(complete) : complete(draft[name]);
      }),
    );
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

  /** Writing properties by name is most of what reading costs, so each is written only once. */
  private assemble(sent: unknown[]): Message {
    const { fields } = this.layout;
    const message = new Message(fields, sent);
    for (let place = 0; place < fields.length; place++) {
      const field = fields[place];
      message[field.name] = sent[place] ?? (field.repeated ? [] : field.fallback);
    }
    return message;
  }

  private readFields(reader: Reader, end: number): Values {
    const { fields, placesByTag, requiredPlaces } = this.layout;
    const sent: unknown[] = Array(fields.length);
    while (reader.pos < end) {
      const tag = reader.uint32();
      const place = placesByTag[tag];
      if (place === undefined) {
        reader.skipType(tag & 7);
        continue;
      }
      const { codec, repeated } = fields[place];
      sent[place] = repeated ? readItems(reader, tag & 7, codec, sent[place] as unknown[]) : codec.read(reader);
    }
    if (reader.pos > end) throw new Error(`${this.name} runs past its end`);
    for (const place of requiredPlaces) {
      if (sent[place] === undefined) throw new Error(`${this.name} lacks its field ${fields[place].name}`);
    }
    return this.assemble(sent);
  }

  private writeFields(writer: Writer, draft: Values): void {
    for (const field of this.layout.fields) {
      if (isGiven(draft, field)) writeField(writer, field, draft[field.name]);
      else if (field.required) writeField(writer, field, field.fallback);
    }
  }
}

function layOut(fields: Field[]): Layout {
  const layout: Layout = { fields: fields.sort((a, b) => a.id - b.id), placesByTag: [], requiredPlaces: [] };
  for (const [place, { id, codec, repeated, required }] of fields.entries()) {
    layout.placesByTag[tagOf(id, codec.wireType)] = place;
    if (repeated) layout.placesByTag[tagOf(id, WireType.delimited)] = place;
    if (required) layout.requiredPlaces.push(place);
  }
  return layout;
}

function isGiven(draft: Values, { name, fallback }: Field): boolean {
  const value = draft[name];
  return value != null && !(value === fallback && Message.omits(draft, name));
}

/** Adds one occurrence of a repeated field: one item, or a packed run of them. */
function readItems(reader: Reader, wireType: number, codec: ValueCodec, items: unknown[] = []): unknown[] {
  if (wireType === codec.wireType) items.push(codec.read(reader));
  else for (const end = reader.uint32() + reader.pos; reader.pos < end;) items.push(codec.read(reader));
  return items;
}

function writeField(writer: Writer, { id, codec, repeated, packed }: Field, value: unknown): void {
  const items = repeated ? (value as unknown[]) : [value];
  if (packed && items.length > 0) {
    writer.uint32(tagOf(id, WireType.delimited)).fork();
    for (const item of items) codec.write(writer, item);
    writer.ldelim();
    return;
  }
  for (const item of items) codec.write(writer.uint32(tagOf(id, codec.wireType)), item);
}
