export { default } from '../praysGift/prefabs/season_Entrance';
