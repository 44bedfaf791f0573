/*
 * Defines the farm's pop-ups as templates: choosing a seed, confirming a removal and showing a
 * harvest. Each has its own script on the root node, which is given node names and receives the
 * taps. The harvest view takes two further templates, for a reward and for a score. Crop names,
 * pictures and stock labels come from the shared look module, so their order has to agree with the
 * seed codes used here.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { CheckBox, Dim, Glow, Icon, Outlined, Text, TextButton, Title, TitlePlate } from '@game/assets/theme';
import { SEED_CODES } from '@game/client/handle/layerScript/Activity/211/planting';
import { QinLaoZhiFuGetRewardLbScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuGetRewardLbScript';
import { QinLaoZhiFuGetRewardView } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuGetRewardView';
import { QinLaoZhiFuGetRwardScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuGetRwardScript';
import { QinLaoZhiFuPlantScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuPlantScript';
import { QinLaoZhiFuRemoveScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRemoveScript';
import { call } from '@game/engine';
import { CROP_NAMES, look, ofKinds, STOCK_LABELS } from './look';

/**
 * One index picks the picture, name, stock label and seed code, so SEED_CODES must follow the
 * order of the crops. The code is passed to the handler as a string. Subtracting 1.5 centres the
 * four buttons: they stand at -132, -44, 44 and 132.
 */
export const seedChoice = (
  <node name="seedChoice">
    <QinLaoZhiFuPlantScript {...STOCK_LABELS} />
    <blocker spriteFrame={`${look}/look/band`} size={[372, 126]} at={[0, 106]}>
      {ofKinds('seed').map((picture, index) => (
        <button
          name={`seed${index}`}
          spriteFrame={picture}
          at={[(index - 1.5) * 88, 14]}
          onClick={call(QinLaoZhiFuPlantScript, 'onClickBtn', `${SEED_CODES[index]}`)}
        >
          <Outlined text={CROP_NAMES[index]} fontSize={20} at={[0, -50]} />
          <sprite spriteFrame="theme/pill" size={[40, 26]} at={[24, 26]}>
            <Outlined name={`stock${index}`} fontSize={20} size={[32, 24]} />
          </sprite>
        </button>
      ))}
    </blocker>
  </node>
);

/**
 * The box for not asking again starts unticked and is bound as "toggle", a name that has to come
 * from CheckBox. The message is written in braces because a plain JSX attribute would show the \n
 * as two characters instead of breaking the line.
 */
export const removalQuestion = (
  <node name="removeTips">
    <QinLaoZhiFuRemoveScript check_box="toggle" />
    <Dim />
    <EventPanel
      look={look}
      title="铲除作物"
      size={[560, 360]}
      onClose={call(QinLaoZhiFuRemoveScript, 'onClickBtnClose')}
    >
      <Text text={'铲除后种子不会退还\n确定要铲除吗？'} fontSize={28} lineHeight={40} at={[0, 70]} />
      <CheckBox text="不再提示" isChecked={false} at={[-52, -12]} />
      <TextButton name="ok" text="确定" at={[0, -86]} onClick={call(QinLaoZhiFuRemoveScript, 'onClickBtnQueDing')} />
    </EventPanel>
  </node>
);

/**
 * Nothing here names the icon, so the "icon" binding relies on the default name that Icon gives
 * its node. The glow comes first and so lies behind the picture.
 */
const rewardIcon = (
  <node name="reward">
    <QinLaoZhiFuGetRwardScript spr_icon="icon" lb_num="count" />
    <Glow size={[170, 170]} />
    <Icon side={96} />
    <Outlined name="count" fontSize={28} at={[0, -50]} />
  </node>
);

/**
 * The script sits on the title itself and binds it with ".", so the label needs no wrapper node.
 */
const scoreLabel = (
  <Title name="score" at={[0, 20]}>
    <QinLaoZhiFuGetRewardLbScript lb_score="." />
  </Title>
);

/**
 * The "icons" node follows the mask, so rewards placed in it appear above the dimmed backdrop. The
 * mask starts inactive along with its heading, so the two appear together when the view switches
 * it on.
 */
export const harvest = (
  <node name="harvest">
    <QinLaoZhiFuGetRewardView
      lay_content="icons"
      spr_zhezhao="mask"
      pre_get_reward={rewardIcon}
      pre_get_reward_lb={scoreLabel}
    />
    <node name="mask" active={false}>
      <Dim />
      <TitlePlate text="大丰收" width={440} at={[0, 262]} />
    </node>
    <node name="icons" />
  </node>
);
