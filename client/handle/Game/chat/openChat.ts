/*
 * Gives the chat button and the tip bubble one common way into the chat, whether it is closed or
 * minimised.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';

/** Opens the chat view, or brings back the one that was minimised. */
export function openChat(): void {
  // A minimised view is still registered, so it is asked to show itself and keeps its rows and
  // draft.
  if (PopLayerManger.getPopView(ViewConstantVals.GAMECHATVIEW)) events.emit(ConstantVals.GAME_CHAT_SHOW_VIEW);
  else void PopLayerManger.popView(ViewConstantVals.GAMECHATVIEW);
  // Needed on both paths: an open chat has no use for its icon.
  removeChatIcon();
}

export function removeChatIcon(): void {
  events.emit(ConstantVals.GAME_NOTIFY_DELETE_ICON, { name: ConstantVals.GAME_NOTIFY_ICON_CHAT });
}
