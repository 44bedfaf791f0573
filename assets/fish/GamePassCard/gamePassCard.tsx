/*
 * Lays out the pass: three tabs on top, three fixed reward tiers on the left, and a horizontal
 * list of days beside them. The tiers and each day's cells take their heights from the same array,
 * which keeps them level while the list scrolls. Names tie the markup to the script, which is told
 * the paid tiers and the red dots by name.
 */
import { Sheet, StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { Card, colors, Icon, LEFT, Outlined, RedDot, Row, Text, TextButton, type ToneName } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { GamePassCard } from '@game/client/handle/layerScript/gamePass/GamePassCard';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type MethodName } from '@game/engine';

/**
 * The parameter type limits `method` to the method names of GamePassCard, so a misspelt handler is
 * caught by the type check.
 */
const on = (method: MethodName<GamePassCard>) => call(GamePassCard, method);
const LOOK = 'fish/activity/407';
const PAGES = ['登录通行证', '签到通行证', '活跃通行证'];
/** The heights of the free, the plus and the vip column. */
const LINES = [82, -24, -130];
/**
 * With a width of 156 the tier cards end at -322 + 78 = -244, and the list begins at 84 - 320 =
 * -236, which leaves a gap of 8.
 */
const LINE_X = -322;
/**
 * Tiers are 106 apart, so a height of 102 leaves 4 between the cells; a taller cell needs wider
 * steps in LINES.
 */
const CELL = [108, 102] as const;

/**
 * The template for one day in the list. Under both `award` and `state` the children follow LINES,
 * so child 0 is free, 1 plus and 2 vip; keep the two in step. `state` comes after `award` so that
 * its masks and marks cover the reward. The `get` button calls the same handler as the one-key
 * button above the list.
 */
const day = (
  <node name="passDay" size={[112, 366]}>
    <sprite spriteFrame="theme/button-blue" size={[108, 42]} at={[0, 160]} />
    <Outlined name="day" at={[0, 162]} />
    {LINES.map((y, line) => (
      <Row look={line > 0 ? 'chosen' : undefined} size={CELL} at={[0, y]} />
    ))}
    <node name="award">
      {LINES.map(y => (
        <AwardCell side={80} at={[0, y]} />
      ))}
    </node>
    <node name="state">
      {LINES.map(y => (
        <node at={[0, y]}>
          <button name="get" spriteFrame="widgets/highlight" size={CELL} onClick={on('clickOneKeyGet')} />
          <sprite name="mask" spriteFrame="theme/round" color={colors.ink} opacity={18} size={CELL} />
          <node name="already_get">
            <sprite spriteFrame="theme/round" color={colors.ink} opacity={80} size={CELL} />
            <Icon picture="theme/tick" side={56} />
          </node>
          <Icon name="lock" picture="theme/lock" side={38} at={[-34, 30]} />
        </node>
      ))}
    </node>
  </node>
);

/**
 * The free tier has nothing to buy, so its text sits near the middle. For the others the text
 * moves up to 28, and the price button and the unlocked mark share the space below; the mark
 * starts hidden, as the two would overlap.
 */
const Line = ({ name, text, tone, line }: { name: string; text: string; tone: ToneName; line: number }) => (
  <Card name={name} tone={tone} size={[156, 104]} at={[LINE_X, LINES[line]]}>
    <Outlined text={text} fontSize={26} at={[0, line > 0 ? 28 : 2]} />
    {line > 0 && (
      <CostButton name="lock" icon="theme/ticket" size={[136, 46]} at={[0, -18]} onClick={on('clickBuyGiftCb')} />
    )}
    {line > 0 && <DoneMark name="unlock" text="已解锁" dark at={[0, -18]} active={false} />}
  </Card>
);

/**
 * The dot names passed to the script and those on the tabs both come from PAGES, so they can't
 * drift apart. The row has no room for a fourth tab: three take 3 * 160 + 2 * 8 = 496 and end at
 * 94, while the tasks button starts at 107.
 */
export default (
  <node name="gamePassCard">
    <GamePassCard options={['plus', 'vip']} rpList={PAGES.map((_, page) => `dot${page}`)} />
    <StagePanel look={LOOK} size={[1060, 560]} host={[-438, -40, 0.94]} onClose={on('clickCloseCb')}>
      <Sheet look={LOOK} size={[826, 476]} at={[92, 0]}>
        <layout name="option" gap={8} anchor={LEFT} at={[-402, 204]}>
          <TagList />
          {PAGES.map((text, page) => (
            <button
              name={`tab${page}`}
              spriteFrame="widgets/chip"
              disabledSprite="widgets/chip-chosen"
              size={[160, 52]}
              onClick={call(TagList, 'clickTag')}
            >
              <Text name="title" text={text} fontSize={26} at={[0, 2]} />
              <RedDot name={`dot${page}`} at={[70, 18]} active={false} />
            </button>
          ))}
        </layout>
        <TextButton
          name="tasks"
          tone="gold"
          text="活跃任务"
          size={[142, 52]}
          at={[178, 204]}
          onClick={on('clickHuoYueTaskCb')}
        >
          <RedDot name="huoYueRedPoint" at={[62, 20]} active={false} />
        </TextButton>
        <TextButton
          name="btn_oneKeyGet"
          text="一键领取"
          size={[142, 52]}
          at={[328, 204]}
          onClick={on('clickOneKeyGet')}
        >
          <RedDot name="oneKeyRedPoint" at={[62, 20]} active={false} />
        </TextButton>
        <node at={[0, -14]}>
          <layout gap={6} at={[LINE_X, 160]}>
            <Text text="进度" color={colors.faded} />
            <Text name="signDay" fontSize={28} color={colors.bad} />
          </layout>
          <Line name="free" text="免费" tone="blue" line={0} />
          <Line name="plus" text="精英" tone="orange" line={1} />
          <Line name="vip" text="典藏" tone="purple" line={2} />
          <list name="list" direction="horizontal" size={[640, 366]} at={[84, 0]} row={day} render={on('listCall')} />
        </node>
        <layout gap={6} at={[0, -217]}>
          <Text text="本期剩余" fontSize={20} color={colors.faded} />
          <Text name="leftDay" fontSize={20} color={colors.good} />
        </layout>
      </Sheet>
    </StagePanel>
  </node>
);
