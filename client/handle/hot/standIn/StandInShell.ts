import type { DownloadProgress, NativeShell } from '@game/client/sdk/NativeShell';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { clock, type Device, host, scenes, type Snapshot } from '@game/engine';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { installUpdater } from '../installUpdater';
import { PROJECT_MANIFEST } from '../manifest';
import { type Files, StandInSite } from './StandInSite';

const TICK_MS = 50;
const PACKAGED_VERSION = '1.0.0.0';

/** Plays a packaged app for tests and developers: its files lie in memory, and it downloads from a stand-in site. */
export class StandInShell implements NativeShell {
  readonly writablePath = '/app/';
  searchPaths: string[] = [];
  readonly site = new StandInSite();
  readonly files = new Map<string, Uint8Array>();

  bytesPerSecond = 2_000_000;
  /** How many more times the download of an address breaks off halfway through what is left. */
  readonly breaks = new Map<string, number>();
  /** Every download so far, with the byte at which it began. */
  readonly downloads: { url: string; from: number }[] = [];
  restarts = 0;
  isScreenKeptOn = false;
  private readonly partials = new Map<string, number>();

  constructor(packaged: Files) {
    this.installPackage(PACKAGED_VERSION, packaged);
  }

  /** Installs as the system's installer does: what lies in the app's own folder stays. */
  installPackage(version: string, packaged: Files): void {
    const manifest = JSON.stringify(this.site.publish(version, packaged));
    const own = { [PROJECT_MANIFEST]: manifest, 'nqconfig.json': JSON.stringify({ SpreadID: 1 }) };
    for (const [name, text] of Object.entries({ ...packaged, ...own })) this.write(name, text);
  }

  /** Turns the running page into an app that was packaged with these files and trusts the site's key. */
  static install(packaged: Files = {}, os: Device['os'] = 'android'): StandInShell {
    const shell = new StandInShell(packaged);
    const { fetch } = host;
    host.device = { ...host.device, native: true, shell: 'app', os };
    host.globals.nativeShell = shell;
    host.fetch = async (url, init) => shell.site.answer(url) ?? fetch(url, init);
    host.reload = () => shell.restart();
    settings.updateKey = shell.site.publicKey;
    installUpdater();
    return shell;
  }

  /** Plays a cold start, after which only files and storage remain. */
  restart(): void {
    this.restarts++;
    this.searchPaths = [];
    ConstantVals.localManifestPath = '';
    installUpdater();
    scenes.load(ConstantVals.WELCOMESCENE);
  }

  fileExists = (path: string) => this.readBytes(path) !== null;
  keepScreenOn = () => void (this.isScreenKeptOn = true);
  callStatic = () => undefined;

  readBytes(path: string): Uint8Array | null {
    const folder = [...this.searchPaths, ''].find(each => this.files.has(each + path));
    return this.files.get((folder ?? '') + path) ?? null;
  }

  readText(path: string): string | null {
    const bytes = this.readBytes(path);
    return bytes && new TextDecoder().decode(bytes);
  }

  write(path: string, content: string | Uint8Array): void {
    this.files.set(path, typeof content === 'string' ? utf8ToBytes(content) : content);
  }

  move(from: string, to: string): void {
    const bytes = this.files.get(from);
    if (!bytes) throw new Error(`There is no file "${from}"`);
    this.files.delete(from);
    this.files.set(to, bytes);
  }

  remove(path: string): void {
    for (const name of this.files.keys()) if (name === path || name.startsWith(`${path}/`)) this.files.delete(name);
  }

  /** Keeps the bare pixels. */
  savePicture(path: string, { pixels }: Snapshot): boolean {
    this.write(path, new Uint8Array(pixels));
    return true;
  }

  async download(url: string, path: string, onProgress: DownloadProgress): Promise<void> {
    const bytes = this.site.files.get(url);
    if (!bytes) throw new Error(`There is nothing at ${url}`);
    let received = this.partials.get(url) ?? 0;
    this.downloads.push({ url, from: received });
    const breaksLeft = this.breaks.get(url) ?? 0;
    this.breaks.set(url, breaksLeft - 1);
    const end = breaksLeft > 0 ? Math.floor((received + bytes.length) / 2) : bytes.length;
    while (received < end) {
      await clock.sleep(TICK_MS);
      received = Math.min(end, received + (this.bytesPerSecond * TICK_MS) / 1000);
      onProgress(received, bytes.length);
    }
    this.partials.set(url, breaksLeft > 0 ? received : 0);
    if (breaksLeft > 0) throw new Error('The connection broke');
    this.write(path, bytes);
  }
}
