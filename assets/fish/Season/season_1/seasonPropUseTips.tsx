/*
 * Lays out a small notice that the player has received season props, with a tick against further
 * reminders and a button to go and use them. Closing, ticking and going all call clickBtnCb of
 * SeasonUsePropTips, which tells them apart by the Choice value.
 */
import { Icon, Panel, panelSizes, Paragraph, Text, TextButton } from '@game/assets/theme';
import { Choice, SeasonUsePropTips } from '@game/client/handle/Season/season_1/SeasonUsePropTips';
import { props } from '@game/common/props/seasons';
import { call } from '@game/engine';

/**
 * The box and its label are inside the "tick" button, so a click on the words counts too. The mark
 * "point" is active as laid out.
 */
export default (
  <node name="seasonPropUseTips">
    <SeasonUsePropTips />
    <Panel title="赛季道具" size={panelSizes.small} onClose={call(SeasonUsePropTips, 'clickBtnCb', Choice.CLOSE)} />
    <Icon picture={`fish/bag/icon/${props.HORN.id}`} side={92} at={[-190, 50]} />
    <Icon picture={`fish/bag/icon/${props.DRUM.id}`} side={92} at={[190, 50]} />
    <Paragraph text="您获得了赛季道具！带入赛季初级场，即可召来赛季大鱼。" fontSize={24} size={[270, 0]} at={[0, 50]} />
    <button name="tick" size={[220, 48]} at={[0, -52]} onClick={call(SeasonUsePropTips, 'clickBtnCb', Choice.TICK)}>
      <sprite spriteFrame="theme/box" at={[-72, 0]}>
        <Icon name="point" picture="theme/tick" side={34} />
      </sprite>
      <Text text="不再提醒" fontSize={22} at={[14, 0]} />
    </button>
    <TextButton text="前往使用" at={[0, -122]} onClick={call(SeasonUsePropTips, 'clickBtnCb', Choice.GO)} />
  </node>
);
