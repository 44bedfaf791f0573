export { default } from './wzzl/season4_wzzl_entrance';
