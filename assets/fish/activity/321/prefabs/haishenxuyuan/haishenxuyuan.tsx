/*
 * Lays out the wishing page: two cards with wish buttons on either side of the figure, and a
 * progress track with award boxes below. WishPage gets the cards by name as midNodeArr and takes
 * all the clicks in a single handler, onClickBtnEvent, which tells them apart by a string. The
 * boxes are not in the tree; their template is passed as progressBoxPre beside the empty "boxes"
 * node meant to hold them.
 */
import { Bar, Card, Glow, Icon, LEFT, Outlined, RIGHT, TextButton, Toast, type ToneName } from '@game/assets/theme';
import { haiShenXuYuanLayer as WishPage } from '@game/client/handle/layerScript/seaGodRoad/wish/haiShenXuYuanLayer';
import { call, type Children, type NodeProps } from '@game/engine';
import { PropId } from '@game/common/data/props';
import { Figure } from '../../../kit/parts/frames';
import { look, res } from '../../parts/look';
import { Golden, PAGE_AT, propIcon, RuleButton, ScenePage } from '../../parts/pieces';

/** The track's length is the script's; it is shown larger. */
const TRACK = { size: [450, 22], scale: 1.42 } as const;
/**
 * Two slots and the gap of 2 make a box 82 wide, before the track's scale is applied.
 */
const SLOT_SIDE = 40;

interface WishButtonProps extends NodeProps {
  text: string;
  tone: ToneName;
  /**
   * The name of the node that shows the cost, not a text to display.
   */
  label: string;
  /**
   * Serves twice: it forms the button's node name, as in "purpleBtn", and is the argument sent
   * with the click. Changing a value therefore changes both.
   */
  kind: 'purple' | 'yellow' | 'green';
}

/**
 * The remaining props are spread last, so a caller that passes a name or size would override the
 * ones set here.
 */
const WishButton = ({ text, tone, label, kind, ...place }: WishButtonProps) => (
  <TextButton
    name={`${kind}Btn`}
    tone={tone}
    size={[146, 72]}
    onClick={call(WishPage, 'onClickBtnEvent', kind)}
    {...place}
  >
    <Outlined text={text} fontSize={24} at={[0, 18]} />
    <layout gap={4} at={[0, -12]}>
      <Icon name="jifen" side={32} />
      <Outlined name={label} fontSize={22} />
    </layout>
  </TextButton>
);

interface WishCardProps extends NodeProps {
  title: string;
  picture: string;
  tone: ToneName;
  /**
   * Whatever differs between the cards: the line under the description and the wish buttons.
   */
  children: Children;
}

/**
 * Children are drawn last and count from the card's middle, so callers must keep clear of the
 * title, picture and description placed here.
 */
const WishCard = ({ title, picture, tone, children, ...place }: WishCardProps) => (
  <Card tone={tone} size={[326, 262]} {...place}>
    <Golden text={title} fontSize={30} at={[0, 102]} />
    <Glow color="#bff4ff" size={[150, 150]} at={[-96, 34]} />
    <Icon picture={picture} side={104} at={[-96, 34]} />
    <Outlined text="每次可得幸运豆" fontSize={20} at={[58, 62]} />
    <Golden name="desc" fontSize={28} size={[190, 36]} at={[58, 30]} />
    {children}
  </Card>
);

/**
 * Hidden at first, so a box with a single award need not show an empty cell. The order matters:
 * the glow lies behind the award and the tick over everything. The count is anchored at its right
 * end at x 20, half of SLOT_SIDE, so longer numbers grow inwards.
 */
const slot = (index: number) => (
  <button name={`prop_${index}`} spriteFrame="theme/cell" size={[SLOT_SIDE, SLOT_SIDE]} active={false} dips={false}>
    <Glow name="l1" color="#ffb400" size={[74, 74]} />
    <Icon name="sp" side={34} at={[0, 2]} />
    <Outlined name="cnt" fontSize={18} anchor={RIGHT} size={[38, 20]} at={[20, -12]} />
    <Icon name="ylq" picture="theme/tick" side={30} />
  </button>
);

/**
 * The template for one award box on the track: up to two slots above, its progress text below.
 */
const box = (
  <node name="box">
    <layout name="slots" gap={2} at={[0, 38]}>
      {[0, 1].map(slot)}
    </layout>
    <Outlined name="process" fontSize={18} at={[0, -24]} />
  </node>
);

/**
 * The track and its boxes lie in one scaled node, so a position counted along the 450 of the track
 * stays right for both. On the page that length is 450 * 1.42 = 639, from x -294 to 345. The label
 * "oneCostCntLab" occurs in both cards, so it must be looked up within a card. The rule button
 * uses the same handler as the wishes, with 'rule' as its string.
 */
export default (
  <node name="wishes" at={PAGE_AT}>
    <WishPage
      midNodeArr={['hearts', 'diamonds']}
      progressLab="progress"
      progressBar="track"
      boxNode="boxes"
      progressBoxPre={box}
    />
    <ScenePage picture={res('shrine')}>
      <Figure look={look} at={[0, 66]} scale={0.84} />
      <WishCard name="hearts" title="海洋之心" picture={res('heart')} tone="blue" at={[-282, 86]}>
        <layout name="descNode" gap={4} at={[58, -6]}>
          <Icon name="jifen" side={32} />
          <Outlined name="totalCnt" fontSize={22} />
        </layout>
        <WishButton kind="purple" text="许愿1次" tone="purple" label="oneCostCntLab" at={[-78, -78]} />
        <WishButton kind="yellow" text="许愿10次" tone="orange" label="tenCostCntLab" at={[78, -78]} />
      </WishCard>
      <WishCard name="diamonds" title="绿钻许愿" picture={propIcon({ id: PropId.DIAMOND })} tone="teal" at={[282, 86]}>
        <Outlined name="descLab" fontSize={20} at={[58, -6]} />
        <WishButton kind="green" text="许愿1次" tone="go" label="oneCostCntLab" at={[0, -78]} />
      </WishCard>
      <Toast size={[860, 152]} at={[0, -156]} />
      <Golden text="许愿进度" fontSize={24} at={[-366, -142]} />
      <Outlined name="progress" fontSize={26} at={[-366, -174]} />
      <node name="trackArea" at={[-294, -178]} scale={TRACK.scale}>
        <Bar name="track" tone="gold" dark size={TRACK.size} anchor={LEFT} />
        <node name="boxes" />
      </node>
    </ScenePage>
    <RuleButton onClick={call(WishPage, 'onClickBtnEvent', 'rule')} />
  </node>
);
