/*
 * Draws the medal wheel, whose number of blocks comes from the handler's totalBlock, so picture
 * and logic divide the circle alike. The handler finds the blocks under "wheel" by index and also
 * holds the score label and the winning highlight.
 */
import { Digits, Icon, Outlined, Rays, Title } from '@game/assets/theme';
import {
  AzureDragonLottery,
  totalBlock,
} from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonLottery';
import { range } from '@game/common/range';
import { Animation, type Clip } from '@game/engine';
import { RES } from '../../parts/look';
import { look } from '../parts/look';

/**
 * The dot stands for the node that carries the animation, here the highlight "won". It starts
 * inactive, so the blinking isn't seen until the node is shown.
 */
const BLINK: Clip = { name: 'blink', seconds: 0.5, loop: true, nodes: { '.': { opacity: [255, 70, 255] } } };

export default (
  <node name="lottery">
    <AzureDragonLottery blockContainer="wheel" scoreLabel="score" mask="won" />
    <Rays color="#7affe0" size={[760, 760]} />
    <sprite spriteFrame={`${RES}heroAzureDragon`} at={[-330, -20]} />
    <sprite spriteFrame={`${look}/res/openBox`} at={[330, -30]} scale={1.5} />
    <sprite name="wheel" spriteFrame={`${look}/res/wheel`}>
      {range(0, totalBlock - 1).map(index => (
        <node name={String(index)} angle={(index * 360) / totalBlock}>
          <Icon side={62} at={[0, 126]} />
          <Outlined name="count" fontSize={30} at={[0, 174]} />
        </node>
      ))}
    </sprite>
    <sprite name="won" spriteFrame={`${look}/res/wheelLight`} active={false}>
      <Animation clips={[BLINK]} playOnLoad />
    </sprite>
    <sprite name="pointer" spriteFrame={`${look}/res/pointer`} />
    <Title text="青龙勋章转盘" fontSize={52} at={[0, 262]} />
    <sprite spriteFrame={`${RES}ribbon`} size={[460, 66]} at={[0, -262]} />
    <Icon picture="fish/bag/icon/-1" side={56} at={[-120, -262]} />
    <Digits name="score" text="0" tone="gold" fontSize={46} at={[24, -262]} />
  </node>
);
