import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode, type HouYiFightingJadeEmperorWordsResp as Words } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { WanPaoViewConstantVals } from '../../roomPlay/wanpao/WanPaoData';

/** What both Jade Emperors do: they speak the server's lines, and hold the bow play's count-down while they are here. */
export class EmperorsVoice extends WebsocketComponent {
  talkNode = bind(Node);
  p_talkLb = bind(Label);

  override onLoad(): void {
    this.talkNode.active = false;
    this.listen(CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS, buildProto.HouYiFightingJadeEmperorWordsResp, this.speak);
    events.emit(WanPaoViewConstantVals.WanPaoPauseTimeDown, true);
  }

  override onDestroy(): void {
    events.emit(WanPaoViewConstantVals.WanPaoPauseTimeDown, false);
  }

  /** New lines replace those that are still to come. */
  async speak({ words, duration, interval }: Words): Promise<void> {
    this.unscheduleAll();
    this.talkNode.active = false;
    for (const line of words) {
      this.p_talkLb.string = line;
      this.talkNode.active = true;
      await this.wait(duration);
      this.talkNode.active = false;
      await this.wait(interval);
    }
  }
}
