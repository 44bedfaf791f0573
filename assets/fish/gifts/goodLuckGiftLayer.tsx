/*
 * Gives SinglePack the look, payment name and texts of one pack.
 */
import { SinglePack } from './parts/SinglePack';

export default (
  <SinglePack look="fish/activity/235" pay="payGoodLuck" slogan="鸿运当头" note="开个福袋 好运自来" side={150} />
);
