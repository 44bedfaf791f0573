import { CmdCode } from '@game/common/proto';
import { feature } from '../feature';

/** What every client asks of its own accord about features that aren't played here. Declaring a command overrides this. */
export const quietDefaults = feature('quietDefaults', ({ answerEmpty }) => {
  // The hall's pop-ups form a chain: one missing answer would stop all that follow.
  answerEmpty(CmdCode.SAN_CHONG_LI_MAIN_PAGE);
});
