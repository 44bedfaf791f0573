/*
 * Lays out the quiz: rules on the left, and the question, its options and the action buttons on
 * the right. The script is given the names of the nodes for the time, accuracy, question number
 * and question text, so a renamed node needs the matching prop changed. Clicks go back to the
 * script's methods by name.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { buttonSizes, Caption, CloseButton, colors, Icon, LEFT, Outlined, Rich, RIGHT } from '@game/assets/theme';
import { Text, TextButton, Title, Well } from '@game/assets/theme';
import { FishTestView as Script } from '@game/client/handle/layerScript/FishTest/FishTestView';
import { QUIZ_LETTERS } from '@game/common/data/centre';
import { call } from '@game/engine';

const RES = 'fish/FishTest/res/';
/**
 * The centre line of the right half: slate, options, buttons and footnote all stand on it, and the
 * title is offset from it, at 140 - 130 = 10.
 */
const BOARD_X = 140;

/**
 * Fills a grid two wide: odd indexes go right, and the first two go in the upper row. Index 0
 * lands at (-169, 43) and index 3 at (169, -43), leaving gaps of 12 across and 8 down. There are
 * places for four only, as index 4 would cover index 2. The tick and the cross share one spot and
 * both start hidden.
 */
const Option = ({ index }: { index: number }) => (
  <button
    name={`option${QUIZ_LETTERS[index]}`}
    spriteFrame="theme/row"
    size={[326, 78]}
    at={[(index % 2 ? 1 : -1) * 169, index < 2 ? 43 : -43]}
  >
    <sprite spriteFrame="theme/disc-purple" size={[52, 52]} at={[-124, 1]} />
    <Caption name="index" tone="purple" text={QUIZ_LETTERS[index]} fontSize={30} at={[-124, 3]} />
    <Text name="answer" fontSize={28} anchor={LEFT} size={[186, 40]} at={[-84, 0]} />
    <node name="state" at={[128, 2]}>
      <Icon name="yes" picture="theme/tick" side={56} active={false} />
      <Icon name="error" picture={`${RES}wrong`} active={false} />
    </node>
  </button>
);

/**
 * The four action buttons share one position and start inactive, so no more than one should be
 * switched on at a time. The last two merely state a condition and can't be pressed. The accuracy
 * figure has a text of its own between the brackets, so it can change without them.
 */
export default (
  <node name="fishTestView">
    <Script actTime="time" porDesc="accuracy" queIndex="number" queDesc="question" />
    <blocker spriteFrame={`${RES}frame`} at={[0, -14]} />
    <sprite spriteFrame={`${RES}sage`} at={[-350, 124]}>
      <Float y={124} />
    </sprite>
    <sprite spriteFrame={`${RES}title`} at={[BOARD_X - 130, 256]} />
    <layout align="center" anchor={RIGHT} at={[444, 228]}>
      <Outlined text="活动时间:" color={colors.gold} />
      <Outlined name="time" />
    </layout>
    <Well size={[270, 270]} at={[-344, -138]}>
      <Title text="试炼规则" fontSize={26} at={[0, 108]} />
      <scrollView size={[244, 210]} at={[0, -20]}>
        <layout name="content" type="column">
          <Rich name="rule" align="left" color={colors.white} fontSize={20} lineHeight={29} size={[244, 0]} />
        </layout>
      </scrollView>
    </Well>
    <sprite spriteFrame={`${RES}slate`} size={[672, 190]} at={[BOARD_X, 106]}>
      <Title name="number" text="第一题" anchor={LEFT} at={[-304, 54]} />
      <layout align="center" anchor={RIGHT} at={[304, 54]}>
        <Text text="(准确率" color={colors.foam} />
        <Text name="accuracy" text="0/0" color={colors.gold} />
        <Text text=")" color={colors.foam} />
      </layout>
      <Text name="question" color={colors.white} fontSize={34} lineHeight={44} wrap size={[608, 96]} at={[0, -18]} />
    </sprite>
    <node name="options" at={[BOARD_X, -82]}>
      {QUIZ_LETTERS.map((_, index) => (
        <Option index={index} />
      ))}
    </node>
    <node name="btns" at={[BOARD_X, -210]}>
      <TextButton
        name="start"
        text="开始答题"
        size={buttonSizes.large}
        active={false}
        onClick={call(Script, 'clickBtnsCb', '1')}
      />
      <TextButton
        name="lottery"
        text="去抽奖"
        size={buttonSizes.large}
        active={false}
        onClick={call(Script, 'clickLottly')}
      />
      <TextButton name="over" text="本期已参与" size={buttonSizes.large} interactable={false} active={false} />
      <TextButton name="end" text="本期已结束" size={buttonSizes.large} interactable={false} active={false} />
    </node>
    <Outlined text="* 幸运答题礼包将通过邮件发放，请注意查收" fontSize={20} at={[BOARD_X, -266]} />
    <CloseButton at={[492, 256]} onClick={call(Script, 'clickCloseCb')} />
  </node>
);
