import { wheel } from './payouts';
import { dying } from './SpeciesFish';
import { squarelyRaisedBy } from './staging';

const FIREWORKS = 'fish/fish/fish170/fish170Bom';

/** The rabbit's death waits for its fireworks, but goes on without them if they don't come. */
export class Fish170 extends dying({ place: squarelyRaisedBy(25), mine: wheel }) {
  override onEnable(): void {
    this.checkFishIsRightToLeft(true);
  }

  protected override async present(finish: () => void, isMine: boolean): Promise<void> {
    await this.spawn(FIREWORKS);
    if (this.isValid) super.present(finish, isMine);
  }
}
