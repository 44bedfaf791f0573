import { PageHead } from '../../kit/parts/frames';
import { look } from './look';

export const exchangePage = (
  <node name="exchange">
    <PageHead look={look} text="仙灵宝阁" />
  </node>
);
