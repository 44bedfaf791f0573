/*
 * Shows a window of up to three discounted packs side by side, with a line of text and a button
 * for the relief pack below. The number of TONES decides how many slots are made, and the script
 * is given their names in the same order. Slots and their award lines start hidden, so nothing of
 * a pack is seen until it is activated.
 */
import { Card, Icon, LEFT, Outlined, Panel, Rays, Text, TextButton, Title } from '@game/assets/theme';
import { BuyButton, Strike } from '@game/assets/widgets/parts/buy';
import { assistanceMainView as Script } from '@game/client/handle/layerScript/gifts/bankruptcy/assistanceMainView';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

/**
 * One tone for each slot. A fourth would also need a picture numbered 4, as the slots take
 * pictures 1 to 3, and more width: three cards of 268 with two gaps of 16 already take 836.
 */
const TONES = ['teal', 'purple', 'orange'] as const;

/**
 * The index ties a slot together: slot 0 is named "slot0", shows picture 1 and passes "0" to
 * onClickBuy. Both award lines bear the same name and differ only in their place under
 * "awardNode", so a pack has room for two awards.
 */
const Slot = ({ index }: { index: number }) => (
  <Card name={`slot${index}`} tone={TONES[index]} size={[268, 380]} active={false}>
    <Rays size={[180, 180]} at={[0, 92]} opacity={150} />
    <Icon name="picture" picture={`fish/payGift/assistance/res/libao${index + 1}`} side={150} at={[0, 92]} />
    <node name="zhekou" at={[-90, 154]}>
      <layout name="ly">
        <Title name="label" fontSize={38} />
        <Title text="折" fontSize={26} />
      </layout>
    </node>
    <Title name="biaoqian1" text="超值" fontSize={28} at={[90, 154]} angle={-12} />
    <node name="awardNode">
      {[-4, -46].map(y => (
        <node name="award" at={[0, y]} active={false}>
          <AwardIconComponent AwardBreak />
          <Icon side={38} at={[-84, 0]} />
          <Outlined name="count" fontSize={24} size={[180, 32]} anchor={LEFT} at={[-58, 0]} />
        </node>
      ))}
    </node>
    <layout name="was" gap={4} at={[0, -88]}>
      <Outlined text="原价" fontSize={22} />
      <Outlined name="oldPrice" fontSize={22}>
        <Strike />
      </Outlined>
    </layout>
    <BuyButton
      icon="theme/ticket"
      size={[200, 60]}
      at={[0, -140]}
      onClick={call(Script, 'onClickBuy', String(index))}
    />
  </Card>
);

export default (
  <node name="assistance">
    <Script p_nodeAry={TONES.map((_, index) => `slot${index}`)} choicesLeft="choicesLeft" reliefPackBtn="reliefPack" />
    <DestroyUnLockPopViewList />
    <Panel title="助力礼包" onClose={call(Script, 'onClickClose')} />
    <layout gap={16} at={[0, 10]}>
      {TONES.map((_, index) => (
        <Slot index={index} />
      ))}
    </layout>
    <Text name="choicesLeft" fontSize={24} at={[0, -216]} />
    <TextButton
      name="reliefPack"
      tone="blue"
      text="救济礼包"
      size={[150, 50]}
      at={[340, -216]}
      onClick={call(Script, 'onClickReliefPack')}
    />
  </node>
);
