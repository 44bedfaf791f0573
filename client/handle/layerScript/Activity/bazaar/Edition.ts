import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { BAZAAR_COMMANDS, type BazaarCommands, bazaarOverText } from '@game/common/data/bazaars';
import type { EnergyType } from '@game/common/data/energyPlays';
import { buildProto } from '@game/common/proto';
import { range } from '@game/common/range';

/** The tabs. */
export enum BazaarPage {
  DESC,
  BAZAAR,
  TASK,
  GIFT,
}

/** The state of an exchange or a bounty. */
export enum BazaarState {
  CAN_EXCHANGE = 1,
  NOT_ENOUGH,
  NOT_TIMES,
}

export const redTypesOf = (type: EnergyType): string[] => range(0, 3).map(page => `ACT_${type}:rp${page}`);

/** The reply that fills each page. */
function subMsgMapOf({ room, market, bounties, packs }: BazaarCommands) {
  return {
    [BazaarPage.DESC]: { cmdCode: room, resp: buildProto.XunGuaRoomInfoResp },
    [BazaarPage.BAZAAR]: { cmdCode: market, resp: buildProto.XunGuaMarketInfoResp },
    [BazaarPage.TASK]: { cmdCode: bounties, resp: buildProto.XunGuaBountyInfoResp },
    [BazaarPage.GIFT]: { cmdCode: packs, resp: buildProto.XunGuaLibaoResp },
  };
}

/** All in which the four bazaars differ. */
export interface Edition {
  readonly config: { readonly ACTIVITY_CODE: EnergyType };
  readonly redTypes: readonly string[];
  readonly commands: BazaarCommands;
  readonly subMsgMap: ReturnType<typeof subMsgMapOf>;
  readonly ruleView: ViewDescriptor<string>;
  readonly overText: string;
  /** Stands before the event's dates. */
  readonly timeCaption: string;
  /** Whether a pack's price names what is paid with. */
  readonly namesMoney: boolean;
  /** Stands behind the purchases left. */
  readonly countUnit: string;
}

type Differences = Partial<Pick<Edition, 'timeCaption' | 'namesMoney' | 'countUnit'>>;

export function editionOf(type: EnergyType, ruleView: ViewDescriptor<string>, differences: Differences = {}): Edition {
  const commands = BAZAAR_COMMANDS[type];
  return {
    config: { ACTIVITY_CODE: type },
    redTypes: redTypesOf(type),
    commands,
    subMsgMap: subMsgMapOf(commands),
    ruleView,
    overText: bazaarOverText(type),
    timeCaption: '',
    namesMoney: true,
    countUnit: '',
    ...differences,
  };
}
