/*
 * Builds the window that shows what a red pack held. The award node and the noAward picture both
 * start hidden, while the sender line, the wish and the button are there from the start. The
 * Result script is told its nodes by name or by slash path, such as award/icon and get/label, so a
 * node renamed or moved in this tree needs the same change in the script's props.
 */
import { Icon, Rays, TextButton, Title } from '@game/assets/theme';
import { OpenRedPackLayerScript as Result } from '@game/client/handle/layerScript/redPack/luckyBag/OpenRedPackLayerScript';
import { Animation, call, type Clip, ease } from '@game/engine';
import { BagLine, Wish } from './parts/bag';
import { ART } from './parts/look';

/**
 * The node name icon ties this clip to the Icon inside the award node. It grows from nothing, and
 * backOut carries it a little past full size before it settles at 1 after 0.45 seconds.
 */
const POP: Clip = {
  name: 'pop',
  seconds: 0.45,
  nodes: {
    icon: {
      scale: [
        [0, 0],
        [0.45, 1, ease.backOut],
      ],
    },
  },
};

export default (
  <node name="openRedPack">
    <Result
      fromRich="from"
      tipsLab="wish"
      awardNode="award"
      awardSp="award/icon"
      cntLab="count"
      noAwardNode="noAward"
      closeLab="get/label"
    />
    <blocker name="bag" spriteFrame={`${ART}openBag`} />
    <sprite spriteFrame={`${ART}title`} scale={0.8} at={[0, 200]} />
    <node name="award" at={[0, 40]} active={false}>
      <Animation clips={[POP]} playOnLoad />
      <Rays size={[330, 330]} />
      <Icon side={130} />
      <Title name="count" fontSize={44} at={[0, -82]} />
    </node>
    <sprite name="noAward" spriteFrame={`${ART}empty`} at={[0, 20]} active={false} />
    <BagLine name="from" fontSize={22} at={[0, -88]} />
    <Wish fontSize={26} at={[0, -124]} />
    <TextButton
      name="get"
      text=""
      tone="gold"
      fontSize={24}
      size={[280, 58]}
      at={[0, -186]}
      onClick={call(Result, 'onClickGet')}
    />
  </node>
);
