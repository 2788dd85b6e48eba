import { Text } from 'react-native';
import { unseen } from './unseen';

/**
 * Invisible text that the screen reader says each time it changes. A changed label alone isn't always said.
 */
export const Announcement = ({ children }: { children: string }) => (
  <Text role="status" style={unseen}>
    {children}
  </Text>
);
