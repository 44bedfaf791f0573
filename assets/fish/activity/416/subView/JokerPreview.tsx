/*
 * Shows the prizes in a scrolling list, six to a row. `listCall` of the component renders each row
 * from the template here.
 */
import { colors, Text } from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { Activity416Preview } from '@game/client/handle/layerScript/Activity/416/Activity416Preview';
import { call } from '@game/engine';
import { EventPanel, PAGE_SIZE } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Leaves 34 between cells 88 wide, room for the text, which is PITCH - 6 = 116 wide.
 */
const PITCH = 122;
const PLACES = [0, 1, 2, 3, 4, 5];

/** The text has the prop's name, so it stands below the cell. */
const Award = ({ place }: { place: number }) => (
  <node name={`award${place}`} at={[(place - 2.5) * PITCH, 0]} active={false}>
    <AwardIconComponent AwardBreak />
    <sprite spriteFrame="theme/cell" size={[88, 88]} at={[0, 14]} />
    <sprite name="icon" size={[72, 72]} sizeMode="contain" at={[0, 16]} />
    <Text name="cnt" fontSize={20} color={colors.ink} size={[PITCH - 6, 26]} at={[0, -46]} />
  </node>
);

/**
 * The places stand from -305 to 305 in steps of 122, in a row 732 wide. Each starts inactive, so a
 * place that is not filled in the last row stays hidden.
 */
const row = (
  <node name="prizes" size={[PITCH * PLACES.length, 128]}>
    <node name="awards">
      {PLACES.map(place => (
        <Award place={place} />
      ))}
    </node>
  </node>
);

/**
 * Three rows take 3 * 128 + 2 * 8 = 400 of the 460, so a fourth needs scrolling.
 */
export default (
  <node name="JokerPreview">
    <Activity416Preview awardList="list" />
    <EventPanel look={look} title="奖励预览" onClose={call(Activity416Preview, 'clickCloseCb')}>
      <list
        name="list"
        size={[PAGE_SIZE[0] - 16, 460]}
        gap={8}
        row={row}
        render={call(Activity416Preview, 'listCall')}
      />
    </EventPanel>
  </node>
);
