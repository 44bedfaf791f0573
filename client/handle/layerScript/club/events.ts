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
