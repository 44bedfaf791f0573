import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import type { Award } from '@game/common/proto';
import { Animation, bind, Component, Label, Node } from '@game/engine';
import { Season1007PropertyEnum as Property } from './Season1007Data';

/** The number of an attribute, if the list has it. */
export const countOf = (awards: readonly Award[], id: number): number | undefined =>
  awards.find(award => award.id === id)?.count;

/** The hero's attributes. Each box has a "value", a gain "eff" and an animation for it. */
export class Season1007Attributes extends Component {
  attackInfo = bind(Node);
  hpNode = bind(Node);
  speedNode = bind(Node);
  defenceNode = bind(Node);

  /** Without the effects of skills. */
  private own: readonly Award[] = [];

  setPlayerProperty(attributes: readonly Award[]): void {
    this.own = attributes;
    this.show(attributes);
  }

  /** What skills add in a fight. A later effect takes the place of the one before it. */
  setPlayerPropertyByBuffState(effects: readonly Award[], isOn: boolean): void {
    if (!isOn) return this.show(this.own);
    this.show(this.own.map(({ id, count }) => ({ id, count: count + (countOf(effects, id) ?? 0) })));
    for (const { id, count } of effects) if (count !== 0) playGain(this.boxOf(id), count);
  }

  /** By the numbers that an upgrade is asked for with. */
  playAddPropertyEff(training: number, gain: number): void {
    playGain([this.attackInfo, this.defenceNode, this.hpNode, this.speedNode][training - 1], gain);
  }

  private boxOf(attribute: number): Node | undefined {
    const boxes: Partial<Record<number, Node>> = {
      [Property.MIN_ATTACT]: this.attackInfo,
      [Property.MAX_ATTACT]: this.attackInfo,
      [Property.DEFENCE]: this.defenceNode,
      [Property.HP]: this.hpNode,
      [Property.SPEED]: this.speedNode,
    };
    return boxes[attribute];
  }

  private show(attributes: readonly Award[]): void {
    const [least, greatest] = [Property.MIN_ATTACT, Property.MAX_ATTACT].map(id => countOf(attributes, id));
    const isKnown = least !== undefined && greatest !== undefined;
    showValue(this.attackInfo, isKnown ? [least, greatest].map(it => getNumStrKeepPointTwo(it)).join('-') : '0');
    for (const id of [Property.DEFENCE, Property.HP, Property.SPEED])
      showValue(this.boxOf(id), String(countOf(attributes, id) ?? 0));
  }
}

function showValue(box: Node | undefined, text: string): void {
  if (box) box.get('value', Label).string = text;
}

function playGain(box: Node | undefined, gain: number): void {
  if (!box) return;
  box.get('eff', Label).string = `+${gain}`;
  box.component(Animation).play();
}
