/*
 * Builds the recruiting page: two boxes side by side, each with buttons for one and ten draws. Box
 * assembles a chest, a lid and a flash of light under one Skeleton, and clipsOf writes the
 * animations that move these three. The clip names come from BOX_CLIPS in the handler's module, so
 * the page and Activity410Gift refer to the same ones. The page itself attaches no click handlers
 * and leaves the price and its icon blank.
 */
import { BACKDROP_SIZE, Icon, LEFT, Outlined, Row, Text, TextButton, type ToneName } from '@game/assets/theme';
import { Activity410Gift, BOX_CLIPS } from '@game/client/handle/layerScript/Activity/410/Activity410Gift';
import { LatePicture } from '@game/client/res/LatePicture';
import { type Clip, ease, Skeleton } from '@game/engine';
import { PageHead, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * The lid's resting height above the chest. The sprite and the clips both start from it, so the
 * lid does not jump when an animation begins.
 */
const LID_Y = 58;

/**
 * The keys under nodes must equal the names of the sprites in Box. In the burst clip the chest
 * shakes for half a second while the lid sinks from 58 to 52; then the lid springs up to 132 and
 * tilts, and the light fades in behind that same half-second mark.
 */
const clipsOf = ({ burst, idle }: (typeof BOX_CLIPS)[keyof typeof BOX_CLIPS]): Clip[] => [
  {
    name: idle,
    seconds: 2.4,
    loop: true,
    easing: ease.sineInOut,
    nodes: { chest: { scaleY: [1, 1.03, 1] }, lid: { y: [LID_Y, LID_Y + 5, LID_Y] } },
  },
  {
    name: burst,
    seconds: 1.3,
    nodes: {
      chest: {
        angle: [
          [0, 0],
          [0.1, 5],
          [0.2, -5],
          [0.3, 5],
          [0.4, -5],
          [0.5, 0],
        ],
      },
      lid: {
        y: [
          [0, LID_Y],
          [0.5, LID_Y - 6],
          [0.8, LID_Y + 74, ease.backOut],
          [1.3, LID_Y + 74],
        ],
        angle: [
          [0, 0],
          [0.5, 0],
          [0.8, 24],
          [1.3, 24],
        ],
      },
      burst: {
        opacity: [
          [0, 0],
          [0.5, 0],
          [0.65, 255],
          [1.3, 200],
        ],
        scale: [
          [0, 0.2],
          [0.5, 0.2],
          [0.9, 1.15, ease.backOut],
          [1.3, 1],
        ],
        angle: [0, 90],
      },
    },
  },
];

/** The caption stands on the button, and its price below. */
const DrawButton = ({ times, x, tone }: { times: number; x: number; tone: ToneName }) => (
  <TextButton name={`btn_${times}`} text={`抽${times}次`} tone={tone} size={[158, 60]} at={[x, -118]}>
    <node name="area" at={[0, -50]}>
      <node name="award">
        <Icon name="icon" side={38} at={[-24, 0]} />
        <Text name="cnt" fontSize={24} anchor={LEFT} at={[2, 0]} />
      </node>
    </node>
  </TextButton>
);

interface BoxProps {
  name: string;
  /**
   * Name of the inner node that carries the Skeleton, as distinct from the name of the whole row.
   */
  box: string;
  /**
   * Ending of the picture names: 'lv' gives chest_lv and lid_lv.
   */
  picture: string;
  clips: (typeof BOX_CLIPS)[keyof typeof BOX_CLIPS];
  title: string;
  content: string;
  x: number;
}

/**
 * The flash starts with opacity 0 and the idle clip does not touch it, so it stays unseen until
 * the burst clip plays. Both boxes contain a btn_1 and a btn_10, so these names are unique only
 * within a row.
 */
const Box = ({ name, box, picture, clips, title, content, x }: BoxProps) => (
  <Row name={name} size={[366, 398]} at={[x, -35]}>
    <sprite spriteFrame={`${look}/look/band`} size={[350, 46]} at={[0, 169]} />
    <Outlined text={title} fontSize={26} at={[0, 171]} />
    <node name={box} at={[0, 20]}>
      <Skeleton clips={clipsOf(clips)} defaultAnimation={clips.idle} />
      <sprite name="burst" at={[0, 50]} opacity={0}>
        <LatePicture path={`${look}/burst`} />
      </sprite>
      <sprite name="chest" spriteFrame={`${look}/chest_${picture}`} />
      <sprite name="lid" spriteFrame={`${look}/lid_${picture}`} at={[0, LID_Y]} />
    </node>
    <Text text={content} fontSize={20} at={[0, -62]} />
    <DrawButton times={1} x={-88} tone="go" />
    <DrawButton times={10} x={88} tone="gold" />
  </Row>
);

/**
 * The mask covers the whole backdrop and starts inactive, so it blocks no touches until something
 * switches it on.
 */
export const drawPage = (
  <node name="draw">
    <Activity410Gift />
    <PageHead look={look} text="开启球员箱，招募新球员">
      <layout name="cost" gap={26} at={[196, 2]}>
        <Purse at={[0, 0]} />
        <Purse at={[0, 0]} />
      </layout>
    </PageHead>
    <Box
      name="primaryGift"
      box="boxGreen"
      picture="lv"
      clips={BOX_CLIPS[1]}
      title="初级球员箱"
      content="有机会获得B、A、S级球员"
      x={-188}
    />
    <Box
      name="advancedGift"
      box="boxPurple"
      picture="zi"
      clips={BOX_CLIPS[2]}
      title="高级球员箱"
      content="必得A、S级球员或万能卡"
      x={188}
    />
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
