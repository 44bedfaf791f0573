// A room that has lost its connection shows the same view as the hall.
export { default } from './loginNetCutView';
