import { ConstantVals } from '@game/client/util/ConstantVals';
import { Component, Label, bind } from '@game/engine';

/** The record that the player centre's name and id labels follow. */
export class UserCenterData extends Component {
  nameLabel = bind(Label);
  p_gameId = bind(Label);

  private data = { nickName: '', uid: 0 };

  getData(): Readonly<typeof this.data> {
    return this.data;
  }

  setData(data: typeof this.data): void {
    this.data = data;
    this.nameLabel.string = data.nickName;
    this.p_gameId.string = `${ConstantVals.SERVERDES}.${data.uid}`;
  }
}
