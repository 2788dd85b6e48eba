/*
 * Shows a carousel that reports its page and obeys two buttons, a banner, and a carousel that
 * cannot be swiped. Page changes flow up through `onChangeIndex` into state, while commands flow
 * down through the ref.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import {
  Banner,
  Button,
  ButtonLabel,
  Carousel,
  Paragraph,
  RowWrapper,
  Wrapper,
  palette,
  type CarouselHandle,
} from '../../src';
import { Example } from '../Example';

const pages = ['Compte de dépôt', 'Compte joint', 'Livret A'];

export const CarouselSection = () => {
  // Counts from zero, so the text adds one: index 0 reads "Page affichée : 1".
  const [page, setPage] = useState(0);
  const carousel = useRef<CarouselHandle>(null);
  // The banner's `itemDimension` of 152 is the item's width of 144 plus a margin of 4 on both
  // sides; change them together.
  return (
    <Wrapper marginVertical>
      <Carousel ref={carousel} data={pages} renderItem={renderPage} onChangeIndex={setPage} />
      <Example name="Carousel">
        <Paragraph>{`Page affichée : ${page + 1}`}</Paragraph>
        <RowWrapper marginVertical={8} style={{ gap: 12 }}>
          <Button size="small" onPress={() => carousel.current?.next()}>
            <ButtonLabel>Suivant</ButtonLabel>
          </Button>
          <Button size="small" kind="dark-outline" onPress={() => carousel.current?.scrollTo(0)}>
            <ButtonLabel>Revenir</ButtonLabel>
          </Button>
        </RowWrapper>
      </Example>
      <Example name="Banner">
        <Banner
          items={pages}
          itemDimension={152}
          renderItem={(page) => (
            <View style={{ width: 144, marginHorizontal: 4 }}>
              <Button size="flex" kind="dark-outline" onPress={() => {}}>
                <ButtonLabel>{page}</ButtonLabel>
              </Button>
            </View>
          )}
        />
      </Example>
      <View style={{ height: 160 }}>
        <Carousel data={pages} renderItem={renderPage} swipeEnabled={false} dotPosition={-40} />
      </View>
    </Wrapper>
  );
};

/**
 * Defined outside the component, so it stays the same function when `setPage` causes a new render.
 */
const renderPage = ({ item }: { item: string }) => (
  <View
    style={{ height: 160, marginHorizontal: 16, justifyContent: 'center', backgroundColor: palette.grey100 }}
  >
    <Paragraph centered>{item}</Paragraph>
  </View>
);
