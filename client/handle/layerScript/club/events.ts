import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';

/** Makes the main view read the club again, and its members from their first page. */
export function announceMemberChange(): void {
  GameUtil._bClubMemberChange = true;
  events.emit(ConstantVals.UPDATECLUNINFO);
}

/** Raised when the chat comes into sight or ends: its bubble then has nothing to stand for. */
export const CLUBCHATHIDETIPS = 'CLUBCHATHIDETIPS';

declare module '@game/engine' {
  interface GlobalEvents {
    WELFAREITEMBGCLICK: [{ type: string; title: string; tips: string }];
    WELFAREITEMBTNCLICK: [{ type: string; serverId: number }];
    CLUBUPGRADEITEMCLICK: [{ projectID: number; status?: number }];
    CLUBUPGRADEITEMUPGRADEBTNCLICK: [{ projectID: number; name: string }];
    CALL_CLUB_BOSS: [{ type: number; time: number }];
    CLUBJOINITEMCLICK: [{ clubID: number; clubName: string }];
    CLUBAPPLYREQITEMCLICK: [{ type: string; uid: number }];
    CLUBMANAGEITEMCLICK: [{ index: number; uid: number; uName: string }];
    CLUBMALLITEMCLICK: [{ id: number; cnt: number }];
  }
}
