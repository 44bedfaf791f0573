/*
 * Fills the shared advert with two selling lines, at the centre's page size.
 */
import { PAGE_SIZE } from '../../centre/measures';
import { EventAdvert } from '../../kit/parts/advert';
import { look } from '../parts/look';

const lines = ['十五种好货，点券特价', '购物车满额，立减点券'];

export default <EventAdvert look={look} view="FESTIVAL11" lines={lines} size={PAGE_SIZE} inCentre />;
