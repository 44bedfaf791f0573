/*
 * Types the payloads of the dice game's views and events, and merges the events into the engine's
 * `GlobalEvents`, where each tuple lists an event's arguments. Levels count from 0 and map ids
 * from 1.
 */
import type { PlayGroundPropEvent, PlayGroundTaskEvent } from '@game/common/proto';

export interface SquareEvent {
  /** One of `_etaskType`. */
  eventType: number;
  /**
   * `eventType` does not narrow this union for the compiler; a reader has to check it and pick the
   * type.
   */
  resp: PlayGroundPropEvent | PlayGroundTaskEvent;
}

export interface FinishedLevel {
  /** From 0. */
  level: number;
  isMaxLevel: boolean;
}

export interface MapQuery {
  /** The map id, from 1. */
  level: number;
  diceCount?: number;
  rule?: string;
}

export interface BoxClaim {
  awardType: number;
  mapId: number;
}

declare module '@game/engine' {
  interface GlobalEvents {
    RICHMAN_MAPINFOQUERY: [MapQuery];
    RICHMAN_GETLEVELAWARD: [BoxClaim];
    /**
     * Sent without an id when the player goes for the award.
     */
    RICHMAN_GOTONEXTLEVEL: [mapId?: number];
    RICHMAN_MOVESTART: [points: number];
  }
}
