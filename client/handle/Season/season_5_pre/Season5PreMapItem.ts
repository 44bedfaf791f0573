import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { act, events, haze, log, WHITE } from '@game/engine';
import { Season5PreConfig } from './Season5PreData';

const LIT = haze(WHITE, 0.42);
const PRESS = act.sequence(act.scaleTo(0.1, 1.1), act.scaleTo(0.1, 1));

/** A province of the map, or a shield of the camp choice. Its `PolygonButton` takes the touches inside its outline. */
export class Season5PreMapItem extends ResourceKeepComponent {
  private _mapId = 0;
  private _camp = 0;

  get MapID(): number {
    return this._mapId;
  }

  set MapID(id: number) {
    this._mapId = id;
  }

  get Camp(): number {
    return this._camp;
  }

  set Camp(camp: number) {
    this._camp = camp;
    this.showCampByState(camp);
  }

  /** The chosen province is lit. */
  set isChosen(isChosen: boolean) {
    for (const land of this.node.children) land.haze = isChosen ? LIT : 0;
  }

  showCampByState(camp: number): void {
    showOnly(this.node, Season5PreConfig.getShowNameByCamp(camp).en);
  }

  checkBtnPolygonCollider(): void {
    log.info('选择:', this.MapID);
    events.emit(Season5PreConfig.event.SELECT_PLACE, this.MapID);
    this.node.run(PRESS);
  }
}
