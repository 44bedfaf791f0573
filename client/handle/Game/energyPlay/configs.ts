/*
 * Adds an activity's two parts to the room: the boom goes on the layer for special shows, and the
 * widget on the layer of buttons. The widget starts hidden, and the server's info messages then
 * decide whether it shows and how full it is. The subclasses give the type, from which both prefab
 * paths follow, and the command to listen for and to ask with.
 */
import type { EnergyEntrance } from '@game/client/handle/layerScript/Activity/bazaar/entrances';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { boomFolderOf, type EnergyType, FULL_ENERGY, widgetPathOf } from '@game/common/data/energyPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import type { GameSceneHandle } from '../GameSceneHandle';

/** Brings an activity's energy widget and its boom into the room, and keeps the widget up to date. */
abstract class EnergyConfig extends WebsocketComponent {
  protected abstract readonly type: EnergyType;
  protected abstract readonly infoCmd: number;

  private get entrancePrefab(): string {
    return widgetPathOf(this.type);
  }

  /**
   * Without the scene's handle on the same node there is no layer to add to, and nothing starts.
   */
  override start(): void {
    const gameSceneHandler = this.node.getComponent<GameSceneHandle>('GameSceneHandle');
    if (!gameSceneHandler) return;
    void this.spawn(`${boomFolderOf(this.type)}/boom`, { parent: gameSceneHandler.SpecialShowEffectLayer });
    void this.addWidget(gameSceneHandler);
  }

  /** The play asks for its state only once the widget stands, so that the answer can't come too early. */
  private async addWidget({ gameBtnLayer: parent }: GameSceneHandle): Promise<void> {
    const widget = await this.spawnScript<EnergyEntrance>(this.entrancePrefab, 'EnergyEntrance', { parent });
    if (!widget) return;
    // Hidden until an answer proves that the event is running.
    widget.node.active = false;
    this.listen(this.infoCmd, buildProto.XunGuaEnergyInfoResp, ({ leftSeconds, energy }) => {
      // An energy of 0 still shows the widget, at 0%. A negative energy or no time left hides it.
      widget.node.active = leftSeconds > 0 && energy >= 0;
      if (!widget.node.active) return;
      widget.setProgress(energy / FULL_ENERGY);
      events.emit(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE);
    });
    // Comes after listen, so that the handler is in place for the first answer.
    keepAsking(this, this.infoCmd);
  }
}

export class XunGuaConfig extends EnergyConfig {
  protected readonly type = 401;
  protected readonly infoCmd = CmdCode.XUN_GUA_ENERGY_INFO;
}

export class BannanConfig extends EnergyConfig {
  protected readonly type = 406;
  protected readonly infoCmd = CmdCode.JRJL_ENERGY_INFO;
}

export class SnowMonsterConfig extends EnergyConfig {
  protected readonly type = 411;
  protected readonly infoCmd = CmdCode.XWZJ_ENERGY_INFO;
}

export class PeachConfig extends EnergyConfig {
  protected readonly type = 413;
  protected readonly infoCmd = CmdCode.CNHK_ENERGY_INFO;
}
