/*
 * Draws one place of a formation, taken or empty, with its hero's picture, level and health.
 * initInfo must come first: it stores the record, whose hp the Hp setter later takes as the full
 * value and whose id and place a click passes on to the hero selection.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { KingRoadHero } from '@game/common/proto';
import { bind, Label, Node, ProgressBar, Skeleton, Sprite } from '@game/engine';
import { Season4SelectPosEnum, Season4Utils } from './Season4Data';

/** A hero in a formation, or an empty place of it. */
export class Season4HeroItem extends ResourceKeepComponent {
  /** Shown for a place that is taken. */
  hero = bind(Node);
  icon = bind(Node);
  heroName = bind(Label);
  lv = bind(Label);
  /** Invites a hero to an empty place. */
  add = bind(Node);
  hpPro = bind(ProgressBar);
  hpNode = bind(Node);
  hpValue = bind(Label);
  death = bind(Node);

  private _data: KingRoadHero | null = null;
  private _btnState = false;
  private _pos: number = Season4SelectPosEnum.NULL;

  set HpValueState(isShown: boolean) {
    this.hpValue.node.active = isShown;
  }

  set HpActive(isShown: boolean) {
    this.hpNode.active = isShown;
  }

  set Hp(left: number) {
    const full = this._data?.hp ?? 0;
    // A full value of 0 gives a progress of 0 instead of dividing by zero. With 50 left of 200 the
    // bar stands at 0.25 and the text reads "50/200".
    this.hpPro.progress = full && left / full;
    this.hpValue.string = `${left}/${full}`;
    this.death.active = this.icon.component(Sprite).grey = left <= 0;
  }

  /** While its likeness strikes. */
  hideViewShowHp(): void {
    this.node.get('view').opacity = 0;
    this.node.get('hp').opacity = 255;
    this.node.get('view/eff', Skeleton).setAnimation(0, 'animation1', false);
  }

  showViewAnHp(): void {
    this.node.get('view').opacity = 255;
    this.node.get('hp').opacity = 255;
  }

  /**
   * An id and level of -1 mark an empty place. A level of 0 still shows the hero, but without a
   * level text.
   */
  initInfo(record: KingRoadHero, showHp = true, isClickable = false, isBig = false): void {
    const { id, lv, hp, pos } = record;
    this._data = record;
    this._pos = pos;
    this._btnState = isClickable;
    this.hero.active = lv !== -1;
    this.lv.string = lv > 0 ? `LV ${lv}` : '';
    this.add.active = id === -1;
    this.HpActive = showHp;
    // Needs _data from above. The record's own hp is both what is left and the full value here, so
    // the bar starts full for any hp above 0.
    if (showHp) this.Hp = hp;
    if (id > 0) this.showHero(id, isBig);
    else this.heroName.string = '';
  }

  clickIconCb(): void {
    // An empty place opens the selection too, with the id -1 and its own place.
    if (this._btnState && this._data) open(ViewConstantVals.SEASON_4_SELECTHERO, { id: this._data.id, pos: this._pos });
  }

  private showHero(id: number, isBig: boolean): void {
    const { name, icon } = Season4Utils.getHeroInfoByID(id);
    // The big picture exists just for the ids in Season4SelectHeroEnum. For others the url is
    // empty, and setTargetByUrl leaves the icon as it was.
    const url = isBig ? Season4Utils.getSelectHeroInfoByID(id).maxIcon : icon;
    this.heroName.string = name;
    void Season4Utils.setTargetByUrl({ component: this, url, target: this.icon });
  }
}
