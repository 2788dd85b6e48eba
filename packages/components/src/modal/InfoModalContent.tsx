import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

/** What a modal says in two steps: what has happened, then what to do. */
export const InfoModalContent = ({ title, message }: { title: string; message: string }) => (
  <>
    <Wrapper kind="regular">
      <Paragraph kind="semi" centered>
        {title}
      </Paragraph>
    </Wrapper>
    <Paragraph centered>{message}</Paragraph>
  </>
);
