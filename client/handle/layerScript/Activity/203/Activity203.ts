import { ConstantVals } from '@game/client/util/ConstantVals';
import { parseJson } from '@game/common/parseJson';
import { bind, Label } from '@game/engine';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import { couponText } from '../centre/topUps';

interface Offer {
  /** Amounts joined by "d". */
  money?: string;
  /** Stands in place of the amounts. */
  stage?: string;
}

/** The packs that come with a gift, as its row in the list names them. */
export class Activity203 extends DatedPage {
  scoreLab = bind(Label);
  fangzhengLab = bind(Label);

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    const offers = this.listed.map(({ extroinfo }) => parseJson<Offer>(extroinfo));
    const { money, stage } = offers.find(offer => typeof offer?.money === 'string') ?? {};
    const amounts = money ? money.split('d').map(piece => parseInt(piece, 10)) : [];
    this.scoreLab.string = amounts.map(each => `${couponText(each) ?? each + ConstantVals.MONEY_NAME}、`).join('');
    this.scoreLab.node.active = !stage;
    this.fangzhengLab.node.active = Boolean(stage);
    this.fangzhengLab.string = `${stage ?? ''}`;
  }
}
