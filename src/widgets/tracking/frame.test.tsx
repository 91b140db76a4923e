/*
 * Checks how shared inputs travel down from a page through a card to the components inside, and
 * that the outermost ones win. `Page` and `Widget` both hand on their props by way of `inject`.
 */
import { render, screen } from '@testing-library/react-native';
import { Fragment, type ReactNode } from 'react';
import { Text } from 'react-native';
import { inject, type SharedInputs, Widget } from '.';

/**
 * Prints both inputs, so a lost or overridden one shows up in the text.
 */
const Reading = ({ themeColor, periodicUnit }: SharedInputs) => (
  <Text>{`${themeColor} ${periodicUnit}`}</Text>
);
const Page = ({ children, ...inputs }: SharedInputs & { children: ReactNode }) => inject(inputs, children);

test('a page colours what stands in its cards, also in a group, over their own colours', async () => {
  await render(
    <Page themeColor="#00c853" periodicUnit="weekly">
      <Widget themeColor="#111111">
        <Reading themeColor="#222222" periodicUnit="daily" />
        {false}
        <Text>as it is</Text>
        <Fragment key="group">
          <Reading />
          <Reading />
        </Fragment>
      </Widget>
    </Page>,
  );
  // One reading stands directly in the card and two in the fragment.
  expect(screen.getAllByText('#00c853 weekly')).toHaveLength(3);
  expect(screen.getByText('as it is')).toBeOnTheScreen();
});

test('without inputs the children stay as they are', () => {
  const children = ['a', null, <Reading key="b" />];
  // `toBe` asks for the very same array, not an equal copy.
  expect(inject(undefined, children)).toBe(children);
});
