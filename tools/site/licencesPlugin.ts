import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { copyrightOf } from '../art/fontNames.ts';
import { fullFont, FONTS, type Family } from '../art/fonts.ts';
import { onlyForPlayers } from './builds.ts';

const FILE = 'licences.txt';
/** Many web servers don't say that a text is UTF-8. */
const BOM = '\uFEFF';
const ICONS = 'node_modules/@iconify-json';

/** The folder of the package that a module belongs to. */
const PACKAGE = /^.*\/node_modules\/(?:@[^/]+\/)?[^/]+/;
const NOTICE = /^(licen[cs]e|copying|notice)/i;

/** Those artists of a set whom we know for certain, where it names none itself. */
const ARTISTS: Partial<Record<string, string>> = {
  'game-icons': `Lorc, Delapouite, John Colburn, Felbrigg, John Redman, Carl Olsen, sbed, PriorBlue, Willdabeast,
Viscious Speed, Lord Berandas, Irongamer, HeavenlyDog`,
};

interface IconSet {
  name: string;
  author: { name: string; url: string };
  license: { title: string; spdx: string; url: string };
}

/**
 * Writes the notices of all whose work the site contains into a file of it: every package that a script or a worker has a
 * module of, every font and every set of icons. What comes without a notice fails the build.
 */
export function licencesPlugin(): { page: Plugin; worker: Plugin } {
  const packages = new Set<string>();
  const gather: Plugin['generateBundle'] = (_options, bundle) => {
    for (const file of Object.values(bundle)) {
      for (const id of file.type === 'chunk' ? file.moduleIds : []) {
        const folder = PACKAGE.exec(id)?.[0];
        if (folder) packages.add(folder);
      }
    }
  };
  return {
    worker: { name: 'licences-of-workers', generateBundle: gather },
    page: {
      name: 'licences',
      apply: onlyForPlayers,
      async generateBundle(...bundle) {
        gather.apply(this, bundle);
        const families = Object.keys(FONTS) as Family[];
        const notices = [
          ...[...packages].map(packageNotice).sort(),
          ...(await Promise.all(families.map(fontNotice))),
          ...readdirSync(ICONS).map(iconNotice),
        ];
        this.emitFile({ type: 'asset', fileName: FILE, source: `${BOM}${notices.join('\n\n\n')}\n` });
      },
    },
  };
}

const read = (...path: string[]) => readFileSync(join(...path), 'utf8').trim();

function packageNotice(folder: string): string {
  const { name, version } = JSON.parse(read(folder, 'package.json'));
  const notices = readdirSync(folder).filter(file => NOTICE.test(file));
  if (notices.length === 0) throw new Error(`${name} has no licence that the site could hand on`);
  return [`## ${name} ${version}`, ...notices.map(file => read(folder, file))].join('\n\n');
}

/** The package knows the licence, and the font its makers. */
async function fontNotice(family: Family): Promise<string> {
  const folder = join('node_modules/@fontsource', FONTS[family].split('/')[0]);
  const original = JSON.parse(read(folder, 'metadata.json')).family;
  const licence = read(folder, 'LICENSE');
  const terms = licence.slice(licence.indexOf('This Font Software is licensed'));
  const makers = copyrightOf(readFileSync(await fullFont(family)));
  return `## The font ${family}: ${original}, cut down to the game's characters and renamed\n\n${makers}\n\n${terms}`;
}

function iconNotice(folder: string): string {
  const { name, author, license }: IconSet = JSON.parse(read(ICONS, folder, 'info.json'));
  const title = `## The icons ${name}, recoloured and combined into the game's pictures`;
  if (license.spdx === 'MIT') return `${title}\n\n${author.url}\n\n${mitTerms(author.name)}`;
  const [, terms, version] = /^CC-(.+)-(.+)$/.exec(license.spdx) ?? [];
  if (!version) throw new Error(`The site can't hand on the licence of the icons ${name}, which is ${license.title}`);
  const artists = ARTISTS[folder] ? `By ${ARTISTS[folder]}, and others.\n` : '';
  const address = `https://creativecommons.org/licenses/${terms.toLowerCase()}/${version}/`;
  return `${title}\n\n${author.url}\n\n${artists}${license.url} names all artists.\n\n${license.title}, ${address}`;
}

/** An icon set comes without the text that its licence wants to be handed on. A library has the same one. */
function mitTerms(holder: string): string {
  const text = read('node_modules/pixi.js/LICENSE');
  return `Copyright (c) ${holder}\n\n${text.slice(text.indexOf('Permission is hereby granted'))}`;
}
