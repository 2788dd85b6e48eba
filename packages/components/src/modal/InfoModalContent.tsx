import { Paragraph } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

/** Text of a modal in two parts: what has happened, and what to do now. */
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
