import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { withoutMarks } from '@game/client/util/PropmultManager';
import type { ActRankItem } from '@game/common/proto';
import { bind, bindAll, bindOptional, Label, Node, Sprite } from '@game/engine';

/** A player of the graded board: in the list, as the first, or in the own row. */
export class GradingRankRow extends ResourceKeepComponent {
  nick = bind(Label);
  score = bind(Label);
  awards = bindAll(Node);
  index = bindOptional(Label);
  /** The second and the third place have a medal in place of a number. */
  medals = bindAll(Node);
  head = bindOptional(Sprite);
  unit = bindOptional(Sprite);
  /** The worship button, with a child for each `RankMBStatus`. */
  state = bindOptional(Node);

  show({ rank, nickname, points, avatar, awards }: ActRankItem, multiplier: number): void {
    this.nick.string = withoutMarks(nickname);
    this.score.string = addComma(points * multiplier);
    GameUtil.setAwardIconComponent(this.awards, awards);
    if (this.head) GameUtil.newLoadHead(this, this.head, avatar);
    this.medals.forEach((medal, index) => (medal.active = rank === index + 2));
    if (this.index) this.index.string = rank > 3 || this.medals.length === 0 ? `${rank}` : '';
  }

  /** Without a status it shows no button. */
  showWorship(status?: number): void {
    if (!this.state) return;
    this.state.active = status !== undefined;
    this.state.children.forEach((face, index) => (face.active = index === status));
  }
}
