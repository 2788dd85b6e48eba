/*
 * Shows HTML of the bank at a height of at least 150, with a loader until `WholeText` has
 * something to show.
 */
import { WholeText } from '@zq/platform';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Loader } from '../Loader';

/** Document of the bank about an operation. */
export const AutoHeightWebview = (
  props: Pick<ComponentProps<typeof WholeText>, 'html' | 'title' | 'onReadable'>,
) => <WholeText {...props} testID="WebviewContextHtml" loading={<Loader />} style={styles.page} />;

const styles = StyleSheet.create({ page: { minHeight: 150, alignSelf: 'stretch' } });
