import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { type HeroKind, ROAD_HEROES } from '@game/common/data/kingRoad';
import { type Award, buildProto, CmdCode } from '@game/common/proto';
import { type Node, Sprite } from '@game/engine';

/** The tabs of the king road. */
export enum Season4WzzlSubContentIndex {
  King_ROAD,
  CALL_WUJIANG,
  RANK,
}

export const Season4WzzlSubMsgMap: Record<number, PageReply> = {
  [Season4WzzlSubContentIndex.King_ROAD]: {
    cmdCode: CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE,
    resp: buildProto.SeasonKingRoadChallengePageRes,
  },
  [Season4WzzlSubContentIndex.CALL_WUJIANG]: {
    cmdCode: CmdCode.SEASON_KING_ROAD_DRAW_PAGE,
    resp: buildProto.SeasonKingRoadDrawPageRes,
  },
  [Season4WzzlSubContentIndex.RANK]: { cmdCode: CmdCode.SEASON_KING_ROAD_RANK_PAGE, resp: buildProto.ActRankPage },
};

export interface ChallengeResult {
  result: boolean;
  award: readonly Award[];
}

export const Season4Config = {
  Event: {
    /** A strike is to be played. */
    START_CARD_EFF: 'start_card_eff',
    CARD_EFF_END: 'card_eff_end',
    CHALLENGE_OVER: 'challenge_over',
    /** The player wants to fight once more. */
    CHALLENGE_AGAIN: 'challenge_again',
    /** Chooses a tab of the king road. */
    CHANGE_PAGE: 'change_page',
  },
  View: viewsIn('fish/Season/season_4/wzzl', {
    SEASON4_SUCCESS: typed<ChallengeResult>('challengeSuccess'),
    SEASON4_FAILED: typed<ChallengeResult>('challengeFailed'),
  }),
  /** The reels' symbols, by the numbers in a fight's report. */
  Slot: { 1: 'yuxi', 2: 'hufu', 3: 'qi', 4: 'feng', 5: 'lin', 6: 'shan', 7: 'huo' } as Readonly<Record<number, string>>,
  /** What one challenge costs, as the last page said. */
  NeedProp: { id: 0, count: 0 },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    start_card_eff: [];
    card_eff_end: [];
    challenge_over: [];
    challenge_again: [];
    change_page: [index: number];
  }
}

export enum Season4HeroType {
  TANK = 1,
  WARRIOR,
  SHOOTER,
  NONE,
}

/** The heroes of the player's own side, by their initials. */
export enum Season4SelectHeroEnum {
  CC = 1,
  GJ,
  SMY,
  DW,
  XC,
}

/** The places of a formation, as the server numbers them. */
export enum Season4SelectPosEnum {
  NULL,
  ZHONGFENG,
  ZUO_QIANFENG,
  YOU_QIANFENG,
  ZUO_HUJUN,
  YOU_HUJUN,
}

const { ZHONGFENG, ZUO_QIANFENG, YOU_QIANFENG, ZUO_HUJUN, YOU_HUJUN } = Season4SelectPosEnum;

/** The places from left to right. */
export const PLACES_IN_ROW: readonly Season4SelectPosEnum[] = [
  ZUO_HUJUN,
  ZUO_QIANFENG,
  ZHONGFENG,
  YOU_QIANFENG,
  YOU_HUJUN,
];

interface Hero {
  id: number;
  name: string;
  type: Season4HeroType;
}

const typeOf = (kind: HeroKind) => Season4HeroType[kind];

export const Season4WzzlHeroConfig: ReadonlyMap<number, Hero> = new Map(
  ROAD_HEROES.map(([name, kind], index) => [index + 1, { id: index + 1, name, type: typeOf(kind) }]),
);

const HERO_ART = 'fish/Season/season_4/wujiang/';
const PORTRAITS = 'fish/Season/season_4/totalHero/';
const BADGES: Partial<Record<number, string>> = {
  [Season4HeroType.TANK]: 'type_dun',
  [Season4HeroType.WARRIOR]: 'type_qiang',
  [Season4HeroType.SHOOTER]: 'type_gong',
};

interface PictureLoad {
  component: ResourceKeepComponent;
  url: string;
  target: Node;
}

export const Season4Utils = {
  /** The id is -1 for a hero that doesn't exist. */
  getHeroInfoByID(id: number): Hero & { icon: string } {
    const hero = Season4WzzlHeroConfig.get(id);
    return hero ? { ...hero, icon: PORTRAITS + id } : { id: -1, icon: '', name: '', type: Season4HeroType.NONE };
  },

  /** The pictures of one of the player's heroes; `name` is one too. They are empty for anybody else. */
  getSelectHeroInfoByID(id: number): Hero & { icon: string; maxIcon: string } {
    const initials = Season4SelectHeroEnum[id]?.toLowerCase();
    const type = Season4WzzlHeroConfig.get(id)?.type ?? Season4HeroType.NONE;
    if (!initials) return { id: -1, icon: '', maxIcon: '', name: '', type };
    const [icon, maxIcon] = [2, 1].map(size => `${HERO_ART}icon_${initials}_${size}`);
    return { id, icon, maxIcon, name: `${HERO_ART}name_${initials}`, type };
  },

  getHeroTypePathByType(type: Season4HeroType): string {
    const badge = BADGES[type];
    return badge ? HERO_ART + badge : '';
  },

  async setTargetByUrl({ component, url, target }: PictureLoad): Promise<void> {
    if (url) await component.loadSpriteFrame(url, target.getComponent(Sprite));
  },

  /** From the left; -1 for no place. */
  getWzzlClientPosByServerPos: (place: number): number => PLACES_IN_ROW.indexOf(place),
};
