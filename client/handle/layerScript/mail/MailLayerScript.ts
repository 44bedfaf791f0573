/*
 * Keeps the player's mails, shows the selected one, and reads, claims and deletes them through one
 * shared command. reload empties the box and asks for the list; onList takes the expected number
 * and asks for the mails, which onMail then collects one by one. The mail objects are shared by
 * the rows, the selection and the queue of reads, so they are changed in place and not replaced.
 * showRows and showSelected redraw from that state and have to be called after a change.
 */
import { Pending } from '@game/client/net/Pending';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { score } from '@game/common/data/props';
import {
  type Award,
  buildProto,
  CmdCode,
  type LoginServerMailListResp,
  type LoginServerMailsResp,
  type LoginServerOptMailResp,
  type MailContent,
  MailOption,
} from '@game/common/proto';
import { bind, Button, events, Label, List, Node, Prefab, ScrollView } from '@game/engine';
import { PropFrameScript } from '../bag/PropFrameScript';
import { credit } from '../award/credit';
import { MailItemScript } from './MailItemScript';
import { MailPage } from './MailPage';

const BOX_SIZE = 50;
/**
 * The two values of a mail's prizestatus that matter here.
 */
const [WAITING, CLAIMED] = [0, 1];

/**
 * Claimed attachments count as none, even if the mail still lists them, so callers need not check
 * the status themselves.
 */
const attachmentsOf = (mail?: MailContent) => (mail?.prizestatus === WAITING ? (mail.items?.item ?? []) : []);
const hasAttachments = (mail?: MailContent) => attachmentsOf(mail).length > 0;
/**
 * Two versions of a mail are compared by what the page shows of them. A change of the read flag
 * alone makes no difference.
 */
const writtenIn = (mail: MailContent) => JSON.stringify([mail.title, mail.content, attachmentsOf(mail)]);
/**
 * One request can name several mails, with their ids joined by commas.
 */
const idsOf = (mails: readonly MailContent[]) => mails.map(({ mailId }) => mailId).join(',');

/**
 * Beans come as a number apart from the props, so a gain above 0 is turned into an award and put
 * first. A reply without an update yields an empty list.
 */
function gainsOf({ treasureUpdate }: LoginServerOptMailResp): Award[] {
  const { score: beans = 0, toolsChange = [] } = treasureUpdate ?? {};
  return [...(beans > 0 ? [score(beans)] : []), ...toolsChange];
}

/**
 * Expired props are shown with the gains but not credited.
 */
function handOut(gains: readonly Award[], { success, expiredProps }: LoginServerOptMailResp): void {
  if (!success) return;
  credit(gains);
  GameUtil.onShowAwardLayer([...expiredProps.map(prop => ({ ...prop, expired: true })), ...gains]);
}

/** The mailbox: a column of mails, and the selected one with its attachments. */
export class MailLayerScript extends WebsocketComponent {
  cntLab = bind(Label);
  itemLay = bind(List);
  conTitleLab = bind(Label);
  /** The small page leaves room for the attachments. */
  bigScro = bind(MailPage);
  smlScro = bind(MailPage);
  awardScro = bind(ScrollView);
  awardLay = bind(Node);
  awardPre = bind(Prefab);
  getAwardBtn = bind(Node);
  oneKeyGetBtn = bind(Node);
  deleteBtn = bind(Button);
  deleteAlltBtn = bind(Button);
  emptyNode = bind(Node);
  tipsNode = bind(Node);
  tipsUpLab = bind(Label);
  tipsDownLab = bind(Label);

