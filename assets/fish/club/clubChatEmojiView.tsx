export { default } from '../chat/gameChatEmojiView';
