/*
 * Builds the main window of activity 247: a backdrop that blocks what lies behind, three tabs, and
 * a framed page area. XSHDMainView receives the names of the tab list, the page container and the
 * ground sprite as strings, along with the grounds to choose from. The pages node starts empty.
 */
import { Figure, PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, CloseButton, grown, Icon, RedDot } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { XSHDRedType } from '@game/client/handle/layerScript/Activity/247/XSHDDefine';
import { XSHDMainView } from '@game/client/handle/layerScript/Activity/247/XSHDMainView';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { look } from './parts/DayBoxes';

/**
 * Frame, ground and page container share this centre, so they move together; the frame is the same
 * page size, grown by 34.
 */
const PAGE_AT = [-16, -50] as const;
/**
 * Both the ground shown at first and the first and third entries of the ground list; the second is
 * the deck.
 */
const PAPER = `${look}/look/paper`;
/**
 * Read by tab index, so the order must follow the tab texts: index 0 puts the first dot on 新手福利.
 */
const DOTS = [XSHDRedType.XIN_SHOU_FU_LI, XSHDRedType.XIN_SHOU_QI_TIAN_LE, XSHDRedType.XIN_SHOU_CHONG_ZHI];

export default (
  <node name="mainview">
    <XSHDMainView tag_list="tagList" content="pages" spr_bg="ground" spr_frame_list={[PAPER, `${look}/deck`, PAPER]} />
    <DestroyUnLockPopViewList />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <TabList
      texts={['新手福利', '七天乐', '充值好礼']}
      tabSize={[150, 76]}
      at={[-484, 140]}
      extra={index => (
        <RedDot name={DOTS[index]} at={[-64, 28]}>
          <RedPointScript />
        </RedDot>
      )}
    />
    <Figure look={look} at={[474, -150]} scale={0.68} />
    <sprite spriteFrame={`${look}/look/frame`} size={grown(PAGE_SIZE, 34)} at={PAGE_AT} />
    <sprite name="ground" spriteFrame={PAPER} size={PAGE_SIZE} at={PAGE_AT} />
    <node name="pages" at={PAGE_AT} />
    <Icon name="title" picture={`${look}/look/title`} size={[470, 100]} at={[-16, 260]} />
    <CloseButton at={[520, 272]} onClick={call(XSHDMainView, 'clickClose')} />
  </node>
);
