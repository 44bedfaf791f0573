/*
 * Lays out the lucky bag page: the bag on its altar with two draw buttons on the left, and the
 * prizes with the list of winners on the right. QianPaoFudaiView drives it: it receives the names
 * of the nodes it works with, and the page's buttons call its clickBtnCb with a FudaiButton value.
 * The bag's idle and opening clips live here too, on the node that holds the bag, rays and
 * fountain.
 */
import { CoinFountain } from '@game/assets/fish/texiao/parts/sprays';
import {
  BACKDROP_SIZE,
  Digits,
  Icon,
  LEFT,
  Rays,
  Rich,
  SignButton,
  TextButton,
  Title,
  type ToneName,
  Well,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { FudaiButton, QianPaoFudaiView } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoFudaiView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { props } from '@game/common/props/roomPlays';
import { call, type Clip, ease, Skeleton } from '@game/engine';
import { Board } from '../../parts/frames';
import { look, texture } from './look';

/**
 * The icon of the token that a draw costs, used for both prices and for the amount held.
 */
const TOKEN = `fish/bag/icon/${props.CAVE_TOKEN.id}`;
/**
 * Taking the key instead of the value lets the compiler reject a button that FudaiButton does not
 * have.
 */
const press = (button: keyof typeof FudaiButton) => call(QianPaoFudaiView, 'clickBtnCb', FudaiButton[button]);

/**
 * "daiji" is the idle sway and starts by default. In "run" the bag is squashed wide and low at 0.8
 * (1.25 by 0.78), springs up narrow and tall at 0.95 and settles at 1.4. The fountain comes on at
 * 0.9, in the middle of that spring, and the rays are widest at 1.1, so these times belong
 * together.
 */
const CLIPS: Clip[] = [
  { name: 'daiji', seconds: 2.4, easing: ease.sineInOut, nodes: { bag: { y: [0, 10, 0], angle: [-2, 2, -2] } } },
  {
    name: 'run',
    seconds: 1.8,
    nodes: {
      bag: {
        angle: [0, 8, -8, 12, -12, 14, 0, 0, 0, 0, 0, 0],
        scaleX: [
          [0, 1],
          [0.8, 1.25],
          [0.95, 0.85],
          [1.4, 1, ease.backOut],
        ],
        scaleY: [
          [0, 1],
          [0.8, 0.78],
          [0.95, 1.25],
          [1.4, 1, ease.backOut],
        ],
      },
      rays: {
        scale: [
          [0.8, 1],
          [1.1, 1.8],
          [1.8, 1],
        ],
      },
      fountain: {
        active: [
          [0, 0],
          [0.9, 1],
        ],
      },
    },
    events: [[0, 'playEffect', `${look}/bag`]],
  },
];

/**
 * One name yields three things: 'once' makes the label "onceCost", the button "btn_once" and the
 * key for press. BagPage hands the first two to the view, so they must agree with its props. The
 * button starts grey and cannot be pressed until something enables it.
 */
const DrawButton = ({ name, text, tone, x }: { name: 'once' | 'ten'; text: string; tone: ToneName; x: number }) => (
  <node at={[x, -232]}>
    <Icon picture={TOKEN} side={40} at={[-20, 54]} />
    <Digits name={`${name}Cost`} text="" fontSize={26} anchor={LEFT} at={[4, 54]} />
    <TextButton
      name={`btn_${name}`}
      text={text}
      tone={tone}
      size={[190, 62]}
      interactable={false}
      autoGrey
      onClick={press(name)}
    />
  </node>
);

/**
 * The view's preview prop means the grid "prizes", not the board that is itself named "preview".
 * The prize cell is handed over as a template, so the grid starts empty. The mask is the last
 * child, so once active it lies over the whole page, reaching 100 past the backdrop at either
 * side.
 */
export const BagPage = () => (
  <>
    <QianPaoFudaiView
      all_token="tokens"
      ten_token="tenCost"
      once_token="onceCost"
      broadCastList="winners"
      tenButton="btn_ten"
      onceButton="btn_once"
      preview="prizes"
      previewCell={<AwardCell side={86} dark />}
    />
    <sprite spriteFrame={texture('altar')} at={[-216, -94]} />
    <node name="fuDai" at={[-216, 26]}>
      <Skeleton clips={CLIPS} defaultAnimation="daiji" />
      <ClipSound />
      <Rays size={[400, 400]} opacity={150} />
      <node name="fountain" at={[0, 100]} active={false}>
        <CoinFountain rate={50} />
      </node>
      <sprite name="bag" spriteFrame={texture('bag')} />
    </node>
    <sprite spriteFrame="theme/pill" size={[150, 42]} at={[-376, 190]}>
      <Icon picture={TOKEN} side={58} at={[-60, 0]} />
      <Digits name="tokens" fontSize={26} size={[80, 34]} at={[6, 0]} />
      <SignButton name="add" sign="plus" side={48} at={[72, 0]} onClick={press('mall')} />
    </sprite>
    <TextButton
      name="btn_formula"
      tone="purple"
      text="概率公示"
      size={[126, 46]}
      at={[-34, 190]}
      onClick={press('chances')}
    />
    <node name="btns">
      <DrawButton name="once" text="开启1次" tone="go" x={-326} />
      <DrawButton name="ten" text="开启10次" tone="gold" x={-106} />
    </node>
    <Board name="preview" look={look} size={[420, 494]} at={[258, -22]}>
      <Title text="福袋宝物" at={[0, 214]} />
      <scrollView size={[380, 276]} at={[0, 48]}>
        <layout name="content" type="column">
          <layout name="prizes" type="grid" gap={8} size={[370, 0]} />
        </layout>
      </scrollView>
      <Well size={[388, 132]} at={[0, -164]} />
      <list
        name="winners"
        size={[368, 118]}
        at={[0, -164]}
        gap={4}
        row={<Rich name="line" fontSize={20} lineHeight={24} align="left" color="#ffffff" size={[364, 52]} />}
        render={call(QianPaoFudaiView, 'setBroadCastContent')}
      />
    </Board>
    <blocker name="mask" size={[BACKDROP_SIZE[0] + 200, BACKDROP_SIZE[1]]} active={false} />
  </>
);
