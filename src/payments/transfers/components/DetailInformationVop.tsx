/*
 * Draws each line of an explanation as its own row, with a dot in front if the line is marked as a
 * bullet.
 */
import { Paragraph, Wrapper, useTheme } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { Line } from './payeeInformation';

/**
 * The text itself is the key of its row, so the lines of one list must differ from each other.
 */
export const DetailInformationVop = ({ data }: { data: readonly Line[] }) => (
  <>
    {data.map(({ detail, isBullet }) => (
      <Wrapper key={detail} kind="small" style={styles.line}>
        {isBullet && <Bullet />}
        <Paragraph kind="medium" style={styles.text}>
          {detail}
        </Paragraph>
      </Wrapper>
    ))}
  </>
);

const Bullet = () => <View style={[styles.bullet, useTheme().components.dot.enabled]} />;

/**
 * `flexShrink` makes a long text wrap next to its dot instead of running past the edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  text: { flexShrink: 1 },
  bullet: { width: 5, height: 5, borderRadius: 5, marginHorizontal: 8, marginTop: 10 },
});
