/*
 * Shows each icon returned by listIcons above a readable form of its name, in rows that wrap;
 * 'operations/logement' becomes 'operations logement', and a camelCase name is split before its
 * capitals.
 */
import { View } from 'react-native';
import { Icon, Paragraph, Wrapper, useEnlargement } from '../../src';
import { listIcons } from '../../src/icons/findIcon';

export const IconsSection = () => {
  // Cells widen with the enlargement factor to leave room for the labels: 1.5 gives 157.5.
  const width = 105 * useEnlargement();
  return (
    <Wrapper marginVertical style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {listIcons().map((name) => (
        <View key={name} style={{ width, alignItems: 'center', marginBottom: 16 }}>
          <Icon name={name} size={32} />
          <Paragraph kind="tinyBadge" centered>
            {name.replaceAll(/[_/]/g, ' ').replaceAll(/([a-z])([A-Z])/g, '$1 $2')}
          </Paragraph>
        </View>
      ))}
    </Wrapper>
  );
};
