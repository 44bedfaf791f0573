import { openPage } from './openPage';
import { startGame } from './startGame';

void openPage(startGame);
