/*
 * Lays out the icons of the `icons` table in a wrapping row, each above its name, where
 * `operations/loisirs` would read `operations loisirs`, which lets long names break.
 */
import { View } from 'react-native';

import { Icon, Paragraph, Wrapper } from '../src';
import { icons } from '../src/icons/icons';
import { keysOf } from './keysOf';

export const IconsSection = () => (
  <Wrapper marginVertical style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
    {keysOf(icons).map((name) => (
      <View key={name} style={{ width: 80, alignItems: 'center', marginBottom: 16 }}>
        <Icon name={name} size={32} />
        <Paragraph kind="tinyBadge" centered>
          {name.replaceAll(/[_/]/g, ' ')}
        </Paragraph>
      </View>
    ))}
  </Wrapper>
);
