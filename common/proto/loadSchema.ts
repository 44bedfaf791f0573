import { type CompactSchema, expand, type FieldDescriptor } from './descriptor';
import { type Field, MessageCodec } from './MessageType';
import { SCALARS, type ValueCodec } from './scalars';

/** Maps each name to its number and each number back to its name. */
export type Enumeration<Name extends string> = Readonly<Record<Name, number>> & {
  readonly [value: number]: Name | undefined;
};

type Member = MessageCodec | Record<string, number | string>;

/** Every message type and enumeration of a schema under its name, each built when it is first used. */
export function loadSchema<Members>({ n: declarations }: CompactSchema): Members {
  const built = new Map<string, Member>();

  function member(name: string): Member {
    return built.get(name) ?? build(name);
  }

  function build(name: string): Member {
    const descriptor = expand(declarations[name]);
    if ('values' in descriptor) return remember(name, bothWays(descriptor.values));
    const type = remember(name, new MessageCodec(name));
    type.define(Object.entries(descriptor.fields).map(([fieldName, field]) => resolve(fieldName, field)));
    return type;
  }

  function remember<Built extends Member>(name: string, value: Built): Built {
    built.set(name, value);
    return value;
  }

  function resolve(name: string, { rule, type, id, options }: FieldDescriptor): Field {
    const codec = SCALARS[type] ?? (member(type) as ValueCodec);
    const fallback = options?.default ?? codec.empty;
    const packed = options?.packed ?? false;
    return { name, id, required: rule === 'required', repeated: rule === 'repeated', packed, codec, fallback };
  }

  const members = {};
  for (const name of Object.keys(declarations)) {
    Object.defineProperty(members, name, { enumerable: true, get: () => member(name) });
  }
  return members as Members;
}

function bothWays(values: Record<string, number>): Record<string, number | string> {
  return { ...values, ...Object.fromEntries(Object.entries(values).map(([name, value]) => [value, name])) };
}
