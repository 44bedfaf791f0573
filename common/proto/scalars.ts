import type { Long, Reader, Writer } from 'protobufjs/minimal.js';

export const WireType = { varint: 0, fixed64: 1, delimited: 2, fixed32: 5 } as const;

/** How the values of one field type travel. */
export interface ValueCodec<Value = unknown> {
  readonly wireType: number;
  /** What a field holds when it wasn't sent. */
  readonly empty: Value;
  read(reader: Reader): Value;
  write(writer: Writer, value: Value): void;
}

function scalar<Value>(
  wireType: number,
  empty: Value,
  read: (reader: Reader) => Value,
  write: (writer: Writer, value: Value) => void,
): ValueCodec<Value> {
  return { wireType, empty, read, write };
}

/** Exact up to 2^53, which holds time stamps and scores. */
function toNumber(value: Long | number): number {
  if (typeof value === 'number') return value;
  return (value.unsigned ? value.high >>> 0 : value.high) * 2 ** 32 + (value.low >>> 0);
}

/** The library would make two objects for each. Seven bytes hold any score or time; negative values take ten. */
function readInt64(reader: Reader): number {
  const { buf, pos } = reader;
  const end = Math.min(pos + 7, reader.len);
  for (let at = pos, value = 0, weight = 1; at < end; at++, weight *= 128) {
    value += (buf[at] & 127) * weight;
    if (buf[at] >= 128) continue;
    reader.pos = at + 1;
    return value;
  }
  return toNumber(reader.int64());
}

const { varint, fixed64, delimited, fixed32 } = WireType;

// prettier-ignore
export const SCALARS: Readonly<Record<string, ValueCodec | undefined>> = {
  int32: scalar(varint, 0, reader => reader.int32(), (writer, value) => writer.int32(value)),
  uint32: scalar(varint, 0, reader => reader.uint32(), (writer, value) => writer.uint32(value)),
  sint32: scalar(varint, 0, reader => reader.sint32(), (writer, value) => writer.sint32(value)),
  int64: scalar(varint, 0, readInt64, (writer, value) => writer.int64(value)),
  uint64: scalar(varint, 0, reader => toNumber(reader.uint64()), (writer, value) => writer.uint64(value)),
  sint64: scalar(varint, 0, reader => toNumber(reader.sint64()), (writer, value) => writer.sint64(value)),
  float: scalar(fixed32, 0, reader => reader.float(), (writer, value) => writer.float(value)),
  double: scalar(fixed64, 0, reader => reader.double(), (writer, value) => writer.double(value)),
  bool: scalar(varint, false, reader => reader.bool(), (writer, value) => writer.bool(value)),
  string: scalar(delimited, '', reader => reader.string(), (writer, value) => writer.string(value)),
  bytes: scalar<Uint8Array>(delimited, new Uint8Array(), reader => reader.bytes(), (writer, value) => writer.bytes(value)),
};
