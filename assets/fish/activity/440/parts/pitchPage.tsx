/*
 * Lays out the arrow-throwing page: a thrower, a pot, the round's hit count and prizes, and
 * buttons for a single throw or a series. The thrower is assembled from a body, an arm with a held
 * arrow and a separate flying arrow, which the clips move by node name. The buttons report to
 * Activity440ThrowArrow.
 */
import { Icon, IconButton, Outlined, Row, SignButton, Text, TextButton, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity440ThrowArrow, PitchButton } from '@game/client/handle/layerScript/Activity/440/Activity440ThrowArrow';
import { call, type Children, type Clip, ease, Skeleton } from '@game/engine';
import { PageHead, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * At this second the held arrow vanishes and the flying one appears; both tracks use it, so there
 * is no moment with two arrows or none. It has to stay between the keys at 0.28 and 0.72.
 */
const RELEASE = 0.4;
/**
 * Must lie after the top of the arc at 0.72 and before 1.2, when the landed arrow starts to fade.
 */
const LANDING = 1.1;

/** The arm swings, and the arrow flies in an arc to that spot. */
const throwTo = (name: string, x: number, y: number): Clip => ({
  name,
  seconds: 1.35,
  nodes: {
    arm: {
      angle: [
        [0, 0],
        [0.28, 55, ease.sineInOut],
        [RELEASE + 0.05, -35],
        [1.2, 0, ease.sineInOut],
      ],
    },
    body: {
      angle: [
        [0, 0],
        [0.28, 6],
        [RELEASE + 0.05, -6],
        [1.2, 0],
      ],
    },
    'arm/held': {
      opacity: [
        [0, 255],
        [RELEASE - 0.01, 255],
        [RELEASE, 0],
        [1.35, 0],
      ],
    },
    flying: {
      opacity: [
        [0, 0],
        [RELEASE - 0.01, 0],
        [RELEASE, 255],
        [1.2, 255],
        [1.35, 0],
      ],
      x: [
        [0, 90],
        [RELEASE, 90],
        [LANDING, x],
      ],
      y: [
        [0, 50],
        [RELEASE, 50],
        [0.72, 150, ease.sineOut],
        [LANDING, y, ease.sineIn],
      ],
      angle: [
        [0, 130],
        [RELEASE, 130],
        [LANDING, 10],
      ],
    },
  },
});

/**
 * Targets are relative to the player at (-250, -40). The first throw ends at (322, 44), which is
 * (72, 4) on the page, right at the mouth of the pot at x = 74. The second ends at (-5, -110),
 * short of the pot.
 */
const CLIPS: Clip[] = [
  {
    name: 'animation1',
    seconds: 2,
    easing: ease.sineInOut,
    nodes: { arm: { angle: [0, 7, 0] }, body: { scaleY: [1, 1.02, 1] } },
  },
  throwTo('animation2', 322, 44),
  throwTo('animation3', 245, -70),
];

/**
 * Callers space the boxes 114 apart, the height of 108 plus a gap of 6.
 */
const Option = ({ name, text, y, children }: { name: string; text: string; y: number; children: Children }) => (
  <Row name={name} size={[150, 108]} at={[0, y]}>
    <Text text={text} fontSize={20} at={[0, 38]} />
    {children}
  </Row>
);

/**
 * All the buttons made with this share one handler, which tells them apart by the PitchButton
 * value passed along.
 */
const press = (button: string) => call(Activity440ThrowArrow, 'clickBtnCb', button);

/**
 * The heading is one sentence in three pieces, with the round number between two fixed texts.
 * Order matters in the scene: the pot comes after the player and the four hidden arrows, so it
 * covers the points of arrows that stick in it. Clip paths such as "arm/held" start at the player
 * node, so renaming its children breaks the animation.
 */
export const pitchPage = (
  <node name="pitch">
    <Activity440ThrowArrow assets1="purse" assets2="cost" />
    <PageScene picture={`${look}/garden`} />
    <PageHead look={look} text="第">
      <Outlined name="round" color="#ffe680" fontSize={30} size={[44, 40]} at={[-258, 2]} />
      <Outlined text="轮  命中有奖，投满赢大奖" fontSize={24} anchor={[0, 0.5]} at={[-234, 2]} />
      <Purse at={[262, 2]} />
      <SignButton sign="plus" side={52} at={[340, 1]} onClick={press(PitchButton.MORE)} />
    </PageHead>
    <node name="player" at={[-250, -40]}>
      <Skeleton clips={CLIPS} defaultAnimation="animation1" />
      <node name="arm" at={[26, -4]}>
        <sprite name="held" spriteFrame={`${look}/arrow`} at={[62, 34]} angle={125} />
        <sprite spriteFrame={`${look}/sleeve`} />
      </node>
      <sprite name="body" spriteFrame={`${look}/thrower`} />
      <sprite name="flying" spriteFrame={`${look}/arrow`} opacity={0} />
    </node>
    <node name="arrow" at={[66, -36]}>
      {[-8, -3, 2, 7].map(x => (
        <sprite spriteFrame={`${look}/arrow`} anchor={[0.5, 0.15]} at={[x, 0]} active={false} />
      ))}
    </node>
    <sprite name="pot" spriteFrame={`${look}/pot`} at={[74, -84]} />
    <node name="options" at={[288, 0]}>
      <Option name="first" text="本轮命中" y={108}>
        <Text name="value" fontSize={44} color="#d2521b" at={[0, -10]} />
      </Option>
      <Option name="third" text="本轮大奖" y={-6}>
        <AwardCell at={[0, -13]} />
      </Option>
      <Option name="fouth" text="下轮大奖" y={-120}>
        <AwardCell at={[0, -13]} />
      </Option>
    </node>
    <IconButton
      name="pool"
      icon="fish/activity/401/giftIcon/zzbx"
      text="奖池"
      side={66}
      fontSize={22}
      at={[156, 116]}
      onClick={call(Activity440ThrowArrow, 'clickCheckAllAward')}
    />
    <TextButton name="single" text="投一次" at={[-190, -200]} onClick={press(PitchButton.SINGLE)} />
    <TextButton name="series" tone="gold" text="连投" at={[20, -200]} onClick={press(PitchButton.SERIES)} />
    <Outlined text="每投消耗" fontSize={20} at={[214, -205]} />
    <Purse name="cost" width={96} at={[312, -205]} />
    <Toast name="tips" size={[340, 56]} at={[-70, 90]} active={false}>
      <Icon picture={`${look}/blossom`} side={36} at={[-138, 0]} />
      <Outlined text="差一点，再试一次！" fontSize={26} at={[16, 0]} />
    </Toast>
  </node>
);
