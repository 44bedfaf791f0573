import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { type Course, playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import type { Award } from '@game/common/proto';
import { views } from '../views';

/** In the order of the tabs. */
export enum SupplyPage {
  tickets,
  player,
  drill,
  penaltyKick,
  team,
  gift,
}

/** What a page may ask of the layer around it. */
export interface SupplyLayer {
  setToPage(page: SupplyPage): void;
  popTicketsView(): void;
  renewal(page: leagueProto): void;
}

/** A reply brings either awards, or experience with the assistant's factor. */
interface Winnings {
  exp?: readonly Award[];
  addup?: number;
}

const intervalLimit = 0.5;

function showWinnings(awards: readonly Award[], { exp = [], addup }: Winnings, overCallBack: () => void): void {
  if (awards.length > 0) return GameUtil.showAward(awards, false, { overCallBack });
  const rows = exp.map(({ id, count }) => ({ id, cnt: count, extInfo: `助理加成:x${addup}` }));
  GameUtil.onShowAwardLayer(rows, null, false, true, { overCallBack });
  GameUtil.queryUserScore();
}

/** A page of the league's supply. */
export class leagueProto<Data = unknown> extends WebsocketComponent {
  layer?: SupplyLayer;
  protected rule: readonly string[] = [];

  refreshPage(_data: Data): void {}

  onBtnHelp(): void {
    open(views.LeagueRule, this.rule.join('<br/>'));
  }

  /** Plays a turn. The page is renewed once its awards have been seen, or its reply is lost. */
  protected claim<Reply extends object>(request: Request<Reply>, course: Course<NoInfer<Reply>> = {}): void {
    let wasAnswered = false;
    const renew = () => this.isValid && this.renew();
    void playTurn(this, request, {
      ...course,
      present(awards, reply) {
        wasAnswered = true;
        showWinnings(awards, reply, renew);
      },
      refresh: () => wasAnswered || renew(),
    });
  }

  protected renew(): void {
    this.layer?.renewal(this);
  }

  protected unlessLocked(act: () => void): void {
    if (!this.getAutoBanClick({ banClickInterval: intervalLimit })) act();
  }
}
