import { useNavigation } from '@react-navigation/native';
import { ChevronButton, Link, openSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useRef } from 'react';
import { View } from 'react-native';
import { Routes } from '@/shared/navigation/routes';
import { trackHelpUrgency, type HelpUrgencyPage } from './trackHelpUrgency';

type HelpUrgencyLinkProps = {
  isSmallDevice?: boolean;
  isJaugeConfigurable?: boolean;
  analyticsData: HelpUrgencyPage;
};

const LABEL = 'Aide & Urgence';

/**
 * Button that opens the help sheet before a sign-in. It is part of the first screen, so the sheet is only
 * loaded after a press.
 */
export const HelpUrgencyLink = ({
  isSmallDevice = false,
  isJaugeConfigurable = false,
  analyticsData,
}: HelpUrgencyLinkProps) => {
  const link = useRef<View>(null);
  const navigation = useNavigation();

  const open = async () => {
    trackHelpUrgency(isJaugeConfigurable, analyticsData);
    try {
      const { HelpUrgencySheet } = await import('./HelpUrgencySheet');
      // The customer may have opened another screen in the meantime, such as a sign-in. The sheet must not
      // cover it.
      if (navigation.isFocused()) {
        openSheet(<HelpUrgencySheet />, link);
      }
    } catch {
      // A browser without a connection can't load the sheet. The screen offers to load its own code again.
      ReactNavigationHelper.navigate(Routes.HelpUrgency, { isJaugeConfigurable });
    }
  };

  return (
    <View ref={link}>
      {isSmallDevice ? (
        <Link centered accessibilityLabel={LABEL} onPress={open}>
          {LABEL}
        </Link>
      ) : (
        <ChevronButton kind="up" label={LABEL} accessibilityLabel={LABEL} onPress={open} />
      )}
    </View>
  );
};
