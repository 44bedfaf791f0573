import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { type HttpParams, HttpUtil } from '@game/client/net/HttpUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { briefTip } from '@game/client/util/tips/briefTip';
import { parseJson } from '@game/common/parseJson';
import type { Button, Label } from '@game/engine';
import { startWithTyped } from '../../scene/startLogin';

export interface FormReply {
  status: string;
  msg?: string;
  phone?: string;
  mobilePhone?: string;
}

/** Without a text the label shows the one that it holds. */
export type Check = [isWrong: boolean, label: Label, text?: string];

interface Submission {
  /** Rests while the request runs. */
  button?: Button;
  onRefused(message: string): void;
}

/** A form that complains under its fields and posts to the account service. What was typed goes nowhere else. */
export abstract class WebForm extends ResourceKeepComponent {
  /** The phone and the password that the service has taken. Only their login is left to repeat if its answer is lost. */
  private accepted = '';

  protected abstract get complaints(): Label[];

  protected hideComplaints(): void {
    for (const label of this.complaints) label.node.active = false;
  }

  protected complain(label: Label, text = label.string): void {
    label.string = text;
    label.node.active = true;
  }

  /** Shows the first fault, if there is one. */
  protected passes(...checks: Check[]): boolean {
    this.hideComplaints();
    const fault = checks.find(([isWrong]) => isWrong);
    if (fault) this.complain(fault[1], fault[2]);
    return !fault;
  }

  /** Gives the reply after a success; null after all else, and when the form has gone meanwhile. */
  protected async post(
    action: string,
    fields: HttpParams,
    { button, onRefused }: Submission,
  ): Promise<FormReply | null> {
    const url = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/LoginReset/${action}.php`;
    if (button) button.interactable = false;
    const release = holdLoadLayer();
    const reply = parseJson<FormReply>(await HttpUtil.sendAsyncPost(url, fields));
    release();
    if (!this.isValid) return null;
    if (button) button.interactable = true;
    if (!reply) briefTip('当前网络存在延迟,请重试!');
    if (reply?.status === 'fail') onRefused(reply.msg ?? '');
    return reply?.status === 'success' ? reply : null;
  }

  /** Posts what gives the phone's account this password, and logs in with it. */
  protected async postAndLogIn(
    action: string,
    fields: HttpParams,
    { phone, password, ...submission }: Submission & { phone: string; password: string },
  ): Promise<void> {
    const login = `${phone} ${password}`;
    if (login !== this.accepted && !(await this.post(action, fields, submission))) return;
    this.accepted = login;
    await startWithTyped(phone, password);
  }
}

interface PasswordFields {
  p_lbPswd: Label;
  p_lbRePswd: Label;
  p_edPswd: { string: string };
  p_edRePswd: { string: string };
}

/** The checks of a new password that is typed twice. */
export function passwordChecks(
  { p_lbPswd, p_lbRePswd, p_edPswd, p_edRePswd }: PasswordFields,
  askToRepeat: string,
): Check[] {
  return [
    [p_edPswd.string === '', p_lbPswd, '*密码不能为空'],
    [p_edRePswd.string === '', p_lbRePswd, askToRepeat],
    [p_edRePswd.string !== p_edPswd.string, p_lbRePswd, '*两次输入密码不一致'],
  ];
}
