import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

export const challengePage = (
  <node name="challenge">
    <PageHead look={look} text="挑战首领" />
  </node>
);
