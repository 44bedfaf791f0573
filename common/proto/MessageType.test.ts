import protobuf from 'protobufjs';
import { describe, expect, it } from 'vitest';
import { messageType } from './declare';
import { compact } from './descriptor';
import { parseSchema, type SchemaFile } from '@game/tools/proto/parseSchema';
import { readSchemaFiles } from '@game/tools/proto/generate';
import { buildProto, CmdCode, type MessageType, wasSent } from './index';

type Values = Record<string, unknown>;
type Types = Record<string, MessageType<Values>>;

/** What the game's own files may not use yet. */
const FIXTURE: SchemaFile = {
  path: 'fixture.proto',
  text: `syntax = "proto2";
    enum Suit { HEARTS = 3; SPADES = 4; }
    message Kinds {
      optional sint64 signed = 9; optional uint64 unsigned = 1; optional sint32 small = 2; optional uint32 natural = 3;
      optional float single = 4; optional double double = 5; optional bytes raw = 6;
      repeated int32 packed = 7 [packed = true]; repeated Kinds children = 8;
      optional Suit suit = 10; optional Suit trump = 11 [default = SPADES]; optional int32 seat = 12 [default = -1];
    }
    message Strict { required int32 id = 1; }`,
};

const fixture: Types = {};
for (const { name, descriptor } of parseSchema([FIXTURE])) {
  const compacted = compact(descriptor);
  if ('f' in compacted) fixture[name] = messageType(name, compacted, () => fixture);
}

const library = new protobuf.Root();
for (const { text } of [...readSchemaFiles(), FIXTURE]) protobuf.parse(text, library, { keepCase: true });
library.resolveAll();

const SAMPLES: Values = {
  int32: -7,
  uint32: 2 ** 32 - 1,
  sint32: -9,
  int64: -(2 ** 52) - 1,
  uint64: 2 ** 52 + 1,
  sint64: -(2 ** 40),
  float: 1.5,
  double: 0.1,
  bool: true,
  string: '金币 🐟',
  bytes: Uint8Array.of(0, 255),
};

function sampleOf(type: protobuf.Type, depth = 0): Values {
  const valueOf = ({ resolvedType, type: kind }: protobuf.Field) => {
    if (resolvedType instanceof protobuf.Type) return sampleOf(resolvedType, depth + 1);
    return resolvedType ? Object.values(resolvedType.values).at(-1) : SAMPLES[kind];
  };
  const fields = type.fieldsArray.filter(f => depth < 2 || f.required || !(f.resolvedType instanceof protobuf.Type));
  return Object.fromEntries(fields.map(f => [f.name, f.repeated ? [valueOf(f), valueOf(f)] : valueOf(f)]));
}

describe('messages', () => {
  it('write and read every type as the library does by full reflection', () => {
    const ours = { ...(buildProto as unknown as Types), ...fixture };
    for (const type of library.nestedArray.filter(item => item instanceof protobuf.Type)) {
      const sample = sampleOf(type);
      const bytes = Uint8Array.from(type.encode(sample).finish());
      expect(ours[type.name].encode(sample), type.name).toEqual(bytes);
      expect(ours[type.name].decode(bytes), type.name).toMatchObject(sample);
    }
  });

  it('give defaults for what was left out, and tell it from a zero that was sent', () => {
    const kinds = fixture.Kinds.decode(fixture.Kinds.encode({ small: 0 }));
    expect(kinds).toMatchObject({ small: 0, natural: 0, packed: [], suit: 3, trump: 4, seat: -1 });
    expect([wasSent(kinds, 'small'), wasSent(kinds, 'natural')]).toEqual([true, false]);
  });

  it('write back only what was given or changed since', () => {
    const { Award } = buildProto;
    expect(Award.encode(Award.create())).toHaveLength(0);
    const award = Award.decode(Award.encode({ id: 0 }));
    expect([...Award.encode(award)]).toEqual([8, 0]);
    award.count = 5;
    expect([...Award.encode(award)]).toEqual([8, 0, 16, 5]);
  });

  it.each([0, 127, 128, 2 ** 31, 2 ** 49 - 1, 2 ** 49, Number.MAX_SAFE_INTEGER, -1])('carry the amount %i', count => {
    expect(buildProto.Award.decode(buildProto.Award.encode({ count })).count).toBe(count);
  });

  it('skip unknown fields and fields of another kind', () => {
    const bytes = buildProto.ErrorMsg.encode({ errorcode: 3, msg: 'text', cmd: 9 });
    expect(buildProto.Award.decode(bytes)).toEqual({ id: 3, count: 0 });
  });

  it.each([
    ['a number that breaks off', buildProto.Award, [8, 0x80]],
    ['an amount that breaks off', buildProto.Award, [16, 0x80, 0x80]],
    ['a part longer than the whole', buildProto.CmGetAwardsResp, [10, 9, 8, 1]],
    ['a field that runs past its message', buildProto.CmGetAwardsResp, [10, 1, 8, 1]],
    ['a missing required field', fixture.Strict, []],
  ])('refuse %s', (_fault, type, bytes) => {
    expect(() => type.decode(Uint8Array.from(bytes))).toThrow();
  });

  it('have 16-bit commands that are known both ways', () => {
    const commands = Object.entries(library.lookupEnum('CmdCode').values);
    expect(commands.filter(([name, cmd]) => cmd > 0xffff || CmdCode[cmd] !== name)).toEqual([]);
  });
});
