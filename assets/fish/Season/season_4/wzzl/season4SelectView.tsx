/*
 * Lays out the panel in which heroes are placed in the formation and raised in level. The list on
 * the left offers the heroes, and the right side shows the current one with its properties, the
 * needs of the next level, the tabs of the five posts and four actions. Formation finds these
 * nodes by paths from the root, and the actions and the close button report to its one click
 * handler with a button code.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Badge, colors, Icon, paperOf, Row, Text, TextButton, type ToneName } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import {
  FormationButton,
  Season4SelectWuJiang as Formation,
} from '@game/client/handle/Season/season_4/Season4SelectWuJiang';
import { call, type Pair } from '@game/engine';
import { look } from '../parts/look';

/**
 * Given to both the panel and paperOf, so that the view's contents stay aligned with the paper;
 * changing just one of the two would shift them apart.
 */
const SIZE: Pair = [1040, 590];
/**
 * Four cells of 96 with three gaps of 4 take 396, which just fits the list's width of 400.
 */
const CELL: Pair = [96, 126];
const LIST_X = -292;
/**
 * Middle of the right side for the level-up needs and the actions; the tabs are placed from it
 * too, starting 232 to its left.
 */
const RIGHT_X = 188;
/**
 * Binds a button code to the shared click handler, so a further button needs a code and no
 * callback of its own.
 */
const press = (button: string) => call(Formation, 'clickBtnCb', button);

/**
 * One hero in the list. The state node is raised by 10 and its two frames lowered by 10, which
 * puts them back in the middle of the cell. The chosen frame, the soul badge and the lock start
 * inactive, and the button on top spans the whole cell.
 */
const HeroRow = () => (
  <node name="card" size={CELL}>
    <node name="state" at={[0, 10]}>
      <sprite name="box" spriteFrame="theme/row" size={CELL} at={[0, -10]} />
      <sprite name="select" spriteFrame="theme/row-chosen" size={CELL} at={[0, -10]} active={false} />
    </node>
    <sprite name="icon" sizeMode="custom" size={[80, 80]} at={[0, 16]} />
    <node name="info" at={[0, -42]}>
      <Text name="name" fontSize={21} />
    </node>
    <Badge name="hun" text="魂" at={[30, 46]} active={false} />
    <Icon name="lock" picture="theme/lock" side={40} active={false} />
    <button name="btn" size={CELL} />
  </node>
);

/** A value now, and what the next level makes of it. */
const Property = ({ name, title, index }: { name: string; title: string; index: number }) => (
  <node name={name} at={[0, 72 - 44 * index]}>
    <Row size={[286, 40]} />
    <Text text={title} fontSize={21} color={colors.faded} at={[-108, 0]} />
    <Text name={`cur_${name}`} fontSize={22} size={[76, 30]} at={[-34, 0]} />
    <Icon picture="theme/right" side={22} at={[22, 0]} />
    <Text name={`next_${name}`} fontSize={22} color={colors.good} size={[84, 30]} at={[86, 0]} />
  </node>
);

/**
 * The offset of 1.5 centres four buttons, at x -216, -72, 72 and 216, with 10 units between them.
 * The name carries the button code because Formation looks up the raise button by a path ending in
 * it.
 */
const Action = ({ text, tone, button, index }: { text: string; tone: ToneName; button: string; index: number }) => (
  <TextButton
    name={`action${button}`}
    text={text}
    tone={tone}
    autoGrey
    size={[134, 60]}
    at={[(index - 1.5) * 144, -206]}
    onClick={press(button)}
  />
);

/**
 * Both the view and the empty tip start inactive, so just the panel shows until one of them is
 * switched on. The nodes named by path can't be renamed or moved to another parent without
 * changing the path given to Formation. The four property rows step down by 44 from y 72 to -60,
 * and a property's name also forms the names of its present and next value, as in cur_lv and
 * next_lv.
 */
export default (
  <node name="formation">
    <Formation
      heroList="view/heroes"
      curHero="view/curHero"
      heroDesc="view/desc"
      upNeedHero="view/upNeed/hero"
      upLvBtn={`view/actions/action${FormationButton.RAISE}`}
      upNeedNode="view/upNeed"
      zhengRong="view/tagList"
    />
    <EventPanel name="bg" look={look} title="武将布阵" size={SIZE} onClose={press(FormationButton.CLOSE)} />
    <node name="view" {...paperOf(SIZE)} active={false}>
      <list
        name="heroes"
        size={[400, 396]}
        at={[LIST_X, 36]}
        columns={4}
        gap={4}
        row={<HeroRow />}
        render={call(Formation, 'heroListCall')}
      />
      <TextButton
        text="前往招贤"
        tone="gold"
        size={[190, 60]}
        at={[LIST_X, -206]}
        onClick={call(Formation, 'clickGoToCallWuJiangCb')}
      />
      <node name="curHero" at={[4, 122]}>
        <node name="mask">
          <sprite name="icon" sizeMode="custom" size={[160, 209]} />
        </node>
        <sprite name="name" at={[0, -78]} />
        <sprite name="type" at={[-60, 84]} />
      </node>
      <node name="desc" at={[256, 134]}>
        <Property name="lv" title="等级" index={0} />
        <Property name="attack" title="攻击" index={1} />
        <Property name="defence" title="防御" index={2} />
        <Property name="life" title="生命" index={3} />
      </node>
      <node name="upNeed" at={[RIGHT_X, -32]}>
        <Text text="升级需要" fontSize={21} color={colors.faded} at={[-190, 0]} />
        <node name="hero" at={[-110, 0]}>
          <sprite name="icon" sizeMode="custom" size={[54, 54]} />
          <node name="info" at={[0, -14]}>
            <Text name="name" fontSize={20} active={false} />
          </node>
        </node>
        <layout name="layout" gap={12} at={[40, 0]}>
          <Text name="name" fontSize={22} />
          <richText name="count" fontSize={26} />
        </layout>
      </node>
      <TabList
        texts={['左护军', '左前锋', '中锋', '右前锋', '右护军']}
        kind="top"
        tabSize={[106, 52]}
        at={[RIGHT_X - 232, -116]}
      />
      <node name="actions" at={[RIGHT_X, 0]}>
        <Action text="上阵" tone="go" button={FormationButton.UP} index={0} />
        <Action text="下阵" tone="blue" button={FormationButton.DOWN} index={1} />
        <Action text="升级" tone="gold" button={FormationButton.RAISE} index={2} />
        <Action text="一键上阵" tone="purple" button={FormationButton.FILL} index={3} />
      </node>
    </node>
    <node name="emptyTip" active={false}>
      <Text text="尚未拥有武将，先去招贤吧！" fontSize={30} at={[0, 30]} />
      <TextButton text="前往招贤" size={[220, 72]} at={[0, -70]} onClick={call(Formation, 'clickGoToCallWuJiangCb')} />
    </node>
  </node>
);
