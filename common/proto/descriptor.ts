/** The schema as protobuf libraries describe it in JSON, and the compact form in which it ships. */

export type DefaultValue = number | string | boolean;

export interface FieldDescriptor {
  rule?: string;
  type: string;
  id: number;
  options?: { default?: DefaultValue; packed?: boolean };
}

export interface MessageDescriptor {
  fields: Record<string, FieldDescriptor>;
}

export interface EnumDescriptor {
  values: Record<string, number>;
}

export type Descriptor = MessageDescriptor | EnumDescriptor;

interface CompactField {
  r?: string;
  t: string;
  i: number;
  o?: { d?: DefaultValue; packed?: boolean };
}

/** Null stands for one more than the value before: a thousand rising numbers would not compress. */
type CompactValues = Record<string, number | null>;

export type CompactMessage = { f: Record<string, CompactField> };
export type CompactEnum = { v: CompactValues };

const FULL_WORDS = new Map([
  ['q', 'required'],
  ['p', 'repeated'],
  ['i', 'int32'],
  ['t', 'int64'],
  ['b', 'bool'],
  ['s', 'string'],
]);

const fullWord = (word: string) => FULL_WORDS.get(word) ?? word;
const shortWord = (word: string) => [...FULL_WORDS].find(([, full]) => full === word)?.[0] ?? word;

export function expandFields({ f: fields }: CompactMessage): MessageDescriptor['fields'] {
  return mapValues(fields, ({ r, t, i, o }) => ({
    rule: r && fullWord(r),
    type: fullWord(t),
    id: i,
    options: o && { default: o.d, packed: o.packed },
  }));
}

export function expandValues({ v: values }: CompactEnum): EnumDescriptor['values'] {
  let last = 0;
  return mapValues(values, value => (last = value ?? last + 1));
}

export function compact(descriptor: Descriptor): CompactMessage | CompactEnum {
  if ('values' in descriptor) return { v: blankRuns(descriptor.values) };
  return {
    f: mapValues(descriptor.fields, ({ rule, type, id, options }) => ({
      r: rule && shortWord(rule),
      t: shortWord(type),
      i: id,
      o: options && { d: options.default, packed: options.packed },
    })),
  };
}

function blankRuns(values: Record<string, number>): CompactValues {
  const numbers = Object.values(values);
  return Object.fromEntries(
    Object.entries(values).map(([name, value], index) => [name, value === numbers[index - 1] + 1 ? null : value]),
  );
}

function mapValues<From, To>(record: Record<string, From>, convert: (value: From) => To): Record<string, To> {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, convert(value)]));
}
