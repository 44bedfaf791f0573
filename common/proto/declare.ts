import { type CompactEnum, type CompactMessage, expandFields, expandValues } from './descriptor';
import { MessageCodec } from './MessageCodec';
import type { MessageType } from './MessageType';
import { SCALARS, type ValueCodec } from './scalars';

/** Maps each name to its number and each number back to its name. */
export type Enumeration<Name extends string> = Readonly<Record<Name, number>> & {
  readonly [value: number]: Name | undefined;
};

/** `related` gives the message types of its fields. It is asked at the first use, since a type may contain itself. */
export function messageType<T>(
  name: string,
  compacted: CompactMessage,
  related = (): Record<string, unknown> => ({}),
): MessageType<T> {
  const describeFields = () =>
    Object.entries(expandFields(compacted)).map(([fieldName, { rule, type, id, options }]) => {
      const codec = SCALARS[type] ?? (related()[type] as ValueCodec);
      const [required, repeated, packed] = [rule === 'required', rule === 'repeated', options?.packed ?? false];
      return { name: fieldName, id, required, repeated, packed, codec, fallback: options?.default ?? codec.empty };
    });
  return new MessageCodec(name, describeFields) as MessageType<T>;
}

export function enumeration<Name extends string>(compacted: CompactEnum): Enumeration<Name> {
  const values = expandValues(compacted);
  const names = Object.fromEntries(Object.entries(values).map(([name, value]) => [value, name]));
  return { ...values, ...names } as Enumeration<Name>;
}
