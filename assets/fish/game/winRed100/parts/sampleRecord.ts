import {
  winRed100SharedData as shared,
  type WinRedRecord,
} from '@game/client/handle/Game/winRed100/winRed100SharedData';
import { PACKETS, SCORE_PER_DRAW } from '@game/common/data/winRed100';
import { clock } from '@game/engine';

const HOURS_LEFT = 51.5;

/** The play is switched off, so samples and tests fill its record themselves, to match the scenario `winRed100`. */
export function fillRecord(changes: Partial<WinRedRecord> = {}): void {
  shared.data = {
    money: 120,
    needScore: SCORE_PER_DRAW,
    nowScore: SCORE_PER_DRAW,
    times: 3,
    activityEnd: false,
    endTime: clock.now() + HOURS_LEFT * 3_600_000,
    redEnvelopesItems: PACKETS.map(money => ({ money })),
    cannon: 100,
    ...changes,
  };
}
