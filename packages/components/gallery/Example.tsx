import type { ReactNode } from 'react';
import { Paragraph, Wrapper } from '../src';

/** Component in the gallery, below the name of its kind. */
export const Example = ({ name, children }: { name: string; children: ReactNode }) => (
  <Wrapper kind="regular" marginHorizontal>
    <Wrapper kind="tiny">
      <Paragraph kind="captionSmall">{name}</Paragraph>
    </Wrapper>
    {children}
  </Wrapper>
);
