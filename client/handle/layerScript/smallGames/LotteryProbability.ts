import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import { bind, Component, Label, log, Node, Prefab, RichText } from '@game/engine';

const CELLS_IN_ROW = 3;

interface Templates {
  /** A section, with the label "title" and the layout "contentLay". */
  lotteryPre: Prefab;
  /** A row, with the rich texts "content1" to "content3". */
  contentPre: Prefab;
}

/** Builds the sections of a draw's probability description, whose fields are "title1", "content1_1" and so on. */
export function listProbabilities(description: string, list: Node, { lotteryPre, contentPre }: Templates): void {
  const fields = parseJson<Record<string, string>>(description);
  if (!fields) return log.warn('The probability description is not JSON');
  for (let number = 1; fields[`title${number}`]; number++) {
    const section = list.addChild(lotteryPre.instantiate());
    section.get('title', Label).string = fields[`title${number}`];
    const rows = section.get('contentLay');
    for (let cell = 0; fields[`content${number}_${cell + 1}`]; cell++) {
      if (cell % CELLS_IN_ROW === 0) rows.addChild(contentPre.instantiate());
      const row = rows.children[rows.children.length - 1];
      row.get(`content${(cell % CELLS_IN_ROW) + 1}`, RichText).string = fields[`content${number}_${cell + 1}`];
    }
  }
}

/** The probabilities of a draw, as a view of their own. */
export class LotteryProbability extends Component {
  layNode = bind(Node);
  lotteryPre = bind(Prefab);
  contentPre = bind(Prefab);

  override start(): void {
    listProbabilities(PopDataLayer.of(this, ViewConstantVals.LOTTERYPROBABILITY).data, this.layNode, this);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
