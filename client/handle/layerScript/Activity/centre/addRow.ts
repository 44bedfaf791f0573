import type { Component, ComponentType, Node, Prefab } from '@game/engine';

/** Makes one more row at the end of a layout, and gives its script. */
export const addRow = <Row extends Component>(layout: Node, prefab: Prefab, script: ComponentType<Row>): Row =>
  layout.addChild(prefab.instantiate()).component(script);
