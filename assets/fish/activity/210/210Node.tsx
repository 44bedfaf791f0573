/*
 * Lays out a timetable of packet waves: the page script gets a row template and the scroll content
 * to fill, and each row's script writes its order, time and award. A help button opens the rules
 * through the page script.
 */
import { LEFT, RIGHT, SignButton, Text } from '@game/assets/theme';
import { Activity210 } from '@game/client/handle/layerScript/Activity/210/Activity210';
import { Activity210Item } from '@game/client/handle/layerScript/Activity/210/Activity210Item';
import { call } from '@game/engine';
import { Board, BOARD_AREA, Rows } from '../centre/parts/pages';

/**
 * The "." binds the row's own sprite as its background. Hour and minute are anchored on the sides
 * facing the colon, 8 away from it, so a wider number grows outwards and the colon stays put. The
 * award text is 330 wide around x 166, so it starts at 1, clear of the clock that ends at -22.
 */
const wave = (
  <sprite name="wave" spriteFrame="fish/activity/210/t2" size={[BOARD_AREA.size[0], 58]}>
    <Activity210Item bgSp="." timeBgSp="clock" waveLab="order" hourLab="hour" minuteLab="minute" awardLab="award" />
    <sprite spriteFrame="fish/activity/210/packet" at={[-312, 0]} />
    <Text name="order" fontSize={28} at={[-232, 0]} />
    <sprite name="clock" spriteFrame="fish/activity/210/s2" size={[140, 44]} at={[-92, 0]}>
      <Text name="hour" fontSize={30} anchor={RIGHT} at={[-8, 0]} />
      <Text text=":" fontSize={30} at={[0, 2]} />
      <Text name="minute" fontSize={30} anchor={LEFT} at={[8, 0]} />
    </sprite>
    <Text name="award" fontSize={26} size={[330, 36]} at={[166, 0]} />
  </sprite>
);

/**
 * No node here is called "rows", so the itemLay path depends on the tree that Rows builds.
 */
export default (
  <Board type={210} tips="到点来捕鱼，红包从天而降">
    <Activity210 timeLab="time" itemLay="rows/view/content" itemPre={wave} />
    <Rows {...BOARD_AREA} />
    <SignButton sign="help" side={48} at={[-110, 200]} onClick={call(Activity210, 'onClickRule')} />
  </Board>
);
