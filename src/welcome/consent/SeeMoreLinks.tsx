/*
 * Draws a pressable line for each link and opens its target, either a web page in the external
 * browser or a screen of the application.
 */
import { useNavigation } from '@react-navigation/native';
import { Paragraph, Touchable } from '@zq/components';
import { openLinkInExternalBrowser } from '@zq/core';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/shared/navigation/routes';
import type { PurposeLink } from './purposes';

/**
 * Links to more information. The whole line can be pressed. Screen readers read its label, too, because many
 * links have the same text.
 */
export const SeeMoreLinks = ({
  links,
  separator = ':',
}: {
  links: readonly PurposeLink[];
  separator?: string;
}) => {
  const navigation = useNavigation<Navigation>();
  // The presence of the key `url` decides, not its value, and it also tells TypeScript which kind
  // of link it has.
  const open = (link: PurposeLink) =>
    'url' in link
      ? void openLinkInExternalBrowser(link.url)
      : navigation.navigate(link.routeName, link.params);

  // The label serves as React's key, so labels must differ within one list.
  return links.map((link) => (
    <Touchable
      key={link.label}
      accessibilityRole="link"
      accessibilityLabel={`${link.label} ${separator} plus d'informations`}
      style={styles.line}
      onPress={() => open(link)}
    >
      <Paragraph>
        {`${link.label} ${separator} `}
        <Paragraph underLine>plus d&apos;informations</Paragraph>
      </Paragraph>
    </Touchable>
  ));
};

const styles = StyleSheet.create({ line: { paddingVertical: 12 } });
