/*
 * Plays one animation source in two ways: the first loops and starts by itself, the second is
 * driven by two buttons. The buttons reach it through a ref and hold no state, so pressing them
 * does not render the section again.
 */
import { VectorAnimation, type VectorAnimationHandle } from '@zq/platform';
import { useRef } from 'react';
import { Button, ButtonLabel, RowWrapper, Wrapper } from '../../src';
import { Example } from '../Example';
import { paperPlane } from './paperPlane';

export const AnimationsSection = () => {
  // The handle is null until the animation is mounted, hence the `?.` in both handlers.
  const animation = useRef<VectorAnimationHandle>(null);
  return (
    <Wrapper marginVertical>
      <Example name="VectorAnimation en boucle">
        <VectorAnimation source={paperPlane} isLooping autoPlay style={{ height: 160 }} />
      </Example>
      <Example name="VectorAnimation commandée">
        <VectorAnimation ref={animation} source={paperPlane} style={{ height: 160 }} />
        <RowWrapper style={{ gap: 12 }}>
          <Button size="small" onPress={() => animation.current?.play()}>
            <ButtonLabel>Jouer</ButtonLabel>
          </Button>
          <Button size="small" kind="dark-outline" onPress={() => animation.current?.reset()}>
            <ButtonLabel>Remettre</ButtonLabel>
          </Button>
        </RowWrapper>
      </Example>
    </Wrapper>
  );
};
