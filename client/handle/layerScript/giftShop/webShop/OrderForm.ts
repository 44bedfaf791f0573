import { VERIFY_CODE_LENGTH } from '@game/common/data/verifyCode';
import { bind, bindOptional, Button, Component, EditBox, Label, Node } from '@game/engine';

/** Whom an order is for. What a form doesn't ask stays empty. */
export interface Contact {
  userName: string;
  tel: string;
  addr: string;
  detailAddr: string;
  verifyCode: string;
}

/** How strict a shop is with its forms. */
export interface FormRules {
  isPhone(text: string): boolean;
  /** The number is typed twice, and no code is needed. It holds only for forms that have the second field. */
  repeatsPhone?: boolean;
  /** No code can be sent until the player has bound a phone. */
  lacksBoundPhone?: boolean;
}

/** One of the contact forms of an order. Each has a phone number and a code, and some ask for more. */
export class OrderForm extends Component {
  userName = bindOptional(EditBox);
  phone = bind(EditBox);
  phone2 = bindOptional(EditBox);
  area = bindOptional(EditBox);
  areaMore = bindOptional(EditBox);
  code = bind(EditBox);
  /** The row of the code, in whose place the button for binding a phone may stand. */
  phoneNode = bind(Node);
  bindPhone = bind(Node);
  phoneLab = bind(Label);
  sendCodeBtn = bind(Button);
  phoneCodeLab = bind(Label);

  get contact(): Contact {
    return {
      userName: this.userName?.string ?? '',
      tel: this.phone.string,
      addr: this.area?.string ?? '',
      detailAddr: this.areaMore?.string ?? '',
      verifyCode: this.code.string,
    };
  }

  /** Without a prompt for the code, it offers to bind a phone. */
  show(prompt: string | undefined): void {
    this.node.active = true;
    this.phoneNode.active = prompt !== undefined;
    this.bindPhone.active = prompt === undefined;
    this.phoneLab.string = prompt ?? '';
  }

  reset(): void {
    this.node.active = false;
    for (const box of [this.userName, this.phone, this.phone2, this.area, this.areaMore, this.code]) {
      if (box) box.string = '';
    }
  }

  /** The first thing that is wrong, in the order of the fields. */
  faultBy({ isPhone, repeatsPhone, lacksBoundPhone }: FormRules): string | undefined {
    if (this.userName?.string === '') return '请认真填写真实姓名';
    if (!isPhone(this.phone.string)) return '请认真填写手机号码';
    if (this.area?.string === '') return '请认真填写地区';
    if (this.areaMore?.string === '') return '请认真填写详细地址';
    if (lacksBoundPhone) return '请先绑定手机号码';
    if (repeatsPhone && this.phone2) {
      return this.phone.string === this.phone2.string ? undefined : '您填写的手机号不一致，请检查后重试！';
    }
    return this.code.string.length === VERIFY_CODE_LENGTH ? undefined : '请填写6位验证码';
  }
}
