/*
 * Adapts the gift reply to the common pack page: it picks the page and the nodes, and reshapes
 * each entry into a `CmLibao`.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { type CmLibao, type FuTuLibaoPageResp } from '@game/common/proto';
import { bindAll, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';

export class Activity419Gift extends PackPage<FuTuLibaoPageResp> {
  p_libao = bindAll(Node);

  protected page = Activity419SubMsgMap[Activity419ViewEnum.GIFT];

  protected get slots() {
    return this.p_libao;
  }

  protected packsOf({ libaoList }: FuTuLibaoPageResp): CmLibao[] {
    // The reply's `liBaoId` becomes the numeric `libaoId`; the other fields pass through
    // unchanged.
    return libaoList.map(({ liBaoId, ...entry }) => ({ ...entry, libaoId: Number(liBaoId) }));
  }

  protected limitText({ limit, bought }: CmLibao) {
    return `${limit - bought}次`;
  }

  /**
   * One picture serves all packs.
   */
  protected override pictureOf(): string {
    return SPECIALSHOPICONPATH.futujianianhua;
  }
}
