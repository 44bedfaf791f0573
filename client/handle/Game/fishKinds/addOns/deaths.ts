/** The fish whose skeletons lie below their node, so that the fish base leaves their death to them. */

import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, type Node, Skeleton } from '@game/engine';
import { layers } from '../../layers';

const BLESSING_SECONDS = 2.5;

/** A part that is missing is through at once. */
const perform = async (fish: Node, part: string, clip: string) =>
  fish.find(part)?.getComponent(Skeleton)?.perform(clip);

export class Fish94 extends ResourceKeepComponent {
  async die(release: () => void): Promise<void> {
    void perform(this.node, 'fazhen2', 'fazhen_fish94die');
    await perform(this.node, 'jinli', 'fish94die');
    release();
  }
}

export class Fish95 extends ResourceKeepComponent {
  async die(release: () => void): Promise<void> {
    await perform(this.node, 'fish95', 'fish95die');
    release();
  }
}

export class Fish97 extends ResourceKeepComponent {
  async die(release: () => void): Promise<void> {
    await this.spawn('/fish/netpl/new/fish_97/b5_1', { zIndex: -1 });
    if (!this.isValid) return;
    this.scheduleOnce(() => layers.effects()?.showLandGodEffect(this.node.position), BLESSING_SECONDS);
    void perform(this.node, 'tudi1/fish97', 'fish97die');
    await this.node.child('tudi1')?.getComponent(Animation)?.perform(1);
    release();
  }
}
