/*
 * Keeps the picture folder and amount font shared by the money tree's screens.
 */
import { pictureFont } from '@game/assets/theme';

export const look = 'fish/smallGames/moneyTree';
export const AMOUNTS = pictureFont({ w: '万', y: '亿' }, 'gold');
