import { SignShortageTips } from '../kit/SignShortageTips';

export class Act445CustomTips extends SignShortageTips {}