  private mails: MailContent[] = [];
  /** What has come of the box. The whole of it comes after each list, the newest first. */
  private readonly fresh = new Set<MailContent>();
  /**
   * The number of mails announced by the latest list; onMail compares it with the fresh ones to
   * tell when the box is whole.
   */
  private count = 0;
  private selected?: MailContent;
  /** The mails that were reported as read. */
  private readonly beingRead = new Pending<MailContent>();
  private onConfirmed?: () => void;
  private isPackageOpen = false;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_MAIL_LIST, buildProto.LoginServerMailListResp, this.onList);
    this.listen(CmdCode.LOGIN_SERVER_MAILS, buildProto.LoginServerMailsResp, this.onMail);
    // Replies to reading, claiming and deleting all arrive under this command, so onOperated has
    // to tell them apart by opt. It leaves claims to the turn that sent them.
    this.listen(CmdCode.LOGIN_SERVER_OPT_MAIL, buildProto.LoginServerOptMailResp, this.onOperated);
    this.beingRead.hearFailures(this, CmdCode.LOGIN_SERVER_OPT_MAIL);
    events.on(ConstantVals.MAILINDEX, this.onClickItem, this);
    events.on(ConstantVals.HASOPENAWARDPANEL, this.openAwardPanel, this);
    events.on(ConstantVals.HIDEBAGPROPINFO, this.clickOpenItem, this);
  }

  override start(): void {
    this.reload();
  }

  /** Not in the close button's handler, since the back key closes the view too. */
  override onDestroy(): void {
    events.emit(ConstantVals.CLOSEMAIL);
  }

  renderRow(row: Node, index: number): void {
    // The selection is compared by identity, which works only as long as a known mail keeps its
    // object.
    row.component(MailItemScript).show(this.mails[index], this.mails[index] === this.selected);
  }

  onClickItem({ mailID }: { mailID: string }): void {
    // An id that is no longer in the box clears the selection, and the page is then shown empty.
    this.selected = this.mails.find(({ mailId }) => mailId === mailID);
    if (this.selected && !this.selected.open) this.markRead(this.selected);
    this.showRows();
    this.showSelected();
  }

  onClickGetAward(): void {
    if (this.selected) void this.claim([this.selected], this.selected.title);
  }

  onClickOneKeyGet(): void {
    if (this.getAutoBanClick({ banClickInterval: 1 })) return;
    // Picked out before anything is sent, so the claim and the last loop below work from the same
    // choice. Mails with attachments are reported as read before the claim, the others after it.
    const filled = this.mails.filter(hasAttachments);
    for (const mail of filled) this.markRead(mail);
    if (filled.length > 0) void this.claim(filled);
    else tell('暂无可领取奖励的邮件');
    for (const mail of this.mails) if (!filled.includes(mail)) this.markRead(mail);
  }

  onClickDelete(): void {
    const mail = this.selected;
    if (!mail || this.getAutoBanClick()) return;
    // Bound to the mail at the time of the click, so a selection that changes while the question
    // is open can't redirect the deletion.
    const remove = () => this.sendOptMail(MailOption.DELETE, mail.mailId, mail.title);
    if (hasAttachments(mail)) this.confirm('邮件中有物品尚未领取,确定要删除吗?', '(删除后,邮件及附件无法恢复)', remove);
    else remove();
  }

  onClickDeleteAll(): void {
    if (this.mails.length === 0) return;
    this.confirm('您确定删除邮箱中所有已读邮件吗?', '（请您检查邮件，一旦删除将无法恢复）', () => {
      // Chosen on confirmation and not when the question is asked, so mails that were read or
      // claimed in between are included. Mails whose prizestatus is still 0 are kept.
      const spent = this.mails.filter(({ open, prizestatus }) => open && prizestatus === CLAIMED);
      if (spent.length > 0) this.sendOptMail(MailOption.DELETE_MANY, idsOf(spent));
      else tell('暂无可删除的邮件');
    });
  }

  onClickTipsSure(): void {
    this.tipsNode.active = false;
    this.onConfirmed?.();
  }

  onClickTipsCancle(): void {
    // The stored action stays behind, but it can't run before the next question replaces it.
    this.tipsNode.active = false;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  openAwardPanel({ bUse }: { bUse: boolean }): void {
    this.isPackageOpen = bUse;
  }

  clickOpenItem({ id }: { id: number }): void {
    // No prop panel is opened while an award package is reported as open.
    if (!this.isPackageOpen) void GameUtil.addPropInfoPanel(this, this.node, id);
  }

  private sendOptMail(opt: number, mailId: string, title = ''): void {
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_OPT_MAIL, buildProto.LoginServerOptMailReq, { opt, mailId, title });
  }

  private markRead(mail: MailContent): void {
    // A reply to a read is matched with this queue and not by id, so each such request must add
    // exactly one mail.
    this.beingRead.add(mail);
    this.sendOptMail(MailOption.READ, mail.mailId);
  }

  private async claim(mails: readonly MailContent[], title = ''): Promise<void> {
    const claim = request(
      CmdCode.LOGIN_SERVER_OPT_MAIL,
      buildProto.LoginServerOptMailResp,
      buildProto.LoginServerOptMailReq,
      { opt: MailOption.CLAIM, mailId: idsOf(mails), title },
      { isOwn: ({ opt }) => opt === MailOption.CLAIM, awardsOf: gainsOf },
    );
    const reply = await playTurn(this, claim, {
      present: handOut,
      // If no answer came, it is unknown whether the claim went through, so the box is loaded
      // again.
      refresh: wasAnswered => wasAnswered || this.reload(),
    });
    if (!reply?.success) return;
    // A successful claim is entered locally without asking for the list again. The objects are
    // changed in place, so the rows and the selected mail both see it.
    for (const mail of mails) Object.assign(mail, { prizestatus: CLAIMED, open: true });
    this.showRows();
    this.showSelected();
  }

  private confirm(question: string, warning: string, onConfirmed: () => void): void {
    this.tipsUpLab.string = question;
    this.tipsDownLab.string = warning;
    this.tipsNode.active = true;
    this.onConfirmed = onConfirmed;
  }

  /**
   * The selection is cleared too, so the first mail to arrive is selected afresh. Clearing the
   * queue keeps late replies to earlier reads from marking mails of the new box.
   */
  private reload(): void {
    this.mails = [];
    this.beingRead.clear();
    this.selected = undefined;
    this.showRows();
    this.showSelected();
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_MAIL_LIST);
  }

  private onList({ maildesc }: LoginServerMailListResp): void {
    this.cntLab.string = `数量: ${maildesc.length}/${BOX_SIZE}`;
    this.emptyNode.active = maildesc.length === 0;
    this.deleteBtn.interactable = this.deleteAlltBtn.interactable = maildesc.length > 0;
    this.count = maildesc.length;
    // The old mails are not removed here; they give way in onMail as the new ones come in. With an
    // empty list no mails are asked for.
    this.fresh.clear();
    if (maildesc.length > 0) this.sendLoginMsg(CmdCode.LOGIN_SERVER_MAILS);
  }

  private onMail({ mailContent: mail }: LoginServerMailsResp): void {
    if (!mail) return;
    const known = this.mails.find(({ mailId }) => mailId === mail.mailId);
    // The props of an event that has ended are beans by now.
    const isRewritten = known !== undefined && writtenIn(known) !== writtenIn(mail);
    // The comparison above must come first, since afterwards both versions would be equal. Merging
    // keeps the object, and with it the selection and the queue of reads.
    if (known) Object.assign(known, mail);
    if (isRewritten && known === this.selected) this.showSelected();
    this.fresh.add(known ?? mail);
    // The other mails stay in sight until the whole box has come. A full box has lost some of them to newer ones.
    const isWhole = this.fresh.size >= this.count;
    // Fresh mails lead in the order of arrival. If A, B and C are shown and three mails are
    // expected, then after a new D the box is D, A, B, C; after A and B have followed it is whole,
    // and C is dropped.
    this.mails = [...this.fresh, ...(isWhole ? [] : this.mails.filter(it => !this.fresh.has(it)))];
    // A known mail adds no row, so the redraw waits until the box is whole.
    if (known && !isWhole) return;
    if (this.selected) this.showRows();
    else events.emit(ConstantVals.MAILINDEX, { mailID: mail.mailId });
  }

  private onOperated({ opt, success }: LoginServerOptMailResp): void {
    // The list is fetched again after a deletion, which also brings the new count.
    if (success && (opt === MailOption.DELETE || opt === MailOption.DELETE_MANY)) return this.reload();
    // Taken before success is checked, so a refused read leaves the queue as well and the next
    // reply meets the right mail.
    const mail = opt === MailOption.READ ? this.beingRead.take() : undefined;
    if (!mail || !success) return;
    mail.open = true;
    this.showRows();
  }

  private showRows(): void {
    this.itemLay.numItems = this.mails.length;
    this.oneKeyGetBtn.active = this.mails.some(hasAttachments);
  }

  private showSelected(): void {
    const mail = this.selected;
    // A waiting mail uses the small page even if it has no items; the claim button, by contrast,
    // needs at least one.
    const isWaiting = mail?.prizestatus === WAITING;
    this.conTitleLab.string = mail?.title ?? '';
    // One of the two pages gets the mail and the other gets undefined, so they never show it
    // together.
    this.bigScro.show(isWaiting ? undefined : mail);
    this.smlScro.show(isWaiting ? mail : undefined);
    this.getAwardBtn.active = hasAttachments(mail);
    this.deleteBtn.subject = mail?.mailId;
    this.awardScro.node.active = isWaiting;
    for (const cell of this.awardLay.children) cell.destroy();
    for (const { id, count, expired } of attachmentsOf(mail)) {
      const cell = this.awardLay.addChild(this.awardPre.instantiate()).component(PropFrameScript);
      cell.bGet = true;
      cell.onSetProp(id, count, 1, false, { expired: expired === 1 });
    }
    this.awardScro.scrollToLeft(0);
  }
}
