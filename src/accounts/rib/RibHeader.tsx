import { StyleSheet, View } from 'react-native';
import { NavigationHeaderTitle } from '@/shared/navigation/header';
import { AccountHeaderTitle } from '../AccountHeaderTitle';

type Props = { children?: string; idTechnique?: string };

/** Header with the title of the screen and the name of the account below it. */
export const RibHeader = ({ children, idTechnique }: Props) => (
  <View>
    <NavigationHeaderTitle beside="secondLine">{children}</NavigationHeaderTitle>
    <View style={styles.account}>
      <AccountHeaderTitle beside="secondLine" idTechnique={idTechnique} />
    </View>
  </View>
);

const styles = StyleSheet.create({ account: { marginTop: -8 } });
