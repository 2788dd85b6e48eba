import { Text } from 'react-native';
import { unseen } from './unseen';

/** Screen readers say the text of a status each time it changes; a changed name they may keep to themselves. */
export const Announcement = ({ children }: { children: string }) => (
  <Text role="status" style={unseen}>
    {children}
  </Text>
);
