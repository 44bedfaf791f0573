/*
 * Draws the campaign's pass as a list of levels and claims what is due in a single request. The
 * page's data goes through passOf to the pass itself, and rowsOf and cellsOf turn its levels into
 * rows and cells for the base page. A claim that succeeds is told to the task page by an event.
 */
import { OneLinePassPage } from '@game/client/handle/layerScript/Activity/kit/OneLinePassPage';
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { buildProto, CmdCode, type CmTxzLevel, type MechaTokenPageResp } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { MeChaConfig, option } from './MeChaData';

const NO_PASS = buildProto.CmTxz1Info.create();

/** The campaign's pass: a free line of awards, and one that a pack unlocks. */
export class MeChaPassCard extends OneLinePassPage<MechaTokenPageResp> {
  /** Advertises the paid line until it is bought. */
  superGiftTip = bind(Node);
  nextLv = bind(Label);

  protected page = { cmdCode: CmdCode.MECHA_TOKEN_PAGE, resp: buildProto.MechaTokenPageResp };
  protected picture = chestOf(0);
  protected override isLoginMsg = false;
  protected override afterTurn = [CmdCode.MECHA_TOKEN_PAGE, CmdCode.MECHA_RP];

  /**
   * The mark on the task page goes out only when the turn yields a result; after a failed claim it
   * stays.
   */
  override async onGetAll(): Promise<void> {
    if (await this.play(this.claimAll())) events.emit(MeChaConfig.event.PASSCARD_RP, false);
  }

  protected passOf({ txz }: MechaTokenPageResp) {
    return txz ?? NO_PASS;
  }

  protected override rowsOf(data: MechaTokenPageResp) {
    // Drops levels without awards: 0 + 0 goes, 1 + 0 stays.
    return super.rowsOf(data).filter(({ lb0awards, lb1awards }) => lb0awards.length + lb1awards.length > 0);
  }

  /** A line that has nothing at this level leaves its place empty. */
  protected override cellsOf({ lb0awards: [free], lb0state, lb1awards: [paid], lb1state }: CmTxzLevel) {
    // Free comes first and paid second, even if one is undefined.
    return [free && { award: free, state: lb0state }, paid && { award: paid, state: lb1state }];
  }

  protected claimAll() {
    return option(buildProto.MechaOperation.CLAIM_PASS);
  }

  protected override scrollToLevel(level: number): void {
    // Level 5 scrolls to index 3; levels 0 to 2 stop at 0.
    this.list.scrollTo(Math.max(0, level - 2));
  }

  protected override initView(data: MechaTokenPageResp): void {
    super.initView(data);
    const { curLevel, nextLevel, lb1State } = this.passOf(data);
    this.nextLv.string = String(nextLevel);
    if (curLevel === nextLevel) this.p_progressBar.progress = 1;
    this.superGiftTip.active = lb1State === 0;
  }
}
