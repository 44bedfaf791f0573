import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { InviteTable } from './InviteTable';

const Capped = { POINTS: 1, BEANS: 2 };
const STATUS_TEXTS = ['', '<color=#00ff00>在线</c>', '<color=#8e8e8e>离线</c>', '<color=#ffff00>已脱离</c>'];

const totalText = (total: number, isCapped: number) => `${total} <color=#ffff00>${isCapped ? ' (已达上限)' : ''}</c>`;

/** What each invited player has brought in all. */
export class InviteDetailGXScript extends InviteTable {
  tipLab = bind(Label);

  override async start(): Promise<void> {
    const { tips, rankItemList } = await this.fetchLoginData(CmdCode.PROMOTION_CONT_RANK, buildProto.AllInviteRankResp);
    this.tipLab.string = tips;
    this.showRows(
      rankItemList.map(({ nickname, totalPoints, totalScore, scoreLimit, status }) => [
        this.nameOf(nickname),
        totalText(totalPoints, scoreLimit & Capped.POINTS),
        totalText(totalScore * PropmultManager.MultRate, scoreLimit & Capped.BEANS),
        STATUS_TEXTS[status] ?? '',
      ]),
    );
  }
}
