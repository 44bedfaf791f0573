export { default } from './xzdy/season_drinkEntrance';
