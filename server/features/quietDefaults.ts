import { CmdCode } from '@game/common/proto';
import { feature } from '../feature';

/** What every client asks of its own accord about features that aren't played here. Declaring a command overrides this. */
export const quietDefaults = feature('quietDefaults', ({ answerEmpty, ignore }) => {
  // The hall's pop-ups form a chain: one missing answer would stop all that follow.
  answerEmpty(CmdCode.BIRTHDAY_BENEFITS, CmdCode.SAN_CHONG_LI_MAIN_PAGE);

  answerEmpty(CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS);

  // Any reply to these would be taken for a season, an event or a play that is running.
  ignore(CmdCode.SEASON_YUMIAO_SPEED_BUFF);
});
