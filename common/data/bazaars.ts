/*
 * Gives the editions of the bazaar their command codes under shared field names, so that code
 * which holds an edition's number can look up what to send without naming that edition's commands.
 * For 406, for example, `main` is `JRJL_PAGE_INFO`. The text for a request after the end is chosen
 * by the same number: 413 has its own, and the others share one.
 */
import { CmdCode } from '../proto';
import type { EnergyType } from './energyPlays';

/**
 * No field is optional, so an edition that lacks one of these commands doesn't compile.
 */
export interface BazaarCommands {
  main: number;
  /** The commands that fill the tabs. */
  room: number;
  market: number;
  bounties: number;
  packs: number;
  /**
   * The commands from here on act on something, where the four above fill tabs.
   */
  openGift: number;
  exchange: number;
  claim: number;
}

/** The commands by edition. */
export const BAZAAR_COMMANDS: Record<EnergyType, BazaarCommands> = {
  401: {
    main: CmdCode.XUN_GUA_PAGE_INFO,
    room: CmdCode.XUN_GUA_ROOM_INFO,
    market: CmdCode.XUN_GUA_MARKET_INFO,
    bounties: CmdCode.XUN_GUA_BOUNTY_INFO,
    packs: CmdCode.XUN_GUA_LIBAO_INFO,
    openGift: CmdCode.XUN_GUA_OPEN_GIFT,
    exchange: CmdCode.XUN_GUA_MARKET_EXCHANGE,
    claim: CmdCode.XUN_GUA_BOUNTY_AWARD,
  },
  406: {
    main: CmdCode.JRJL_PAGE_INFO,
    room: CmdCode.JRJL_ROOM_INFO,
    market: CmdCode.JRJL_MARKET_INFO,
    bounties: CmdCode.JRJL_BOUNTY_INFO,
    packs: CmdCode.JRJL_LIBAO_INFO,
    openGift: CmdCode.JRJL_OPEN_GIFT,
    exchange: CmdCode.JRJL_MARKET_EXCHANGE,
    claim: CmdCode.JRJL_BOUNTY_AWARD,
  },
  411: {
    main: CmdCode.XWZJ_PAGE_INFO,
    room: CmdCode.XWZJ_ROOM_INFO,
    market: CmdCode.XWZJ_MARKET_INFO,
    bounties: CmdCode.XWZJ_BOUNTY_INFO,
    packs: CmdCode.XWZJ_LIBAO_INFO,
    openGift: CmdCode.XWZJ_OPEN_GIFT,
    exchange: CmdCode.XWZJ_MARKET_EXCHANGE,
    claim: CmdCode.XWZJ_BOUNTY_AWARD,
  },
  413: {
    main: CmdCode.CNHK_PAGE_INFO,
    room: CmdCode.CNHK_ROOM_INFO,
    market: CmdCode.CNHK_MARKET_INFO,
    bounties: CmdCode.CNHK_BOUNTY_INFO,
    packs: CmdCode.CNHK_LIBAO_INFO,
    openGift: CmdCode.CNHK_OPEN_GIFT,
    exchange: CmdCode.CNHK_MARKET_EXCHANGE,
    claim: CmdCode.CNHK_BOUNTY_AWARD,
  },
};

/** What a player is told who asks for something after the end. The hubs close on these very texts. */
export const bazaarOverText = (type: EnergyType): string =>
  type === 413 ? '春暖花开 活动未开启或已结束' : '该活动已结束!';
