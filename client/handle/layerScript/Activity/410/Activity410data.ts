/*
 * Holds what the event's pages share: which command and reply belong to each tab, where the
 * pictures lie, and how the two kinds of option are sent. Cards go through PlayerCardUtils, which
 * joins the file names of cardConfig to the event's folder and has a fallback for unknown values.
 * The two request builders use different commands but the same reply type, and both pick out their
 * own answer by optType.
 */
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { setTargetByUrl } from '@game/client/util/pure/nodes';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { FootBallErTypeEnum, WorldCupCountryInfo, WorldCupQualityEnum } from '@game/common/data/footballCards';
import { buildProto, CmdCode, type Draft, type WorldCup22Card, type WorldCup22CardOptReq } from '@game/common/proto';
import { FootBallErCardConfig, FootBallErConfig } from './cardConfig';

export { CardOption, Option } from '@game/common/data/activity410';
export { FootBallErTypeEnum, WorldCupCountryInfo, WorldCupQualityEnum } from '@game/common/data/footballCards';
export { FootBallErCardConfig, FootBallErConfig } from './cardConfig';

/**
 * The order gives the numbers 0 to 7, and these also pick the red point keys below: TASK is 2 and
 * goes with "ACT_410:rp2". A tab put in the middle shifts all later ones, and a ninth one needs a
 * longer key list.
 */
export enum WorldCupSubContentIndex {
  TEAM,
  PENALTY,
  TASK,
  GIFT,
  SCOUT_GIFT,
  PK,
  DESC,
  RANK,
}

/**
 * LOCAL_PAGE stands where a tab has no page command of its own. PENALTY still names a reply type,
 * while DESC has none.
 */
export const WorldCupSubMsgMap = {
  [WorldCupSubContentIndex.TEAM]: { cmdCode: CmdCode.WORLD_CUP22_TEAM_PAGE, resp: buildProto.WorldCup22MyTeamPage },
  [WorldCupSubContentIndex.PENALTY]: { cmdCode: LOCAL_PAGE, resp: buildProto.WorldCup22Page },
  [WorldCupSubContentIndex.TASK]: { cmdCode: CmdCode.WORLD_CUP22_TASK_PAGE, resp: buildProto.WorldCup22TaskPage },
  [WorldCupSubContentIndex.GIFT]: {
    cmdCode: CmdCode.WORLD_CIP22_DRAW_CARD_PAGE,
    resp: buildProto.WorldCup22DrawCardPage,
  },
  [WorldCupSubContentIndex.SCOUT_GIFT]: {
    cmdCode: CmdCode.WORLD_CUP22_LI_BAO_PAGE,
    resp: buildProto.WorldCup22LiBaoPage,
  },
  [WorldCupSubContentIndex.PK]: { cmdCode: CmdCode.WORLD_CUP22_PK_PAGE, resp: buildProto.WorldCup22PkPage },
  [WorldCupSubContentIndex.DESC]: { cmdCode: LOCAL_PAGE },
  [WorldCupSubContentIndex.RANK]: { cmdCode: CmdCode.WORLD_CUP22_RANK_PAGE, resp: buildProto.ActRankPage },
};

/** The keys of the tabs' red points. */
export const Activity410RedType = Array.from({ length: 8 }, (_, tab) => `ACT_410:rp${tab}`);

/**
 * The "as const" keeps the view names as literal types. Without it they could not serve as keys in
 * GlobalEvents below.
 */
export const Activity410Config = {
  ACTIVITY_CODE: 410,
  WORLD_CUP_VIEW: 'world_cup_view',
  PlayerInfoLocalUrl: 'fish/activity/410/player/',
  CountryInfoLocalUrl: 'fish/activity/410/country/',
  UPDATA_BREAKTHROUGH_VIEW: 'update_breakthrough_view',
} as const;

