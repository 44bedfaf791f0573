import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Plugin, Rolldown } from 'vite';
import { hashOf } from '../art/files.ts';
import { onlyForPlayers } from './builds.ts';
import { allNodes, parseScript, type SyntaxNode } from './syntax.ts';

const FOLDER = 'code';
const PAGE = 'index.html';
/** Vite wraps imports on demand, to fetch ahead what they need. `app/loadScript.ts` does that itself. */
const WRAPPERS = /vite\/preload-helper/;
const FETCHED_AHEAD =
  /^const __vite__mapDeps=.*\n|,(\[\]|void 0|__vite__mapDeps\(\[[\d,]*\]\)),import\.meta\.url(?=\))/gm;
const BARE_WRAPPERS = `
  export const __vitePreload = load => load();
  export const __vitePreloadThunk = load => load().then(run => run?.());`;
/** A worker's file is complete in itself, and the bundler names it by its content. */
const WORKER = /^(?:code\/)?(\w+\.worker)-([\w-]+)\.js$/;

/** As the bundler's scripts name each other. */
const SCRIPT_FILE = /^\.\/([\w~-]+)\.js$/;

/** What a script shared by several modules exports for a script that asks for one of them whole. */
const WHOLE_MODULE = /_exports(\$\d+)?$/;

/** The first number that starts with a letter on base 36, so that it can be a name. */
const FIRST_SHORT = 10 * 36 ** 2;

/** By a script's name, the digest in its file's name and the names of those that must run before it. */
type ScriptTable = Record<string, [digest: string, ...needed: string[]]>;

interface ImportedName {
  /** Missing for the default export. */
  imported?: { name: string };
  local: { name: string };
}

/**
 * A bundler's scripts import each other by file names that change with their content, so one changed word renames nearly
 * all. Here a script's text names others by what doesn't change, and `app/loadScript.ts` finds their files in a table in
 * the page. An import map would do the same, in newer browsers only.
 */
export function lastingNamesPlugin(): Plugin {
  const names = `${FOLDER}/[name].js`;
  return {
    name: 'lasting-names',
    enforce: 'pre',
    apply: onlyForPlayers,
    config: () => ({
      build: {
        modulePreload: {
          polyfill: false,
          resolveDependencies: (_file, needed, { hostType }) => (hostType === 'html' ? needed : []),
        },
        rolldownOptions: { output: { minifyInternalExports: false, entryFileNames: names, chunkFileNames: names } },
      },
    }),
    load: { filter: { id: WRAPPERS }, handler: () => BARE_WRAPPERS },
    writeBundle({ dir }, bundle) {
      nameByContent(dir!, Object.values(bundle));
    },
  };
}

const nameOf = (file: string) => basename(file, '.js');

/** Gives each script that was written its lasting text, names its file by that, and tells the page of all. */
function nameByContent(dir: string, files: (Rolldown.OutputChunk | Rolldown.OutputAsset)[]): void {
  const table: ScriptTable = {};
  const fileOf = (name: string) => `${name}-${table[name][0]}.js`;
  function keep(name: string, text: string, needed: string[] = []): void {
    table[name] = [hashOf(text), ...needed];
    rmSync(join(dir, FOLDER, `${name}.js`));
    writeFileSync(join(dir, FOLDER, fileOf(name)), text);
  }

  for (const { fileName } of files) {
    const [, worker, digest] = WORKER.exec(fileName) ?? [];
    if (worker) table[worker] = [digest];
  }
  const scripts = files.filter(file => file.type === 'chunk');
  const entry = scripts.find(({ isEntry }) => isEntry)!;
  // The browser itself loads the page's script with what that imports.
  const first = scripts.filter(({ fileName }) => entry.imports.includes(fileName));
  for (const { fileName, code } of first) keep(nameOf(fileName), code);
  const shortNames: ShortNames = new Map();
  for (const script of scripts) {
    // A module that is a script of its own is asked for by its exports' full names.
    const isModule = script.isDynamicEntry && script.facadeModuleId;
    if (!isModule && !first.includes(script)) shortNames.set(nameOf(script.fileName), shorten(script.exports));
  }
  keep(nameOf(entry.fileName), lastingText(entry, shortNames, fileOf));
  for (const script of scripts) {
    const isNamed = script === entry || first.includes(script);
    if (!isNamed) keep(nameOf(script.fileName), lastingText(script, shortNames), script.imports.map(nameOf));
  }

  refuseLoops(table);

  const page = join(dir, PAGE);
  const html = readFileSync(page, 'utf8')
    .replaceAll(/"\.\/code\/([\w-]+)\.js"/g, (_, name) => `"./${FOLDER}/${fileOf(name)}"`)
    .replace('<script type="module"', `<script>scriptTable = ${JSON.stringify(table)}</script>\n    $&`);
  writeFileSync(page, html);
}

