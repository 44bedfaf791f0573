/*
 * Fills one row of a rank list and picks its background by its place in the list.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { DOVARankItem } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';

export class Activity106RankItem extends ResourceKeepComponent {
  bgSp1 = bind(Node);
  bgSp2 = bind(Node);
  rankLab = bind(Label);
  nameLab = bind(Label);
  scoreLab = bind(Label);

  show({ rank, name, score }: DOVARankItem, position: number): void {
    // Goes by position, not rank, so equal ranks still alternate: position 0 shows bgSp1, position
    // 1 shows bgSp2.
    this.bgSp1.active = position % 2 === 0;
    this.bgSp2.active = !this.bgSp1.active;
    this.rankLab.string = `${rank}`;
    this.nameLab.string = name;
    this.scoreLab.string = `${score}`;
  }
}
