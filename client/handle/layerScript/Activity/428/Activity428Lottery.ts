/*
 * Spends an item on one draw or ten and plays out what was found. A tap goes through `forge`,
 * which sends the request together with its price; the reply then runs through the animation, the
 * result cells and the flight of the pieces. The page reply in `data` supplies prices, stock and
 * the rows of machines, and `initView` redraws all of them. The beans won are added up in `won`
 * while a reply is shown, but reach their label when `initView` next runs.
 */
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { getAwardAllScore } from '@game/client/util/gameutil/awards';
import { formatNumberThousands } from '@game/client/util/gameutil/texts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type JxbhForgePageResp, type JxbhForgeResp, type JxbhForgeRow } from '@game/common/proto';
import { act, bind, bindAll, Label, Node, Prefab, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity428Config, PAGE_CHANGE_SECONDS } from './Act428Data';

/**
 * The value itself goes out as `type` in the request, 0 for one draw and 1 for ten, so the order
 * is part of the protocol.
 */
enum Draw {
  ONE,
  TEN,
}

/** Where the pieces of each row land. */
const ROW_HEIGHTS = [170, 106, 27, -40, -111];
/**
 * Both the starting position of a piece and the first point of its curve. Like the row positions,
 * it is relative to the page's node, to which the pieces are added.
 */
const ANVIL = { x: 270, y: 0 };
const ROW_X = -293;

/** The kinds from 1 up to the number of rows are pieces. */
const isPiece = (kind: number) => kind <= ROW_HEIGHTS.length;

/** A piece's way from the anvil to its row, where it rests for a moment. */
const flyTo = (height: number) =>
  act.sequence(
    act.bezierTo(0.8, [ANVIL, { x: ROW_X + 100, y: height + 100 }, { x: ROW_X, y: height }]),
    act.delay(1),
    act.destroySelf(),
  );

/** The forge: every draw finds a piece of one of five machines, or something small. */
export class Activity428Lottery extends EventPage<JxbhForgePageResp> {
  p_myUse = bind(AwardIconComponent);
  p_oneCost = bind(Label);
  p_tenCost = bind(Label);
  p_oneCostSp = bind(Sprite);
  p_tenCostSp = bind(Sprite);
  /** A row for each machine, with "count" and the slots "ly". */
  p_leftAwarShow = bindAll(Node);
  /** By kind, and grey for the machines' pieces. */
  p_spfAry = bindAll(SpriteFrame);
  p_spfGrayAry = bindAll(SpriteFrame);
  /** The cells "ly" for many results, and "ly1" for a single one. */
  p_showAwardNode = bind(Node);
  p_anim = bind(Skeleton);
  p_currentGetLb = bind(Label);
  /** A piece on its way. */
  point = bind(Prefab);

  protected page = { cmdCode: CmdCode.JXBH_FORGE_PAGE, resp: buildProto.JxbhForgePageResp };
  protected override afterClose = [CmdCode.JXBH_MAIN_PAGE];

  /** The beans won since the page was opened. */
  private won = 0;

  onGetOne(): void {
    this.forge(Draw.ONE);
  }

  onGetTen(): void {
    this.forge(Draw.TEN);
  }

  onClickMore(): void {
    open(Activity428Config.ViewConfig.GIFT);
    // The page stays for PAGE_CHANGE_SECONDS under the gift view before it closes.
    this.scheduleOnce(() => this.onClose(), PAGE_CHANGE_SECONDS);
  }

  protected initView({ item, one, ten, info }: JxbhForgePageResp): void {
    this.p_myUse.setIcon(item?.id, item?.count);
    this.p_oneCost.string = `x${one}`;
    this.p_tenCost.string = `x${ten}`;
    for (const icon of [this.p_oneCostSp, this.p_tenCostSp])
      if (item) void BackpackManager.setSpriteFrameForItemId(this, item.id, icon);
    // Rows beyond the nodes in the scene are cut off, since there would be no node to draw them
    // on.
    info.slice(0, this.p_leftAwarShow.length).forEach((row, index) => this.showRow(this.p_leftAwarShow[index], row));
    this.showWon();
  }

  /**
   * With `have` at 2, slots 0 and 1 get the coloured picture and lose their "suo" node, while the
   * rest turn grey and show it. The machine's `id` counts from 1, hence the `id - 1` into the
   * pictures.
   */
  private showRow(node: Node, { id, have, awards }: JxbhForgeRow): void {
    node.get('count', Label).string = amountText(getAwardAllScore(awards));
    node.get('ly').children.forEach((slot, index) => {
      const isFound = index < have;
      slot.component(Sprite).spriteFrame = (isFound ? this.p_spfAry : this.p_spfGrayAry)[id - 1];
      slot.get('suo').active = !isFound;
    });
  }

  private showWon(): void {
    // `won` holds the plain sum, and the multiplier is applied just for display. Adding multiplied
    // amounts to it would count the rate twice.
    this.p_currentGetLb.string = formatNumberThousands(this.won * PropmultManager.MultRate);
  }

  private forge(type: Draw): void {
    // Without a page reply, or with one that names no item, there is nothing to pay with and no
    // request is sent.
    if (!this.data?.item) return;
    const { item, one, ten } = this.data;
    void this.play(request(CmdCode.JXBH_FORGE_REQ, buildProto.JxbhForgeResp, buildProto.JxbhForgeReq, { type }), {
      cost: { id: item.id, count: type === Draw.ONE ? one : ten, held: item.count },
      show: reply => this.showForging(reply),
    });
  }

  private async showForging({ res, awards }: JxbhForgeResp): Promise<void> {
    this.won += getAwardAllScore(awards);
    await this.p_anim.perform('forge');
    await this.showResults(res);
    // A single small find stays in its cell for the whole wait. In the other cases the cells turn
    // transparent so that the flight can be seen; it takes 0.8 and rests for 1, which fits into
    // the wait of 2 below.
    if (res.length > 1 || isPiece(res[0])) {
      this.flyPieces(res);
      this.p_showAwardNode.opacity = 0;
    }
    await this.wait(2);
    this.p_showAwardNode.active = false;
  }

  /** One cell after the other. */
  private async showResults(res: readonly number[]): Promise<void> {
    const overlay = this.p_showAwardNode;
    const [many, single] = [overlay.get('ly'), overlay.get('ly1')];
    Object.assign(overlay, { active: true, opacity: 255 });
    many.active = res.length > 1;
    single.active = !many.active;
    const cells = (many.active ? many : single).children;
    cells.forEach((cell, index) => (cell.active = index < res.length));
    // Each cell starts half a second after the one before and fades in for a second: the tenth
    // starts at 4.5 and is done at 5.5. Waiting for all of them keeps the pieces from flying
    // before the last cell is visible.
    await Promise.all(
      cells.slice(0, res.length).map((cell, index) => {
        cell.component(AwardIconComponent).AwardIcon = this.p_spfAry[res[index] - 1];
        cell.opacity = 0;
        return cell.perform(act.sequence(act.delay(index / 2), act.fadeIn(1)));
      }),
    );
  }

  private flyPieces(res: readonly number[]): void {
    // Kinds count from 1, so kind 5 lands at ROW_HEIGHTS[4], which is -111, and kind 6 is filtered
    // out. Each piece removes itself at the end of its flight.
    for (const kind of res.filter(isPiece)) {
      const piece = this.node.addChild(this.point.instantiate());
      piece.position = ANVIL;
      piece.run(flyTo(ROW_HEIGHTS[kind - 1]));
    }
  }
}
