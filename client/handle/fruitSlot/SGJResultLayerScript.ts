/*
 * Shows the result popup that ends a winning spin. It fills in the awards first, drops the board
 * in, sends the beans off one by one and then emits SGJFREESHSCORE, on which the main scene raises
 * its score label. Its own timer closes it, and the main scene's spin waits for that.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Effect } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { netOf } from '@game/common/data/fruitSlot';
import { act, bind, events, Label, Node, Particles, Prefab } from '@game/engine';
import { totalOf } from './rules';
import { SGJResultAwardItemScript } from './SGJResultAwardItemScript';
import { playSlotEffect } from './slotSound';

const OPEN_SECONDS = 3;
const MOST_CELLS_AT_FULL_SIZE = 4;

/**
 * Falls past its place to -70, then bounces and rests at -26, after 0.45 seconds in all.
 */
const DROP_IN = act.sequence(
  act.moveTo(0.3, { x: 0, y: -70 }),
  ...[-26, -60, -26].map(y => act.moveTo(0.05, { x: 0, y })),
);
const BEAN_FLIGHT = act.sequence(act.show(), act.moveBy(0.6, { x: -220, y: -150 }), act.hide());
const RISE = act.sequence(act.show(), act.moveBy(0.2, { x: 0, y: 50 }), act.delay(2), act.hide());

/** Lists what a spin has won, and sends the beans to the score. */
export class SGJResultLayerScript extends ResourceKeepComponent {
  board = bind(Node);
  starNode = bind(Node);
  lightNode1 = bind(Node);
  lightNode2 = bind(Node);
  beanNode = bind(Node);
  beanLab = bind(Label);
  scorePar = bind(Particles);
  addScore = bind(Label);
  awardIconLay = bind(Node);
  awardItem = bind(Prefab);

  override async start(): Promise<void> {
    playSlotEffect(Effect.SGJAWARD);
    this.listAwards();
    this.starNode.run(act.forever(act.rotateBy(2, 360)));
    this.schedule(this.flash, 0.5);
    // Counted from the start, so the drop and the beans' flight are part of the three seconds.
    this.scheduleOnce(this.onClose, OPEN_SECONDS);
    await this.board.perform(DROP_IN);
    for (const bean of this.beanNode.children) {
      bean.run(BEAN_FLIGHT);
      await this.wait(0.1);
    }
    this.scorePar.restart();
    this.addScore.node.run(RISE);
    // Comes 0.1 seconds after the last bean has set off: with six beans, about 1.05 seconds after
    // the start.
    events.emit(ConstantVals.SGJFREESHSCORE);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
    events.emit(ConstantVals.SGJRESULTCLOSE);
  }

  private listAwards(): void {
    const { resultInfo, baseBet } = PopDataLayer.of(this, ViewConstantVals.SGJRESULT).data;
    for (const award of resultInfo) {
      const cell = this.awardIconLay.addChild(this.awardItem.instantiate());
      cell.component(SGJResultAwardItemScript).show(award, baseBet);
    }
    // Up to four awards keep their size, while five shrink the row to 0.8 and eight to 0.5.
    this.awardIconLay.scale = Math.min(1, MOST_CELLS_AT_FULL_SIZE / resultInfo.length);
    const won = totalOf(resultInfo);
    this.beanLab.string = `${PropmultManager.convertNumberByMultRate(won)}`;
    // The net amount, as the main scene held it back, so this figure matches the rise of the score
    // label. The board shows the total before netOf.
    this.addScore.string = `+${PropmultManager.convertNumberByMultRate(netOf(won))}`;
  }

  private flash(): void {
    for (const lamp of [this.lightNode1, this.lightNode2]) lamp.active = !lamp.active;
  }
}
