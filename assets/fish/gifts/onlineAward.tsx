/*
 * Lays out the online reward panel: a row of steps, a countdown in hours, minutes and seconds, and
 * a claim button. The script receives the step template, the empty `steps` layout and the names of
 * the digits and the button. Closing and claiming both call back into that script.
 */
import { Card, Digits, Glow, Icon, Outlined, Panel, Text, TextButton, Well } from '@game/assets/theme';
import { OnlineAwardItemScript } from '@game/client/handle/layerScript/gifts/online/OnlineAwardItemScript';
import { OnlineAwardLayerScript as Script } from '@game/client/handle/layerScript/gifts/online/OnlineAwardLayerScript';
import { call } from '@game/engine';

/**
 * One step of the row, passed on as `itemPre`. The claimed mark is the last child, so it is drawn
 * over the picture and the count.
 */
const step = (
  <Card name="step" tone="teal" size={[130, 210]}>
    <OnlineAwardItemScript timeLab="minutes" iconSp="icon" scoreLab="count" stateSp="claimed" />
    <layout gap={2} at={[0, 74]}>
      <Outlined name="minutes" fontSize={30} />
      <Outlined text="分钟" fontSize={22} />
    </layout>
    <Glow size={[126, 126]} />
    <Icon side={88} />
    <Outlined name="count" fontSize={28} size={[118, 36]} at={[0, -70]} />
    <sprite name="claimed" spriteFrame="fish/gifts/packs/claimed" />
  </Card>
);

/**
 * A colon goes before each digit well except the first, so the three wells start out reading
 * 00:00:00.
 */
export default (
  <node name="onlineAward">
    <Script itemLay="steps" itemPre={step} hourLab="hour" minLab="min" secLab="sec" getAwardBtn="claim" />
    <Panel title="在线奖励" size={[920, 480]} onClose={call(Script, 'onClickClose')} />
    <layout name="steps" gap={10} at={[0, 58]} />
    <layout gap={8} at={[-130, -108]}>
      <Icon picture="fish/gifts/packs/clock" side={56} />
      <Text text="距下次奖励" fontSize={26} />
      {['hour', 'min', 'sec'].map((name, index) => (
        <>
          {index > 0 && <Text text=":" fontSize={34} />}
          <Well size={[68, 56]}>
            <Digits name={name} text="00" tone="gold" fontSize={36} />
          </Well>
        </>
      ))}
    </layout>
    <TextButton name="claim" text="领取" size={[220, 72]} at={[270, -122]} onClick={call(Script, 'onClickGetAward')} />
  </node>
);
