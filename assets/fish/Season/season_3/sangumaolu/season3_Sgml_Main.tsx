/*
 * Lays out the walk to the cottage: a road of stones with finds on them, the walker, a side board
 * with the stage award and the daily gift, and the buttons below. The Visits component is told the
 * names of the containers "grounds" and "finds" and of the time label. Both containers are built
 * from the same list of cells, so ground and find nodes with the same number belong together.
 * Clicks go to Visits with a VisitButton value.
 */
import { Board } from '@game/assets/fish/game/roomPlay/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  Rays,
  RedDot,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { season3Grid as Grid } from '@game/client/handle/Season/season_3/season3Grid';
import { season3Sgml as Visits, VisitButton } from '@game/client/handle/Season/season_3/season3Sgml';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, type Clip, Particles, Skeleton } from '@game/engine';
import { cells, look } from './parts/look';

/**
 * Ties a click to clickBtnsCb on Visits, with the button's value as its argument.
 */
const press = (button: string) => call(Visits, 'clickBtnsCb', button);
/**
 * The centre line of the right-hand column. The board, the stage award, its claimed mark, the
 * click area over it and the daily gift all hang on it, so they move together.
 */
const SIDE_X = 452;
/** The stages are written "1_3". */
const STAGE = pictureFont({ _: '/' }, 'gold');

/** He bows first, and then hops along. */
const WALKER: readonly Clip[] = [
  { name: 'animation1', seconds: 0.5, nodes: { walker: { angle: [0, 16, 0], scaleY: [1, 0.92, 1] } } },
  {
    name: 'animation3',
    seconds: 0.5,
    loop: true,
    events: [[0.45, 'playEffect', 'fish/Season/season_3/hop']],
    nodes: { walker: { angle: [0, -6, 0, 6, 0], scaleY: [0.94, 1.05, 0.94] } },
  },
];

/**
 * The stones are added from the last cell to the first, so those further up the screen come before
 * the nearer ones that may overlap them. Counting the name down from cells.length - 1 keeps each
 * number true to its cell: index 0 is the last cell and the final one is ground0. The finds keep
 * the natural order and sit 14 above their stones. The texts under "labels" lie apart from what
 * they belong to: "amount" lines up at y -8 with the words on the board, and "desc" lies over the
 * steps button, left of its arrow.
 */
export default (
  <blocker name="threeVisits" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Visits gridMap="grounds" awardMap="finds" actTime="time" />
    <node name="snow" size={[1386, 20]} at={[80, 330]} opacity={210}>
      <Particles
        spriteFrame={`${look}/flake`}
        rate={5}
        life={[11, 15]}
        speed={[45, 70]}
        direction={[250, 265]}
        diameter={[4, 9]}
      />
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[380, 86]} at={[-350, 276]} />
    <Toast size={[330, 38]} at={[20, 284]}>
      <Outlined name="time" fontSize={20} size={[310, 30]} />
    </Toast>
    <node name="grounds">
      {cells.toReversed().map((at, index) => (
        <node name={`ground${cells.length - 1 - index}`} at={at}>
          <Grid />
          <node name="bg">
            <sprite name="1" spriteFrame={`${look}/stone`} />
            <sprite name="2" spriteFrame={`${look}/goldStone`} active={false} />
          </node>
          <Glow name="light" size={[150, 110]} blend="add" active={false} />
        </node>
      ))}
    </node>
    <node name="finds">
      {cells.map(([x, y], position) => (
        <node name={`find${position}`} at={[x, y + 14]} size={[60, 60]}>
          <AwardIconComponent />
          <Icon side={50} at={[0, 4]} />
          <Outlined name="cnt" fontSize={18} size={[74, 24]} at={[0, -20]} />
        </node>
      ))}
    </node>
    <node name="role">
      <Skeleton clips={WALKER} />
      <ClipSound />
      <sprite name="walker" spriteFrame={`${look}/walker`} at={[0, 34]} />
    </node>
    <Board look={look} size={[212, 250]} at={[SIDE_X, 88]}>
      <Rays name="light" size={[230, 230]} at={[0, 26]} active={false} />
      <Outlined text="卧龙大礼" fontSize={24} color={colors.gold} at={[0, 100]} />
      <node name="zgl" at={[0, -66]}>
        <Outlined text="三顾茅庐可领" fontSize={18} color={colors.foam} />
      </node>
      <Outlined text="已拜访" fontSize={20} at={[-42, -96]} />
    </Board>
    <node name="stage_award" size={[150, 120]} at={[SIDE_X, 114]}>
      <AwardIconComponent AwardBreak />
      <Icon side={92} at={[0, 18]} />
      <Outlined name="cnt" fontSize={20} size={[186, 28]} at={[0, -44]} />
    </node>
    <sprite name="ylq" spriteFrame={`${look}/claimed`} angle={-14} at={[SIDE_X, 128]} active={false} />
    <button name="stage" size={[190, 150]} at={[SIDE_X, 114]} onClick={press(VisitButton.stage)} />
    <button name="getAward" size={[120, 120]} at={[SIDE_X, -104]} onClick={press(VisitButton.gift)}>
      <Rays name="eff1" size={[170, 170]} />
      <sprite name="bg" spriteFrame={`${look}/gift`} />
      <Glow name="eff2" size={[150, 150]} blend="add" opacity={120} />
      <RedDot name="rp" at={[42, 42]} />
    </button>
    <Outlined text="每日拜帖" fontSize={20} at={[SIDE_X, -166]} />
    <TextButton name="steps" tone="blue" size={[240, 70]} at={[-20, -256]} onClick={press(VisitButton.steps)}>
      <Icon picture="theme/right" side={40} at={[92, 3]} />
    </TextButton>
    <node name="labels">
      <Digits name="amount" font={STAGE} fontSize={28} at={[SIDE_X + 40, -8]} />
      <Outlined name="desc" fontSize={27} size={[180, 36]} at={[-36, -253]} />
    </node>
    <node name="cost" size={[190, 50]} at={[-280, -256]}>
      <AwardIconComponent AwardBreak />
      <sprite spriteFrame="theme/pill" size={[190, 46]} />
      <Icon side={54} at={[-74, 0]} />
      <Outlined name="cnt" fontSize={26} anchor={LEFT} size={[126, 34]} at={[-40, 0]} />
    </node>
    <TextButton name="walk" text="出发" size={[230, 78]} at={[244, -256]} onClick={press(VisitButton.walk)} />
    <TextButton text="排行" tone="gold" size={[110, 56]} at={[326, 276]} onClick={press(VisitButton.rank)} />
    <SignButton sign="help" at={[440, 272]} onClick={press(VisitButton.rule)} />
    <CloseButton at={[520, 272]} onClick={press(VisitButton.close)} />
    <node name="mask">
      <blocker size={BACKDROP_SIZE} />
    </node>
  </blocker>
);
