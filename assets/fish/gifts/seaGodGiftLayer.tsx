import { SinglePack } from './parts/SinglePack';

export default (
  <SinglePack
    title="海神馈赠"
    pay="paySeaGod"
    picture="seaGod"
    tone="blue"
    slogan="深海宝藏"
    note="海神相助 满载而归"
  />
);
