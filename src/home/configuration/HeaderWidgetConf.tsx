/*
 * Puts the status bar, a short instruction with a picture and the heading of the list above the
 * rows. The screen passes it to the list as its header, so it scrolls away with the rows.
 */
import { Icon, Paragraph, SharedStatusBar, TitleWithLine, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { widgetsPicture } from './widgetsPicture';

export const HeaderWidgetConf = () => (
  <>
    <SharedStatusBar />
    <Instruction />
    <Wrapper marginHorizontal kind="small">
      <TitleWithLine kind="secondary">Vos Widgets</TitleWithLine>
    </Wrapper>
  </>
);

const Instruction = () => (
  <Wrapper marginHorizontal={60} marginVertical style={styles.instruction}>
    <Icon name={widgetsPicture} style={styles.picture} />
    <Paragraph centered>
      Retrouvez ici les widgets disponibles dans votre application, et personnalisez votre Accueil.
    </Paragraph>
  </Wrapper>
);

/**
 * `alignItems` centres the picture, which has a fixed size; the text is centred by its own
 * `centered` property.
 */
const styles = StyleSheet.create({
  instruction: { alignItems: 'center', rowGap: 16 },
  picture: { width: 96, height: 64 },
});
