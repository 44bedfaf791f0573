/*
 * Binds the shared ranking page to the command and reply type listed for RANK.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { WorldCupSubContentIndex, WorldCupSubMsgMap } from './Activity410data';

/** The best teams. */
export class Activity410Rank extends CommonRankPage {
  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.RANK];
}
