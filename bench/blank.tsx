import { registerRootComponent } from 'expo';
import { Pressable, Text, View } from 'react-native';

/** Smallest page that the same tools can show. The start of the application is compared with it. */
const Blank = () => (
  <View>
    <Pressable role="button" aria-label="Page vide" onPress={() => {}}>
      <Text>Page vide</Text>
    </Pressable>
  </View>
);

registerRootComponent(Blank);
