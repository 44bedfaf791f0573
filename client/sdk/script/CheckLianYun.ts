import { host } from '@game/engine';

/** The standing of a jointly run channel, as the shell has put it on the page. */
export class CheckLianYun {
  static readonly instance = new CheckLianYun();

  /** 1 once the channel's login has been turned into an official one. */
  get thirdToOfficialLogin(): number {
    return Number(host.globals.thirdToOfficialLogin ?? 0);
  }
}
