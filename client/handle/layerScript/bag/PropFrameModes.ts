import { MyNodePoolComponent } from '@game/client/util/MyNodePool/MyNodePoolComponent';

/** What a list tells a prop cell before it fills it: which marks the cell shows, and what a tap on it does. */
export class PropFrameModes extends MyNodePoolComponent {
  /** 0 in an empty cell. */
  propID = 0;
  bClick = true;
  bSelect = false;
  /** An award: a usable prop is marked. */
  bGet = false;

  // In the backpack
  bBag = false;
  nBagClickID = 0;
  bagLayName = '';
  expireTime: number | undefined = undefined;
  bNew = false;
  bTimeLimit = false;
  bBagShowUse = false;

  // A stack in the compose list
  bCompose = false;
  nComposeClickID = 0;

  // What `num` of the prop `sonID` are composed into; "yes" while the player holds enough
  bComposeSecondary = false;
  bComposeSecondaryYes = true;
  sonID = 0;
  num = 0;

  // A collection's reward
  bActivity233 = false;
  activity233Data: unknown = null;

  /** The cell is part of the whack-a-mole exchange. */
  bQQL = false;

  override reuse(): void {
    this.propID = this.nBagClickID = this.nComposeClickID = this.sonID = this.num = 0;
    this.bSelect = this.bGet = this.bBag = this.bNew = this.bTimeLimit = this.bBagShowUse = false;
    this.bCompose = this.bComposeSecondary = this.bActivity233 = this.bQQL = false;
    this.bClick = this.bComposeSecondaryYes = true;
    this.bagLayName = '';
    this.expireTime = undefined;
    this.activity233Data = null;
  }
}
