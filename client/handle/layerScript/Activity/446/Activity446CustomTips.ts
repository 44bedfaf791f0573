import { SignShortageTips } from '../kit/SignShortageTips';

export class Activity446CustomTips extends SignShortageTips {}
