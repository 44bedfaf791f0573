/*
 * Maps each edition of the worship stages to its command codes, and numbers the states and
 * outcomes that go with them. `satisfies` checks the entries against `WorshipCommands` but keeps
 * the edition numbers as literal keys, so indexing with an unlisted number literal is a type
 * error.
 */
import { CmdCode } from '../proto';

/** The commands of an edition of the worship stages. The first pays its clear awards with the last stage. */
export interface WorshipCommands {
  page: number;
  info: number;
  task: number;
  gift: number;
  /**
   * Left out by 402 alone, so code that serves all editions must allow for its absence.
   */
  final?: number;
}

/** By edition. */
export const WORSHIP_COMMANDS = {
  402: {
    page: CmdCode.AISHEN_CHALLENGE_PAGE,
    info: CmdCode.AISHEN_CHALLENGE_INFO,
    task: CmdCode.AISHEN_CHALLENGE_TASK,
    gift: CmdCode.AISHEN_LIBAO,
  },
  414: {
    page: CmdCode.BINGHUO_QUEEN_CHALLENGE_PAGE,
    info: CmdCode.BINGHUO_QUEEN_CHALLENGE_INFO,
    task: CmdCode.BINGHUO_QUEEN_CHALLENGE_TASK,
    gift: CmdCode.BINGHUO_QUEEN_LIBAO,
    final: CmdCode.BINGHUO_QUEEN_FINAL_AWARD,
  },
  434: {
    page: CmdCode.MEI_TUAN_CHALLENGE_PAGE,
    info: CmdCode.MEI_TUAN_CHALLENGE_INFO,
    task: CmdCode.MEI_TUAN_CHALLENGE_TASK,
    gift: CmdCode.MEI_TUAN_LIBAO,
    final: CmdCode.MEI_TUAN_FINAL_AWARD,
  },
  436: {
    page: CmdCode.AI_SHEN_ADVANCE_PAGE,
    info: CmdCode.AI_SHEN_ADVANCE_INFO,
    task: CmdCode.AI_SHEN_ADVANCE_CHALLENGE_TASK,
    gift: CmdCode.AI_SHEN_ADVANCE_LIBAO,
    final: CmdCode.AI_SHEN_ADVANCE_FINAL_AWARD,
  },
  438: {
    page: CmdCode.DOUBLE_SWORD_CHALLENGE_PAGE,
    info: CmdCode.DOUBLE_SWORD_CHALLENGE_INFO,
    task: CmdCode.DOUBLE_SWORD_CHALLENGE_TASK,
    gift: CmdCode.DOUBLE_SWORD_CHALLENGE_LIBAO,
    final: CmdCode.DOUBLE_SWORD_CHALLENGE_FINAL_AWARD,
  },
} satisfies Record<number, WorshipCommands>;

export const STAGES = 6;

export enum AiShenSignAwardEnum {
  UN_TAKE = 1,
  TAKE,
  ALREADY_TAKE,
}

/**
 * The codes follow from the order of the members: 1 is `CAN_SIGN` here, whereas `due` is 2 in
 * `StageMark` and `FinalState`.
 */
export enum AiShenLvTaskEnum {
  CAN_SIGN = 1,
  UN_SING,
  ALREADY_SIGN,
  OVER,
}

export const StageMark = { open: 1, due: 2, locked: 3 };
export const FinalState = { unearned: 1, due: 2, claimed: 3 };
/**
 * `loved` is 0 and `refused` is truthy, so compare with the codes. `refused` equals `ALL_PASSED`,
 * which names a stage and not an outcome.
 */
export const ClaimOutcome = { passed: 1, loved: 0, refused: -1 };
/** The stage that a claim's reply names after the last. */
export const ALL_PASSED = -1;
