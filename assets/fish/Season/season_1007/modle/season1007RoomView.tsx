export { default } from '../model/season1007RoomView';
