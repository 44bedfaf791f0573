import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Label } from '@game/engine';
import { type InputFault, RealNameForm } from './RealNameForm';

const NUMBER_FAULTS: Partial<Record<InputFault, string>> = {
  noNumber: '* 身份号码不能为空!',
  badNumber: '* 身份证号码错误!',
};

/** The plain layout of the real-name view: the award as a text, complaints under the fields. */
export class RealNameLayerScript extends RealNameForm {
  nameErrorLab = bind(Label);
  idErrorLab = bind(Label);
  p_awradLb = bind(Label);

  override start(): void {
    this.p_awradLb.string = GameUtil.globalDataInfo.realNameAwardInfo;
  }

  protected showFault(fault: InputFault | null): void {
    this.nameErrorLab.string = fault === 'noName' ? '* 姓名不能为空!' : '';
    this.idErrorLab.string = (fault && NUMBER_FAULTS[fault]) ?? '';
  }
}
