import { Mesh, MeshGeometry, NineSliceSprite, Sprite as PlainSprite, Texture } from 'pixi.js';
import { type Insets, SpriteFrame } from '../assets/SpriteFrame';
import { Drawable } from '../core/Drawable';
import { DESIGN, type Size } from '../core/geometry';
import type { BoundAccessors } from '../prefab/bind';
import { addLight } from './addLight';
import { covers, growthOf } from './backdrops';
import { FILL_POINTS, fillOutline, type FillType } from './fillShape';
import { greyTexture } from './grey';
import { watch } from './watch';

/** A picture this small both ways that covers the stage is a sheet of one colour. */
const PLAIN_SHEET_SIDE = 16;

type Picture = PlainSprite | NineSliceSprite | Mesh;

/** "picture": the node takes the picture's size. "custom": the picture fills the node. "contain": it fits inside. */
export type SizeMode = 'picture' | 'custom' | 'contain';

/** Shows a picture. One with insets keeps its borders when it is stretched. */
export class Sprite extends Drawable<Picture> {
  static readonly boundAccessors: BoundAccessors = { spriteFrame: SpriteFrame };

  /** Becomes "custom" when the node is given a size. */
  declare sizeMode: SizeMode;
  declare grey: boolean;
  declare blend: 'normal' | 'add';
  /** Shows only a part: from `fillStart`, `fillRange` far. A radial fill counts turns, counter-clockwise from the right. */
  declare fillType: FillType | null;
  declare fillStart: number;
  declare fillRange: number;

  /** The size that the last picture gave the node. */
  private natural: Size = { width: 0, height: 0 };
  private frame: SpriteFrame | null = null;
  private awaited?: Promise<SpriteFrame | null>;

  static {
    watch(this, { sizeMode: 'picture', grey: false, blend: 'normal', fillType: null }, sprite => sprite.redraw());
    watch(this, { fillStart: 0, fillRange: 1 }, sprite => sprite.refit());
  }

  get spriteFrame(): SpriteFrame | null {
    return this.frame;
  }

  set spriteFrame(frame: SpriteFrame | null) {
    this.awaited = undefined;
    if (frame === this.frame) return;
    this.frame = frame;
    this.redraw();
  }

  /**
   * Shows what a load brings, unless the sprite is given another picture, or another load to wait for, meanwhile. Gives
   * false when the sprite still waits for a picture, since the load has failed.
   */
  async showWhenLoaded(loading: Promise<SpriteFrame | null>): Promise<boolean> {
    this.awaited = loading;
    const frame = await loading;
    if (this.awaited !== loading || !this.isValid) return true;
    if (frame) this.spriteFrame = frame;
    return frame !== null;
  }

  override onAttach(): void {
    super.onAttach();
    this.node.on('sizeChanged', this.noticeOwnSize, this);
    this.noticeOwnSize();
    this.whenDestroyed(() => covers.delete(this));
  }

  protected fit(picture: Picture): void {
    const { node, spriteFrame } = this;
    if (!spriteFrame) return;
    let { width, height } = this.drawnSize(spriteFrame);
    const isCover = spriteFrame.isBackdrop || Math.max(spriteFrame.width, spriteFrame.height) <= PLAIN_SHEET_SIDE;
    const isWhole = this.blend === 'normal' && !this.fillType;
    if (isCover && isWhole && width >= DESIGN.width && height >= DESIGN.height) covers.add(this);
    else covers.delete(this);
    if (spriteFrame.isBackdrop && covers.has(this)) {
      const growth = growthOf({ width, height });
      width *= growth;
      height *= growth;
    }
    if (picture instanceof Mesh) return this.fitFill(picture, width, height);
    // A picture that is smaller or larger than its box lies in the middle of it.
    const anchor = (own: number, box: number, drawn: number) => (drawn ? 0.5 + ((own - 0.5) * box) / drawn : own);
    picture.anchor.set(anchor(node.anchorX, node.width, width), 1 - anchor(node.anchorY, node.height, height));
    if (picture instanceof PlainSprite)
      node.stretchPicture(width / picture.texture.width, height / picture.texture.height);
    else if (spriteFrame.insets) this.fitSlices(picture, spriteFrame.insets);
  }

