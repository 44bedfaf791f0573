import { CardDeal } from '@game/client/util/Components/awards/CardDeal';
import { PureUtils } from '@game/client/util/PureUtils';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, ease, type Node } from '@game/engine';
import { Season4Utils } from './Season4Data';

interface Card {
  id: number;
}

const MOST_CARDS = 10;
const MOST_IN_ONE_ROW = 5;
const BETWEEN_SECONDS = 0.5;

/** The heroes that were drawn. */
export class Season4HeroCardView extends CardDeal {
  private _awardSize = -1;

  override start(): void {
    this.initView(PopDataLayer.of(this, ViewConstantVals.SEASON_4_HEROCARD_VIEW).data);
  }

  initView(drawn: { cards: readonly Card[] }): void {
    const cards = PureUtils.shuffle([...drawn.cards]);
    const hasMany = cards.length > MOST_IN_ONE_ROW;
    this.tenView.active = hasMany;
    this.oneCard.active = !hasMany;
    this._awardSize = Math.min(MOST_CARDS, cards.length);
    const { children } = hasMany ? this.tenView : this.oneCard;
    // A row that isn't full stands in the middle.
    if (!hasMany && cards.length > 0) this.oneCard.x = -(children[0].x + children[cards.length - 1].x) / 2;
    children.forEach((node, position) => {
      node.active = position < this._awardSize;
      if (node.active) void this.initPlayerCardItem(node, cards[position], position);
    });
    if (cards.length > 0) void this.initPlayerCardItem(this.temp, cards[0], 0, false);
  }

  async initPlayerCardItem(node: Node, { id }: Card, position: number, fadesIn = true): Promise<void> {
    const { name, type, maxIcon } = Season4Utils.getSelectHeroInfoByID(id);
    const show = (url: string, target: string) =>
      Season4Utils.setTargetByUrl({ component: this, url, target: node.get(target) });
    void show(name, 'name');
    void show(Season4Utils.getHeroTypePathByType(type), 'type');
    node.active = false;
    node.opacity = 255;
    await show(maxIcon, 'mask/icon');
    if (!fadesIn || !this.isValid) return;
    await this.wait(BETWEEN_SECONDS * position);
    if (this.isLeaving) return;
    const { scale } = node;
    Object.assign(node, { active: true, opacity: 0, scale: 1.3 * scale });
    node.run(act.parallel(act.fadeIn(0.4), act.scaleTo(0.16, scale, ease.quadIn)));
    MusicManger.playEffectAt('fish/Season/season_4/wzzl/card');
    if (position + 1 === this._awardSize) this.tips.active = true;
  }

  protected override showRest(): void {
    const { children } = this.tenView.active ? this.tenView : this.oneCard;
    for (const card of children.slice(0, this._awardSize)) card.active = true;
  }
}
