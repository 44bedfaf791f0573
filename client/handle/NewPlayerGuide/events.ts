/*
 * Adds the guide's events to the engine's typed list: touches carry a point, `GAMETASKARCHIVE` an
 * optional task.
 */
import type { Point } from '@game/engine';

declare module '@game/engine' {
  interface GlobalEvents {
    NEWPLAYERGUIDETOUCHSTART: [Point];
    NEWPLAYERGUIDETOUCHMOVE: [Point];
    NEWPLAYERGUIDETOUCHEND: [Point];
    NEWPLAYERGUIDETOUCHCANCLE: [Point];
    MODULEGUIDELAYERTOUCHSTART: [Point];
    GAMETASKARCHIVE: [task?: { taskID: number }];
  }
}
