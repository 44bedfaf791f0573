export { default } from './sangumaolu/season3_SgmlEntrance';
