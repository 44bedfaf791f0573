/*
 * Holds what the parts of the peg board share: event names with their typed payloads, the kind of
 * ball now chosen, and the tables that turn this kind into the server's numbers. The main view
 * resets `currentBallType` on loading and the panel changes it afterwards.
 */
import { MusicManger } from '@game/client/util/sound/MusicManger';
import type { TuFuQiuBoard } from '@game/common/proto';

const EVENTS = {
  banClick: 'Activity340BanClick',
  runBallDown: 'Activity340RunBallDown',
  ballRunEnd: 'Activity340BallRunEnd',
  swtichBall: 'Activity340SwtichBall',
  playGoBoxLight: 'Activity340playGoBoxLight',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [EVENTS.banClick]: [isBanned: boolean];
    [EVENTS.runBallDown]: [launcher: number, bucket: number];
    [EVENTS.ballRunEnd]: [];
    [EVENTS.swtichBall]: [boards: readonly TuFuQiuBoard[]];
    [EVENTS.playGoBoxLight]: [bucket: number];
  }
}

/** By kind of ball: 0 is gold, 1 silver and 2 copper. */
const serverBallDataIndex = [2, 1, 0];

export const Activity340ConstanVals = {
  ...EVENTS,
  /** The chosen kind. */
  currentBallType: 0,
  serverBallType: { copper: 1, silver: 2, gold: 3 },
  /** The server's number of each kind. */
  sendTypeConver: [3, 2, 1],
  serverBallDataIndex,
  /** Where the server's lists have that kind. */
  converLocalBallType: (kind: number): number => serverBallDataIndex[kind],
};

/**
 * The server's lists run from copper to gold, so gold, kind 0, is read at index 2. An empty list
 * gives undefined.
 */
export const boardOfChosenBall = (boards: readonly TuFuQiuBoard[]): TuFuQiuBoard | undefined =>
  boards.at(Activity340ConstanVals.converLocalBallType(Activity340ConstanVals.currentBallType));

export const playSound = (name: 'spit' | 'peg' | 'land'): void => MusicManger.playEffectAt(`fish/activity/340/${name}`);
