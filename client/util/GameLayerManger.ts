import type { Component, ComponentType, NamedComponents, Node } from '@game/engine';
import type { roomLayers } from './constants/room';

export type LayerName = keyof typeof roomLayers;

/** The room's layers by name. Entries outlive the room: after it they name destroyed nodes. */
export class GameLayerManger {
  private static readonly layerMap = new Map<LayerName, Node>();

  static putLayer(name: LayerName, node: Node): void {
    this.layerMap.set(name, node);
  }

  static getLayerForName(name: LayerName): Node | null {
    return this.layerMap.get(name) ?? null;
  }

  /** As `getComponent` of the layer's node; null outside a room. */
  static getLayerScriptForName<Script extends keyof NamedComponents>(
    name: LayerName,
    script: Script,
  ): NamedComponents[Script] | null;
  static getLayerScriptForName<T extends Component>(name: LayerName, script: ComponentType<T> | string): T | null;
  static getLayerScriptForName(name: LayerName, script: ComponentType | string): Component | null {
    const node = this.layerMap.get(name);
    return node?.isValid ? node.getComponent(script) : null;
  }
}
