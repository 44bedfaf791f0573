/*
 * Builds the welfare page, a scrolling grid of offers with two tip boards over it. WelfareRow is
 * the template for an offer: WelfareItemScript receives the names of its nodes and handles taps on
 * the row and on its button. Most of a row's texts and marks start hidden, so the row's state is
 * expressed by which of them are switched on.
 */
import {
  colors,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  RedDot,
  Rich,
  Text,
  TextButton,
  type TextProps,
  Title,
} from '@game/assets/theme';
import { WelfareItemScript } from '@game/client/handle/layerScript/club/home/WelfareItemScript';
import { call } from '@game/engine';
import { Board, Chosen, look, RES } from './pieces';

const ROW = [442, 112] as const;
/**
 * The go button and the texts that can replace it are centred on this one point.
 */
const BUTTON = [137, 0] as const;
const TEXT_X = -110;
const TIP = [400, 250] as const;

/**
 * A hidden line for the column under the title. Since props are spread last, a caller can override
 * even "active".
 */
const Status = (props: TextProps) => (
  <Text font="font/body" fontSize={20} anchor={LEFT} size={[168, 26]} active={false} {...props} />
);
/**
 * Holds the words that appear where the button would be. The button has to be hidden then, since
 * it is drawn later and would cover them.
 */
const InButtonsPlace = (props: TextProps) => <Text size={[150, 32]} at={BUTTON} active={false} {...props} />;

/**
 * The names given to the script must match the nodes below. The button's caption is a picture,
 * "word"; "summon" and "times" are an alternative pair on the same button, and both start hidden.
 */
export const WelfareRow = () => (
  <button
    name="welfareRow"
    spriteFrame="theme/row"
    size={ROW}
    dips={false}
    onClick={call(WelfareItemScript, 'onClickBg')}
  >
    <WelfareItemScript
      iconSp="icon"
      nameSp="title"
      flagLab="flag"
      itemBtn="go"
      btnSp="word"
      btnRedPointSp="redDot"
      selectSp="chosen"
      signInLab="signed"
      redMidLab="redMid"
      redBotLab="redBot"
      spr_chairman="chairman"
      spr_wz_zhaohuan="summon"
      lb_wz_times="times"
      lb_need_tips="chairmanOnly"
    />
    <Chosen size={ROW} />
    <Icon side={96} at={[-164, 0]} />
    <sprite name="chairman" spriteFrame={`${RES}chairman`} at={[-186, 38]} angle={14} active={false} />
    <layout type="column" justify="center" size={[168, ROW[1]]} anchor={LEFT} at={[TEXT_X, 0]}>
      <sprite name="title" anchor={LEFT} at={[-4, 0]} />
      <Status name="flag" />
      <Status name="redMid" color={colors.bad} />
    </layout>
    <InButtonsPlace name="redBot" color={colors.bad} />
    <InButtonsPlace name="signed" text="今日已签到" color={colors.good} />
    <InButtonsPlace name="chairmanOnly" text="需会长召唤" color={colors.faded} />
    <TextButton name="go" size={[148, 54]} at={BUTTON} onClick={call(WelfareItemScript, 'onClickBtn')}>
      <sprite name="word" at={[0, 3]} />
      <sprite name="summon" spriteFrame="fish/club/tc_club_jlbfl/btn_wz_zhaohuan" at={[-26, 3]} active={false} />
      <Outlined name="times" font={pictureFont({ ',': '/' })} outline="#0e5a22" at={[34, 3]} active={false} />
      <RedDot at={[66, 22]} active={false} />
    </TextButton>
  </button>
);

/**
 * The rich text is 44 narrower than the board, 356 of 400, which leaves 22 on either side.
 */
const Tip = ({ name, x }: { name: string; x: number }) => (
  <Board name={name} size={TIP} at={[x, 0]} active={false}>
    <Title name="title" at={[0, 88]} />
    <Rich name="words" size={[TIP[0] - 44, 160]} align="left" verticalAlign="top" at={[0, -24]} />
  </Board>
);

/**
 * Two rows of 442 with a gap of 6 take 890 of the 906, leaving 8 at each edge. The columns are
 * thus centred on -224 and 224, the same x as the tips, so a tip covers one column and leaves the
 * other visible.
 */
export const WelfarePage = () => (
  <node name="welfare">
    <Icon name="crest" picture={`${look}/look/token`} side={104} opacity={110} at={[224, -176]} />
    <scrollView size={[906, 478]}>
      <layout name="content" type="column">
        <layout name="offers" type="grid" size={[906, 0]} gap={6} padding={[8, 6]} />
      </layout>
    </scrollView>
    <Tip name="leftTip" x={-224} />
    <Tip name="rightTip" x={224} />
  </node>
);