/** Scripts that need each other would wait for ever. */
function refuseLoops(table: ScriptTable): void {
  const harmless = new Set<string>();
  function follow(name: string, path: string[]): void {
    if (path.includes(name)) throw new Error(`Scripts import each other: ${[...path, name].join(' → ')}`);
    const [, ...needed] = table[name];
    if (!harmless.has(name)) for (const each of needed) follow(each, [...path, name]);
    harmless.add(name);
  }
  for (const name in table) follow(name, []);
}

/** By script, and by the name of an export. */
type ShortNames = Map<string, Map<string, string>>;

/** Numbering the exports would be shorter still, but then a new one would change all scripts that import others. */
function shorten(names: string[]): Map<string, string> {
  const taken = new Map<string, string>();
  for (const name of names.filter(each => !WHOLE_MODULE.test(each)).sort()) {
    let short = '';
    for (let attempt = 0; !short || taken.has(short); attempt++) {
      const number = Number.parseInt(hashOf([name, attempt]).slice(0, 8), 16);
      short = (FIRST_SHORT + (number % (36 ** 3 - FIRST_SHORT))).toString(36);
    }
    taken.set(short, name);
  }
  return new Map([...taken].map(([short, name]) => [name, short]));
}

/** The script's text without the files of others. Only the page's own script imports by file, with `fileOf`. */
function lastingText(
  { fileName, code: written }: Rolldown.OutputChunk,
  shortNames: ShortNames,
  fileOf?: (name: string) => string,
): string {
  const code = written.replaceAll(FETCHED_AHEAD, '');
  const program = parseScript(code);
  refuseLateExports(program);
  const parts: string[] = [];
  let end = 0;
  const changed = [...allNodes(program)].flatMap(node => {
    const text =
      node.type === 'ImportDeclaration'
        ? importText(node, shortNames, fileOf)
        : node.type === 'ExportNamedDeclaration'
          ? exportText(node, shortNames.get(nameOf(fileName)))
          : textByName(node);
    return text === undefined ? [] : [{ ...node, text }];
  });
  for (const node of changed.sort((a, b) => a.start - b.start)) {
    parts.push(code.slice(end, node.start), node.text);
    end = node.end;
  }
  return parts.join('') + code.slice(end);
}

/** Others take a script's exports as soon as it has run. The linter forbids our own modules to change theirs later. */
function refuseLateExports(program: SyntaxNode): void {
  const body = program.body as SyntaxNode[];
  const variables = body.flatMap(({ declarations = [] }) => declarations as { id: SyntaxNode; init: unknown }[]);
  const late = new Set(variables.filter(({ init }) => !init).map(({ id }) => id.name));
  const exported = body.flatMap(({ type, specifiers }) =>
    type === 'ExportNamedDeclaration' ? (specifiers as { local: SyntaxNode; exported: SyntaxNode }[]) : [],
  );
  const found = exported.find(({ local }) => late.has(local.name));
  if (found) throw new Error(`"${found.exported.name}" is exported, but gets its value too late for other scripts`);
}

/** What a script imports has run before it, so that its names can be taken as they are. */
function importText(
  { source, specifiers }: SyntaxNode,
  shortNames: ShortNames,
  fileOf?: (name: string) => string,
): string {
  const script = nameOf(textOf(source));
  const names = (specifiers as ImportedName[]).map(({ imported, local }) => {
    const name = imported?.name ?? 'default';
    return [shortNames.get(script)?.get(name) ?? name, local.name];
  });
  const list = (between: string) =>
    names
      .map(pair => pair.join(between))
      .sort()
      .join();
  return fileOf
    ? `import{${list(' as ')}}from"./${fileOf(script)}";`
    : `const{${list(':')}}=loadedScripts["${script}"];`;
}

function exportText({ specifiers }: SyntaxNode, shortNames?: Map<string, string>): string | undefined {
  const names = specifiers as { local: SyntaxNode; exported: SyntaxNode }[];
  if (!shortNames || names.length === 0) return undefined;
  const pairs = names
    .map(({ local, exported }) => [shortNames.get(exported.name!) ?? exported.name, local.name])
    .sort();
  return `export{${pairs.map(([short, own]) => `${own} as ${short}`).join()}};`;
}

/** For an import on demand, and for the file of a worker. */
function textByName(node: SyntaxNode): string | undefined {
  const [, script] = SCRIPT_FILE.exec(textOf(node.source)) ?? [];
  if (node.type === 'ImportExpression' && script) return `loadScript("${script}")`;
  const [, worker] = WORKER.exec(textOf(node)) ?? [];
  return worker && `addressOfScript("${worker}")`;
}

/** The text that a node stands for, if any. */
function textOf(node: unknown): string {
  const { value, quasis = [] } = Object(node) as { value?: unknown; quasis?: { value: { cooked: string } }[] };
  return typeof value === 'string' ? value : quasis.length === 1 ? quasis[0].value.cooked : '';
}
