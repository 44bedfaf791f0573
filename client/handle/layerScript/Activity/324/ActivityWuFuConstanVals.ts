import { MusicManger } from '@game/client/util/sound/MusicManger';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

/** The levels of the collect-all prize. */
enum CollectAllGetLst {
  putong,
  xiaojiang,
  zhongjiang,
  dajiang,
  jujiang,
  xingyun,
}

export const ActivityWuFuConstanVals = {
  ...viewsIn('fish/activity/324/prefabs', {
    /** Not opened as views: the board loads these two by their paths. */
    WuFuCollectAllView: { name: 'WUFUCOLLECTALLVIEW', file: 'showFuView' },
    Curtain: { name: 'WuFudCurtain', file: 'curtain' },
    WuFuAwardShowView: { name: 'WUFUAWARDSHOWVIEW', file: 'awardShow' },
    WuFuRecoderView: typed<readonly number[]>({ name: 'WUFURECODERVIEW', file: 'recoder' }),
    WuFudRule: typed<string>({ name: 'WuFudRule', file: 'rule' }),
  }),
  CollectAllGetLst,
  maxRow: 4,
  breakRowCount: 5,
  maxCardCount: 20,
  /** Marks a card with a blessing. */
  isFu: 1,
  /** The blessings that complete a collection. */
  wufuId: 5,
} as const;

export const ActivityWuFuNotifyEvent = {
  WUFULINMEN_OPENCARD: 'WUFULINMEN_OPENCARD',
  WUFULINMEN_RIGHTFUCOLLECT: 'WUFULINMEN_RIGHTFUCOLLECT',
  WUFULINMEN_BANCLICK: 'WUFULINMEN_BANCLICK',
} as const;

/** The cards of the bottom row end in a point. */
export enum ActivityWuFuCardPointStyle {
  normal,
  point,
}

export enum ActivityWuFuCardBgStyle {
  yellowClose,
  yellowOpen,
  redOpen,
}

export const playSound = (name: 'flip' | 'blessing' | 'gong' | 'rocket' | 'prize'): void =>
  MusicManger.playEffectAt(`fish/activity/324/${name}`);

declare module '@game/engine' {
  interface GlobalEvents {
    [ActivityWuFuNotifyEvent.WUFULINMEN_OPENCARD]: [position: number];
    [ActivityWuFuNotifyEvent.WUFULINMEN_RIGHTFUCOLLECT]: [stage: number, isCollected: boolean, isAnimated: boolean];
    /** Whether the board takes no touches. */
    [ActivityWuFuNotifyEvent.WUFULINMEN_BANCLICK]: [isBanned: boolean];
  }
}
