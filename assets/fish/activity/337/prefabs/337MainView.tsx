/*
 * Lays out the event's download window: a figure, a row for awards and a download button in a
 * panel. Activity_337 gets the name of the award row and a cell template, and the close and
 * download buttons call back into the same component. The string in awardLayout must stay equal to
 * the name of the layout inside the panel.
 */
import { buttonSizes, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity_337 } from '@game/client/handle/layerScript/Activity/337/Activity_337';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { EventPanel, Figure } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Template handed to Activity_337 as its award; the caption sits 58 below the centre of an 84-wide
 * cell.
 */
const award = (
  <AwardCell side={84}>
    <Text name="name" fontSize={20} size={[96, 26]} at={[0, -58]} />
  </AwardCell>
);

export default (
  <node name="newVersion">
    <Activity_337 awardLayout="awards" award={award} />
    <DestroyUnLockPopViewList />
    <EventPanel look={look} title="新版下载" size={[860, 440]} onClose={call(Activity_337, 'clickCloseCb')}>
      <Figure look={look} at={[-300, -10]} scale={0.86} />
      <Text text="新版本已发布，下载即可获得" fontSize={28} at={[110, 128]} />
      <layout name="awards" gap={14} at={[110, 26]} />
      <TextButton
        name="download"
        text="立即下载"
        size={buttonSizes.large}
        at={[110, -114]}
        onClick={call(Activity_337, 'clickUpdateCb')}
      />
    </EventPanel>
  </node>
);
