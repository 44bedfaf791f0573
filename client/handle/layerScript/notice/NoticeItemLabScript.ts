import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label } from '@game/engine';

/** The two labels of one announcement. */
export class NoticeItemLabScript extends ResourceKeepComponent {
  titleLab = bind(Label);
  contentLab = bind(Label);
}
