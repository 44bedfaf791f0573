/*
 * Posts a progress point by HTTP with the machine, the user and the version, and logs the answer.
 * The token sent along is made once and then read from storage, so reports share it for as long as
 * the storage keeps it.
 */
import { clock, host, log } from '@game/engine';
import { md5Upper } from '@game/common/md5';
import { HttpUtil } from '@game/client/net/HttpUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';

const INSTALL_TOKEN_KEY = '_LOCALTEMPTOKEN_';

/** Reports that the player reached a point of the way into the game. A lost report is not repeated. */
export function sendRecoderLog(point: number): void {
  const url = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/DotUpload/upload?`;
  const fields = {
    point,
    machineId: GameUtil.getMachineId(),
    uid: GameUtil.userInfo.dwUserID,
    spreadid: MySdk.ins.getSpreadId(),
    time: clock.now(),
    version: ConstantVals.version,
    tempToken: installToken(),
  };
  HttpUtil.sendPost(url, fields, answer => log.info('埋点:', point, answer));
}

function installToken(): string {
  // An empty stored value counts as none and is replaced. Two random numbers surround the clock,
  // so tokens made at the same instant still rarely agree.
  const kept = host.storage.getItem(INSTALL_TOKEN_KEY);
  if (kept) return kept;
  const token = md5Upper(`${MathUtil.rnd(10_000, 20_000)}${clock.now()}${MathUtil.rnd(1000, 10_000)}`);
  host.storage.setItem(INSTALL_TOKEN_KEY, token);
  return token;
}
