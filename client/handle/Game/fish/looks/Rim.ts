import { bind, Component, SpriteFrame, SwimMesh } from '@game/engine';

/** A light around a body that swims: a paler and wider picture of it, which follows it from behind. */
export class Rim extends Component {
  body = bind(SwimMesh);
  picture = bind(SpriteFrame);

  override onLoad(): void {
    const { node, body, picture: spriteFrame } = this;
    node.setSize(body.node.width, body.node.height);
    node.addComponent(SwimMesh, { spriteFrame }).lieOn(body, 'normal');
  }

  override update(): void {
    const { node, body } = this;
    node.setPosition(body.node.x, body.node.y);
    node.setScale(body.node.scaleX, body.node.scaleY);
    node.angle = body.node.angle;
  }
}
