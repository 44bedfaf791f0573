/*
 * Lays out the page of a war between three camps: a triangle of bars for their strength, the state
 * of the realm, a card for each camp and the player's own merit. Camps are numbered from 1 in
 * names and pictures but from 0 in the arrays, and this shift runs through the whole page. Camp
 * cards report to clickCampCb with their number, the other buttons to clickBtnCb with a
 * MeritButton value. SeasonZongHengSanGuo gets the emblems and the paths of the front marks as
 * props.
 */
import { colors, Icon, LEFT, Outlined, RIGHT, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { PageHead, PageScene } from '@game/assets/fish/activity/kit/parts/frames';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { CAMPS } from '@game/client/handle/Season/season_1/meritStandings';
import { MeritButton, SeasonZongHengSanGuo } from '@game/client/handle/Season/season_1/SeasonZongHengSanGuo';
import { call, type Clip, type NodeProps, type Pair, Skeleton } from '@game/engine';
import { look } from '../../merit/parts/look';

/** The corners of the triangle, for the camps 1 to 3. Its sides are as long as a bar. */
const CORNERS: Pair[] = [
  [0, 153],
  [-191, -153],
  [187, -153],
];
/**
 * Each side starts at the corner `from`, an index into CORNERS, and points to another corner. From
 * [0, 153] to [-191, -153] is 191 left and 306 down, which is about -122 degrees; the third side
 * runs from corner 2 straight left to corner 1. Moving a corner means working out these angles
 * again. The front marks are turned back by the same angle to stay upright, and the order here
 * decides which of front0 to front2 belongs to which side.
 */
const SIDES = [
  { from: 0, angle: -122 },
  { from: 0, angle: -58.5 },
  { from: 2, angle: 180 },
];
/**
 * Camp n has its emblem at index n - 1. The triangle, the cards, the camp marks and the
 * component's campsSp all read this one list, so its order has to follow CAMPS.
 */
const EMBLEMS = CAMPS.map((_, index) => `${look}/emblem${index + 1}`);

/**
 * Anchored at its left end, so it grows out of its camp's corner, and half filled until a value is
 * set. In the triangle the names do not follow the camps: item3 holds the bars of camp 1, item1
 * those of camp 2 and item2 those of camp 3.
 */
const Bar = ({ name, camp }: { name: string; camp: number }) => (
  <sprite name={name} spriteFrame={`${look}/bar${camp}`} anchor={[0, 0.5]} fillType="horizontal" fillRange={0.5} />
);

/** On every side the two camps push against each other. */
const Triangle = (props: NodeProps) => (
  <node name="pro" {...props}>
    {SIDES.map(({ from, angle }) => (
      <sprite spriteFrame={`${look}/track`} anchor={[6 / 379, 0.5]} at={CORNERS[from]} angle={angle} />
    ))}
    {['item3', 'item1', 'item2'].map((name, index) => (
      <node name={name} at={CORNERS[index]}>
        <Bar name="pro1" camp={index + 1} />
        <Bar name="pro2" camp={index + 1} />
      </node>
    ))}
    {SIDES.map(({ from, angle }, index) => (
      <node name={`front${index}`} at={CORNERS[from]} angle={angle}>
        <sprite name="mark" spriteFrame={`${look}/front`} at={[183, 0]} angle={-angle} scale={1.2} />
      </node>
    ))}
    {EMBLEMS.map((emblem, index) => (
      <sprite spriteFrame={emblem} at={CORNERS[index]} scale={1.1} />
    ))}
  </node>
);

/** The chosen card glows up in the colour of its camp. */
const glowUp = (colour: string): Clip => ({
  name: `animation_${colour}`,
  seconds: 0.9,
  nodes: { [colour]: { opacity: [0, 230, 0], scale: [0.7, 1.15, 1.3] } },
});
/**
 * Each key names both a sprite and its clip, so "lan" is lit by "animation_lan". Every card
 * carries all three glows, transparent until played, and the choice of clip decides the colour. A
 * new entry here brings its clip and its sprite with it.
 */
const GLOWS = { lan: '#5aa8ff', lv: '#6af08a', hong: '#ff6a5a' };

/**
 * The frame for the normal state and the one for the chosen state lie on each other, with "select"
 * hidden at the start. The glows are inside "select", so they can be seen only while it is active.
 * The button comes last and spans the card, and it passes the camp's number as a string, "1" to
 * "3".
 */
const CampCard = ({ camp, at }: { camp: number; at: Pair }) => (
  <node name={`camp${camp}`} at={at}>
    <sprite spriteFrame={`${look}/lord${camp}`} />
    <node name="state">
      <sprite name="normal" spriteFrame={`${look}/frame`} />
      <node name="select" active={false}>
        <sprite spriteFrame={`${look}/chosen`} />
        <node name="eff">
          <Skeleton clips={Object.keys(GLOWS).map(glowUp)} />
          {Object.entries(GLOWS).map(([name, color]) => (
            <sprite name={name} spriteFrame="theme/glow" color={color} size={[220, 200]} opacity={0} />
          ))}
        </node>
      </node>
    </node>
    <sprite spriteFrame={EMBLEMS[camp - 1]} scale={0.5} at={[-52, 44]} />
    <node name="prop" at={[0, -24]}>
      <AwardIconComponent AwardBreak />
      <Icon side={1} active={false} />
      <Outlined name="cnt" fontSize={24} color="#ffe680" size={[130, 30]} />
    </node>
    <Outlined name="desc" fontSize={20} size={[134, 26]} at={[0, -48]} />
    <button name="btn" size={[140, 128]} onClick={call(SeasonZongHengSanGuo, 'clickCampCb', String(camp))} />
  </node>
);

/**
 * The two icons have no picture and the two titles no text here, as they depend on the standings.
 * The page sets the two rows 66 apart, which leaves a gap of 4 between rows 62 high.
 */
const Duel = ({ name, y }: { name: string; y: number }) => (
  <Row name={name} size={[444, 62]} at={[0, y]}>
    <node name="vsLayout" at={[-150, 0]}>
      <Icon name="camp1" side={52} at={[-44, 0]} />
      <Text text="VS" color="#d2521b" fontSize={24} />
      <Icon name="camp2" side={52} at={[44, 0]} />
    </node>
    <node name="descLayout" at={[-66, 0]}>
      <Text name="title1" fontSize={20} anchor={LEFT} at={[0, 13]} />
      <Text name="title2" fontSize={20} color="#8a5f2b" anchor={LEFT} at={[0, -13]} />
    </node>
  </Row>
);

/** A child for each camp, named after it, of which one is shown. */
const CampMark = ({ side, children, ...props }: NodeProps & { side: number }) => (
  <node {...props}>
    {CAMPS.map(({ name }, index) => (
      <Icon name={name} picture={EMBLEMS[index]} side={side} active={false} />
    ))}
    {children}
  </node>
);

/**
 * Serves the help, rank and donate buttons; the camp cards do not use it, as they call another
 * method.
 */
const press = (button: string) => call(SeasonZongHengSanGuo, 'clickBtnCb', button);

/** The merit war. */
export default (
  <node name="merit">
    <SeasonZongHengSanGuo actTime="hint" campsSp={EMBLEMS} campsEff={SIDES.map((_, index) => `front${index}/mark`)} />
    <PageScene picture={`${look}/map`} />
    <PageHead look={look}>
      <Outlined text="秒后刷新战况" fontSize={20} anchor={RIGHT} at={[292, 2]} />
      <Outlined name="upTime" fontSize={20} color="#ffe680" anchor={RIGHT} at={[166, 2]} />
      <SignButton sign="help" side={48} at={[336, 1]} onClick={press(MeritButton.HELP)} />
    </PageHead>
    <Triangle at={[-236, 50]} scale={0.58} />
    <node name="realm" at={[144, 60]}>
      <Row size={[444, 92]} at={[0, 68]} />
      <CampMark name="resultType" side={76} at={[-184, 68]} />
      <node name="curJuShi" at={[-36, 84]}>
        <Text name="sgdl" text="三国鼎立" fontSize={34} />
        <Text name="txgx" text="天下归心" fontSize={34} color={colors.bad} active={false} />
      </node>
      <node name="resultState" at={[-36, 48]}>
        <Text name="txgx" text="领先两国，即可天下归心" fontSize={20} />
        <Text name="rank" text="霸主国功勋榜奖励翻倍" fontSize={20} active={false} />
      </node>
      <sprite spriteFrame={`${look}/throne`} at={[168, 66]} />
      <Duel name="wToW" y={-4} />
      <Duel name="wToS" y={-70} />
    </node>
    <node name="camps" at={[-296, -164]}>
      {CAMPS.map((_, index) => (
        <CampCard camp={index + 1} at={[index * 156, 0]} />
      ))}
    </node>
    <Row name="own" size={[264, 84]} at={[234, -118]}>
      <CampMark name="myZhenYin" side={64} at={[-92, 0]}>
        <Text name="none" text="未选" fontSize={24} color="#8a5f2b" />
      </CampMark>
      <Text text="我的功勋" fontSize={20} anchor={LEFT} at={[-52, 17]} />
      <Text name="myGongXun" fontSize={24} color="#d2521b" anchor={RIGHT} at={[120, 17]} />
      <Text text="已捐功勋" fontSize={20} anchor={LEFT} at={[-52, -17]} />
      <Text name="mySendGongXun" fontSize={24} color="#d2521b" anchor={RIGHT} at={[120, -17]} />
    </Row>
    <TextButton
      name="rankBtn"
      tone="gold"
      text="功勋榜"
      size={[124, 56]}
      at={[168, -200]}
      onClick={press(MeritButton.RANK)}
    />
    <TextButton name="donate" text="捐赠" size={[124, 56]} at={[302, -200]} onClick={press(MeritButton.DONATE)} />
  </node>
);
