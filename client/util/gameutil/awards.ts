import type { Award } from '@game/common/proto';
import { BackpackManager } from '../BackpackManager';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '../ConstantVals';
import type { AwardItem } from '../records/sessionShapes';
import { PopLayerManger } from '../views/PopLayerManger';
import { ViewConstantVals } from '../views/ViewConstantVals';
import { gameState } from './gameState';
import { getGiftPackPropInfo, type PackId } from './packs';
import { pushViewToList, setPopViewListUnLock } from './popQueues';
import { queryUserScore } from './queries';

export interface AwardExtras {
  /** Called when the pop-up has finished. */
  overCallBack?: () => void;
  /** False leaves the shown score as it is. */
  isRefrshScore?: boolean;
  /** The bonus that artifacts added. */
  sqBonus?: unknown;
  /** Keeps equal props in separate cells. */
  breakMergeProp?: boolean;
  /** The player has only fetched the awards: nothing was drawn, thrown or paid for. */
  isClaim?: boolean;
}

/** The data of the award pop-up. */
export interface AwardViewData {
  items: readonly AwardItem[];
  /** "0": the items were received; "1": they are offered for use. */
  use: '0' | '1';
  bLock: boolean;
  bOpenUse: boolean;
  autoUse?: boolean;
  /** What is still to be offered for use. Each prop leaves the list as it is offered, so its owner keeps the rest. */
  useItems?: AwardItem[];
  ext?: AwardExtras;
}

interface TreasureUpdate {
  score: number;
  toolsChange: readonly Award[];
}

const SCORE = ConstantVals.PROPDATA_LUCKYSCORE;

const toItem = ({ id, count }: Award): AwardItem => ({ id, cnt: count });

function itemsOf({ score, toolsChange }: TreasureUpdate): AwardItem[] {
  return [{ id: SCORE, count: score }, ...toolsChange].map(toItem);
}

/** Leaves out things of which the player has got none. If nothing is left to show, all goes on as after the pop-up. */
function openAwardView(data: AwardViewData): void {
  const items = data.items.filter(({ cnt, count }) => Number(cnt ?? count) !== 0);
  if (items.length > 0) return void PopLayerManger.popView(ViewConstantVals.OPENAWARDLAYER, { ...data, items });
  if (data.bLock) setPopViewListUnLock();
  data.ext?.overCallBack?.();
}

/** Shows the items, or else what the reply brought. Credits nothing. */
export function onShowAwardLayer(
  items: readonly AwardItem[] | null,
  reply?: TreasureUpdate | null,
  bLock = false,
  bOpenUse = true,
  ext?: AwardExtras,
): void {
  const brought = reply ? itemsOf(reply) : [];
  openAwardView({ items: items?.length ? items : brought, use: '0', bLock, bOpenUse, ext });
}

export function onShowAwardLayerByTooolItem(awards: readonly Award[], ext?: AwardExtras): void {
  onShowAwardLayer(awards.map(toItem), null, false, true, ext);
}

/** Adds the awards to what the player has, and shows nothing. */
export function creditAwards(awards: readonly Award[]): void {
  for (const { id, count } of awards) {
    if (id === SCORE) queryUserScore();
    else BackpackManager.addBackPackCountAndRefresh(id, count);
  }
}

/** Credits the awards and shows the gains among them: now, or when the hall's queue comes to it. */
export function showAward(awards: readonly Award[], now = false, ext?: AwardExtras): void {
  creditAwards(awards);
  const gains = awards.filter(({ count }) => count >= 0);
  showGains(gains, now, ext);
}

/** Shows awards in their turn that are credited already. It leaves out those of which there are none. */
export function tellAwards(awards: readonly Award[]): void {
  showGains(awards.filter(({ count }) => count > 0));
}

function showGains(gains: readonly Award[], now = false, ext?: AwardExtras): void {
  if (gains.length === 0) return;
  const show = () => onShowAwardLayer(gains.map(toItem), null, true, true, ext);
  if (now) show();
  else pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, show);
}

export function GetReward(awards: readonly Award[]): void {
  showAward(awards, true);
}

/** Puts a wing on as soon as it is gained. */
export function autoUseWing(id: number, cnt: number): void {
  openAwardView({
    items: [{ id, cnt }],
    autoUse: true,
    use: '1',
    bLock: false,
    bOpenUse: true,
    ext: { overCallBack() {} },
  });
}

/** The score among the awards, in the server's units. */
export function getAwardAllScore(awards: readonly Award[]): number {
  return awards.reduce((sum, { id, count }) => (id === SCORE ? sum + count : sum), 0);
}

export const getLuckBeanCountByAwardArray = getAwardAllScore;

export function getLuckBeanCountByGiftID(packId: PackId): number {
  return getAwardAllScore(getGiftPackPropInfo(packId)?.awards ?? []);
}

/** Sorts in place, the finest first. */
export function propSortByQuality<Item extends { id: number }>(awards: Item[]): Item[] {
  const qualityOf = ({ id }: Item) => BackpackManager.getItemInfoForID(id).nQuality;
  return awards.sort((a, b) => qualityOf(b) - qualityOf(a));
}

/** A prop whose frame carries the luck mark. */
export function getIsLuckProp(propId: number): boolean {
  return propId === gameState.globalDataInfo.luckComponentPropId.simMoney;
}