/**
 * Tells the engine's event types what the two events carry: a tab number, and the cards that are
 * ready.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [Activity410Config.WORLD_CUP_VIEW]: [tab: number];
    [Activity410Config.UPDATA_BREAKTHROUGH_VIEW]: [ready: readonly WorldCup22Card[]];
  }
}

/**
 * Turns "none" into "fish/activity/410/player/none". An empty file name gives the bare folder, so
 * callers must not load the parts that a quality lacks, such as the mark and bg of UNIVER.
 */
const picture = (file: string): string => Activity410Config.PlayerInfoLocalUrl + file;

/** Where the cards' pictures are. */
export const PlayerCardUtils = {
  /** The box of an empty place. */
  NoneBoxIcon: picture('none'),
  UniverBoxIcon: picture('univer'),
  MaxUniverBoxIcon: picture('ka4'),
  UniverName: picture('ka4_name'),

  setTargetByUrl,

  /** A quality that only a newer server knows is shown as a plain card. */
  getCardInfoByQuality(quality: number) {
    const {
      quality: mark,
      card,
      box,
      bg,
      shadow,
    } = FootBallErCardConfig[quality as WorldCupQualityEnum] ?? FootBallErCardConfig[WorldCupQualityEnum.NORMAL];
    return { quality: picture(mark), card: picture(card), box: picture(box), bg: picture(bg), shadow: picture(shadow) };
  },

  /** Empty texts for a position without a row. */
  getPlayerInfoByPosition(place: number) {
    // The empty texts do not go through picture(), which would make folder paths of them.
    const row = FootBallErConfig[place];
    if (!row) return { icon: '', display: { super: '', good: '', normal: '' } };
    const { super: best, good, normal } = row.display;
    return { icon: picture(row.icon), display: { super: picture(best), good: picture(good), normal: picture(normal) } };
  },

  // Every quality numbered up to SUPER shares the "super" name picture. Of the others only GOOD
  // has its own, and the rest, unknown ones included, get the normal one.
  getPlayerNameUrlByQualityAndPos(quality: WorldCupQualityEnum, place: number): string {
    const { display } = PlayerCardUtils.getPlayerInfoByPosition(place);
    if (quality <= WorldCupQualityEnum.SUPER) return display.super;
    return quality === WorldCupQualityEnum.GOOD ? display.good : display.normal;
  },

  getCountryInfoByName(teamName: string): { name: string; flag: string } {
    // Asks for an own key, so that a name such as "constructor" finds nothing instead of an
    // inherited member.
    if (!Object.hasOwn(WorldCupCountryInfo, teamName)) return { name: '', flag: '' };
    const { name, flag } = WorldCupCountryInfo[teamName];
    return { name, flag: Activity410Config.CountryInfoLocalUrl + flag };
  },
};

/** The event's own sounds, by their names. */
export const playSound = (name: string): void => MusicManger.playEffectAt(`fish/activity/410/${name}`);

/**
 * Goes by the position and not by the quality, so callers ask this before they use either for a
 * picture.
 */
export const isUniversal = ({ position: place }: WorldCup22Card): boolean => place === FootBallErTypeEnum.UNIVER;

/**
 * All options share one command, so a reply counts as the answer only when it repeats the optType
 * that was sent. Options that concern no particular item leave optId at 0.
 */
export const option = (optType: number, optId = 0) =>
  request(
    CmdCode.WORLD_CUP22_OPT,
    buildProto.WorldCup22OptResp,
    buildProto.WorldCup22OptReq,
    { optType, optId },
    { isOwn: reply => reply.optType === optType },
  );

/** What is done with the player's own cards. */
export const cardOption = (body: Draft<WorldCup22CardOptReq>) =>
  request(CmdCode.WORLD_CUP22_CARD_OPT, buildProto.WorldCup22OptResp, buildProto.WorldCup22CardOptReq, body, {
    // The check reads body when the reply comes, so the caller must not change optType in the
    // meantime.
    isOwn: reply => reply.optType === body.optType,
  });
