/*
 * Fits the shared cheer packs view to activity 441 with its commands, its picture and the text of
 * a range.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { CheerPacks } from '../dragonBoats/CheerPacks';

export class Activity441ZwGift extends CheerPacks {
  protected commands = { packs: CmdCode.DWZB_MATCH_LIBAO, match: CmdCode.DWZB_MATCH_PAGE };
  protected picture = SPECIALSHOPICONPATH.activity441;

  /**
   * A range from "10" to "20" reads "10~20".
   */
  protected extraText(min: string, max: string) {
    return `${min}~${max}`;
  }
}
