/*
 * Plays the big win view from its popup data: picture, amount and sound, then two seconds of
 * swinging lights and bobbing beans. After that it announces SGJBJCLOSE, on which the main scene
 * goes on to the result, while the beans here still fly off one after another. The view closes
 * itself once the last has gone.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Effect } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, bind, bindAll, events, Label, Node, Sprite } from '@game/engine';
import { playSlotEffect } from './slotSound';

const SOUNDS = { '777': Effect.SGJ777, free: Effect.SGJFREE, manbar: Effect.SGJBAOXIANG, baojiang: Effect.SGJBAOXIANG };
const SHOW_SECONDS = 2;
const BEAN_GAP_SECONDS = 0.03;
const TO_THE_PLAYER = act.sequence(act.moveTo(0.8, { x: -300, y: -300 }), act.hide());

/** How a bean bobs, by the height at which it rests: its steps, each with its seconds and its height above the rest. */
export const BOBBING: Record<number, Record<'seconds' | 'rises', number[]>> = {
  263: { seconds: [0.2, 0.2], rises: [20, -20] },
  273: { seconds: [0.1, 0.2, 0.2], rises: [10, -20, 20] },
  274: { seconds: [0.1, 0.2, 0.2], rises: [-10, 20, -20] },
  283: { seconds: [0.2, 0.2], rises: [-20, 20] },
};

/**
 * Falls to the height, is squashed to 0.8 for a moment and springs back to full size.
 */
const landAt = (y: number) =>
  act.sequence(act.moveTo(0.3, { x: 0, y }), act.scaleTo(0.1, { x: 1, y: 0.8 }), act.scaleTo(0.05, 1));

/**
 * One turn takes 0.4 seconds, so a pair of angles repeats every 0.8.
 */
const swing = (...angles: number[]) => act.forever(...angles.map(angle => act.rotateTo(0.4, -angle)));

function bob(bean: Node): void {
  const { x, y } = bean;
  // The targets are absolute, so the endless loop cannot drift: a bean resting at 263 goes to 283,
  // then 243, and round again. A height that is no key of BOBBING leaves the bean still.
  const steps = BOBBING[y]?.rises.map((rise, step) => act.moveTo(BOBBING[y].seconds[step], { x, y: y + rise }));
  if (steps) bean.run(act.forever(...steps));
}

/** The show for sevens, bars, free spins or a share of the jackpot. */
export class SGJBaoJiangScript extends ResourceKeepComponent {
  node1 = bind(Node);
  baoJiangSp = bind(Sprite);
  bottomSp = bind(Sprite);
  countLab = bind(Label);
  leftTopLight = bind(Node);
  rightTopLight = bind(Node);
  leftBotLight = bind(Node);
  rightBotLight = bind(Node);
  beanNodeArr = bindAll(Node);

  override async start(): Promise<void> {
    const { type, count } = PopDataLayer.of(this, ViewConstantVals.SGJBJRESULT).data;
    void this.loadSpriteFrame(`/fish/ShuiGuoJi/res/winsfx/${type}`, this.baoJiangSp);
    // Free spins are a plain number, the other kinds an amount to convert from the server's units.
    this.countLab.string = `${type === 'free' ? count : PropmultManager.convertNumberByMultRate(count)}`;
    playSlotEffect(SOUNDS[type]);
    this.enter();
    await this.wait(SHOW_SECONDS);
    events.emit(ConstantVals.SGJBJCLOSE);
    this.node1.active = false;
    for (const bean of this.beanNodeArr) {
      // The bobbing never ends by itself and would pull against the flight.
      bean.stopAllActions();
      bean.run(TO_THE_PLAYER);
      await this.wait(BEAN_GAP_SECONDS);
    }
    // Longer than the 0.8 seconds that the last bean needs.
    await this.wait(1);
    this.onClose();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private enter(): void {
    this.baoJiangSp.node.run(landAt(-35));
    this.bottomSp.node.run(landAt(-100));
    this.leftTopLight.run(swing(90, 0));
    this.rightTopLight.run(swing(-90, 0));
    this.rightBotLight.run(swing(-180, -90));
    this.leftBotLight.run(swing(-90, -180));
    this.beanNodeArr.forEach(bob);
  }
}
