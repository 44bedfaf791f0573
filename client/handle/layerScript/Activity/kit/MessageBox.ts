import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Component, Label, Node } from '@game/engine';

export interface Message {
  str: string;
  okCall?(): void;
  /** Serves where there is no `okCall`. */
  call?(): void;
  /** Whether there is a cancel button. Unless said, as the prefab has it. */
  cancel?: boolean;
}

/** An event's own message box. Its data are a `Message`. */
export class MessageBox extends Component {
  p_lb = bind(Label);
  p_cancelBtn = bind(Node);

  private _call?: () => void;

  override onLoad(): void {
    const { str = '', okCall, call, cancel } = (PopDataLayer.of(this).data ?? {}) as Partial<Message>;
    this.p_lb.string = str;
    this._call = okCall ?? call;
    this.p_cancelBtn.active = cancel ?? this.p_cancelBtn.active;
  }

  onOk(): void {
    this._call?.();
    this.onClose();
  }

  onCancel(): void {
    this.onClose();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}
