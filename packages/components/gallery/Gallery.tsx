/*
 * Draws the gallery's page: the address names a section, the `sections` table yields its
 * component, and that is rendered inside the theme, text scale and sheet providers. Otherwise a
 * list of links stands in its place.
 */
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import {
  Link,
  Page,
  SheetHost,
  TextScaleProvider,
  ThemeProvider,
  Title,
  Wrapper,
  lightTheme,
  setMaxFontSizeMultiplier,
} from '../src';
import { asked } from './address';
import { sections } from './sections';

/** Gallery of all components in all their kinds. Only test builds contain it. */
export const Gallery = () => {
  setMaxFontSizeMultiplier();
  const name = asked('section');
  // `?section=icons` picks IconsSection. An empty or unknown name finds no entry, so the default
  // Contents is rendered.
  const { [name]: Section = Contents } = sections;
  return (
    <SafeAreaProvider>
      <ThemeProvider theme={lightTheme}>
        <TextScaleProvider>
          <SheetHost>
            <Page kind="not-connected">
              <ScrollView tabIndex={0}>
                <Wrapper marginHorizontal marginVertical>
                  <Title>{name || 'Composants'}</Title>
                </Wrapper>
                <Section />
              </ScrollView>
            </Page>
          </SheetHost>
        </TextScaleProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  );
};

/**
 * Assigning the address loads the page again, so Gallery reads the chosen name afresh.
 */
const Contents = () => (
  <Wrapper marginHorizontal>
    {Object.keys(sections).map((name) => (
      <Wrapper key={name} kind="regular" style={{ alignItems: 'flex-start' }}>
        <Link onPress={() => window.location.assign(`?section=${name}`)}>{name}</Link>
      </Wrapper>
    ))}
  </Wrapper>
);
