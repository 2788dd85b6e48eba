/*
 * Shows page backgrounds, a backdrop and a reversed scroll view, each in a small bordered window.
 * Page kinds are read from the light theme, so the list follows it.
 */
import { StyleSheet, View } from 'react-native';
import { Backdrop, Page, Paragraph, SharedStatusBar, StyledReverseScrollView, lightTheme } from '../../src';
import { Example } from '../Example';
import { keysOf } from '../keysOf';

const { page } = lightTheme.components.common;

/**
 * Only 'with-header-background' gets reverse text; the other kinds keep the regular colour.
 */
export const PagesSection = () => (
  <>
    <SharedStatusBar />
    {keysOf(page).map((kind) => (
      <Example key={kind} name={`Page ${kind}`}>
        <View style={styles.window}>
          <Page kind={kind} forceInset={{ vertical: 'always' }}>
            <Paragraph kindColor={kind === 'with-header-background' ? 'reverse' : 'regular'} centered>
              Mes comptes
            </Paragraph>
          </Page>
        </View>
      </Example>
    ))}
    <Example name="Backdrop">
      <View style={styles.window}>
        <Backdrop>
          <Paragraph centered>Accès suspendu</Paragraph>
        </Backdrop>
      </View>
    </Example>
    <Example name="StyledReverseScrollView">
      <View style={styles.window}>
        <StyledReverseScrollView kind="grey-banner-background" tabIndex={0}>
          {Array.from({ length: 8 }, (_, index) => (
            <Paragraph key={index}>{`Opération ${index + 1}`}</Paragraph>
          ))}
        </StyledReverseScrollView>
      </View>
    </Example>
  </>
);

/**
 * The borders leave 94 of the 96 units. Eight operations would have under 12 each, so at ordinary
 * text sizes the list overflows and can be scrolled.
 */
const styles = StyleSheet.create({
  window: { height: 96, borderWidth: 1, borderColor: lightTheme.components.common.border.light.borderColor },
});
