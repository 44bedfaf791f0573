import { ed25519 } from '@noble/curves/ed25519.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { zipSync } from 'fflate';
import { addressesUnder, type Manifest, signedTextOf } from '../manifest';
import { PACKAGE_MANIFEST, PROJECT_MANIFEST, VERSION_MANIFEST } from '../manifest';

/** Texts by relative path. */
export type Files = Record<string, string>;

const ORIGIN = 'https://updates.invalid/';
const ARCHIVE = 'package.zip';

export const bytesOf = (files: Files) =>
  Object.fromEntries(Object.entries(files).map(([name, text]) => [name, utf8ToBytes(text)]));

/** Plays the publisher: the update site, and the two answers of the web API that point to it. */
export class StandInSite {
  /** The site's files by address. Change one to play a forger. */
  readonly files = new Map<string, Uint8Array>();
  /** Added to the version check's reply. */
  readonly versionReply: Record<string, string> = { allow_hot_update: '0' };
  private packageReply: object = { status: 'fail' };
  private readonly keys = ed25519.keygen();

  get publicKey(): string {
    return bytesToHex(this.keys.publicKey);
  }

  /** Puts a version up, file by file and as an archive, and gives its project manifest. */
  publish(version: string, files: Files, archived = files): Manifest {
    const packageUrl = `${ORIGIN}${version}/`;
    const put = (name: string, content: object) =>
      this.files.set(packageUrl + name, utf8ToBytes(JSON.stringify(content)));
    const manifest = this.describe(version, packageUrl, bytesOf(files));
    put(PROJECT_MANIFEST, manifest);
    put(PACKAGE_MANIFEST, this.describe(version, packageUrl, { [ARCHIVE]: zipSync(bytesOf(archived)) }));
    put(VERSION_MANIFEST, { version });
    Object.assign(this.versionReply, { allow_hot_update: '1', hot_update_url: packageUrl });
    return manifest;
  }

  /** Offers an installation package, and gives its address. `changes` go into the reply. */
  offerPackage(size: number, changes: object = {}): string {
    const [updateUrl, bytes] = [`${ORIGIN}game.apk`, new Uint8Array(size)];
    const digest = digestOf(bytes);
    this.files.set(updateUrl, bytes);
    const offer = { updateMode: '1', updateType: '0', updateUrl, pageUrl: `${ORIGIN}download` };
    this.packageReply = { status: 'success', ...offer, md5: digest, signature: this.sign(digest), ...changes };
    return updateUrl;
  }

  /** Undefined for an address that is somebody else's. */
  answer(url: string): Response | undefined {
    if (url.includes('/VersionUpdate/getRealVer')) return json({ code: 0, data: this.versionReply });
    if (url.includes('/VersionUpdate/index2')) return json(this.packageReply);
    if (!url.startsWith(ORIGIN) && !this.files.has(url)) return undefined;
    const file = this.files.get(url);
    return file ? new Response(new TextDecoder().decode(file)) : new Response(null, { status: 404 });
  }

  private describe(version: string, packageUrl: string, files: Record<string, Uint8Array>): Manifest {
    const assets: Manifest['assets'] = {};
    for (const [name, bytes] of Object.entries(files)) {
      this.files.set(packageUrl + name, bytes);
      assets[name] = { md5: digestOf(bytes), size: bytes.length, compressed: name === ARCHIVE };
    }
    const manifest = { ...addressesUnder(packageUrl), version, assets };
    return { ...manifest, signature: this.sign(signedTextOf(manifest)) };
  }

  private sign(text: string): string {
    return bytesToHex(ed25519.sign(utf8ToBytes(text), this.keys.secretKey));
  }
}

const digestOf = (bytes: Uint8Array) => bytesToHex(md5(bytes));
const json = (value: object) => new Response(JSON.stringify(value));
