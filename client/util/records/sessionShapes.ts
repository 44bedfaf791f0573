import type { POPVIEW_MESSAGE_LIST_ENUM } from '../constants/enums';

export interface PopViewEntry {
  /** The lower type runs first. */
  type: POPVIEW_MESSAGE_LIST_ENUM | number;
  call: () => unknown;
  /** When it was pushed, or the last play ended, by the engine's clock. */
  since: number;
  /** Nobody needs to hear of it in the next scene. */
  endsWithScene: boolean;
}

/** One cell of the award pop-up. What is no prop brings its own picture and name. */
export interface AwardItem {
  id: number | string;
  cnt?: number | string;
  /** Read where `cnt` is missing. */
  count?: number;
  img?: string;
  name?: string;
  extInfo?: string;
  expired?: boolean;
}

/** A pack that the player is about to buy, remembered for the view that reports the success. */
export interface PendingPurchase {
  cid: string;
  price: number;
  count: number;
  exchangeCount: number;
  name: string;
  icon: string;
  /** The prop id of the double card that is to be spent on it. */
  doubleCard?: number;
  call?: () => void;
}

/** Score of one catch that the seat shows only when its coins arrive, or when its show ends. */
export interface AddScoreAnim {
  id: number;
  chairId: number;
  addScore: number;
  allScore: number;
  /** Coins are sure to bring it, so the end of a show leaves it to them. */
  byCoins?: boolean;
}

/** The server's templates for marquee lines. */
export interface MessageConfig {
  fishConfig?: { itemList: { fishId: number | string; msgList: string[] }[] };
  vipLoginConfig?: { itemList: { vip: number | string; msg: string }[] };
  mallConfig?: { itemList: { prizeType: (number | string)[]; msg: string }[] };
}

export interface MonthCardUse {
  itemId: number;
  /** 1 while its greeting is due. */
  isUse: number;
  daysRemaining: number;
  /** Counts by prop id. */
  award: Record<string, number>;
  wingAddonRatio: number;
  wingAddonScore: number;
}

export interface AdIcon {
  game_name: string;
  game_url: string;
  game_icon_url: string;
}

export interface AdPage {
  img: string;
}

export interface ServiceSwitches {
  service_btn_control: Record<string, string | undefined>;
  /** The online service's page, for players who can't log in. */
  live800Url?: string;
  /** The service's contacts: phone, WeChat account, QQ group and QQ number. */
  kefu_tel?: string;
  kefu_wxgzh?: string;
  qq_group?: string;
  kefu_qq?: string;
}

export interface BossInfo {
  totalBlood: number;
  /** In milliseconds of the server's clock: it lives for so many seconds from then on. */
  createAt: number;
  liveTime: number;
  /** The layers of its blood bar. */
  uid: number;
  /** Prop ids joined by commas. */
  awards?: string;
  firstTalk?: string;
  firstTalkTime?: number;
  secondTalk?: string;
  secondTalkTime?: number;
}

/** The lucky-bag hook game before it begins. */
export function newLuckyBagState() {
  const propGetList: Record<number, { count: number; quality: number }> = {};
  return {
    /** The server's name for it. */
    id: 0,
    leftTime: -1,
    life: -1,
    data: { normalGetScore: 0, vipBuffGetScore: 0, allGetScore: 0, propGetList },
  };
}
export type LuckyBagState = ReturnType<typeof newLuckyBagState>;
