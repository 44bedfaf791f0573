/*
 * Shows an inviter's name, id and code, all handed over by whoever opens the view, and closes the
 * view on a click.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

export class InviteGiftInviterDetail extends ResourceKeepComponent {
  nameLab = bind(Label);
  idLab = bind(Label);
  codeLab = bind(Label);

  override onLoad(): void {
    // The data is required: the fields are taken from it directly, so opening the view without it
    // would throw here.
    const { name, id, code } = PopDataLayer.of(this, ViewConstantVals.INVITEGIFTINVITERDETAIL).data;
    this.nameLab.string = withoutMarks(name);
    this.idLab.string = id;
    this.codeLab.string = code;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
