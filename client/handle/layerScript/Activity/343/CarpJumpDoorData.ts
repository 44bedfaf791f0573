/*
 * Holds what the tabs of this activity share: their numbers, the views they open, the reply each
 * waits for and the request that claims an award. Only the main tab has a page from the server,
 * while the others are marked as local.
 */
import { LOCAL_PAGE, type PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { ClaimStatus } from '@game/common/data/claims';
import { type Award, buildProto, CmdCode } from '@game/common/proto';

export { CarpAwardType } from '@game/common/data/activity343';

/**
 * The numbers run from 0 for MAIN to 4 for RULE and serve as keys in both tables below, so
 * inserting a member shifts those after it.
 */
export enum CarpJumpDoorViewEnum {
  MAIN,
  AWARD,
  TASK,
  RANK,
  RULE,
}

/** The state of a box or of a task. */
export enum CarpJumpDoorStateEnum {
  /**
   * The values are those of ClaimStatus, so a status from the server can be compared with them
   * directly.
   */
  CAN_GET = ClaimStatus.CLAIMABLE,
  UN_DONE = ClaimStatus.UNFINISHED,
  ALREADY_GET = ClaimStatus.CLAIMED,
}

/**
 * AWARD and RULE are opened with data, TASK and RANK without.
 */
const views = viewsIn('fish/activity/343/subView', {
  AWARD: typed<readonly Award[]>({ file: 'CarpJumpDoorAwardView', name: 'CJDAWARDVIEW' }),
  TASK: { file: 'CarpJumpDoorTaskView', name: 'CJDTASKVIEW' },
  RANK: { file: 'CarpJumpDoorRankView', name: 'CJDRANKVIEW' },
  RULE: typed<string>({ file: 'CarpJumpDoorRuleView', name: 'CJDRULEVIEW' }),
});

/** The views that the other tabs open. */
export const CarpJumpDoorSubContentConfig = {
  [CarpJumpDoorViewEnum.AWARD]: views.AWARD,
  [CarpJumpDoorViewEnum.TASK]: views.TASK,
  [CarpJumpDoorViewEnum.RANK]: views.RANK,
  [CarpJumpDoorViewEnum.RULE]: views.RULE,
};

/**
 * Every tab has an entry, also those that ask the server for nothing.
 */
export const CarpJumpDoorMsgMap: Record<number, PageReply> = {
  [CarpJumpDoorViewEnum.MAIN]: { cmdCode: CmdCode.YUE_LONG_MEN_PAGE, resp: buildProto.YueLongMenPageResp },
  [CarpJumpDoorViewEnum.AWARD]: { cmdCode: LOCAL_PAGE },
  [CarpJumpDoorViewEnum.TASK]: { cmdCode: LOCAL_PAGE },
  [CarpJumpDoorViewEnum.RANK]: { cmdCode: LOCAL_PAGE },
  [CarpJumpDoorViewEnum.RULE]: { cmdCode: LOCAL_PAGE },
};

/** The claim that boxes and tasks share. */
export const claimOf = (type: number, id: number) =>
  request(
    CmdCode.YUE_LONG_MEN_AWARD,
    buildProto.YueLongMenAwardResp,
    buildProto.YueLongMenAwardReq,
    { type, id },
    { isOwn: reply => reply.type === type },
  );
