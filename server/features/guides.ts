/*
 * Registers fixed answers to the guide queries, the same for each player, without reading or
 * storing any state. Three commands get a filled reply and three go to answerEmpty, while the two
 * updates are left to ignore.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../feature';

const ITEM_LIST_GUIDE = 2;
const FINISHED = -1;

/** Tells every client that its guides are over. */
export const guides = feature('guides', ({ onPlayer, answerEmpty, ignore }) => {
  onPlayer(CmdCode.NEWBIE3_GUIDE_OPEN, { reply: buildProto.Newbie3GuideStatus }, ({ reply }) =>
    reply({ useType: ITEM_LIST_GUIDE }),
  );
  onPlayer(CmdCode.NEWBIE3_GUIDE_INFO, { reply: buildProto.Newbie3GuideInfo }, ({ reply }) =>
    reply({ guideId: FINISHED }),
  );
  onPlayer(CmdCode.NEWBIE2_PROPS_INFO, { reply: buildProto.Newbie2PropsInfoResp }, ({ reply }) =>
    reply({ allDone: 1 }),
  );
  answerEmpty(CmdCode.NEWBIE2_MODULE_INFO, CmdCode.NEWBIE2_GUIDE_MAIN_INFO, CmdCode.MODULE_GUIDES_QUERY);
  ignore(CmdCode.NEWBIE2_GUIDE_UPDATE, CmdCode.NEWBIE3_GUIDE_UPDATE);
});
