import { compact, type FieldDescriptor } from '../../common/proto/descriptor.ts';
import { SCALARS } from '../../common/proto/scalars.ts';
import type { Declaration } from './parseSchema.ts';

const BANNER = '// Written by `npm run proto` from common/proto/*.proto. Changes made here are lost.';

/** The compact tree, as a JSON text: engines parse that faster than the same object in code. */
export function emitSchema(declarations: readonly Declaration[]): string {
  const n = Object.fromEntries(declarations.map(({ name, descriptor }) => [name, compact(descriptor)]));
  return `${BANNER}
import type { CompactSchema } from '../proto/descriptor.ts';

export const compactSchema: CompactSchema = JSON.parse(${JSON.stringify(JSON.stringify({ n }))});
`;
}

/** An interface per message, a union of names per enumeration, and the shape of `buildProto`. */
export function emitTypes(declarations: readonly Declaration[]): string {
  const members = declarations.map(({ name, descriptor }) =>
    'values' in descriptor ? `  ${name}: Enumeration<${name}Name>;` : `  ${name}: MessageType<${name}>;`,
  );
  return `${BANNER}
import type { Enumeration } from '../proto/loadSchema.ts';
import type { MessageType } from '../proto/MessageType.ts';

${declarations.map(emitDeclaration).join('\n\n')}

export interface Schema {
${members.join('\n')}
}
`;
}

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
  const item = !scalar ? type : type === 'bytes' ? 'Uint8Array' : typeof scalar.empty;
  if (rule === 'repeated') return `${item}[]`;
  return scalar || rule === 'required' ? item : `${item} | null`;
}

function doc(comment: string | null, indent: string): string {
  return comment ? `${indent}/** ${comment.replaceAll('\n', ' ').replaceAll('*/', '* /')} */\n` : '';
}
