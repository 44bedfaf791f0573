import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { Season5PreViewEnum } from './Season5PreData';

/** Apart from the other data, which every room loads. */
export const Season5PreSubMsgMap = {
  [Season5PreViewEnum.JZFY]: { cmdCode: CmdCode.SEASON_JZFYQ_MAIN_PAGE, resp: buildProto.SeasonJiuZhouMainPageResp },
  [Season5PreViewEnum.GIFT]: { cmdCode: CmdCode.SEASON_JZFYQ_LIBAO_PAGE, resp: buildProto.SeasonJiuZhouLibaoResp },
  [Season5PreViewEnum.RANK]: { cmdCode: LOCAL_PAGE },
};
