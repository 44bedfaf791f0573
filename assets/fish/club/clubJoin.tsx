/*
 * Lists clubs that can be joined and offers three actions: load more, join quickly, or join the
 * selected club. The list script creates rows from ClubRow, and a tap on a row goes to that row's
 * own script, which holds the highlight. The buttons below the table talk to the list script,
 * which also owns the overlay confirming that an application was sent.
 */
import { colors, Icon, Row, Text, TextButton } from '@game/assets/theme';
import { ClubJoinInItemScript } from '@game/client/handle/layerScript/club/entry/ClubJoinInItemScript';
import { ClubJoinInScript } from '@game/client/handle/layerScript/club/entry/ClubJoinInScript';
import { call } from '@game/engine';
import { Answer, ClubPanel, Entry, look, Notice, Overlay, Table } from './parts/pieces';

/**
 * Shared by the row button and its highlight, so the highlight covers the row exactly. The table
 * takes its width from here too.
 */
const ROW = [856, 58] as const;
/**
 * Column centres for headings and cells. The name cell is the exception: it is shifted by 24 to
 * -306 and aligned left, which leaves space for the token icon at -400.
 */
const X = { name: -330, level: -190, count: -90, about: 190 };

/**
 * "chosen" is the first visible child, so when shown it covers the button's picture but stays
 * behind the icon and texts. Moving it further down would hide them.
 */
const ClubRow = () => (
  <button
    name="clubRow"
    spriteFrame="theme/row"
    size={ROW}
    dips={false}
    onClick={call(ClubJoinInItemScript, 'onClickItem')}
  >
    <ClubJoinInItemScript nameLab="name" levelLab="level" cntLab="count" introduceLab="about" selectedSp="chosen" />
    <Row name="chosen" look="chosen" size={ROW} active={false} />
    <Icon picture={`${look}/look/token`} side={36} at={[-400, 0]} />
    <Entry name="name" x={X.name + 24} align="left" />
    <Entry name="level" x={X.level} font="font/display" fontSize={24} />
    <Entry name="count" x={X.count} font="font/display" fontSize={24} />
    <Entry name="about" x={X.about} width={440} />
  </button>
);

/**
 * The notice text keeps a blank middle line between its two br tags, and the "applied" text is
 * laid over that gap at y 42. Changing the number of lines in the notice means moving that text as
 * well. "tip" is the overlay as a whole, while "applied" is just the line that the script writes.
 */
export default (
  <node name="clubJoin">
    <ClubJoinInScript
      scroll="table"
      itemLay="rows"
      itemPre={<ClubRow />}
      joinBtn="join"
      tipNode="tip"
      tipLab="applied"
    />
    <ClubPanel title="加入俱乐部" size={[920, 560]}>
      <Table
        size={[ROW[0], 388]}
        at={[0, 36]}
        columns={{ 俱乐部: X.name, 等级: X.level, 人数: X.count, 简介: X.about }}
      />
      <TextButton text="更多" tone="blue" at={[-330, -200]} onClick={call(ClubJoinInScript, 'onClickReqMore')} />
      <TextButton text="快速加入" tone="gold" at={[140, -200]} onClick={call(ClubJoinInScript, 'onClickFastJoin')} />
      <TextButton name="join" text="加入" at={[330, -200]} onClick={call(ClubJoinInScript, 'onClickJoin')} />
    </ClubPanel>
    <Overlay name="tip">
      <Notice title="申请已发出" text="您已申请加入<br/> <br/>请耐心等待会长审核">
        <Text name="applied" font="font/body" fontSize={26} color={colors.gold} at={[0, 42]} />
        <Answer onClick={call(ClubJoinInScript, 'onClickTipSure')} />
      </Notice>
    </Overlay>
  </node>
);
