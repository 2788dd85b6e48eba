/*
 * Checks that a scroll through 1000 days reads only rows near the visible part. The list is
 * rendered inside a navigator, because it uses a navigation hook. Fixed sizes replace the
 * measurements, and a getter on each item records which rows are read.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { Text } from 'react-native';
import { OperationsList } from './OperationsList';

// Nothing has a size without a screen. The list needs one to render its rows.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  // With a height of 900 and rows of 60, 15 rows fill the screen.
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 60 }),
}));

/** Runs with the title of a day each time something looks at its row. */
const mockRead = jest.fn();
jest.mock('./listItems', () => ({
  toListItems: (sections: { title: string }[]) =>
    sections.map((section) => ({
      type: 'day',
      // A getter, because a plain property would leave no trace when the list reads it.
      get section() {
        mockRead(section.title);
        return section;
      },
    })),
}));

const Stack = createNativeStackNavigator();

test('a step of a scroll looks at no row that is far away', () => {
  const sections = Array.from({ length: 1000 }, (_, day) => ({ title: `day ${day}`, count: 0, data: [] }));
  render(
    themeWrapper(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="list">
            {() => (
              <OperationsList
                sections={sections}
                renderOperation={() => <Text />}
                topSpace={0}
                header={<Text>top</Text>}
              />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  // Forgets the reads of the first render, so that only those caused by the scroll count.
  mockRead.mockClear();
  // At 60 per row, an offset of 3000 brings about row 50 to the top.
  fireEvent.scroll(screen.getByText('day 0'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 3000 },
      contentSize: { width: 400, height: 60_000 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });
  expect(screen.getByText('day 50')).toBeOnTheScreen();
  expect(mockRead).not.toHaveBeenCalledWith('day 999');
});
