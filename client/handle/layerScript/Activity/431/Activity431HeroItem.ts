import { CRICKETS } from '@game/common/data/crickets';
import { bind, bindAll, bindOptional, Component, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { CricketFigure } from './CricketFigure';

/** A cricket with its level, and its name on a plate that tells its quality. */
export class Activity431HeroItem extends Component {
  /** By quality, the best first. */
  p_itemBgSpf = bindAll(SpriteFrame);
  p_sk = bind(CricketFigure);
  p_lv = bind(Label);
  p_name = bind(Label);
  namebg = bind(Sprite);
  /** The sign of an empty place. */
  jia = bindOptional(Node);

  /** Without a kind, the place is empty. */
  init(cid?: number, level?: number, maxLevel?: number): void {
    const grade = cid ? CRICKETS[cid] : undefined;
    this.p_sk.setSkin(cid);
    this.p_lv.string = grade ? `Lv${level}${maxLevel ? `/${maxLevel}` : ''}` : '';
    this.p_name.string = grade?.name ?? '';
    this.namebg.spriteFrame = grade ? this.p_itemBgSpf[grade.quality - 1] : null;
    if (this.jia) this.jia.active = !grade;
  }
}
