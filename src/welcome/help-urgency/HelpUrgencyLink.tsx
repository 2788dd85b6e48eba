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

/** The way to help for a customer who can't, or need not, sign in. It stands on the first screen, so it stays small. */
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
      // Also a sign-in that has come over the screen meanwhile is what the customer wants now.
      if (navigation.isFocused()) {
        openSheet(<HelpUrgencySheet />, link);
      }
    } catch {
      // A browser without a connection: the screen can ask for its code again.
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
