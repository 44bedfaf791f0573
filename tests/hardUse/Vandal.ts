/*
 * Turns sound frames and the message schema into damaged frames. Two things must be gathered
 * before a frame can be drawn: samples, through study, and the codecs that the receiver uses,
 * through learnTypes. Each draw then takes a command with its codec and a sample, and applies one
 * of several kinds of damage, from random bytes to a single wrong field. The functions above the
 * class walk the schema to invent values for a message of a given type.
 */
import { decodeFrame, encodeFrame, HEADER_LENGTH } from '@game/common/frame';
import type { FieldDescriptor } from '@game/common/proto/descriptor';
import { CmdCode } from '@game/common/proto';
import { MessageCodec } from '@game/common/proto/MessageCodec';
import { random } from '@game/engine';
import { readSchemaFiles } from '@game/tools/proto/generate';
import { parseSchema } from '@game/tools/proto/parseSchema';
import { vi } from 'vitest';

type Values = Record<string, unknown>;

/**
 * Also serves the types that have no list of their own in ABSURD. The last two are the limits of a
 * signed 32-bit integer.
 */
const NUMBERS = [0, 1, -1, 2, 7, 100, -100, 1001, 99_999, 2 ** 31 - 1, -(2 ** 31)];
/**
 * Keyed by the schema's names for plain types. From 2 ** 53 on, a JavaScript number can no longer
 * hold each whole number exactly.
 */
const ABSURD: Record<string, unknown[] | undefined> = {
  int64: [...NUMBERS, 2 ** 53, -(2 ** 53)],
  float: [...NUMBERS, 0.5, 1e-30, 1e30, NaN, Infinity, -Infinity],
  get double() {
    return this.float;
  },
  bool: [true, false],
  string: ['', '0', '-1', 'null', '{', '[]', '{"a":1}', '__proto__', '../x', '<color=#>', '%', '鱼'.repeat(2000)],
  bytes: [new Uint8Array(), Uint8Array.of(255)],
};
const LIST_LENGTHS = [0, 1, 1, 2, 3, 12];
/**
 * Ends the descent into types that contain themselves: messages at depths 0 to 2 may have fields,
 * one at depth 3 is left empty.
 */
const DEEPEST = 3;
const DESCRIPTORS = new Map(parseSchema(readSchemaFiles()).map(({ name, descriptor }) => [name, descriptor]));

const below = (limit: number) => Math.floor(random.between(0, limit));
const noise = (length: number) => Uint8Array.from({ length }, () => below(256));

/**
 * Undefined for whatever is not a message, such as a number or an enum; the callers tell the two
 * apart by this.
 */
function fieldsOf(type: string): [string, FieldDescriptor][] | undefined {
  const descriptor = DESCRIPTORS.get(type);
  return descriptor && 'fields' in descriptor ? Object.entries(descriptor.fields) : undefined;
}

function absurdValue(type: string, depth: number): unknown {
  const fields = fieldsOf(type);
  if (!fields) return random.pick(ABSURD[type] ?? NUMBERS);
  // Each field is left out in one case of five, so the receiver also meets messages with gaps.
  const sent = fields.filter(() => depth < DEEPEST && random.next() < 0.8);
  return Object.fromEntries(sent.map(([name, field]) => [name, absurdField(field, depth + 1)]));
}

/**
 * Calls make anew for each item, so the items of a list differ.
 */
function absurdField({ rule, type }: FieldDescriptor, depth: number): unknown {
  const make = () => absurdValue(type, depth);
  return rule === 'repeated' ? Array.from({ length: random.pick(LIST_LENGTHS) }, make) : make();
}

/** One wrong value in a sound message gets past the tests that stop a wholly absurd one. */
function spoil(type: string, message: Values): Values {
  const fields = fieldsOf(type) ?? [];
  if (fields.length === 0) return message;
  const [name, field] = random.pick(fields);
  // Flattening treats a single value and a list alike: a message gives [message], a list gives its
  // items. An empty list yields nothing to descend into, so the whole field is replaced.
  const inner = random.pick([message[name]].flat()) as Values | null;
  // The inner message is changed in place, so it needs no assigning back.
  if (inner && fieldsOf(field.type) && random.next() < 0.8) spoil(field.type, inner);
  else message[name] = absurdField(field, 1);
  return message;
}

/** Makes damaged frames for one receiver, from noise to well-formed messages with absurd values. */
export class Vandal {
  private readonly types = new Map<number, MessageCodec>();
  /**
   * Keeps the six newest frames of each command: the last five and the one just added.
   */
  private readonly samples = new Map<number, Uint8Array[]>();

  /**
   * Finds out what the receiver reads under each command, by handing it unreadable frames that it handles at once.
   * Commands that the other vandal knows are left to that one.
   */
  learnTypes(deliver: (frame: Uint8Array) => void, other?: Vandal): void {
    // The spy sits on the prototype and so sees each codec's calls. The calls still go through to
    // the real decode.
    const decode = vi.spyOn(MessageCodec.prototype, 'decode');
    for (const cmd of Object.values(CmdCode).filter(value => typeof value === 'number')) {
      if (other?.types.has(cmd)) continue;
      // Without this, the first context below would belong to an earlier command.
      decode.mockClear();
      deliver(frameOf(cmd, Uint8Array.of(255)));
      // The object on which decode was first called is the codec for this command. If nothing was
      // decoded, the command is no target.
      const [type] = decode.mock.contexts;
      if (type instanceof MessageCodec) this.types.set(cmd, type);
    }
    decode.mockRestore();
  }

  /**
   * To be asked before next, which needs at least one type to draw from.
   */
  get hasTargets(): boolean {
    return this.types.size > 0;
  }

  /** Sound frames to start from. */
  study(frames: readonly Uint8Array[]): void {
    for (const frame of frames) {
      const cmd = decodeFrame(frame)?.cmd ?? 0;
      this.samples.set(cmd, [...(this.samples.get(cmd)?.slice(-5) ?? []), frame]);
    }
  }

  next(): Uint8Array {
    const [cmd, type] = random.pick([...this.types]);
    // Draws the command first and then one of its samples, so that frequent commands don't crowd
    // out rare ones.
    const sample = random.pick(random.pick([...this.samples.values()]));
    // The functions are equally likely and only the drawn one runs. Those listed twice get two
    // chances in nine.
    return random.pick([
      () => noise(below(40)),
      () => frameOf(cmd, noise(below(40))),
      () => frameOf(cmd, sample.subarray(HEADER_LENGTH)),
      () => sample.slice(0, below(sample.length)),
      () => sample.with(below(sample.length), below(256)),
      () => frameOf(cmd, type.encode(absurdValue(type.name, 0) as Values)),
      () => frameOf(cmd, type.encode(absurdValue(type.name, 0) as Values)),
      () => this.spoilt(sample),
      () => this.spoilt(sample),
    ])();
  }

  /**
   * Without a codec for the sample's command, another frame is drawn instead. Otherwise the header
   * stays as it was and one value in the body changes.
   */
  private spoilt(sample: Uint8Array): Uint8Array {
    const frame = decodeFrame(sample);
    const type = frame && this.types.get(frame.cmd);
    if (!type) return this.next();
    return encodeFrame({ ...frame, body: type.encode(spoil(type.name, type.decode(frame.body) as Values)) });
  }
}

const frameOf = (cmd: number, body: Uint8Array | null) => encodeFrame({ mainCode: below(2), cmd, userId: -1, body });
