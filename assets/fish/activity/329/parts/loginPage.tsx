/*
 * Pairs a list of login days with a chest for the final prize. Activity329ContinueLogin serves
 * both: the list calls listCall to render its rows, and the chest is handed over as p_anim. The
 * page is itself a button, so a press on its background goes to onClickBg, while the chest and the
 * button in a row have handlers of their own.
 */
import { colors, Glow, LEFT, Outlined, RIGHT, Row, Text } from '@game/assets/theme';
import { awardNames, AwardPopOver, AwardRow } from '@game/assets/widgets/parts/awards';
import { TaskButton } from '@game/assets/widgets/parts/taskRows';
import { Activity329ContinueLogin } from '@game/client/handle/layerScript/Activity/329/Activity329ContinueLogin';
import { Activity329ContinueLoginItem } from '@game/client/handle/layerScript/Activity/329/Activity329ContinueLoginItem';
import { Animation, call, type Clip, ease } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

const WIDTH = 540;
const MOST_AWARDS = 4;
const CELL = 60;
/**
 * Shared by the lid's place and its bounce, so that box_normal starts and ends where the sprite
 * rests.
 */
const LID_TOP = 78;

/**
 * Keys under nodes are names of sprites inside the chest button, and '.' is the button itself, so
 * a renamed sprite needs the same change here. Pairs hold a time and a value. In box_open the lid
 * is flat at 0.14, just as the inside reaches full height; the gifts wait unseen at -34 until 0.2,
 * then spring up to 22. box_end sets the lid flat and shows the inside and the tick without that
 * movement.
 */
const CLIPS: Clip[] = [
  {
    name: 'box_normal',
    seconds: 1.6,
    loop: true,
    nodes: {
      '.': { angle: [0, -4, 4, -4, 4, 0, 0, 0, 0] },
      shine: { opacity: [90, 255, 90] },
      lid: { y: [LID_TOP, LID_TOP + 5, LID_TOP, LID_TOP + 5, LID_TOP, LID_TOP, LID_TOP] },
    },
  },
  {
    // The lid turns over its hinge: as its front narrows, its inside grows.
    name: 'box_open',
    seconds: 1.2,
    nodes: {
      lid: {
        scaleY: [
          [0, 1],
          [0.14, 0],
        ],
      },
      inside: {
        active: [[0, 1]],
        scaleY: [
          [0, 0],
          [0.14, 1],
          [0.22, 1.1],
          [0.36, 1],
        ],
      },
      gifts: {
        y: [
          [0.2, -34],
          [0.55, 22, ease.backOut],
        ],
        opacity: [
          [0.2, 0],
          [0.24, 255],
        ],
      },
      shine: { opacity: [0, 255, 255], scale: [0.6, 1.5, 1.2] },
    },
  },
  {
    name: 'box_end',
    seconds: 0.1,
    nodes: { lid: { scaleY: [0, 0] }, inside: { active: [[0, 1]] }, tick: { active: [[0, 1]] } },
  },
];

/**
 * From the right edge at 270 the button's centre is 74 in, and the awards end 146 in, at 124. Four
 * cells of 60 with gaps of 5 take 255, so they begin at -131 and leave the title the space from
 * -254 up to there.
 */
const dayRow = (
  <Row name="day" size={[WIDTH, 75]}>
    <Activity329ContinueLoginItem p_awardAry={awardNames(MOST_AWARDS)} p_title="title" p_btn="btn" />
    <Text name="title" fontSize={26} anchor={LEFT} at={[16 - WIDTH / 2, 0]} />
    <AwardRow count={MOST_AWARDS} side={CELL} gap={5} anchor={RIGHT} at={[WIDTH / 2 - 146, 0]} />
    <TaskButton name="btn" leadsNowhere at={[WIDTH / 2 - 74, 0]} onClick={call(Activity329ContinueLogin, 'onClick')} />
  </Row>
);

/**
 * The list spans -369 to 177 and the chest button starts at 193, so their touch areas stay apart.
 * In the chest, the inside and the gifts come before the front, which hides the gifts' lower part
 * as they rise. The lid is anchored at its top and the inside at its foot, so scaling folds the
 * lid upwards and grows the inside from the rim.
 */
export const loginPage = (
  <button name="login" size={[760, 484]} dips={false} onClick={call(Activity329ContinueLogin, 'onClickBg')}>
    <Activity329ContinueLogin p_list="list" p_awardNode="awardPanel" p_anim="box" />
    <PageHead look={look} text="累计登录，每天一份好礼" />
    <list
      name="list"
      size={[WIDTH + 6, BELOW_HEAD.size[1]]}
      at={[-96, BELOW_HEAD.at[1]]}
      gap={6}
      row={dayRow}
      render={call(Activity329ContinueLogin, 'listCall')}
    />
    <sprite spriteFrame={`${look}/look/band`} size={[186, 46]} at={[278, 112]} />
    <Outlined text="终极大礼" fontSize={28} color={colors.gold} at={[278, 114]} />
    <Glow size={[260, 260]} at={[278, -30]} />
    <button
      name="box"
      size={[170, 150]}
      at={[278, -44]}
      dips={false}
      onClick={call(Activity329ContinueLogin, 'onClickBox')}
    >
      <Animation clips={CLIPS} />
      <Glow name="shine" color="#ffb400" size={[230, 230]} opacity={0} />
      <sprite name="inside" spriteFrame={`${look}/inside`} anchor={[0.5, 0]} at={[0, -4]} active={false} />
      <sprite name="gifts" spriteFrame={`${look}/gifts`} opacity={0} />
      <sprite spriteFrame={`${look}/chest`} at={[0, -34]} />
      <sprite name="lid" spriteFrame={`${look}/lid`} anchor={[0.5, 1]} at={[0, LID_TOP]} />
      <sprite name="tick" spriteFrame="theme/tick" size={[64, 64]} at={[40, -34]} active={false} />
    </button>
    <Text text="领完每日好礼" fontSize={22} color={colors.faded} at={[278, -160]} />
    <Text text="即可开启" fontSize={22} color={colors.faded} at={[278, -190]} />
    <AwardPopOver at={[244, -175]} />
  </button>
);
