/*
 * Turns parsed declarations into the text of the generated modules. Each feature gets a module of
 * runtime values, `messages.ts` holds the types of all features, and `buildProto.ts` exports the
 * feature modules again under one roof. A feature module takes its types from `messages.ts` and
 * imports the messages of other features that its fields use. All this links by bare name, so
 * names must be unique across features, as `parseSchema` ensures.
 */
import { compact, type FieldDescriptor } from '../../common/proto/descriptor.ts';
import { SCALARS } from '../../common/proto/scalars.ts';
import type { Declaration } from './parseSchema.ts';

const BANNER = '// Written by `npm run proto` from common/proto/*.proto. Changes made here are lost.';

/**
 * The generated files by name. Each `.proto` file becomes a module without side effects, so that its messages are
 * downloaded with the feature that uses them.
 */
export function emitFiles(declarations: readonly Declaration[]): Map<string, string> {
  const features = [...new Set(declarations.map(({ feature }) => feature))];
  const files: [name: string, parts: string[]][] = [
    ...features.map((feature): [string, string[]] => [moduleOf(feature), emitFeature(feature, declarations)]),
    ['messages.ts', declarations.map(emitDeclaration)],
    ['buildProto.ts', features.map(feature => `export * from './${moduleOf(feature)}';`)],
  ];
  return new Map(files.map(([name, parts]) => [name, `${[BANNER, ...parts].join('\n')}\n`]));
}

const moduleOf = (feature: string) => `${feature}.schema.ts`;

function emitFeature(feature: string, all: readonly Declaration[]): string[] {
  const own = all.filter(declaration => declaration.feature === feature);
  const related = new Set(own.flatMap(relatedTypes));
  // Only other features' messages are imported; importing one of its own would declare the name
  // twice.
  const borrowed = all.filter(declaration => declaration.feature !== feature && related.has(declaration.name));
  return [
    `import * as declare from '../proto/declare.ts';`,
    `import type * as types from './messages.ts';`,
    ...borrowed.map(other => `import { ${other.name} } from './${moduleOf(other.feature)}';`),
    ...own.map(emitMember),
  ];
}

function emitMember(declaration: Declaration): string {
  const { name, descriptor } = declaration;
  const tree = JSON.stringify(compact(descriptor));
  // The related messages are passed inside a function, so that a message may name itself, a later
  // one or one from a circular import before that constant is set. Without related messages the
  // argument is left out.
  const related = relatedTypes(declaration).join(', ');
  const value =
    'values' in descriptor
      ? `enumeration<types.${name}Name>(${tree})`
      : `messageType<types.${name}>('${name}', ${tree}${related && `, (): Record<string, unknown> => ({ ${related} })`})`;
  // The mark lets a bundler drop the call when nobody uses the constant.
  return `export const ${name} = /* @__PURE__ */ declare.${value};`;
}

function relatedTypes({ descriptor }: Declaration): string[] {
  const types = 'fields' in descriptor ? Object.values(descriptor.fields).map(({ type }) => type) : [];
  // Scalars need no import. Fields of an enumeration don't show up here either, because
  // `parseSchema` has already turned their type into `int32`.
  return [...new Set(types)].filter(type => !SCALARS[type]);
}

/** An interface for a message, a union of names for an enumeration. */
function emitDeclaration({ name, descriptor, comment, fieldComments }: Declaration): string {
  if ('values' in descriptor) {
    const names = Object.keys(descriptor.values).map(member => `\n  | '${member}'`);
    return `export type ${name}Name =${names.join('')};`;
  }
  const fields = Object.entries(descriptor.fields).map(
    ([field, described]) => `${doc(fieldComments[field], '  ')}  ${field}: ${fieldType(described)};\n`,
  );
  return `${doc(comment, '')}export interface ${name} {\n${fields.join('')}}`;
}

function fieldType({ rule, type }: FieldDescriptor): string {
  const scalar = SCALARS[type];
  // The type is read off the scalar's empty value: 0 gives `number`. Bytes are named apart, since
  // `typeof` would say no more than `object`.
  const item = !scalar ? type : type === 'bytes' ? 'Uint8Array' : typeof scalar.empty;
  if (rule === 'repeated') return `${item}[]`;
  // Only a single message that isn't required may be null: an optional `Fish` becomes `Fish |
  // null`, a required one `Fish`.
  return scalar || rule === 'required' ? item : `${item} | null`;
}

function doc(comment: string | null, indent: string): string {
  return comment ? `${indent}/** ${comment.replaceAll('\n', ' ').replaceAll('*/', '* /')} */\n` : '';
}
