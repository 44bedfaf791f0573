/*
 * Makes one chat face, whose name picks both node and picture.
 */
import { ChatFace } from './parts/ChatFace';

export default <ChatFace name="emoji_08" />;
