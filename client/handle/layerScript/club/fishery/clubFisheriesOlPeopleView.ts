/*
 * Shows the attendance of the fishery as present and allowed members, such as 3/20, whenever
 * fishing info arrives; it listens but sends no request itself.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';

/** How many members are in the fishery. */
export class clubFisheriesOlPeopleView extends WebsocketComponent {
  p_people = bind(Label);

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_GET_FISHING_INFO, buildProto.LabourUnionFishingInfoResp, info => {
      this.p_people.string = `${info.onlineMembers}/${info.maxOnlineMembers}`;
    });
  }
}
