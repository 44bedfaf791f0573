/*
 * Fills one reusable cell with whatever a list wants to show. onSetProp first wipes what the last
 * filling left, then goes one of two ways: a positive id takes name, quality and icon from
 * BackpackManager, while any other id takes its picture and name from PSEUDO_PROPS or from the
 * caller's extras. The mode flags inherited from PropFrameModes are read during the filling, so
 * changing one later has no effect until the cell is filled again. Icons, masks and marks load in
 * the background, and the nodes made for masks and marks are remembered so that the next wipe can
 * destroy them.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { bind, bindAll, bindOptional, Button, Font, Label, Node, Sprite, type SpriteFrame } from '@game/engine';
import { type CountLook, lookOf, LUCKY_LOOK, RED_PACK_LOOK, wearLook } from './countLooks';
import { answerTap } from './propFrameTaps';
import { PropFrameModes } from './PropFrameModes';

export interface PropExtras {
  /** The picture and the name of an entry that is no prop. */
  img?: string;
  name?: string;
  extInfo?: string;
  expired?: boolean;
}

export const PROP_FRAME = 'fish/common3/propFrame/propFrame';
export const PROP_FRAME_SIDE = 114;

const FOLDER = '/fish/common3/propFrame/';
const PLAIN = 'gray';
const QUALITY_COLOURS = [PLAIN, 'green', 'purple', 'yellow'];
const ACTIVITY_POINTS = -4;
/**
 * An id listed here wins over img and name in the caller's extras, though extInfo and expired are
 * still read from those.
 */
const PSEUDO_PROPS = new Map<number, PropExtras>([
  [ConstantVals.PROPDATA_LUCKYSCORE, { img: '/fish/bag/icon/-1', name: ConstantVals.SCORE_NAME }],
  [ACTIVITY_POINTS, { img: '/fish/bag/icon/-4', name: '活跃度' }],
]);

const shownAmount = (propId: number, count: number) => count * PropmultManager.getPropMultByID(propId);

/** The cell in which every list draws a prop: icon, count, a frame in the colour of its quality, name and marks. */
export class PropFrameScript extends PropFrameModes {
  frameBgSp = bindOptional(Sprite);
  aniNode = bind(Node);
  propSp = bind(Sprite);
  cntLab = bind(Label);
  nameLab = bind(Label);
  flagUseSp = bind(Sprite);
  flagNewSp = bind(Sprite);
  flagTimeSp = bind(Sprite);
  selectSp = bind(Sprite);
  yesNode = bind(Node);
  btnNode = bind(Node);
  luckNode = bindOptional(Node);
  cntFontArr = bindAll(Font);
  p_extLbInfo = bindOptional(Label);

  private count = 0;
  /**
   * Nodes that the current filling created, such as the quality mask and the marks. Whatever adds
   * a node has to record it here, or it stays in the cell for the next prop.
   */
  private addedNodes: Node[] = [];
  /**
   * Set only while the count wears a special look; null means there is nothing to restore.
   */
  private defaultLook: CountLook | null = null;

  /** The modes must be set first. The count is in the server's units. */
  onSetProp(propId: number, count: number, scale = 1, showName = false, extras: PropExtras = {}): void {
    this.wipe();
    this.propID = propId;
    this.count = count;
    // Written before showProp, because showLuck may replace this text with an amount of money.
    this.cntLab.string = count === 0 ? '' : awardCountText(propId, count);
    if (propId > 0) this.showProp(count);
    else this.showPseudoProp(PSEUDO_PROPS.get(propId) ?? extras);

    // Written on each filling, so a reused cell loses the text of its former entry.
    if (this.p_extLbInfo) this.p_extLbInfo.string = extras.extInfo ?? '';
    this.node.scale = scale;
    this.nameLab.node.active = showName;
    this.selectSp.node.active = this.bSelect;
    this.enableTaps();
    if (extras.expired) this.createExpiredFalg();
  }

  /** Writes the count in ten thousands. */
  onSetPropShowW(propId: number, count: number, scale = 1, showName = false): void {
    this.onSetProp(propId, count, scale, showName);
    // Overwrites what the filling wrote, including the blank text of a zero count and the money
    // text of a lucky prop.
    this.cntLab.string = String(MathUtil.getNumToW(shownAmount(propId, count)));
  }

  onClickIcon(): void {
    if (this.propID > 0) answerTap(this, this.count, this.cntLab.string);
  }

  override reuse(): void {
    super.reuse();
    this.node.setPosition(0, 0);
    this.wipe();
  }

  setFrameBgSp(colour: string): void {
    if (this.frameBgSp) void this.loadSpriteFrame(`${FOLDER}icon_animation/${colour}`, this.frameBgSp);
  }

  addUnknownIcon(): void {
    void this.loadSpriteFrame('/fish/bag/icon/Icon_99', this.propSp);
  }

  createExpiredFalg(): void {
    this.addMark('yiguoqi', this.node, PROP_FRAME_SIDE);
  }

