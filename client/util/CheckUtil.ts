export { MESSAGE_TYPE } from '@game/common/data/marquee';
