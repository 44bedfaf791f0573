/*
 * Builds the activity's advert: the kit's poster with a line of text, a strip of reward icons and
 * a time label. The component receives the icon and time nodes by name and also handles the
 * poster's join click.
 */
import { Icon, Outlined, Toast } from '@game/assets/theme';
import { Activity335Ad } from '@game/client/handle/layerScript/Activity/335/Activity335Ad';
import { call } from '@game/engine';
import { range } from '@game/common/range';
import { PAGE_SIZE } from '../../centre/measures';
import { AdvertPoster } from '../../kit/parts/advert';
import { look } from '../parts/look';

/**
 * Sets the number of icon names passed to the component as well as the number of cells, so both
 * change together.
 */
const SHOWN = 4;

/**
 * The cells start inactive, so unused ones don't show up as empty frames; a cell needs activating
 * before its icon can be seen.
 */
export default (
  <node name="adNode">
    <Activity335Ad p_time="time" p_spAry={range(0, SHOWN - 1).map(index => `icon${index}`)} />
    <AdvertPoster
      look={look}
      size={PAGE_SIZE}
      lines={['每逢整点与半点，哪吒降临']}
      onJoin={call(Activity335Ad, 'onClick')}
    >
      <layout name="awards" gap={10} at={[0, -43]}>
        {range(0, SHOWN - 1).map(index => (
          <sprite spriteFrame="theme/cell-dark" size={[70, 70]} active={false}>
            <Icon name={`icon${index}`} side={60} />
          </sprite>
        ))}
      </layout>
      <Toast size={[340, 36]} at={[0, -196]}>
        <Outlined name="time" fontSize={20} size={[316, 30]} />
      </Toast>
    </AdvertPoster>
  </node>
);
