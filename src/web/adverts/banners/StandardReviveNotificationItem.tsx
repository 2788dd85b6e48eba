/*
 * Draws the standard tile of an advert in one of two ways. Format 2 is a picture that fills the
 * tile, and format 1 is a small picture beside the texts. The tile itself handles the presses and
 * the cross, and the remaining props are handed on as the advert.
 */
import { NotificationTile, Paragraph, Title } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { ReviveFormat, type ReviveAd } from '../reviveAd';
import { ImageLoader } from './ImageLoader';
import { pictureAddress } from './picture';
import { TilePicture } from './TilePicture';

/**
 * Also the props of the small tile, so that the banner can use either layout in the same way.
 */
export type ItemProps = ReviveAd & {
  zqSiteBaseUrl?: string;
  closable?: boolean;
  centered?: boolean;
  onPress: () => void;
  onPressClose: () => void;
};

/**
 * Format 2 goes without padding so that its picture reaches the edges. Missing texts become empty
 * strings, or screen readers would say "undefined".
 */
export const StandardReviveNotificationItem = ({
  closable,
  centered,
  onPress,
  onPressClose,
  ...ad
}: ItemProps) => (
  <NotificationTile
    noPadding
    withPadding={ad.format !== ReviveFormat.FORMAT_2}
    accessibilityLabel={`notification ${ad.titleText ?? ''} ${ad.descriptionText ?? ''}`}
    {...{ closable, centered, onPress, onPressClose }}
  >
    {ad.format === ReviveFormat.FORMAT_2 && <TilePicture {...ad} />}
    {ad.format === ReviveFormat.FORMAT_1 && (
      <>
        <ReviveImage {...ad} />
        <Texts {...ad} />
      </>
    )}
  </NotificationTile>
);

/**
 * If the picture from the site can't be loaded, `ImageLoader` goes on to the placeholder that
 * comes with the application.
 */
const ReviveImage = ({ zqSiteBaseUrl, imageUrl }: Pick<ItemProps, 'zqSiteBaseUrl' | 'imageUrl'>) => (
  <ImageLoader
    source={pictureAddress(zqSiteBaseUrl, imageUrl)}
    fallback={require('./revivePlaceholder.png') as number}
    resizeMode="contain"
    style={styles.image}
  />
);

/**
 * The `!!` matters for an empty label: `&&` alone would return the empty string, and React Native
 * accepts strings only inside a text.
 */
const Texts = ({
  titleText,
  titleFontColor,
  descriptionText,
  descriptionFontColor,
  labelText,
  labelFontColor,
  labelBackgroundColor,
}: ReviveAd) => (
  <View style={styles.texts}>
    {!!labelText && (
      <View style={[styles.label, { backgroundColor: labelBackgroundColor }]}>
        <Paragraph kind="tinyBold" style={{ color: labelFontColor }}>
          {labelText}
        </Paragraph>
      </View>
    )}
    <Title kind="semi" numberOfLines={1} style={[styles.title, { color: titleFontColor }]}>
      {titleText}
    </Title>
    <Paragraph kind="regularSmall" numberOfLines={2} style={{ color: descriptionFontColor }}>
      {descriptionText}
    </Paragraph>
  </View>
);

const styles = StyleSheet.create({
  image: { alignSelf: 'center', width: 32, height: 32, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  texts: { flex: 1, paddingHorizontal: 8 },
  label: { alignSelf: 'flex-start', paddingHorizontal: 4, borderRadius: 2 },
  title: { marginBottom: 4 },
});
