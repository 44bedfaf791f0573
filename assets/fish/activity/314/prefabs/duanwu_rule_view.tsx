import { EventRule } from '../../kit/parts/rule';
import { look } from '../parts/look';

export default <EventRule look={look} />;
