/*
 * Builds the page on which two walkers approach each other from either side, again as a script and
 * a content element joined through node names. The left purse and the left bar belong to one
 * walker, the right ones to the other. Each purse button calls its own handler, while the gold
 * button and the refill button call two more on the same script. The walkers get no position here.
 */
import { Bar, Icon, LEFT, Outlined, type SpriteProps, TextButton, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity429QueQiao } from '@game/client/handle/layerScript/Activity/429/Activity429QueQiao';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { PageScene } from '../../kit/parts/frames';
import { look } from './look';

/** Above the ends of the bars' stretches, the cowherd's from the left and the weaver's from the right. */
const STEP_X = [-305, -218, -134, -50];
/**
 * Centred at -200 and 200, the bars cover -350 to -50 and 50 to 350. Their inner ends thus lie
 * under the innermost steps, and the right one is reversed so that both fill towards the middle.
 */
const BAR: Pair = [300, 18];

/** The mark of a step that is reached. */
const Step = ({ x }: { x: number }) => (
  <AwardCell dark side={70} at={[x, 0]}>
    <node name="klj">
      <sprite spriteFrame="widgets/highlight" size={[86, 86]} />
    </node>
    <node name="touming">
      <sprite spriteFrame="theme/round" color="#240c54" opacity={120} size={[70, 70]} />
    </node>
    <node name="duihao">
      <Icon picture="theme/tick" side={42} />
    </node>
  </AwardCell>
);

/**
 * Takes the sprite's own properties as well, so that a caller can name and place the purse
 * directly.
 */
interface PurseProps extends SpriteProps {
  walker: string;
  onClick: HandlerCall;
}

/**
 * Both purses have the same inner names, icon, current, need and step, so they can be told apart
 * only by the name of the purse itself. The remaining properties are spread last and may therefore
 * replace the default picture or size.
 */
const WalkerPurse = ({ walker, onClick, ...props }: PurseProps) => (
  <sprite spriteFrame={`${look}/look/band`} size={[232, 108]} {...props}>
    <Icon name="icon" side={58} at={[-76, 22]} />
    <layout name="ly" gap={4} anchor={LEFT} at={[-36, 26]}>
      <Outlined name="current" fontSize={26} color="#ffe680" />
      <Outlined text="/" fontSize={22} />
      <Outlined name="need" fontSize={22} />
    </layout>
    <TextButton name="step" text={`${walker}前进`} size={[176, 50]} at={[0, -24]} onClick={onClick} />
  </sprite>
);

/**
 * Left and right must stay paired with the page: knots goes with leftBar and the onLeft button,
 * charms with rightBar and onRight. Swapping one alone would mix up the two walkers.
 */
export const meetingScript = (
  <Activity429QueQiao
    p_timeLb="meetings"
    p_leftNode="knots"
    p_rightNode="charms"
    p_awardNode="steps"
    p_niuLangNode="niulang"
    p_zhiNvNode="zhinv"
    p_leftProgressBar="leftBar"
    p_rightProgressBar="rightBar"
    p_animNode="show"
  />
);

/**
 * The steps have no names, so their order is what identifies them: the first four run from -305 in
 * to -50, the next four from 305 in to 50. Both halves count from the outer end to the middle, in
 * the direction of the walk. Reordering the list would change which step an index means.
 */
export const meetingPage = (
  <>
    <PageScene picture={`${look}/crossing`} />
    <node name="walk" at={[-10, -12]} scale={0.88}>
      <Icon name="niulang" picture={`${look}/cowherd`} side={136} />
      <Icon name="zhinv" picture={`${look}/weaver`} side={136} />
    </node>
    <node name="steps" at={[0, -22]}>
      {[...STEP_X, ...STEP_X.map(x => -x)].map(x => (
        <Step x={x} />
      ))}
    </node>
    <Bar dark name="leftBar" tone="blue" size={BAR} at={[-200, -78]} />
    <Bar dark name="rightBar" tone="pink" size={BAR} at={[200, -78]} reverse />
    <WalkerPurse name="knots" walker="牛郎" at={[-250, -164]} onClick={call(Activity429QueQiao, 'onLeft')} />
    <WalkerPurse name="charms" walker="织女" at={[250, -164]} onClick={call(Activity429QueQiao, 'onRight')} />
    <Toast size={[190, 36]} at={[0, -124]}>
      <layout gap={6}>
        <Outlined text="已相会" fontSize={20} />
        <Outlined name="meetings" fontSize={24} color="#ffe680" />
        <Outlined text="次" fontSize={20} />
      </layout>
    </Toast>
    <TextButton
      name="meet"
      tone="gold"
      text="一键相会"
      size={[188, 62]}
      at={[0, -180]}
      onClick={call(Activity429QueQiao, 'onAllUse')}
    />
    <TextButton
      name="more"
      text="补充信物"
      size={[140, 50]}
      at={[294, 206]}
      onClick={call(Activity429QueQiao, 'onAddMore')}
    />
    <node name="show" at={[0, 30]} />
  </>
);
