/*
 * Sells two packs, one for each paid line of a pass, and shows what each unlocks. Drawing needs
 * two things that arrive separately: the packs' contents, kept in `info`, and whether each line is
 * bought, which comes with the opener's data or the party page. The view first draws from the
 * opener's data, then asks for the packs, and their answer asks for the party page, which draws
 * again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, type PartyLibaoInfoResp } from '@game/common/proto';
import { bindAll, Node } from '@game/engine';
import { UnlockPanel } from '../kit/rows/UnlockPanel';

export interface PartyPackData {
  info?: PartyLibaoInfoResp;
  /** Above 0 once the line is bought. */
  lb1State: number;
  lb2State: number;
}

/** Sells the two packs that unlock the paid lines of the party's pass. */
export abstract class PartyPacks extends WebsocketComponent {
  /** By line. */
  panels = bindAll(UnlockPanel);
  buyButtons = bindAll(Node);

  protected abstract readonly commands: { packs: number; party: number };

  protected info?: PartyLibaoInfoResp;

  protected abstract pictureOf(line: number): string;

  override onLoad(): void {
    const { packs, party } = this.commands;
    this.listen(packs, buildProto.PartyLibaoInfoResp, info => {
      // Must be kept before the party page is asked for, since that answer draws from it.
      this.info = info;
      ask(party);
    });
    this.listen(party, buildProto.PartyPage, ({ txz }) => txz && this.show(txz));
    const data = PopDataLayer.of(this).data as PartyPackData;
    // The opener may have no pack contents yet. Then the first drawing does nothing, and the view
    // fills once both answers have come.
    this.info = data.info;
    this.show(data);
    ask(packs);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private show({ lb1State, lb2State }: Omit<PartyPackData, 'info'>): void {
    if (!this.info) return;
    const { lb1, lb2, lb1Awards, lb2Awards } = this.info;
    this.showLine(0, lb1, lb1State, lb1Awards);
    this.showLine(1, lb2, lb2State, lb2Awards);
  }

  private showLine(line: number, packId: number, state: number, unlocked: PartyLibaoInfoResp['lb1Awards']): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    // A pack that the catalogue lacks hides its panel, and nothing else of that line is touched.
    this.panels[line].node.active = Boolean(pack);
    if (!pack) return;
    this.panels[line].show(pack, { priceDesc: '', awardDesc: '' }, unlocked);
    // Turns the state into a purchase count against a limit of 1: state 0 gives 0 of 1, and states
    // 1 and 2 both give 1 of 1.
    const offer = { currentBuyCnt: Number(state > 0), maxBuyCnt: 1, img: this.pictureOf(line) };
    GameUtil.setBuyPackgeGiftBtnB(this.buyButtons[line], pack.cid, offer);
  }
}
