import { PropmultManager } from '@game/client/util/PropmultManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { MatchTeam } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node } from '@game/engine';
import { BoatSeat } from './BoatSeat';

/** One of the three boats, with its seats and its title. */
export class RaceBoat extends Component {
  seats = bindAll(BoatSeat);
  /** The way to cheer for it. */
  anniu = bind(Node);
  cheer = bind(Label);
  prize = bind(Label);

  /** Gives the seats that are taken. */
  show({ members, cheer, prize: beans }: MatchTeam, caption: string, canCheer: boolean): BoatSeat[] {
    this.seats.forEach((seat, index) => seat.show(members[index]));
    this.anniu.active = canCheer;
    this.cheer.string = caption + cheer;
    this.prize.string = GameUtil.formatNumberThousands(PropmultManager.convertNumberByMultRate(beans));
    return this.seats.slice(0, members.length);
  }
}
