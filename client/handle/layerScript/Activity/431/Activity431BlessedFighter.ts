/*
 * Writes one fighter's name, power, blessings, odds and team into a panel.
 */
import type { JqczBlessedFighter } from '@game/common/proto';
import { bind, bindAll, Component, Label } from '@game/engine';
import { Activity431HeroItem } from './Activity431HeroItem';

/** One of the two fighters whom blessings are staked on. */
export class Activity431BlessedFighter extends Component {
  nick = bind(Label);
  power = bind(Label);
  blessing = bind(Label);
  myBlessing = bind(Label);
  odds = bind(Label);
  team = bindAll(Activity431HeroItem);

  show(fighter: JqczBlessedFighter | undefined, rate: number): void {
    // Without a fighter the panel keeps what it showed before.
    if (!fighter) return;
    this.nick.string = fighter.nick;
    this.power.string = String(fighter.power);
    this.blessing.string = String(fighter.totalBless);
    this.myBlessing.string = String(fighter.myBless);
    // A rate of 3 reads as 1:3.
    this.odds.string = `1:${rate}`;
    this.team.forEach((cell, index) => {
      const hero = fighter.myTeam.at(index);
      // A team with fewer heroes than cells leaves the remaining cells untouched.
      if (hero) cell.init(hero.cid, hero.curLevel);
    });
  }
}
