import { open } from '@game/client/util/shorthands';
import { CmdCode } from '@game/common/proto';
import { EventPage } from '../Activity/kit/EventPage';
import { views } from './views';

/** A view over the league's hub, which it brings up to date when it closes. */
export abstract class LeagueView<Data> extends EventPage<Data> {
  protected override afterClose = [CmdCode.XXLS_MAIN_PAGE];
  /** None until the page has come. */
  protected rule?: string;

  onButtonHelp(): void {
    if (this.rule !== undefined) open(views.LeagueRule, this.rule);
  }

  onBtnExit(): void {
    this.onClose();
  }

  onButtonExit(): void {
    this.onClose();
  }
}
