/*
 * Shows the newcomer pack: a poster on the left, today's awards at the upper right and a row for
 * tomorrow under the divider. The `today` layout starts empty, and the script receives it together
 * with the template for one award. The second line about tomorrow and the go button start
 * inactive, so they stay unseen until something activates them.
 */
import { Card, Cell, colors, Divider, Icon, Outlined, Panel, Rays, Text, TextButton, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import {
  NewUserGiftLayerScript as Script,
  NewUserGiftTodayAwardScript,
} from '@game/client/handle/layerScript/gifts/newcomer/NewUserGiftLayerScript';
import { Animation, call, type Clip, ease } from '@game/engine';

/** The button springs up only when the player may go on, so that nobody touches it in vain. */
const ARRIVE: Clip = {
  name: 'arrive',
  seconds: 0.35,
  nodes: {
    '.': {
      scale: [
        [0, 0.3],
        [0.35, 1, ease.backOut],
      ],
    },
  },
};

/**
 * Template for one of today's awards, handed over as `propItem` and not placed in the tree here.
 * It carries its own script, which knows the label by the name `text`, so renaming the label means
 * changing `iconLab` too.
 */
const row = (
  <node name="gift" size={[170, 130]}>
    <NewUserGiftTodayAwardScript iconSp="icon" iconLab="text" />
    <Cell side={96} at={[0, 16]} />
    <Text name="text" fontSize={22} size={[168, 30]} at={[0, -50]} />
  </node>
);

/**
 * The script's fields are node names, and `go/label` is a path to the label inside the go button.
 * Keep them in step with the tree below.
 */
export default (
  <node name="newUserGift">
    <Script
      propLay="today"
      propItem={row}
      tomorrowPropLay="awards"
      tomorrowGetAwardTipNode="promise"
      tomorrowTipLab="tip"
      goGameBtn="go"
      goGameLab="go/label"
    />
    <Panel title="新手礼包" />
    <Card tone="blue" size={[270, 430]} at={[-286, -18]}>
      <Rays size={[260, 260]} opacity={170} />
      <Title text="扬帆起航" fontSize={40} at={[0, 162]} />
      <Icon picture="fish/gifts/packs/newcomer" side={244} />
      <Outlined text="欢迎来到《深海捕鱼》" fontSize={24} at={[0, -166]} />
    </Card>
    <node at={[142, 0]}>
      <Text text="今日好礼已到账" fontSize={28} color={colors.good} at={[0, 176]} />
      <layout name="today" gap={8} at={[0, 88]} />
      <Divider width={520} at={[0, 12]} />
      <Text name="promise" text="明日登录还可领取" fontSize={26} at={[0, -18]} />
      <Text name="tip" text="明日登录还有好礼" fontSize={26} at={[0, -60]} active={false} />
      <AwardRow count={5} side={84} at={[0, -86]} />
      <TextButton
        name="go"
        text="收下"
        size={[240, 72]}
        at={[0, -188]}
        active={false}
        onClick={call(Script, 'onClickOpen')}
      >
        <Animation clips={[ARRIVE]} playOnLoad />
      </TextButton>
    </node>
  </node>
);
