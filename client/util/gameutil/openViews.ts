import { type NamedComponents, type Node, scenes } from '@game/engine';
import { PopDataLayer } from '../views/PopDataLayer';
import { PopLayerManger } from '../views/PopLayerManger';
import { gameState } from './gameState';
import { setPopViewAdListDelayUnLock } from './popQueues';

export function onCloseOtherPopView(kept: { name: string }): void {
  const others = gameState.globalDataInfo._sCurrLayerName.filter(view => view.name !== kept.name);
  for (const view of others) PopLayerManger.closeView(view);
}

/** Call it while a view is being destroyed: it lets the advert queue go on if the view came from there. */
export function checkNodeIsHallPopView(view: Node): void {
  const data: unknown = view.getComponent(PopDataLayer)?.data;
  if (data instanceof Object && 'isAdComing' in data && data.isAdComing) setPopViewAdListDelayUnLock();
}

/** Brings the minimised club chat back; false when there is none. */
export function showClubChatView(unreadCount?: number): boolean {
  const chat = scenes.current?.getComponentInChildren<NamedComponents['ClubChatViewScript']>('ClubChatViewScript');
  chat?.showView(true, unreadCount);
  return Boolean(chat);
}
