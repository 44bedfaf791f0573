/*
 * Builds the fifth season's hall, where a side is chosen once and its camp is then shown.
 * Season5HallRoom receives the node paths and the clicks, while the fleets have their own clips
 * for meeting, waiting and parting. SIDES feeds both the choice and the camps, and PAGES feeds the
 * buttons and their red points, so each pair stays in step.
 */
import { POSTER_SIZE } from '@game/assets/fish/room/parts/Poster';
import {
  BACKDROP_SIZE,
  CloseButton,
  Icon,
  IconButton,
  Outlined,
  RedDot,
  TextButton,
  Title,
  type ToneName,
} from '@game/assets/theme';
import { Drift } from '@game/assets/widgets/parts/motion';
import { Season5HallRoom, Season5Room } from '@game/client/handle/Season/season_5/Season5HallRoom';
import { seasonLook } from '@game/common/data/seasons';
import { call, type Clip, type Curves, Skeleton } from '@game/engine';
import { SeasonDoor } from '../../public/parts/SeasonDoor';

const look = seasonLook(5);
const hall = 'fish/Season/season_5/hall';

/** Each with its red point and the number of its button. */
const PAGES = [
  { name: 'pass', text: '战令', dot: 'rp_zl', button: '1' },
  { name: 'tasks', text: '挑战', dot: 'rp_task', button: '2' },
  { name: 'exchange', text: '兑换', dot: 'rp_dh', button: '3' },
  { name: 'gift', text: '礼包', dot: 'rp_sc', button: '4' },
  { name: 'rank', text: '排行', dot: 'rp_pm', button: '5' },
  { name: 'adventure', text: '三国奇遇', dot: 'rp_sg', button: '6' },
];
/**
 * Fills two columns row by row, and y grows upwards here. Page 0 lies at 360, 82, page 1 at 478,
 * 82 and page 5 at 478, -134.
 */
const placeOf = (page: number) => [360 + (page % 2) * 118, 82 - Math.floor(page / 2) * 108] as const;
/**
 * The middle of the six buttons: halfway between columns 360 and 478, and on the second row at
 * -26. A change in placeOf has to be followed here.
 */
const SHELF = { at: [419, -26], size: [250, POSTER_SIZE[1]] } as const;

/**
 * The name is part of sprite paths and node names, among them the room/wei and room/shu that the
 * handler is given. The camp is the value the join button sends. That button shows the first two
 * characters of the title, so 蜀吴联军 gives 蜀吴.
 */
const SIDES = [
  { name: 'shu', title: '蜀吴联军', motto: '火攻破敌，以少胜多', tone: 'red', camp: '1' },
  { name: 'wei', title: '曹魏大军', motto: '横槊赋诗，一统江南', tone: 'blue', camp: '2' },
] as const;

/** Where the generals stand during the choice, and the chosen one after it. */
const [LEFT_BANK, RIGHT_BANK, HOST] = [-408, 408, -360];
/**
 * The backdrop ends about 693 from the middle, so a fleet at this distance has its centre well
 * outside.
 */
const GONE = 900;
/** There is less room while both stand there. */
const AFAR = 0.78;
/**
 * Both curves end on the value they begin with, so a repeated clip runs on without a jump.
 */
const ROCK = { y: [0, 8, 0], angle: [0, 1.2, 0, -1.2, 0] };
/**
 * Holds x and scale at fixed values while the fleet rocks. They have to equal the end of the
 * journey before it: animation3 ends at HOST with scale 1, and animation3_1 holds just that.
 */
const still = (x: number, scale = 1): Curves => ({ x: [x, x], scale: [scale, scale], ...ROCK });
/**
 * A journey begins at AFAR, the size at which the fleets wait during the choice. By default it
 * grows from 0.78 to 1. The arrival passes AFAR as the end too, which keeps the size constant.
 */
const sail = (from: number, to: number, scale = 1): Curves => ({ x: [from, to], scale: [AFAR, scale] });

