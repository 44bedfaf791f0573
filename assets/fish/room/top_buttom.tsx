import { LobbyScreen } from './parts/screen/LobbyScreen';

export default <LobbyScreen name="top_buttom" />;
