/*
 * Fits the shared cheer packs to this activity: its commands, its picture, and a text that gives
 * the random extra as a range.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { CheerPacks } from '../dragonBoats/CheerPacks';

export class Activity422LongZhouChaoJiGift extends CheerPacks {
  protected commands = { packs: CmdCode.DW23_MATCH_LIBAO, match: CmdCode.DW23_MATCH_PAGE };
  protected picture = SPECIALSHOPICONPATH.zongzi;

  protected extraText(min: string, max: string) {
    return `随机:${min}-${max}`;
  }
}
