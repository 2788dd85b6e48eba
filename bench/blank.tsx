import { registerRootComponent } from 'expo';
import { Pressable, Text, View } from 'react-native';

/** The least that the tools can put on screen: what the start of the application is measured against. */
const Blank = () => (
  <View>
    <Pressable role="button" aria-label="Page vide" onPress={() => {}}>
      <Text>Page vide</Text>
    </Pressable>
  </View>
);

registerRootComponent(Blank);
