import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { act, Animation, bind, bindAll, Button, ease, Label, Node, Prefab } from '@game/engine';
import { PropFrameScript } from '../bag/PropFrameScript';
import type { Gain } from './awardLists';
import { EventBand } from './EventBand';
import { OpenAwardItemScript } from './OpenAwardItemScript';

const CELL_DELAY_SECONDS = 0.2;
const CELL_PITCH = 112;
const OPENED_PITCH = 206;
/** Few awards are shown larger: the row may grow this much, and this wide. */
const LARGEST_ROW = { scale: 1.5, width: 1040 };
/** A smaller prize has no name below it, since nobody could read it. */
const NAMED_SCALE = 0.85;
const POP_IN = act.scaleTo(0.15, 0.85, ease.backOut);
const HOPS = act.sequence(...[30, -30, 30].map(y => act.moveBy(0.2, { x: 0, y }, ease.sineInOut)));

const placeInRow = (index: number, count: number, pitch: number) => (index - (count - 1) / 2) * pitch;

/** The nodes of the award pop-up and how they move. What is shown, and when, is up to the subclass. */
export abstract class AwardStage extends WebsocketComponent {
  layNode = bind(Node);
  itemPre = bind(Prefab);
  aniNode = bind(Node);
  bgBtn = bind(Button);
  countDownTimeLab = bind(Label);
  bagNode = bind(Node);
  cannonNode = bind(Node);
  bulletGoBagNode = bind(Node);
  /** Two titles: one for when awards are shown, one for when a prop is used. */
  titleArr = bindAll(Node);
  useBtnNode = bind(Node);
  openUseNode = bind(Node);
  openUseLayNode = bind(Node);
  openAwardItemPre = bind(Prefab);
  /** Where the artifacts' display of their bonus lies, and the buttons that give way to it. */
  p_sqAwardLayerBonus = bind(Node);
  p_useBtnNode = bind(Node);

  private largestScale = LARGEST_ROW.scale;
  /** Where a small plate names its prize, in the place of the cell. */
  private prizeName: Label | null = null;

  /** Over an open event, a small plate takes the place of the stage and hides as little of its game as it can. */
  protected giveWay(): void {
    const plate = this.aniNode.component(EventBand).giveWay();
    if (!plate) return;
    const [prize, hint] = [plate.get('prize'), plate.get('hint')];
    this.layNode.worldPosition = prize.worldPosition;
    this.largestScale = prize.scale;
    this.prizeName = plate.find('board/prizeName')?.getComponent(Label) ?? null;
    this.countDownTimeLab.node.worldPosition = hint.worldPosition;
    this.countDownTimeLab.node.scale = hint.scale;
  }

  /** Pops the cells up one after another. It ends every timer, and never resolves once its own is ended. */
  protected async onShowAward(gains: readonly Gain[]): Promise<void> {
    const { layNode } = this;
    this.unscheduleAll();
    layNode.destroyAllChildren();
    layNode.active = true;
    layNode.scale = Math.min(this.largestScale, LARGEST_ROW.width / (gains.length * CELL_PITCH));
    for (const [index, gain] of gains.entries()) {
      await this.wait(CELL_DELAY_SECONDS);
      void this.popCell(gain, placeInRow(index, gains.length, CELL_PITCH));
    }
  }

  protected showOpened(gains: readonly Gain[]): void {
    this.unscheduleAll();
    this.openUseLayNode.destroyAllChildren();
    this.openUseNode.active = true;
    this.aniNode.active = this.layNode.active = this.useBtnNode.active = false;
    MusicManger.playEffectById(Effect.PROPDROPTIPS);
    for (const [index, { id, cnt }] of gains.entries()) {
      const cell = this.openUseLayNode.addChild(this.openAwardItemPre.instantiate());
      cell.x = placeInRow(index, gains.length, OPENED_PITCH);
      void cell.component(OpenAwardItemScript).onShowAward(id, cnt);
    }
  }

  protected hideOpened(): void {
    this.openUseNode.active = false;
    this.aniNode.active = true;
    this.aniNode.component(Animation).play(0);
  }

  protected async flyAway(target: Node): Promise<void> {
    this.unscheduleAll();
    this.bgBtn.interactable = false;
    for (const node of [this.aniNode, this.useBtnNode, this.countDownTimeLab.node, this.p_sqAwardLayerBonus])
      node.active = false;
    const flight = act.parallel(act.moveTo(0.3, target.position, ease.quadIn), act.scaleTo(0.3, 0.4));
    await this.layNode.perform(act.sequence(HOPS, flight));
  }

  private async popCell(gain: Gain, x: number): Promise<void> {
    const cell = this.layNode.addChild(this.itemPre.instantiate());
    const frame = cell.get('propFrame', PropFrameScript);
    frame.bGet = true;
    frame.onSetProp(gain.id, gain.cnt, 1, !this.prizeName && this.layNode.scale >= NAMED_SCALE, gain);
    if (this.prizeName) this.prizeName.string = frame.nameLab.string;
    cell.x = x;
    cell.scale = 0.1;
    MusicManger.playEffectById(Effect.COINLUORU);
    await cell.perform(POP_IN);
    const light = cell.get('dova_gx_icon_hdjl', Animation);
    light.node.active = true;
    light.play(0);
  }
}
