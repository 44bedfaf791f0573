export { default } from './season4_wzzl_rule';
