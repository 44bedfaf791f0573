import { getText } from '@game/client/net/HttpUtil';
import { readPackageConfig } from '@game/client/sdk/packageConfig';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { parseJson } from '@game/common/parseJson';
import { clock, log } from '@game/engine';

/** What the server says of its installation package, where it does. The signature is that of the digest. */
export interface PackageProof {
  md5?: string;
  signature?: string;
}

export interface PackageStatus {
  /** 0: no update; 2: a required one; any other: an offered one. */
  isupate: number;
  mustManualUpdate: boolean;
  downloadPageUrl: string;
  downloadApkUrl: string;
  proof?: PackageProof;
}

export interface StatusQuery {
  checkUrl: string;
  gameId: number;
  platformString: 'android' | 'ios';
}

interface Reply extends PackageProof {
  status: string;
  updateType: string | number;
  updateMode: string | number;
  pageUrl: string;
  updateUrl?: string;
}

const NO_UPDATE: PackageStatus = { isupate: 0, mustManualUpdate: false, downloadPageUrl: '', downloadApkUrl: '' };

/** Asks the web API for a newer installation package. Every failure means that there is none. */
export async function getTempPackagedStatus({ checkUrl, gameId, platformString }: StatusQuery): Promise<PackageStatus> {
  const { SpreadID } = readPackageConfig();
  if (SpreadID === undefined) return NO_UPDATE;
  const fields = {
    datatype: 'json',
    gameid: gameId,
    version: ConstantVals.version,
    platform: platformString,
    channel: `APP${SpreadID}`,
    spreadid: SpreadID,
  };
  const query = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const stamped = (url: string) => `${url}?${query.join('&')}&ts=${Math.floor(clock.now())}`;

  const body = await getText(stamped(checkUrl), { lastGoodStatus: 399 });
  const reply = parseJson<Reply>(body);
  if (body && !reply) log.warn(`解析包更数据失败!: ${body}`);
  if (reply?.status !== 'success') return NO_UPDATE;
  return {
    isupate: Number(reply.updateMode) || 0,
    mustManualUpdate: String(reply.updateType) === '1',
    downloadPageUrl: stamped(reply.pageUrl),
    downloadApkUrl: String(reply.updateUrl ?? ''),
    proof: { md5: reply.md5, signature: reply.signature },
  };
}
