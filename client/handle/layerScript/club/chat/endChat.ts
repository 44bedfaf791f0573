import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events } from '@game/engine';
import { CLUBCHATHIDETIPS } from '../events';

/** Closes the club's chat, minimised or not, and takes its bubble away. */
export function endChat(): void {
  GameUtil.setClubChatState(false);
  closeViews(ViewConstantVals.CLUBCHATVIEW);
  events.emit(CLUBCHATHIDETIPS);
}
