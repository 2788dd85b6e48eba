import { crashlytics } from '@zq/platform';
import { Component, type ReactNode } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';

type Props = { children: ReactNode; isActive?: boolean };

/** Catches whatever fails to draw below it, and lets the customer try again. */
export class ErrorWrapper extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    crashlytics.recordError(error, 'ErrorBoundary');
  }

  override render() {
    const { children, isActive = true } = this.props;
    if (!isActive || !this.state.hasFailed) {
      return children;
    }
    return <FallbackComponent resetError={() => this.setState({ hasFailed: false })} />;
  }
}

/** Uses nothing of the design system: that may be what failed. */
export const FallbackComponent = ({ resetError }: { resetError: () => void }) => (
  <View style={styles.page}>
    <Text style={styles.text}>Une erreur est survenue.</Text>
    <Button title="Réessayer" onPress={resetError} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: 'white' },
  text: { textAlign: 'center', marginBottom: 16 },
});
