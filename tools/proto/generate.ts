import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { emitFiles } from './emit.ts';
import { parseSchema, type SchemaFile } from './parseSchema.ts';

export const SCHEMA_DIR = fileURLToPath(new URL('../../common/proto', import.meta.url));
const OUTPUT_DIR = join(SCHEMA_DIR, '../generated');

export function readSchemaFiles(): SchemaFile[] {
  return readdirSync(SCHEMA_DIR)
    .filter(name => name.endsWith('.proto'))
    .sort()
    .map(name => ({ path: `common/proto/${name}`, text: readFileSync(join(SCHEMA_DIR, name), 'utf8') }));
}

/** Brings `common/generated/` up to date. A faulty schema throws and leaves it as it was. */
export function generateMessages(): void {
  const files = emitFiles(parseSchema(readSchemaFiles()));
  mkdirSync(OUTPUT_DIR, { recursive: true });
  for (const [name, text] of files) writeIfChanged(join(OUTPUT_DIR, name), text);
  const outdated = readdirSync(OUTPUT_DIR).filter(name => name.endsWith('.ts') && !files.has(name));
  for (const name of outdated) rmSync(join(OUTPUT_DIR, name), { force: true });
}

// Watchers aren't woken for nothing, and a compiler that runs meanwhile never reads half a file.
function writeIfChanged(path: string, text: string): void {
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return;
  const draft = `${path}.${process.pid}.tmp`;
  writeFileSync(draft, text);
  renameSync(draft, path);
}
