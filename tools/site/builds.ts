import { readdirSync } from 'node:fs';
import { build, type Plugin } from 'vite';

/** Adds pages and their scripts to a folder; pictures and fonts are the same for all. */
export type Build = (folder: string) => Promise<unknown>;

export const GAME_PAGE = 'index.html';

/** Every other page in the project's root is for developers, and no part of the site that is given to players. */
export const developersPages = () => readdirSync('.').filter(name => name.endsWith('.html') && name !== GAME_PAGE);

/** The same page as `npm run build` makes. */
export const forPlayers: Build = outDir =>
  build({ logLevel: 'warn', build: { outDir, emptyOutDir: false, copyPublicDir: false } });

/** For plugins that have a part in the players' site alone. The developers' pages are one script each. */
export const onlyForPlayers: Plugin['apply'] = ({ build: options }, { command }) =>
  command === 'build' && Object(options?.rolldownOptions?.output).codeSplitting !== false;

/** A page as one readable script, which is quick to make and quick to load. */
export const forDevelopers =
  (page: string): Build =>
  outDir =>
    build({
      logLevel: 'error',
      define: { 'import.meta.env.DEV': true, 'import.meta.env.PROD': false },
      build: {
        outDir,
        emptyOutDir: false,
        copyPublicDir: false,
        assetsDir: 'workbench',
        minify: false,
        reportCompressedSize: false,
        rolldownOptions: { input: page, output: { minify: false, codeSplitting: false } },
      },
    });
