import type { ToolItem } from '@game/common/proto';

/** What a game has brought: in the server's units as an event, in display units for the end view. */
export interface Winnings {
  normalGetScore: number;
  vipBuffGetScore: number;
  allGetScore: number;
  propGetList: ToolItem[];
}

declare module '@game/engine' {
  interface GlobalEvents {
    HOOKGETFISH: [{ hookID: number }];
    HOOKAREAIDEVENT: [{ areaID: number }];
    QMFD_END_GAME: [Winnings];
  }
}
