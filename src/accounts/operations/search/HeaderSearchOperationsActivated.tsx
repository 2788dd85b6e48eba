import { customSlugify } from '@zq/analytics';
import { Link, SearchInput, StackHeader, useComponentsTheme } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation } from '@/shared/navigation/routes';
import { useHardwareBack } from '@/shared/navigation/useHardwareBack';
import { useStores } from '@/shared/store/access';
import { useScrollAnimationOperationsStyle } from '../useScrollAnimationOperationsStyle';

type Props = { navigation: Pick<Navigation, 'goBack' | 'isFocused'>; typePrestation?: string };

/** Header with a search field instead of the account's name. */
export const HeaderSearchOperationsActivated = observer(({ navigation, typePrestation }: Props) => {
  const { operationsStore } = useStores();
  const { animatedStylesOpacity } = useScrollAnimationOperationsStyle();
  const { backgroundColor } = useComponentsTheme().components.common.pageBackground;
  const [typed, setTyped] = useState(operationsStore.libelleSearch);
  const text = operationsStore.defaultValueSearch || typed;
  const values = { typePrestation: customSlugify(typePrestation) };

  const field = useRef<TextInput>(null);
  useEffect(() => {
    // Waits until the header has appeared, because the keyboard would disturb it.
    const turn = setTimeout(() => field.current?.focus(), 300);
    return () => clearTimeout(turn);
  }, []);

  const cancel = () => {
    operationsStore.cancelSearch();
    trackClickHere('AnnulationRechercheOperation', values);
  };

  useHardwareBack(() => {
    // The back key only ends the customer's own search, and only if no operation is open above it. After a
    // search from another page, it returns to that page.
    const isCustomersOwn = navigation.isFocused() && !operationsStore.defaultValueSearch;
    if (isCustomersOwn) {
      cancel();
    }
    return isCustomersOwn;
  });

  return (
    <StackHeader
      navigation={navigation}
      headerStyle={animatedStylesOpacity}
      headerLeft={nothing}
      headerRight={() => (
        // Grows little, so that the field keeps room for what the customer types.
        <Link kindColor="reverse" underlined={false} maxFontSizeMultiplier={1.2} onPress={cancel}>
          Annuler
        </Link>
      )}
    >
      <View style={[styles.frame, { backgroundColor }]}>
        <SearchInput
          ref={field}
          value={text}
          placeHolder="Recherchez une opération"
          innerIconSource="ico_loupe_recherche"
          returnKeyType="search"
          noBorder
          onChangeText={(changed) => {
            setTyped(changed);
            operationsStore.typeSearch(changed);
          }}
          onSubmitEditing={({ nativeEvent }) => operationsStore.submitSearch(nativeEvent.text)}
          onClearValue={() => trackClickHere('EffacerRechercheOperation', values)}
        />
      </View>
    </StackHeader>
  );
});

const nothing = () => null;

const styles = StyleSheet.create({ frame: { marginRight: 8, borderRadius: 24 } });
