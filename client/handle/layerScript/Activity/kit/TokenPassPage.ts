import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import {
  type Award,
  type CmTokenLibao,
  type CmTokenLibaoPage,
  type CmTxz2Info,
  type CmTxzLevel,
} from '@game/common/proto';
import { bind, bindAll, Label, Node, ProgressBar } from '@game/engine';
import { PassPage, unlockListsOf } from './PassPage';
import type { UnlockLists } from './UnlockPage';

/** A pass with two paid lines, whose packs are sold by a view of their own. */
export abstract class TokenPassPage extends PassPage<CmTxz2Info> {
  curLv = bind(Label);
  expBar = bind(ProgressBar);
  expText = bind(Label);
  previewAward = bind(Node);
  locks = bindAll(Node);

  protected abstract readonly unlockView: ViewDescriptor<UnlockLists>;
  /** The reply that names the packs, for an edition that shows them on the page too. */
  protected packPage?: PageReply<CmTokenLibaoPage>;

  protected initGiftInfo?(packs: readonly CmTokenLibao[]): void;

  override onLoad(): void {
    super.onLoad();
    if (!this.packPage?.resp) return;
    this.listen(this.packPage.cmdCode, this.packPage.resp, ({ libaos }) => this.initGiftInfo?.(libaos));
  }

  protected get parts() {
    return {
      level: this.curLv,
      bar: this.expBar,
      barText: this.expText,
      preview: this.previewAward,
      locks: this.locks,
    };
  }

  protected passOf(data: CmTxz2Info) {
    return data;
  }

  protected askForPacks(): void {
    if (this.packPage) this.askFor([this.packPage.cmdCode]);
  }

  /** What a level adds to the totals of the first and of the second paid line. */
  protected paidAwardsOf({ lb1awards, lb2awards }: CmTxzLevel): readonly (readonly Award[])[] {
    return [lb1awards, lb2awards];
  }

  protected openUnlockView(): void {
    const [first, second] = [0, 1].map(line => this.rows.flatMap(level => this.paidAwardsOf(level)[line]));
    open(this.unlockView, unlockListsOf(first, second));
  }
}

/** The layout with one award to a cell: one of the free line, one of the first paid line and two of the second. */
export abstract class CellPassPage extends TokenPassPage {
  protected override slash = '_';

  /** Shown while there is something to claim. */
  protected abstract get dueMark(): Node;

  override onEnable(): void {
    this.askForPacks();
  }

  protected override initView(data: CmTxz2Info): void {
    super.initView(data);
    this.dueMark.active = this.canClaim;
  }

  protected override scrollToLevel(level: number): void {
    this.list.pointOut(Math.max(level - 2, 0), 0.25);
  }

  protected override cellsOf({ lb0awards, lb0state, lb1awards, lb1state, lb2awards, lb2state }: CmTxzLevel) {
    const cell = (award: Award | undefined, state: number) => award && { award, state };
    return [
      cell(lb0awards[0], lb0state),
      cell(lb1awards[0], lb1state),
      cell(lb2awards[0], lb2state),
      cell(lb2awards[1], lb2state),
    ];
  }

  protected override paidAwardsOf({ lb1awards, lb2awards }: CmTxzLevel) {
    return [lb1awards.slice(0, 1), lb2awards];
  }
}
