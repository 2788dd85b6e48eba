import { RichText } from '@zq/components';
import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** Text that the bank writes in HTML. A long text scrolls. */
export const HTMLDescription = memo(
  ({ description, centered }: { description: string; centered?: boolean }) => (
    <ScrollView bounces={false} style={styles.area}>
      <RichText html={description} centered={centered} />
    </ScrollView>
  ),
);

const styles = StyleSheet.create({ area: { flexGrow: 0, maxHeight: 300 } });
