/*
 * Fits the shared party packs view to activity 441. It names the same pack and party commands that
 * Activity441Htsh uses, and takes its pictures from chestOf.
 */
import { CmdCode } from '@game/common/proto';
import { PartyPacks } from '../dragonBoats/PartyPacks';
import { chestOf } from '../kit/PackPage';

export class Activity441HtshCardGift extends PartyPacks {
  protected commands = { packs: CmdCode.DWZB_PARTY_LIBAO, party: CmdCode.DWZB_PARTY_PAGE };

  protected pictureOf(line: number) {
    return chestOf(line);
  }
}
