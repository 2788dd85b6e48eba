import { Text } from 'react-native';
import { unseen } from './unseen';

/**
 * Invisible text that the screen reader says each time it changes. It doesn't always say the
 * new label of an element.
 */
export const Announcement = ({ children }: { children: string }) => (
  <Text role="status" style={unseen}>
    {children}
  </Text>
);
