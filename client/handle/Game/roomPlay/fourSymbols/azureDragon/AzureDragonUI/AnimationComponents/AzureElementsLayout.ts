import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ELEMENTS_PER_ELIXIR as SLOTS } from '@game/common/data/elixirs';
import { Animation, bindAll, events, type Node, SpriteFrame, WORLD_CENTRE } from '@game/engine';
import { AzureDragonEvent, AzureDragonItemId, SOUNDS } from '../../AzureDragonConfig';
import { AzureSingleElement } from './AzureSingleElement';

export const SLOT_PITCH = 60;
/** An element's icon is on its way for about this long. */
const FLIGHT_SECONDS = 1.5;

type Stage = () => Promise<void>;

/** A seat's row of elements: its first four children are the slots. A full row goes into the furnace. */
export class AzureElementsLayout extends WebsocketComponent {
  /** By element. */
  elementsOnSpriteFrame = bindAll(SpriteFrame);
  elementsOffSpriteFrame = bindAll(SpriteFrame);
  elementsBgSpriteFrame = bindAll(SpriteFrame);

  /** The own row's node has the clip that flies it into the furnace. */
  isSelf = false;
  elements: number[] = [];

  /** From the fourth element until the furnace has finished. */
  private hasFour = false;
  /** The elements that have come meanwhile. */
  private readonly cacheElements: [element: number, fishId: number][] = [];
  private runAppear?: Stage;
  private runRongLian?: Stage;

  setLuZiAction(appear: Stage, smelt: Stage): void {
    this.runAppear = appear;
    this.runRongLian = smelt;
  }

  setData(element: number, fishId: number): void {
    if (this.hasFour) return void this.cacheElements.push([element, fishId]);
    const index = this.elements.push(element) - 1;
    this.hasFour = this.elements.length === SLOTS;
    this.setElementNode(this.node.children[index], element);
    if (this.isSelf) this.dropInto(index, element, fishId);
    void this.reveal(index);
    this.takeWaiting();
  }

  /** Shows the server's list at once. Four elements are an elixir that was paid already, and leave the row empty. */
  setAlreadyHaveElements(list: readonly number[]): void {
    const held = list.length < SLOTS ? [...list] : [];
    if (this.hasFour) {
      // The row on the screen is still being smelted, so the list is what follows it and the whole rows that wait.
      const unfinished = this.cacheElements.length % SLOTS;
      this.cacheElements.length -= unfinished;
      for (const element of held) this.cacheElements.push([element, 0]);
    } else if (held.join() !== this.elements.join()) {
      this.elements = held;
      this.forAllElements((slot, index) => {
        slot.active = index < held.length;
        if (slot.active) this.setElementNode(slot, held[index]);
      });
    }
  }

  clearAllElements(): void {
    this.node.getComponent(Animation)?.reset();
    this.elements = [];
    this.forAllElements(slot => (slot.active = false));
  }

  setElementNode(slot: Node, element: number): void {
    const { elementsOnSpriteFrame: on, elementsOffSpriteFrame: off, elementsBgSpriteFrame: background } = this;
    slot.component(AzureSingleElement).setData(element, on[element], off[element], background[element]);
  }

  forAllElements(visit: (slot: Node, index: number) => unknown): void {
    this.node.children.slice(0, SLOTS).forEach(visit);
  }

  private takeWaiting(): void {
    const next = this.hasFour ? undefined : this.cacheElements.shift();
    if (next) this.setData(...next);
  }

  private dropInto(index: number, element: number, fishId: number): void {
    const from = layers.fish()?.takePlaceOf(fishId)?.fishPos ?? WORLD_CENTRE;
    const [x, y] = [this.node.x + SLOT_PITCH * (index + 0.5) + WORLD_CENTRE.x, this.node.y + WORLD_CENTRE.y];
    layers.drops()?.dropItemAtPointToPoint(AzureDragonItemId[element], 1, from.x, from.y, x, y, true);
  }

  /** Timed by the clock and not by the clip, so that a row which is cleared meanwhile still comes to its end. */
  private async reveal(index: number): Promise<void> {
    await this.wait(FLIGHT_SECONDS);
    const slot = this.node.children[index];
    const animation = slot.component(Animation);
    slot.active = index < this.elements.length;
    animation.play();
    if (this.isSelf) MusicManger.playEffectAt(`${SOUNDS}element`);
    if (index < SLOTS - 1) return;
    await this.wait(animation.clips[0].seconds);
    await this.runLuZi();
  }

  private async runLuZi(): Promise<void> {
    await this.runFlyToLuzi();
    if (!this.isValid) return;
    this.clearAllElements();
    this.cover(true);
    await this.runAppear?.();
    if (!this.isValid) return;
    if (this.isSelf) MusicManger.playEffectAt(`${SOUNDS}smelt`);
    await this.runRongLian?.();
    if (!this.isValid) return;
    this.cover(false);
    this.hasFour = false;
    this.takeWaiting();
  }

  private async runFlyToLuzi(): Promise<void> {
    if (this.isSelf) await this.node.component(Animation).perform();
  }

  private cover(isCovered: boolean): void {
    if (this.isSelf) events.emit(AzureDragonEvent.SetUIMask, isCovered);
  }
}
