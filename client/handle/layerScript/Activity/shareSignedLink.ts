import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { parseJson } from '@game/common/parseJson';

interface SignedShare {
  /** The key of the configuration that holds the link's `url`, its signing `key` and its `tips`. */
  configKey: string;
  /** The file in the storage's folder "share". */
  picture: string;
  shareType: number;
  digest(text: string): string;
}

/** Has the host share an event's page with a link that proves who sent it. Without a configuration nothing happens. */
export function shareSignedLink({ configKey, picture, shareType, digest }: SignedShare): void {
  const config = parseJson<{ key?: string; url?: string; tips?: string }>(GameUtil.getValForKey(configKey));
  if (!config?.url) return;
  const { key = '', url, tips = '' } = config;
  const userId = GameUtil.userInfo.dwUserID;
  const serverId = ConstantVals.SERVERDES === 'B' ? '2' : '1';
  const link = `${url}?userid=${userId}&serverid=${serverId}&sign=${digest(`${userId}${serverId}${key}`)}`;
  const image = `${GameUtil.getValForKey(ConstantVals.WWWOSS)}/share/${picture}`;
  MySdk.ins.getThirdshare(image, '', tips, link, tips, shareType);
}
