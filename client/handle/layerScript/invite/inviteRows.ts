/*
 * Row components that each write one entry of a server reply into their labels through `show`.
 * They keep no data, and every call sets all labels again, so a row can be reused for another
 * entry. Beans are multiplied by PropmultManager.MultRate to get from the server's units to the
 * shown ones, while points are written as they come.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropmultManager, withoutMarks } from '@game/client/util/PropmultManager';
import { InviteeStatus, Yield } from '@game/common/data/invitations';
import type { AllInviteRankResp, ExchangeRecordResp, TodayInviteInfoResp } from '@game/common/proto';
import { bind, Component, Label, RichText } from '@game/engine';

const STATUS_LOOKS: Partial<Record<number, [text: string, color: string]>> = {
  [InviteeStatus.ONLINE]: ['在线', '#00ff00'],
  [InviteeStatus.OFFLINE]: ['离线', '#8e8e8e'],
  [InviteeStatus.LEFT]: ['已脱离', '#ffff00'],
};

/**
 * `isCapped` is the result of a bit mask, so any number but 0 adds the note. A total of 60 reads
 * "60" when it is 0, and is followed by "(已达上限)" otherwise.
 */
const totalText = (total: number, isCapped: number) => `${total} <color=#ffff00>${isCapped ? ' (已达上限)' : ''}</c>`;

/** What an invited player has brought today. */
export class InviteDetailItemScript extends Component {
  rankLab = bind(Label);
  nameLab = bind(Label);
  scoreLab = bind(Label);

  show({ rank, nickname, score }: TodayInviteInfoResp['rankList'][number], isBeans: boolean): void {
    this.rankLab.string = `${rank}`;
    this.nameLab.string = withoutMarks(nickname);
    this.scoreLab.string = isBeans ? `${score * PropmultManager.MultRate} ` : `${score}`;
  }
}

/** What an invited player has brought in all. */
export class InviteDetailGXItemScript extends Component {
  nameLab = bind(Label);
  gxScoreLab = bind(RichText);
  gxLuckBeanLab = bind(RichText);
  statusLab = bind(Label);

  show({ nickname, totalPoints, totalScore, scoreLimit, status }: AllInviteRankResp['rankItemList'][number]): void {
    this.nameLab.string = withoutMarks(nickname);
    // `scoreLimit` is a set of bits, so points and beans can reach their limits independently of
    // each other.
    this.gxScoreLab.string = totalText(totalPoints, scoreLimit & Yield.POINTS);
    this.gxLuckBeanLab.string = totalText(totalScore * PropmultManager.MultRate, scoreLimit & Yield.BEANS);
    // A status without an entry in the table gets an empty text in white, which also clears what a
    // reused row showed before.
    [this.statusLab.string, this.statusLab.node.color] = STATUS_LOOKS[status] ?? ['', '#ffffff'];
  }
}

/** A gift that was bought with points. */
export class InviteDetailRecordItemScript extends Component {
  giftLab = bind(Label);
  scoreLab = bind(Label);
  timeLab = bind(Label);

  show({ itemId, points, exchangeTime }: ExchangeRecordResp['exchangeList'][number]): void {
    this.giftLab.string = BackpackManager.getItemInfoForID(itemId).sName;
    this.scoreLab.string = `${points}`;
    this.timeLab.string = exchangeTime;
  }
}