  /** Takes away all that the last filling showed. */
  private wipe(): void {
    // splice(0) empties the list as it hands the nodes over, so a second wipe finds nothing left
    // to destroy.
    for (const node of this.addedNodes.splice(0)) node.destroy();
    for (const { node } of [this.flagUseSp, this.flagNewSp, this.flagTimeSp, this.propSp, this.cntLab])
      node.active = false;
    this.node.get('pNode').active = true;
    // The look is put back before the field is cleared, since the next lucky prop saves the
    // label's look at that moment as the default.
    if (this.defaultLook) wearLook(this.cntLab, this.defaultLook);
    this.defaultLook = this.propSp.spriteFrame = null;
  }

  private showProp(count: number): void {
    const { sName, nQuality, nCanuse } = BackpackManager.getItemInfoForID(this.propID);
    this.nameLab.string = sName;
    this.cntLab.node.active = true;
    this.showLuck(count);
    void this.showIcon(BackpackManager.getIconForItemId(this, this.propID));
    // Colour appears only with bComposeSecondaryYes: quality 2 then gives purple. Without the
    // flag, or for a quality outside the table, the frame is gray.
    this.showQuality((this.bComposeSecondaryYes && QUALITY_COLOURS[nQuality]) || PLAIN);
    this.flagUseSp.node.active = this.bGet && nCanuse !== 0;
    if (this.bBag) this.showBagMarks();
  }

  private showPseudoProp({ img, name }: PropExtras): void {
    this.nameLab.string = name ?? '';
    this.showQuality(PLAIN);
    // Lacking either picture or name, the entry keeps its plain frame but shows neither icon nor
    // count.
    if (!img || !name) return;
    this.cntLab.node.active = true;
    void this.showIcon(this.loadSpriteFrame(img));
  }

  private async showIcon(loading: Promise<SpriteFrame | null>): Promise<void> {
    this.propSp.node.active = true;
    // When showWhenLoaded reports no success, the unknown icon takes the picture's place.
    if (!(await this.propSp.showWhenLoaded(loading))) this.addUnknownIcon();
  }

  private showQuality(colour: string): void {
    this.setFrameBgSp(colour);
    if (colour === PLAIN) return;
    const holder = this.aniNode.addChild(new Node('mask'));
    // Recorded before the mask is spawned into it, so that a wipe can destroy the holder even
    // while the spawn is under way.
    this.addedNodes.push(holder);
    void this.spawn(`${FOLDER}icon_mask_${colour}`, { parent: holder });
  }

  /** A lucky prop's count is money, in hundredths. */
  private showLuck(count: number): void {
    const isLucky = GameUtil.getIsLuckProp(this.propID);
    const isRedPack = this.propID === GameUtil.globalDataInfo.luckComponentPropId.redPack;
    // In a layout without luckNode such a prop keeps the ordinary count and look.
    if (!this.luckNode || !(isLucky || isRedPack)) return;
    this.addMark('luck', this.luckNode);
    this.defaultLook = lookOf(this.cntLab);
    // Fields that the special look leaves out keep their default values. If both conditions hold,
    // the lucky look wins.
    wearLook(this.cntLab, {
      ...this.defaultLook,
      ...(isLucky ? { ...LUCKY_LOOK, font: this.cntFontArr[1] } : RED_PACK_LOOK),
    });
    // A count of 1234 reads 12.34y. A red pack that is not lucky keeps the text from onSetProp.
    if (isLucky) this.cntLab.string = `${(count / 100).toFixed(2)}y`;
  }

  private showBagMarks(): void {
    this.flagNewSp.node.active = this.bNew;
    this.flagTimeSp.node.active = this.bTimeLimit;
    this.node.get('pNode').active = this.bBagShowUse;
    if (this.bBagShowUse) Object.assign(this.addMark('ksy', this.node), { anchorX: 0, x: -60, y: 38 });
  }

  /**
   * Returns the mark at once, before its picture has loaded, so the caller can place it. A side
   * fixes its size; without one the size is left alone.
   */
  private addMark(picture: string, parent: Node, side?: number): Node {
    const mark = parent.addChild(new Node(picture));
    if (side) mark.setSize(side, side);
    this.addedNodes.push(mark);
    void this.loadSpriteFrame(`${FOLDER}res/${picture}`, mark.addComponent(Sprite));
    return mark;
  }

  private enableTaps(): void {
    // With bComposeSecondary on and bComposeSecondaryYes off, the icon turns grey, refuses taps
    // and shows no yesNode. With both on, it takes taps even when bClick is off.
    const isOutOfReach = this.bComposeSecondary && !this.bComposeSecondaryYes;
    this.btnNode.component(Button).interactable = this.bClick;
    this.propSp.node.component(Button).interactable = this.bComposeSecondary ? !isOutOfReach : this.bClick;
    this.propSp.grey = isOutOfReach;
    this.yesNode.active = this.bComposeSecondary && !isOutOfReach;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    PropFrameScript: PropFrameScript;
  }
}
