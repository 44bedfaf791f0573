import { MusicManger } from '@game/client/util/sound/MusicManger';
import { act, bind, Component, Node, Particles } from '@game/engine';
import { simpleSinCos } from '@game/client/util/math/geometry';
import { Fish } from '../../fish/Fish';

const shudder = [14, -12, 10, -8, 6, -4, 0].map(angle => act.rotateTo(0.11, angle));
const JOLT = act.sequence(...shudder);

/** The bearing of a figure: it stays on its feet whichever way its node is turned, and acts out the beats of its clips. */
export class Performer extends Component {
  /** Holds all of the figure. */
  stance = bind(Node);
  shaken = bind(Node);
  caughtFace = bind(Node);
  tokens = bind(Particles);
  /** The path of the sound of its catch. */
  cry = '';
  /** It bears a written sign, so it is never shown mirrored. */
  isLettered = false;
  isAudible = false;

  override onEnable(): void {
    const fish = this.getComponent(Fish);
    if (fish) fish.flesh = this.shaken;
  }

  override update(): void {
    const { node, stance } = this;
    const { cos } = simpleSinCos(Math.round(node.angle));
    const size = Math.abs(stance.scaleY);
    const righted = (scale: number) => (cos * scale < 0 ? -size : size);
    stance.setScale(this.isLettered ? righted(node.scaleX) : size, righted(node.scaleY));
  }

  /** The moment of its catch. */
  jolt(isAudible: boolean): void {
    this.isAudible = isAudible;
    this.caughtFace.active = true;
    this.shaken.run(JOLT);
    this.beat(this.cry);
  }

  /** An event of its clips. */
  beat(sound: string): void {
    this.tokens.emit();
    if (this.isAudible) MusicManger.playEffectAt(sound);
  }
}
