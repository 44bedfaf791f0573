/*
 * Fills the shared EventAdvert with this activity's look, view and lines.
 */
import { EventAdvert } from '../../kit/parts/advert';
import { look } from '../parts/look';

const lines = ['廿三祭灶，廿四扫尘，天天有年味', '除夕入座年夜饭，福气领不停'];

export default <EventAdvert look={look} view="ACTIVITY_339" lines={lines} />;
