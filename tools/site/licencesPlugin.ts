import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { fullFont, FONTS, type Family } from '../art/fonts.ts';
import { onlyForPlayers } from './builds.ts';
import { copyrightOf } from './copyrightOf.ts';

const FILE = 'licences.txt';
const ICONS = 'node_modules/@iconify-json';

/** The folder of the package that a module belongs to. */
const PACKAGE = /^.*\/node_modules\/(?:@[^/]+\/)?[^/]+/;
const NOTICE = /^(licen[cs]e|copying|notice)/i;

/**
 * Who drew a set's icons, where its licence wants that told and the set doesn't. New icons may come from somebody new, so
 * the names hold for a set of that size.
 */
const ARTISTS: Partial<Record<string, { icons: number; names: string }>> = {
  'game-icons': {
    icons: 4133,
    names: `Lorc, Delapouite, John Colburn, Felbrigg, John Redman, Carl Olsen, Sbed, PriorBlue, Willdabeast, Viscious Speed,
Lord Berandas, Irongamer, HeavenlyDog, Lucas, Faithtoken, Skoll, Andy Meneely, Cathelineau, Kier Heyl, Aussiesim, Sparker,
Zeromancer, Rihlsul, Quoting, Guard13007, DarkZaitzev, SpencerDub, GeneralAce135, Zajkonur, Catsu, Starseeker,
Pepijn Poolman, Pierre Leducq and Caro Asercion`,
  },
};

interface IconSet {
  name: string;
  total: number;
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
        this.emitFile({ type: 'asset', fileName: FILE, source: `${notices.join('\n\n\n')}\n` });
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
  const licence = read('node_modules/@fontsource', FONTS[family].split('/')[0], 'LICENSE');
  const terms = licence.slice(licence.indexOf('This Font Software is licensed'));
  const makers = copyrightOf(readFileSync(await fullFont(family)));
  return `## The font ${family}, cut down to the game's characters\n\n${makers}\n\n${terms}`;
}

function iconNotice(folder: string): string {
  const { name, total, author, license }: IconSet = JSON.parse(read(ICONS, folder, 'info.json'));
  const title = `## The icons ${name}, recoloured and combined into the game's pictures`;
  if (license.spdx === 'MIT') return `${title}\n\n${author.url}\n\n${mitTerms(author.name)}`;
  const artists = ARTISTS[folder];
  if (artists?.icons !== total) {
    throw new Error(`Who drew the ${total} icons of ${name}? See ${license.url}, and name them in licencesPlugin.ts`);
  }
  return `${title}\n\nBy ${artists.names}\n${author.url}\n\n${license.title}, ${license.url}`;
}

/** An icon set comes without the text that its licence wants to be handed on. A library has the same one. */
function mitTerms(holder: string): string {
  const text = read('node_modules/pixi.js/LICENSE');
  return `Copyright (c) ${holder}\n\n${text.slice(text.indexOf('Permission is hereby granted'))}`;
}
