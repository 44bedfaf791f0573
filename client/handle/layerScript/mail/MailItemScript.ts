/*
 * Fills one row of the mailbox from a mail and reports a click on it. The row holds no mail, only
 * its id, which show stores and onClickYellow sends out as an event; the mailbox listens for it
 * and makes the selection.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { MailContent } from '@game/common/proto';
import { bind, events, Label, Node, Sprite } from '@game/engine';

/**
 * Keyed by the type name as it comes with the mail. Other names fall back to a general picture in
 * show.
 */
const TYPE_PICTURES: Partial<Record<string, string>> = { 活动: 'yx_bq_hd', 奖励: 'yx_bq_jl', 补偿: 'yx_bq_bc' };

/** A row of the mailbox. */
export class MailItemScript extends ResourceKeepComponent {
  blueSp = bind(Node);
  yellowBtn = bind(Node);
  readSp = bind(Node);
  unreadSp = bind(Node);
  enclosureSp = bind(Node);
  titleLab = bind(Label);
  dateLab = bind(Label);
  typeSp = bind(Sprite);
  mailID = '';

  show({ mailId, title, time, typeName, open, items, prizestatus }: MailContent, isSelected: boolean): void {
    this.mailID = mailId;
    this.titleLab.string = title;
    this.dateLab.string = time;
    this.blueSp.active = isSelected;
    this.yellowBtn.active = !isSelected;
    this.readSp.active = open;
    this.unreadSp.active = !open;
    // The sign for attachments disappears once they are claimed, even if the mail still lists its
    // items.
    this.enclosureSp.active = items !== null && prizestatus === 0;
    void this.loadSpriteFrame(`fish/mail/res/${TYPE_PICTURES[typeName] ?? 'yx_bq_xt'}`, this.typeSp);
  }

  onClickYellow(): void {
    events.emit(ConstantVals.MAILINDEX, { mailID: this.mailID });
  }
}

/**
 * Declares what these events carry, so that senders and listeners are checked against the same
 * shape.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    MAILINDEX: [{ mailID: string }];
    HIDEBAGPROPINFO: [{ id: number }];
  }
}
