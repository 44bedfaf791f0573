import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Lies in the built site. Vite writes the notices of the libraries, and this plugin adds those of fonts and icons. */
export const LICENCE_FILE = 'licences.txt';

const FONTS = 'node_modules/@fontsource';
const ICONS = 'node_modules/@iconify-json';

interface IconSet {
  name: string;
  author: { name: string; url: string };
  license: { title: string; spdx: string; url: string };
}

export function licencesPlugin(): Plugin {
  return {
    name: 'licences',
    writeBundle({ dir }, bundle) {
      if (!bundle[LICENCE_FILE]) return;
      const file = join(dir!, LICENCE_FILE);
      const notices = [...readdirSync(FONTS).map(fontNotice), ...readdirSync(ICONS).map(iconNotice)];
      writeFileSync(file, [readFileSync(file, 'utf8').trim(), ...notices].join('\n\n'));
    },
  };
}

const read = (...path: string[]) => readFileSync(join(...path), 'utf8').trim();

const fontNotice = (name: string) =>
  `## The font ${name}, cut down to the game's characters\n\n${read(FONTS, name, 'LICENSE')}`;

function iconNotice(folder: string): string {
  const { name, author, license }: IconSet = JSON.parse(read(ICONS, folder, 'info.json'));
  const makers = `${author.name} and its contributors, ${author.url}`;
  const terms = license.spdx === 'MIT' ? mitTerms(author.name) : `${license.title}, ${license.url}`;
  return `## The icons ${name}, recoloured and combined into the game's pictures\n\n${makers}\n\n${terms}`;
}

/** An icon set comes without the text that its licence wants to be handed on. A library has the same one. */
function mitTerms(holder: string): string {
  const text = read('node_modules/pixi.js/LICENSE');
  return `Copyright (c) ${holder}\n\n${text.slice(text.indexOf('Permission is hereby granted'))}`;
}
