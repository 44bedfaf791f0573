import type { Component, ComponentType, Node } from '@game/engine';
import type { roomLayers } from './constants/room';

export type LayerName = keyof typeof roomLayers;

/**
 * The script of each layer, for callers that may import its type only. A layer adds itself beside its class:
 *
 *     declare module '@game/client/util/GameLayerManger' {
 *       interface LayerScripts { FISHLAYER: { FishLayerScript: FishLayerScript } }
 *     }
 */
export interface LayerScripts {}

/** The room's layers by name. Entries outlive the room: after it they name destroyed nodes. */
export class GameLayerManger {
  private static readonly layerMap = new Map<LayerName, Node>();

  static putLayer(name: LayerName, node: Node): void {
    this.layerMap.set(name, node);
  }

  static getLayerForName(name: LayerName): Node | null {
    return this.layerMap.get(name) ?? null;
  }

  /** By class, or by the name of a class in `LayerScripts`. Null outside a room. */
  static getLayerScriptForName<Name extends keyof LayerScripts, Script extends keyof LayerScripts[Name]>(
    name: Name,
    script: Script,
  ): LayerScripts[Name][Script] | null;
  static getLayerScriptForName<T extends Component>(name: LayerName, script: ComponentType<T> | string): T | null;
  static getLayerScriptForName(name: LayerName, script: ComponentType | string): Component | null {
    const node = this.layerMap.get(name);
    return node?.isValid ? node.getComponent(script) : null;
  }
}
