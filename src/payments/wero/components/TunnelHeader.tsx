import { TitleWithLine, Wrapper } from '@zq/components';

/** Title of a step, such as "Quel montant ?". */
export const TunnelHeader = ({ title }: { title: string }) => (
  <Wrapper kind="large">
    <TitleWithLine>{title}</TitleWithLine>
  </Wrapper>
);
