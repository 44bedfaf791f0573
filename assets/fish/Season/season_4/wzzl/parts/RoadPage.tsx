/*
 * Lays out the king road's main page: chapter tabs on top, both formations on the left, awards on
 * the right and the start button below. Season4KingRoad receives the names of these nodes, fills
 * the formations through its two list callbacks and handles the press that starts a challenge. The
 * level view and the fight view are siblings over one map, so either can be shown without the
 * other.
 */
import { Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { WIDE_PAGE } from '@game/assets/fish/Season/public/parts/WideHub';
import { Card, colors, Outlined, TextButton, Toast } from '@game/assets/theme';
import { AwardRow, ButtonPrice } from '@game/assets/widgets/parts/awards';
import { Season4KingRoad } from '@game/client/handle/Season/season_4/Season4KingRoad';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type HandlerCall, type NodeProps, type Pair } from '@game/engine';
import { HeroCell } from '../../parts/HeroCell';
import { CHAPTERS, res } from '../../parts/look';
import { FightView } from './FightView';

/**
 * Middle of the left column. A formation 596 wide reaches from -464 to 132, and the award card
 * around RIGHT_X starts at 158, so 26 units lie between them.
 */
const LEFT_X = -166;
const RIGHT_X = 312;
const ROW: Pair = [596, 152];
/**
 * Shared by the three faces of the start button, which lie on the same spot. The ones for missing
 * provisions and a finished chapter start inactive and can't be pressed.
 */
const START: Pair = [250, 74];

/**
 * The offset of 2.5 centres six tabs: the first stands at x -390 and the last at 390. A step of
 * 156 leaves 8 units between plates 148 wide, and another number of chapters would need another
 * offset. The normal and the chosen plate are drawn at the same size, so swapping them moves
 * nothing.
 */
const Chapters = () => (
  <node name="chapters" at={[0, 230]}>
    <TagList iconNormalSpriteFrame={[`${res}/chapter`]} iconDisabledSpriteFrame={[`${res}/chapterChosen`]} />
    {CHAPTERS.map(([name, text], index) => (
      <node name={name} at={[(index - 2.5) * 156, 0]}>
        <sprite name="icon" spriteFrame={`${res}/chapter`} />
        <layout name="layout" type="column" justify="center" size={[148, 56]}>
          <node name="name" size={[140, 28]}>
            <Outlined name="select" text={text} fontSize={26} color="#ffffff" outline="#8a4504" />
            <Outlined name="normal" text={text} fontSize={24} color="#d8c8ff" />
          </node>
          <Outlined name="state" fontSize={19} color="#fff3a0" />
        </layout>
      </node>
    ))}
  </node>
);

/**
 * Takes own and onCell out of the props so that they reach the cell and the render callback and
 * not the list itself. The remaining props are spread last, so a caller can set the name and place
 * and even override the size or columns.
 */
const Formation = ({ own, onCell, ...props }: NodeProps & { own?: boolean; onCell: HandlerCall }) => (
  <list size={ROW} columns={5} gap={[8, 0]} row={<HeroCell own={own} />} render={onCell} {...props} />
);

/**
 * The price is a sibling of the start node and not part of a button, so switching the button's
 * face doesn't hide it. It must be moved together with that node: it stands 68 to the right of it
 * and 4 higher, level with the captions, which are shifted left by 46 to make room.
 */
export const RoadPage = () => (
  <node name="road">
    <Season4KingRoad
      lvTagList="chapters"
      enemyLayout="enemies"
      selfLayout="own"
      tjPower="recommended"
      selfPower="power"
      firstPassPlayerName="pioneer"
      firstPassAward="firstAward"
      selfProp="held"
      costProp="price"
      fightView="fight"
      normalView="level"
      fightState="start"
      fightBg="map"
    />
    <sprite name="map" sizeMode="custom" size={WIDE_PAGE} />
    <node name="level">
      <Chapters />
      <Formation name="enemies" at={[LEFT_X, 106]} onCell={call(Season4KingRoad, 'enemyListCall')} />
      {[-150, 150].map(x => (
        <Toast size={[218, 34]} at={[LEFT_X + x, 12]} />
      ))}
      <Outlined name="recommended" fontSize={22} color={colors.gold} at={[LEFT_X - 150, 12]} />
      <Outlined name="power" fontSize={22} color="#a8ff8a" at={[LEFT_X + 150, 12]} />
      <Formation own name="own" at={[LEFT_X, -82]} onCell={call(Season4KingRoad, 'selfListCall')} />
      <Card tone="purple" size={[308, 326]} at={[RIGHT_X, 18]} />
      <Outlined text="通关奖励" fontSize={24} color={colors.gold} at={[RIGHT_X, 152]} />
      <AwardRow name="passAward" count={4} side={64} at={[RIGHT_X, 102]} />
      <Outlined text="首通奖励" fontSize={24} color={colors.gold} at={[RIGHT_X, 40]} />
      <AwardRow name="firstAward" count={4} side={64} at={[RIGHT_X, -10]} />
      <Outlined text="首位通关" fontSize={20} color={colors.foam} at={[RIGHT_X, -68]} />
      <Outlined name="pioneer" fontSize={24} size={[280, 32]} at={[RIGHT_X, -100]} />
      <Purse name="held" at={[LEFT_X - 220, -177]} />
      <node name="start" at={[LEFT_X, -177]}>
        <TextButton name="challenge" size={START} onClick={call(Season4KingRoad, 'clickStartChallenge')}>
          <Outlined text="出征" fontSize={34} at={[-46, 4]} />
        </TextButton>
        <TextButton name="no" tone="grey" size={START} interactable={false} active={false}>
          <Outlined text="粮草不足" fontSize={26} at={[-46, 4]} />
        </TextButton>
        <TextButton name="done" text="已通关" tone="grey" size={START} interactable={false} active={false} />
      </node>
      <ButtonPrice name="price" at={[LEFT_X + 68, -173]} />
    </node>
    <FightView active={false} />
  </node>
);
