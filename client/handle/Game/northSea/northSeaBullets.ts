import { Bullets } from '../bullet/Bullets';

/** A bullet that stays between the battle's panels. */
export class northSeaBullets extends Bullets {
  protected override _screen_left = 233;
  protected override _screen_width = 868;
  protected override _screen_height = 550;
}
