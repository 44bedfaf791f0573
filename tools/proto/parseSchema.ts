/*
 * Reads the text of `.proto` files into declarations that the emitter can print. `parseSchema`
 * first parses all files, then records who owns each name, then checks the fields, and only
 * describes the items once no fault is left. That order matters: a field may use a type from a
 * later file, and `declare` looks up field types in the finished map. The file's path travels on
 * each item as `filename`, for messages and for the feature's name.
 */
import { basename } from 'node:path';
import protobuf from 'protobufjs';
import type { Descriptor, FieldDescriptor } from '../../common/proto/descriptor.ts';
import { SCALARS } from '../../common/proto/scalars.ts';

export interface SchemaFile {
  path: string;
  text: string;
}

/** A message or an enumeration, with the comments of its file. */
export interface Declaration {
  name: string;
  /** The name of its file, without folder and ending. */
  feature: string;
  descriptor: Descriptor;
  comment: string | null;
  fieldComments: Record<string, string | null>;
}

type Parsed = protobuf.Type | protobuf.Enum;

/** Joins the files into one schema. Throws one error that lists every fault with its file and name. */
export function parseSchema(files: readonly SchemaFile[]): Declaration[] {
  const faults: string[] = [];
  const parsed = new Map<string, Parsed>();
  // Wider than `parsed`: it also holds the members of enumerations, which can clash with a message
  // but can't be the type of a field.
  const owners = new Map<string, Parsed>();
  for (const item of files.flatMap(parseFile)) {
    for (const name of namesOf(item)) {
      const earlier = owners.get(name);
      if (earlier) faults.push(`${item.filename}: ${name} is already declared in ${earlier.filename}`);
      else owners.set(name, item);
    }
    // A duplicate replaces the earlier item here, which never reaches the result because its fault
    // makes the function throw below.
    parsed.set(item.name, item);
  }
  for (const item of parsed.values()) {
    if (item instanceof protobuf.Type) faults.push(...faultsOf(item, parsed).map(text => `${item.filename}: ${text}`));
  }
  if (faults.length > 0) throw new Error(faults.join('\n'));
  return [...parsed.values()].map(item => declare(item, parsed));
}

/** To every compiler of schemas, an enumeration's members are neighbours of the enumeration itself. */
const namesOf = (item: Parsed) => [item.name, ...(item instanceof protobuf.Enum ? Object.keys(item.values) : [])];

function parseFile({ path, text }: SchemaFile): Parsed[] {
  try {
    // `keepCase` leaves field names as the schema spells them instead of turning them into camel
    // case. The comment options also accept `//` comments and prefer the one behind a field.
    const { root } = protobuf.parse(text, { keepCase: true, alternateCommentMode: true, preferTrailingComment: true });
    return root.nestedArray.map(item => {
      if (!(item instanceof protobuf.Type || item instanceof protobuf.Enum)) {
        throw new Error(`${item.name} is neither a message nor an enumeration`);
      }
      return Object.assign(item, { filename: path });
    });
  } catch (error) {
    // Thrown while the files are still being read, so this error comes alone, before any names are
    // compared.
    throw new Error(`${path}: ${(error as Error).message}`, { cause: error });
  }
}

function faultsOf(type: protobuf.Type, parsed: ReadonlyMap<string, Parsed>): string[] {
  const nested = type.nestedArray.map(({ name }) => `${type.name}.${name} must be declared at the top level`);
  const fields = type.fieldsArray.flatMap(field => {
    const place = `${type.name}.${field.name}`;
    // Maps are turned away before the type check, which would look only at the type of their
    // values.
    if (field.map) return `${place} is a map; use a list of records`;
    return SCALARS[field.type] || parsed.has(field.type) ? [] : `${place} has the unknown type ${field.type}`;
  });
  return [...nested, ...fields];
}

function declare(item: Parsed, parsed: ReadonlyMap<string, Parsed>): Declaration {
  const { name, comment } = item;
  // `parseFile` has set the path on every item, hence the `!`. `common/proto/fish.proto` gives
  // `fish`.
  const feature = basename(item.filename!, '.proto');
  if (item instanceof protobuf.Enum)
    return { name, feature, comment, descriptor: { values: item.values }, fieldComments: {} };
  const byField = <Value>(read: (field: protobuf.Field) => Value) =>
    Object.fromEntries(item.fieldsArray.map(field => [field.name, read(field)]));
  return {
    name,
    feature,
    comment,
    descriptor: { fields: byField(field => describeField(field, parsed.get(field.type))) },
    fieldComments: byField(field => field.comment),
  };
}

function describeField(field: protobuf.Field, target: Parsed | undefined): FieldDescriptor {
  const { rule, type, id } = field.toJSON();
  const { default: fallback, packed } = field.options ?? {};
  // A scalar or a message keeps its type. The comparison with undefined retains defaults such as 0
  // and false, and a field with neither a default nor packing gets no options at all.
  if (!(target instanceof protobuf.Enum)) {
    return { rule, type, id, options: fallback !== undefined || packed ? { default: fallback, packed } : undefined };
  }
  // On the wire an enumeration is an int32 whose default is its first member.
  const member = target.values[fallback] ?? Object.values(target.values)[0];
  // With `A = 3; B = 5`, a default of `B` gives 5 and no default gives 3. `??` lets a member with
  // the value 0 stand.
  return { rule, type: 'int32', id, options: { default: member, packed } };
}
