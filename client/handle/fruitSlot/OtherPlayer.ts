import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager, withoutMarks } from '@game/client/util/PropmultManager';
import type { GameServerUserInfo } from '@game/common/proto';
import { act, bind, Label, Node, Sprite } from '@game/engine';

const FADE_AWAY = act.sequence(
  act.delay(2),
  act.fadeOut(0.5),
  act.call(panel => (panel.active = false)),
);

/** A place for the head of another player, who tells his name and score when he is touched. */
export class OtherPlayer extends ResourceKeepComponent {
  face = bind(Sprite);
  detailbg = bind(Node);
  nameLab = bind(Label);
  idLab = bind(Label);
  scoreLab = bind(Label);

  user: GameServerUserInfo | null = null;

  seat(user: GameServerUserInfo): void {
    this.user = user;
    this.node.active = true;
    this.nameLab.string = withoutMarks(user.szNickName);
    this.idLab.string = `${user.dwUserID}`;
    this.showScore(user.lScore);
    // Until the new photo is there, the last player's would show.
    this.face.spriteFrame = null;
    void GameUtil.showHead(this, this.face, user.customFaceIcon, user.wFaceID);
  }

  showScore(score: number): void {
    this.scoreLab.string = `${PropmultManager.convertNumberByMultRate(score)}`;
  }

  vacate(): void {
    this.user = null;
    this.node.active = this.detailbg.active = false;
  }

  onClickOtherFace(): void {
    this.detailbg.stopAllActions();
    this.detailbg.opacity = 255;
    this.detailbg.active = !this.detailbg.active;
    this.detailbg.run(FADE_AWAY);
  }
}