/** The two fleets meet; the one that isn't chosen leaves. */
const SCENES: readonly Clip[] = [
  {
    name: 'animation1',
    seconds: 1.4,
    nodes: { shuSide: sail(-GONE, LEFT_BANK, AFAR), weiSide: sail(GONE, RIGHT_BANK, AFAR) },
  },
  { name: 'animation2', seconds: 4, nodes: { shuSide: still(LEFT_BANK, AFAR), weiSide: still(RIGHT_BANK, AFAR) } },
  {
    name: 'animation3',
    seconds: 0.8,
    nodes: { shuSide: sail(LEFT_BANK, HOST), weiSide: sail(RIGHT_BANK, GONE) },
  },
  { name: 'animation3_1', seconds: 4, nodes: { shuSide: still(HOST), weiSide: still(GONE) } },
  {
    name: 'animation4',
    seconds: 0.8,
    nodes: { shuSide: sail(LEFT_BANK, -GONE), weiSide: sail(RIGHT_BANK, HOST) },
  },
  { name: 'animation4_1', seconds: 4, nodes: { shuSide: still(-GONE), weiSide: still(HOST) } },
];

/**
 * The node's name has to match the shuSide and weiSide that the clips move. The sprite sits in a
 * node of its own so that its offset of -40 survives when the clips set the y of the parent.
 */
const Fleet = ({ name, x }: { name: string; x: number }) => (
  <node name={`${name}Side`} at={[x, 0]}>
    <sprite spriteFrame={`${hall}/${name}General`} scale={1.3} at={[0, -40]} />
  </node>
);

/** One side's own hall. */
const Camp = ({ name, title, tone }: { name: string; title: string; tone: ToneName & ('red' | 'blue') }) => (
  <node name={name} active={name === 'shu'}>
    <Title text={title} fontSize={40} at={[-360, 196]} />
    <SeasonDoor
      look={look}
      name="junior"
      tone={tone}
      title="初级场"
      promise="练兵备战"
      room={0}
      at={[-34, -26]}
      onClick={call(Season5HallRoom, 'clickGotoCb', Season5Room.junior)}
    />
    <SeasonDoor
      look={look}
      name="senior"
      tone="purple"
      title="高级场"
      promise="决战赤壁"
      room={1}
      at={[182, -26]}
      onClick={call(Season5HallRoom, 'clickGotoCb', Season5Room.senior)}
    />
    <sprite name="shelf" spriteFrame="fish/room/res/shelf" {...SHELF} />
    {PAGES.map(({ name: page, text, button }, index) => (
      <IconButton
        name={page}
        icon={`${hall}/${page}`}
        text={text}
        side={84}
        fontSize={22}
        at={placeOf(index)}
        onClick={call(Season5HallRoom, 'clickBtnCb', button)}
      />
    ))}
    <node name="rps">
      {PAGES.map(({ dot }, index) => {
        // The same index places the button and its point, which sits 36 to the right and 38 above:
        // for page 0 at 396, 120. The points form a separate group after the buttons, so they are
        // drawn on top of them.
        const [x, y] = placeOf(index);
        return <RedDot name={dot} at={[x + 36, y + 38]} active={false} />;
      })}
    </node>
  </node>
);

/**
 * Both choice and room start inactive, so at first the fleets are seen without either, until one
 * is switched on. Inside room the shu camp is active and wei is not. The string props are node
 * paths from this root, so renaming a node means changing them too.
 */
export default (
  <blocker name="season5Hall" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Season5HallRoom selectCampNode="choice" roomNode="room" weiCamp="room/wei" shuCamp="room/shu" bg="fleets" />
    <Drift picture={`${look}/hall/drift`} />
    <node name="fleets">
      <Skeleton clips={SCENES} />
      <Fleet name="shu" x={-GONE} />
      <Fleet name="wei" x={GONE} />
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[420, 96]} at={[0, 262]} />
    <node name="choice" active={false}>
      {SIDES.map(({ name, title, motto, tone, camp }, index) => (
        <node name={name} at={[index * 260 - 130, 0]}>
          <sprite spriteFrame={`${hall}/${name}`} scale={0.94} at={[0, 52]} />
          <Outlined text={motto} fontSize={20} size={[236, 30]} at={[0, -112]} />
          <TextButton
            name="join"
            text={`加入${title.slice(0, 2)}`}
            tone={tone}
            size={[210, 70]}
            at={[0, -168]}
            onClick={call(Season5HallRoom, 'clickSelectCampCb', camp)}
          />
        </node>
      ))}
      <Outlined text="阵营选定后，本赛季不可更改" fontSize={20} at={[0, -244]} />
    </node>
    <node name="room" active={false}>
      {SIDES.map(({ name, title, tone }) => (
        <Camp name={name} title={title} tone={tone} />
      ))}
    </node>
    <CloseButton at={[520, 268]} onClick={call(Season5HallRoom, 'clickBackCb')} />
  </blocker>
);
