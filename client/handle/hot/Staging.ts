import type { NativeShell } from '@game/client/sdk/NativeShell';
import { unzipSync } from 'fflate';
import { breathe } from './breathe';
import { type ManifestAsset, staysInFolder } from './manifest';
import { stagingOf } from './storage';

const PORTION_BYTES = 2 ** 20;

/** Holds an update's files apart until all are there, so that the game never runs half of one version. */
export class Staging {
  private readonly folder: string;
  /** What has passed its checks, by its name in the storage. Nothing else in the folder is ever installed. */
  private readonly accepted = new Set<string>();

  constructor(
    private readonly shell: NativeShell,
    private readonly storage: string,
  ) {
    this.folder = stagingOf(storage);
  }

  pathOf(name: string): string {
    return `${this.folder}/${name}`;
  }

  /** Throws for an archive that is broken or reaches out of its folder. */
  async accept(name: string, { compressed }: ManifestAsset): Promise<void> {
    for (const each of compressed ? await this.unpack(name) : [name]) this.accepted.add(each);
  }

  /** Moves all into the storage, those of a low rank first. */
  async install(rankOf: (name: string) => number): Promise<void> {
    for (const name of [...this.accepted].sort((a, b) => rankOf(a) - rankOf(b))) {
      this.shell.move(this.pathOf(name), `${this.storage}/${name}`);
      this.accepted.delete(name);
      await breathe();
    }
    this.shell.remove(this.folder);
  }

  private async unpack(archive: string): Promise<string[]> {
    const beside = archive.slice(0, archive.lastIndexOf('/') + 1);
    const bytes = this.shell.readBytes(this.pathOf(archive)) ?? new Uint8Array();
    const portions = portionsOf(bytes);
    const names = portions.flatMap(portion => [...portion]);
    if (!names.every(staysInFolder)) throw new Error('It names a file outside its folder');
    for (const portion of portions) {
      const files = unzipSync(bytes, { filter: ({ name }) => portion.has(name) });
      for (const [name, content] of Object.entries(files)) {
        this.shell.write(this.pathOf(beside + name), content);
        await breathe();
      }
    }
    return names.map(name => beside + name);
  }
}

/** The names of an archive's files, in groups that are quick to unpack. */
function portionsOf(archive: Uint8Array): Set<string>[] {
  const portions: Set<string>[] = [];
  let room = 0;
  unzipSync(archive, {
    filter({ name, originalSize }) {
      if (name.endsWith('/')) return false;
      if (room <= 0) {
        portions.push(new Set());
        room = PORTION_BYTES;
      }
      portions.at(-1)!.add(name);
      room -= originalSize;
      return false;
    },
  });
  return portions;
}
