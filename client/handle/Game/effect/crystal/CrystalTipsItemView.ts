/*
 * Fills the panel from a server tip and shows one of two buttons, depending on whether the mall
 * can be opened yet.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CmdCode, type MallOpenTipResp } from '@game/common/proto';
import { bind, Button, RichText } from '@game/engine';

const cream = (text: string) => `<size=22 color=#FFEFC8>${text}</c>`;
const yellow = (text: string | number) => `<color=#ffff00>${text}</c>`;

/** The panel that tells how many crystal vouchers are still missing for the gift mall, or offers to open it. */
export class CrystalTipsItemView extends WebsocketComponent {
  p_title = bind(RichText);
  p_content = bind(RichText);
  p_okBtn = bind(Button);
  p_nowOpenBtn = bind(Button);

  setData({ currentNum, remainNum, isOpen }: MallOpenTipResp): void {
    this.node.active = true;
    this.p_nowOpenBtn.node.active = isOpen;
    this.p_okBtn.node.active = !isOpen;
    this.p_content.string = cream('可永久开启《礼品商城》');
    // With 3 dropped and 7 remaining, the closed mall's title names both numbers; once it can
    // open, only the 3 appears.
    this.p_title.string = cream(
      isOpen
        ? `恭喜您!您已累积掉落${yellow(currentNum)}个水晶礼券`
        : `您累计掉落${yellow(currentNum)}个水晶礼券 再获得${yellow(`${remainNum}个,`)}`,
    );
  }

  closeClick(): void {
    this.node.active = false;
  }

  openClick(): void {
    // This only asks the server. CrystalTipsView listens for the answer and goes on to the mall.
    this.sendGameMsg(CmdCode.MALL_OPEN);
    this.closeClick();
  }
}
