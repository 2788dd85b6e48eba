/*
 * Shows the headers outside any real navigation. Those that need a `navigation` prop get an object
 * holding only `goBack`, which does nothing, so the back action can be pressed without leaving the
 * page. Titles, icons and side buttons are passed in as children or props.
 */
import { View } from 'react-native';
import {
  FloatingIconHeader,
  HeaderBackButton,
  HeaderCommon,
  HeaderContextMenu,
  HeaderTitle,
  HeaderTitleWithIcon,
  HomeHeader,
  PressableIcon,
  StackHeader,
  Title,
  Wrapper,
} from '../../src';
import { Example } from '../Example';

/**
 * Shared by the back, close and menu buttons.
 */
const press = () => undefined;

/**
 * StackHeader takes its right side as a function that returns an element, whereas HeaderCommon
 * takes `leftChildren` as an element. HeaderTitle and HomeHeader each sit in a View with a fixed
 * height of 128, which bounds the space they have in the scrolling page.
 */
export const HeadersSection = () => (
  <Wrapper marginVertical>
    <Example name="StackHeader">
      <View>
        <StackHeader
          navigation={{ goBack: press }}
          headerRight={() => (
            <PressableIcon icon="ico_close" kind="light" onPress={press} accessibilityLabel="Fermer" />
          )}
        >
          <Title kind="secondary" kindColor="reverse" centered numberOfLines={1}>
            Compte de dépôt
          </Title>
        </StackHeader>
      </View>
    </Example>
    <Example name="FloatingIconHeader, HeaderTitleWithIcon">
      <View>
        <FloatingIconHeader navigation={{ goBack: press }}>
          <HeaderTitleWithIcon iconSource="operations/loisirs" displayIconBadge iconBadge="input-valid" />
        </FloatingIconHeader>
      </View>
    </Example>
    <Example name="HeaderTitleWithIcon loading">
      <View>
        <FloatingIconHeader navigation={{ goBack: press }} bottomOffset={32}>
          <HeaderTitleWithIcon iconSource="operations/loisirs" loading />
        </FloatingIconHeader>
      </View>
    </Example>
    <Example name="HeaderCommon regular">
      <HeaderCommon title="Mes virements" />
    </Example>
    <Example name="HeaderCommon large">
      <HeaderCommon
        title="Autres"
        preTitle="Camille Moreau"
        kind="large"
        leftChildren={
          <Wrapper marginHorizontal>
            <HeaderBackButton onPress={press} />
          </Wrapper>
        }
      >
        <HeaderContextMenu onPress={press} />
      </HeaderCommon>
    </Example>
    <Example name="HeaderTitle">
      <View style={{ height: 128 }}>
        <HeaderTitle title="Contact" />
      </View>
    </Example>
    <Example name="HomeHeader">
      <View style={{ height: 128 }}>
        <HomeHeader>
          <HeaderContextMenu onPress={press} />
        </HomeHeader>
      </View>
    </Example>
  </Wrapper>
);
