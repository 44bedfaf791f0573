import { SinglePack } from './parts/SinglePack';

export default (
  <SinglePack
    title="开运福袋"
    pay="payGoodLuck"
    picture="goodLuck"
    tone="orange"
    slogan="鸿运当头"
    note="开个福袋 好运自来"
  />
);
