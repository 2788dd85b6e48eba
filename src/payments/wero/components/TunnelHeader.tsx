import { TitleWithLine, Wrapper } from '@zq/components';

/** What a step asks, above everything else in it. */
export const TunnelHeader = ({ title }: { title: string }) => (
  <Wrapper kind="large">
    <TitleWithLine>{title}</TitleWithLine>
  </Wrapper>
);
