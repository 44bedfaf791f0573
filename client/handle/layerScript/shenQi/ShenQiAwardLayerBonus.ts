import { amountText, awardCountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { TicketMallExchangeResp } from '@game/common/proto';
import { act, bind, Component, Label, Node, type Point } from '@game/engine';
import type { Gain } from '../award/awardLists';

export type ArtifactBonus = Pick<
  TicketMallExchangeResp,
  'cid' | 'originAwards' | 'sqGainAwards' | 'pvGainiAwards' | 'sqMulScore'
>;

const ORIGIN = { x: 0, y: 0 };

/** What an opener of the award pop-up has handed over, if it is a purchase that artifacts have added to. */
export function bonusIn(record: unknown): ArtifactBonus | null {
  const bonus = record as Partial<ArtifactBonus> | undefined;
  return bonus?.cid && (bonus.sqGainAwards?.length || bonus.pvGainiAwards?.length) ? (bonus as ArtifactBonus) : null;
}

const getAnimPos = ({ x, y }: Node, dx: number, dy: number, end: Point) =>
  [{ x, y }, { x: x + dx, y: y + dy }, end] as const;

const flyIn = (line: Node, way = act.moveTo(1, ORIGIN)) =>
  line.perform(act.sequence(act.delay(1), act.parallel(way, act.scaleTo(1, 0))));

/** In the award pop-up: the lines of the artifacts' bonus, which fly into the list. */
export class ShenQiAwardLayerBonus extends Component {
  p_sqNode = bind(Node);
  p_sqLb = bind(Label);
  p_nlNode = bind(Node);
  p_nlLb = bind(Label);
  sqMultNode = bind(Node);
  sqMultLab = bind(Label);
  sqMultScore = bind(Label);

  /** Calls back with each list that is to be shown, the final one last, and whether there is more to come. */
  async setView(
    bonus: ArtifactBonus,
    show: (gains: Gain[], isPlaying?: boolean) => void,
    final: Gain[],
  ): Promise<void> {
    const { originAwards, sqGainAwards, pvGainiAwards, sqMulScore } = bonus;
    this.p_sqLb.string = `+${amountText(sqGainAwards.at(0)?.count ?? 0)}`;
    const [moons = { id: 0, count: 0 }] = pvGainiAwards;
    this.p_nlLb.string = `+${awardCountText(moons.id, moons.count)}`;
    await Promise.all([
      flyIn(this.p_sqNode, act.bezierTo(1, getAnimPos(this.p_sqNode, -200, 100, ORIGIN))),
      flyIn(this.p_nlNode, act.bezierTo(1, getAnimPos(this.p_nlNode, 200, 100, ORIGIN))),
    ]);
    if (sqMulScore) {
      const cnt = GameUtil.getAwardAllScore([...originAwards, ...sqGainAwards]);
      this.sqMultLab.string = `${sqMulScore.id}`;
      this.sqMultScore.string = `+${amountText(sqMulScore.count)}`;
      this.sqMultNode.active = true;
      show(
        final.map(gain => (gain.id === ConstantVals.PROPDATA_LUCKYSCORE ? { ...gain, cnt } : gain)),
        true,
      );
      await flyIn(this.sqMultNode);
    }
    show(final);
    this.node.active = false;
  }
}
