/*
 * Fills the team's places from the page and leads from each to the view that changes its card.
 * Places are matched to positions by their order among the children, not by name. Both ways into
 * the change view pass `lastPosition`, which a click on a place sets first.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { WorldCup22MyTeamPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { FootBallErTypeEnum, WorldCupSubContentIndex, WorldCupSubMsgMap } from './Activity410data';
import { showSmallCard } from './cards';

/** The eleven positions with the cards that are set on them. */
export class Activity410BuildTeam extends EventPage<WorldCup22MyTeamPage> {
  /** A place for each position, in their order. */
  team = bind(Node);
  score = bind(Label);

  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.TEAM];

  /**
   * Used until a place has been clicked, so the change view can be opened without one.
   */
  private lastPosition: number = FootBallErTypeEnum.MENJIANG;

  clickPlayerIconCb(_event: ClickEvent, position: string): void {
    this.lastPosition = Number(position);
    this.clickChangeCb();
  }

  clickChangeCb(): void {
    open(ViewConstantVals.ACTIVITY_410_CHANGE, this.lastPosition);
  }

  protected initView(page: WorldCup22MyTeamPage): void {
    this.initTeamView(page);
  }

  private initTeamView({ myScore, itemList, rp }: WorldCup22MyTeamPage): void {
    this.score.string = String(myScore);
    this.team.children.forEach((place, index) => {
      // Positions count from 1 and children from 0: the third child is position 3 and shows the
      // card with that number, or null.
      const position = index + 1;
      place.get('rp').active = rp.includes(position);
      showSmallCard(this, place, itemList.find(card => card.position === position) ?? null);
      GameUtil.setButtonClickEvent<Activity410BuildTeam>(
        place.get('btn', Button),
        this,
        'clickPlayerIconCb',
        String(position),
      );
    });
  }
}
