/*
 * Fills the four labels of a mail sheet from one mail, or switches the whole node off when there
 * is none.
 */
import { withoutMarks } from '@game/client/util/PropmultManager';
import type { MailContent } from '@game/common/proto';
import { bind, Component, Label, ScrollView } from '@game/engine';

const NEW_PARAGRAPH = `\n${' '.repeat(7)}`;

/** The sheet that a mail is written on. */
export class MailPage extends Component {
  conWhomLab = bind(Label);
  conConLab = bind(Label);
  conFootLab = bind(Label);
  conTimeLab = bind(Label);

  /** Without a mail it hides. */
  show(mail?: MailContent): void {
    this.node.active = mail !== undefined;
    if (!mail) return;
    this.conWhomLab.string = `${withoutMarks(mail.toWhom)}:`;
    // The first paragraph gets the line break and the indent too, so the text opens with an empty
    // line.
    this.conConLab.string = mail.content.map(line => NEW_PARAGRAPH + line).join('');
    this.conFootLab.string = mail.footer;
    this.conTimeLab.string = mail.time;
    this.node.component(ScrollView).scrollToTop(0);
  }
}
