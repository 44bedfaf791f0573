/*
 * Shows the announcement of a fish kind and removes it when its animation ends. The base class
 * fixes the course: the view fills itself from its kind, plays the animation once, destroys its
 * node and tells its owner through the callback. The subclasses differ in what they fill in, and
 * some start with nothing of their own. The kind and multiple are read while loading, so they must
 * be set before that.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIES } from '@game/common/fish/species';
import { Animation, bind, bindAll, Label, Node, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { showFishCopy } from '../fishCopy';
import { _bigTipsFish, WARNING_TITLES } from './tipKinds';

const { ALLSCREENBOMFISH, BONUS, LANDGOD, PIRATES, GOLDFROG } = FISHNAMETYPE;
const SECRET_MULTIPLES = new Set<number>([ALLSCREENBOMFISH, BONUS, LANDGOD]);
const WITHOUT_TIPS_LINE = new Set<number>([PIRATES, GOLDFROG]);
const BONUS_ART = '/fish/game/bonusFishTips/';

/** Announces a kind for as long as its animation plays. */
export class TipView extends ResourceKeepComponent {
  fishType = 0;
  multiple = 0;
  /** Called when it has gone, however that came. */
  callBack: (() => void) | null = null;

  /**
   * The animation is looked for on the first child, not on the view's own node, so a prefab must
   * keep its animated node in first place.
   */
  protected get animation(): Animation {
    return this.node.children[0].component(Animation);
  }

  /**
   * Filling is not awaited: pictures and fish copies load while the animation is already running,
   * and a slow one does not lengthen the show.
   */
  override async onLoad(): Promise<void> {
    this.fill();
    await this.animation.perform();
    this.node.destroy();
  }

  /**
   * Calling back from here rather than after the animation covers a view that is removed early, so
   * an owner waiting for the end is not left hanging.
   */
  override onDestroy(): void {
    this.callBack?.();
  }

  protected fill(): void {}
}

export class FishTipsSeason extends TipView {}

export class FishTipsGodWar extends TipView {}

export class BossWarningView extends TipView {
  /** Named "fish" and a kind; the first serves every other kind. */
  p_fishNodeAry = bindAll(Node);
  p_multipeLb = bind(Label);
  p_fishNameLb = bind(Label);

  protected override fill(): void {
    const kind = this.fishType;
    // A title beats the species name, and a kind with neither shows an empty name. Kind 112, for
    // example, reads 爱神降临 whatever its species is called.
    this.p_fishNameLb.string = WARNING_TITLES[kind] ?? SPECIES.get(kind)?.name ?? '';
    this.p_multipeLb.string = SECRET_MULTIPLES.has(kind) ? '???' : String(this.multiple);
    void showFishCopy(
      this,
      kind,
      this.p_fishNodeAry.find(({ name }) => name === `fish${kind}`) ?? this.p_fishNodeAry[0],
    );
  }
}

export class BonusFishTipsView extends TipView {
  /** Its children are named "fish" and a kind. */
  p_fishNode = bind(Node);
  p_name = bind(Sprite);
  p_nameLight = bind(Sprite);
  p_tips = bind(Sprite);
  p_ly = bind(Node);

  protected override fill(): void {
    const kind = this.fishType;
    const line = `${BONUS_ART}tips_fishType_${kind}`;
    for (const name of [this.p_name, this.p_nameLight])
      void this.loadSpriteFrame(`${BONUS_ART}name_fishType_${kind}`, name);
    // Not every kind need have a picture for this line, so its existence is checked first; without
    // one the sprite keeps what it has.
    if (GameUtil.getResourFileIsExist(line)) void this.loadSpriteFrame(line, this.p_tips);
    this.p_ly.setPosition(-33, WITHOUT_TIPS_LINE.has(kind) ? -5 : 6);
    void showFishCopy(this, kind, this.p_fishNode.get(`fish${kind}`));
  }
}

export class FishTipsBigView extends TipView {
  p_fishNode = bind(Node);
  p_fishNameSp = bind(Sprite);
  /** In the order of `_bigTipsFish`. */
  p_fishNameSpfAry = bindAll(SpriteFrame);

  protected override fill(): void {
    // The set keeps its insertion order, so kind 114 gives index 1 and the second picture. A kind
    // outside the set gives -1 and no picture, and the view goes at once, which still runs the
    // callback.
    const name = this.p_fishNameSpfAry[[..._bigTipsFish].indexOf(this.fishType)];
    if (!name) return this.node.destroy();
    this.p_fishNameSp.spriteFrame = name;
    void showFishCopy(this, this.fishType, this.p_fishNode);
  }
}

export class FishEnterRoomTips extends TipView {
  fishIcon = bind(Node);
  fishName = bind(Sprite);
  fishNameLight = bind(Sprite);

  async init(kind: number): Promise<void> {
    const name = `fish/fishTips/newSimplyTips/fishNames/name_${kind}`;
    for (const sprite of [this.fishName, this.fishNameLight]) void this.loadSpriteFrame(name, sprite);
    // The copy may be missing or have no skeleton, and a skeleton may lack the run animation; each
    // case leaves the icon as it is. For kind 78 the looped animation is "fish78run1".
    const skeleton = (await showFishCopy(this, kind, this.fishIcon))?.getComponent(Skeleton);
    if (skeleton?.hasAnimation(`fish${kind}run1`)) skeleton.setAnimation(0, `fish${kind}run1`, true);
  }
}
