import type { NativeShell } from '@game/client/sdk/NativeShell';
import { unzipSync } from 'fflate';
import { type ManifestAsset, staysInFolder } from './manifest';
import { stagingOf } from './storage';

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
  accept(name: string, { compressed }: ManifestAsset): void {
    for (const each of compressed ? this.unpack(name) : [name]) this.accepted.add(each);
  }

  install(): void {
    for (const name of this.accepted) {
      this.shell.move(this.pathOf(name), `${this.storage}/${name}`);
      this.accepted.delete(name);
    }
    this.shell.remove(this.folder);
  }

  private unpack(archive: string): string[] {
    const beside = archive.slice(0, archive.lastIndexOf('/') + 1);
    const bytes = this.shell.readBytes(this.pathOf(archive)) ?? new Uint8Array();
    const files = Object.entries(unzipSync(bytes, { filter: ({ name }) => !name.endsWith('/') }));
    if (!files.every(([name]) => staysInFolder(name))) throw new Error('It names a file outside its folder');
    for (const [name, content] of files) this.shell.write(this.pathOf(beside + name), content);
    return files.map(([name]) => beside + name);
  }
}
