/*
 * Gives the shared party packs this activity's commands, and the same picture for whichever pack
 * is asked about.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { PartyPacks } from '../dragonBoats/PartyPacks';

export class Activity422LongZhouShengHuiGift extends PartyPacks {
  protected commands = { packs: CmdCode.DW23_PARTY_LIBAO, party: CmdCode.DW23_PARTY_PAGE };

  protected pictureOf() {
    return SPECIALSHOPICONPATH.zongzi;
  }
}
