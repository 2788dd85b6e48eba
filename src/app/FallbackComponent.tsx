import { Button, StyleSheet, Text, View } from 'react-native';

/**
 * Page for a failure of the whole application. It doesn't use the design system, because this may be what has
 * failed.
 */
export const FallbackComponent = ({ resetError }: { resetError: () => void }) => (
  <View style={styles.page}>
    <Text style={styles.text}>Une erreur est survenue.</Text>
    <Button title="Réessayer" color="#e9041e" onPress={resetError} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: 'white' },
  text: { textAlign: 'center', marginBottom: 16 },
});
