/*
 * Deals the drawn heroes as cards: the popup's cards go to the inherited initView, and the
 * overrides here load a card's pictures and animate its appearance.
 */
import { CardDeal } from '@game/client/util/Components/awards/CardDeal';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, ease, type Node } from '@game/engine';
import { Season4Utils } from './Season4Data';

interface Card {
  id: number;
}

/** The heroes that were drawn. */
export class Season4HeroCardView extends CardDeal<Card> {
  override start(): void {
    void this.initView(PopDataLayer.of(this, ViewConstantVals.SEASON_4_HEROCARD_VIEW).data.cards);
  }

  protected override initPlayerCardItem(slot: Node, { id }: Card): Promise<unknown> {
    // Here name is a picture's path, not text. The keys of pictures are node paths within the
    // slot, so they must match the card's node tree.
    const { name, type, maxIcon } = Season4Utils.getSelectHeroInfoByID(id);
    const pictures = { name, type: Season4Utils.getHeroTypePathByType(type), 'mask/icon': maxIcon };
    const loads = Object.entries(pictures).map(([path, url]) =>
      Season4Utils.setTargetByUrl({ component: this, url, target: slot.get(path) }),
    );
    return Promise.all(loads);
  }

  protected override showCard(slot: Node): void {
    super.showCard(slot);
    // Read before the enlargement, so that the card returns to its own size: a scale of 1 jumps to
    // 1.3 and shrinks back to 1 in 0.16 seconds.
    const { scale } = slot;
    slot.scale = 1.3 * scale;
    slot.run(act.scaleTo(0.16, scale, ease.quadIn));
    MusicManger.playEffectAt('fish/Season/season_4/wzzl/card');
  }
}
