import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { ELIXIRS } from '@game/common/data/elixirs';
import { props } from '@game/common/props/fourSymbols';
import { type Award, buildProto, CmdCode } from '@game/common/proto';

/** An empty text matches no error, so the main layer is never closed by one. */
export const AzureDragonActivityOverText = '';

export interface LotteryData {
  /** One for each block of the wheel. */
  items: readonly Award[];
  /** The block that is won. */
  index: number;
  /** In display units. */
  score: number;
  callback(): void;
}

export enum AzureDragonSubIndex {
  Treasure,
  Messenger,
  Rank,
}

export enum AzureDragonTipsState {
  WillLeave,
  Leaving,
  UseCannon,
}

export const AzureDragonViewConstantVals = viewsIn('/fish/game/roomPlay/fourSymbols/azureDragon/prefabs', {
  Lottery: typed<LotteryData>({
    file: 'lottery',
    name: 'FOUR_SYMBOLS_DRAGON_LOTTERY',
    noPopAni: true,
    isBanner: true,
  }),
  MainLayer: typed<AzureDragonSubIndex | undefined>({
    file: 'AzureDragonMainLayer',
    name: 'FOUR_SYMBOLS_DRAGON_MAIN',
  }),
  OpenBox: typed<{ score: number; callback(): void }>({
    file: 'AzureDragonOpenBox',
    name: 'FOUR_SYMBOLS_DRAGON_OPEN_BOX',
  }),
  BossStateChange: typed<number>({
    file: 'AzureDragonBossStateChange',
    name: 'FOUR_SYMBOLS_DRAGON_BOSS_STATE_CHANGE',
    isBanner: true,
  }),
  BossComing: { file: 'bossComing', name: 'FOUR_SYMBOLS_DRAGON_BOSS_COMING', isBanner: true },
});

export const AzureDragonMsgMap = {
  [AzureDragonSubIndex.Treasure]: {
    cmdCode: CmdCode.QING_LONG_TREASURE_PAGE_INFO,
    resp: buildProto.QingLongBaoZangPageInfoResp,
  },
  [AzureDragonSubIndex.Messenger]: { cmdCode: -1 },
  [AzureDragonSubIndex.Rank]: {
    cmdCode: CmdCode.QING_LONG_POINTS_RANK_PAGE_INFO,
    resp: buildProto.QingLongPointsRankingListResp,
  },
};

export enum AzureElements {
  Jin,
  Mu,
  Shui,
  Huo,
}

/** The props of the elements, by their numbers, and the medal. */
export const AzureDragonItemId: Readonly<Record<number | 'Medal', number>> = {
  [AzureElements.Jin]: props.JIN.id,
  [AzureElements.Mu]: props.MU.id,
  [AzureElements.Shui]: props.SHUI.id,
  [AzureElements.Huo]: props.HUO.id,
  Medal: props.MEDAL.id,
};

export const AzureElixirNameMap: Readonly<Partial<Record<number, string>>> = Object.fromEntries(
  Object.entries(ELIXIRS).map(([kind, { name }]) => [kind, name]),
);

/** What the play's layer can show. `QLCF` names the banner of a kill, `JiFen` the points and `LuZi` the furnace. */
export enum AzureDragonAnimation {
  Self_Element,
  Self_LuZi,
  Self_Kill,
  Self_JiFen,
  Self_Drop,
  Other_OpenBox,
  Other_Element,
  Other_LuZi,
  Other_Kill,
  Other_Lottery,
  Other_JiFen,
}

export const AzureDragonEvent = {
  AzureDragonBeCatched: 'AzureDragonBeCatched',
  SetUIMask: 'AzureDragonSetUIMask',
} as const;

export const SOUNDS = 'fish/game/roomPlay/fourSymbols/';

declare module '@game/engine' {
  interface GlobalEvents {
    [AzureDragonEvent.SetUIMask]: [isShown: boolean];
  }
}
