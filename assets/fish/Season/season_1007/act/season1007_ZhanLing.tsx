/*
 * Builds the season pass panel: a progress bar with its buttons on top, and below it three
 * headings, a sideways list of steps and a fixed preview step. List and preview use the same Step,
 * and LINES sets the heights for steps and headings alike, so awards stay level with their
 * heading. Buttons send a PassButton value to one handler, and listCall renders the steps.
 */
import { colors, Icon, Outlined, RedDot, Row, Text, TextButton } from '@game/assets/theme';
import { PassAward } from '@game/assets/widgets/parts/awards';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { PassButton, SeasonTokenV2 } from '@game/client/handle/Season/season_1007/SeasonTokenV2';
import { call, type Pair } from '@game/engine';
import { SkyPanel } from '../parts/SkyPanel';
import { res } from '../parts/look';

/**
 * Also serves the close and rule buttons of the surrounding panel, so the handler has to tell
 * those apart by value too.
 */
const press = (button: string) => call(SeasonTokenV2, 'clickBtnCb', button);

const SIDE = 60;
/**
 * With gaps of 6, the list's 548 shows three whole steps, 450 wide, and 92 of the fourth, a hint
 * that it scrolls.
 */
const STEP: Pair = [146, 304];
/** The lines from the top, with as many cells as they have awards. */
const LINES = [
  { name: 'vip', y: 74, cells: 2 },
  { name: 'mid', y: 0, cells: 1 },
  { name: 'normal', y: -74, cells: 1 },
];
/**
 * Matched to LINES by index, so both must keep the same order. The last entry has no button on
 * purpose of the check below: it gets neither a lock nor a tap. The other two produce "lock0" and
 * "lock1", the names handed to SeasonTokenV2.
 */
const HEADINGS = [
  { text: '至尊', tone: 'purple', button: PassButton.supreme },
  { text: '精英', tone: 'gold', button: PassButton.elite },
  { text: '普通', tone: 'blue' },
] as const;

/**
 * The arrow sits at -146 / 2 - 2 = -75, across the left edge, so it seems to lead in from the step
 * before.
 */
const Step = ({ name, look }: { name: string; look?: 'chosen' }) => (
  <Row name={name} look={look} size={STEP}>
    <Text name="lv" fontSize={26} at={[0, 130]} />
    <Icon name="arrow" picture={`${res}/step`} side={30} at={[-STEP[0] / 2 - 2, 130]} />
    <node name="awards" at={[0, -22]}>
      {LINES.map(line => (
        <layout name={line.name} gap={6} at={[0, line.y]}>
          {Array.from({ length: line.cells }, () => (
            <PassAward side={SIDE} />
          ))}
        </layout>
      ))}
    </node>
  </Row>
);

/**
 * Both red dots are called "rp", so they are addressed through their parents, as "claim/rp" and
 * "walk/rp". The three children of mill_info overlap and all start inactive; one at a time should
 * be switched on. Headings are lowered by 22 because the awards node inside a step is: the vip
 * line at 74 comes out at 52 in both.
 */
export default (
  <node name="season1007_ZhanLing">
    <SeasonTokenV2
      tokenList="steps"
      lockSps={['lock0', 'lock1']}
      previewAward="preview"
      rpNodes={['claim/rp', 'walk/rp']}
      millInfo="mill_info"
    />
    <SkyPanel title="寻师之路" onClose={press(PassButton.close)} onRule={press(PassButton.rule)}>
      <node name="way" at={[0, 188]}>
        <Icon picture={`${res}/road`} side={70} at={[-376, 0]} />
        <Text text="已前行" fontSize={22} color={colors.faded} at={[-294, 16]} />
        <layout name="walked" gap={4} at={[-294, -14]}>
          <Text name="gotoM1" fontSize={32} color={colors.bad} />
          <Text text="米" fontSize={22} color={colors.faded} />
        </layout>
        <node name="mill_info" at={[-130, 0]}>
          <Text name="full" text="已抵达终点" fontSize={24} color={colors.good} active={false} />
          <node name="nextNeed" active={false}>
            <Text text="距下一米还需经验" fontSize={21} color={colors.faded} at={[-24, 0]} />
            <Text name="value" fontSize={24} color={colors.bad} at={[86, 0]} />
          </node>
          <node name="desc" active={false}>
            <Text text="登云履已备好" fontSize={22} color={colors.good} at={[0, 14]} />
            <Text name="gotoM2" fontSize={20} at={[0, -16]} />
          </node>
        </node>
        <node name="assets" at={[32, 0]}>
          <AwardIconComponent AwardBreak />
          <Icon side={54} />
          <Outlined name="cnt" fontSize={20} at={[14, -22]} />
        </node>
        <TextButton name="walk" text="一键前进" size={[140, 52]} at={[142, 0]} onClick={press(PassButton.walk)}>
          <RedDot name="rp" at={[64, 22]} active={false} />
        </TextButton>
        <TextButton
          name="tasks"
          tone="blue"
          text="任务"
          size={[92, 52]}
          at={[264, 0]}
          onClick={press(PassButton.tasks)}
        />
        <TextButton
          name="gifts"
          tone="gold"
          text="礼包"
          size={[92, 52]}
          at={[362, 0]}
          onClick={press(PassButton.gifts)}
        />
      </node>
      <node name="road" at={[0, -10]}>
        {HEADINGS.map(({ text, tone, ...heading }, line) => (
          <TextButton
            tone={tone}
            text={text}
            size={[88, 56]}
            at={[-362, LINES[line].y - 22]}
            onClick={'button' in heading ? press(heading.button) : undefined}
          >
            {'button' in heading && <Icon name={`lock${line}`} picture="theme/lock" side={30} at={[-40, 22]} />}
          </TextButton>
        ))}
        <list
          name="steps"
          direction="horizontal"
          size={[548, STEP[1] + 6]}
          at={[-36, 0]}
          gap={6}
          row={<Step name="step" />}
          render={call(SeasonTokenV2, 'listCall')}
        />
        <node at={[326, 0]}>
          <Step name="preview" look="chosen" />
        </node>
      </node>
      <TextButton name="claim" text="一键领取" size={[220, 56]} at={[0, -202]} onClick={press(PassButton.claim)}>
        <RedDot name="rp" at={[102, 22]} active={false} />
      </TextButton>
    </SkyPanel>
  </node>
);