  private noticeOwnSize(): void {
    const { width, height } = this.node;
    const { natural } = this;
    if (this.sizeMode === 'picture' && (width !== natural.width || height !== natural.height)) this.sizeMode = 'custom';
  }

  private redraw(): void {
    const frame = this.spriteFrame;
    if (this.$life.marked) return;
    if (!frame) {
      covers.delete(this);
      return this.showPicture(null);
    }
    this.natural = frame;
    if (this.sizeMode === 'picture') this.node.setSize(frame.width, frame.height);
    const picture = this.pictureFor(frame);
    picture.texture = this.grey ? this.greyOf(frame.texture) : frame.texture;
    addLight(picture, this.blend === 'add');
    if (picture === this.picture) this.refit();
    else this.showPicture(picture);
  }

  /** The texture itself for the moment that its grey copy takes. */
  private greyOf(texture: Texture): Texture {
    const grey = greyTexture(texture);
    if (grey instanceof Texture) return grey;
    void grey.then(made => made && this.redraw());
    return texture;
  }

  private pictureFor({ insets }: SpriteFrame): Picture {
    const { picture } = this;
    if (this.fillType) return picture instanceof Mesh ? picture : fanMesh();
    if (insets && this.sizeMode === 'custom')
      return picture instanceof NineSliceSprite ? picture : new NineSliceSprite(Texture.EMPTY);
    return picture instanceof PlainSprite ? picture : new PlainSprite();
  }

  private drawnSize(frame: Size): Size {
    const { node } = this;
    if (this.sizeMode !== 'contain') return node;
    const scale = Math.min(node.width / frame.width, node.height / frame.height);
    return { width: frame.width * scale, height: frame.height * scale };
  }

  /** A node that is smaller than the borders squeezes them, so a bar that is almost empty keeps its round ends. */
  private fitSlices(picture: NineSliceSprite, { left, top, right, bottom }: Insets): void {
    const { node } = this;
    const width = Math.max(node.width, left + right, 1);
    const height = Math.max(node.height, top + bottom, 1);
    const aside = growthOver(width - left - right, this.natural.width - left - right);
    const above = growthOver(height - top - bottom, this.natural.height - top - bottom);
    picture.leftWidth = left + aside;
    picture.rightWidth = right + aside;
    picture.topHeight = top + above;
    picture.bottomHeight = bottom + above;
    picture.setSize(width, height);
    node.stretchPicture(node.width / width, node.height / height);
  }

  private fitFill({ geometry }: Mesh, width: number, height: number): void {
    const box = this.node.localBox;
    const left = box.x + (box.width - width) / 2;
    const bottom = box.y + (box.height - height) / 2;
    const outline = fillOutline(this.fillType ?? 'horizontal', this.fillStart, this.fillRange);
    geometry.positions = new Float32Array(outline.flatMap(([x, y]) => [left + x * width, -bottom - y * height]));
    geometry.uvs = new Float32Array(outline.flatMap(([x, y]) => [x, 1 - y]));
  }
}

/** How far each border grows over a middle that is squeezed to a few lines, which would be drawn from a blurred copy. */
const growthOver = (middle: number, natural: number): number => (natural > 2 * middle ? middle / 2 : 0);

function fanMesh(): Mesh {
  const indices = Array.from({ length: FILL_POINTS - 2 }, (_, i) => [0, i + 1, i + 2]).flat();
  const geometry = new MeshGeometry({
    positions: new Float32Array(FILL_POINTS * 2),
    indices: new Uint32Array(indices),
  });
  return new Mesh({ geometry, texture: Texture.EMPTY }).once('destroyed', () => geometry.destroy(true));
}
