import {render, screen} from '@testing-library/react-native';
import {useWindowDimensions} from 'react-native';
import {DefaultListSkeleton} from './DefaultListSkeleton';
import {GridsSckeleton} from './GridsSckeleton';

jest.mock('react-native/Libraries/Utilities/useWindowDimensions');
jest.mocked(useWindowDimensions).mockReturnValue({width: 360, height: 800, scale: 2, fontScale: 1});

const tiles = {gridWidth: 100, gridHeight: 60, gridSpacing: 10, numberOfColumns: 3, numberOfRows: 2};

test.each([
  ['rows fill the window', () => <DefaultListSkeleton />, 360, 14 * 60],
  ['a summary stands above them', () => <DefaultListSkeleton hasSummaryView />, 360, 14 * 60 + 84],
  ['tiles have room between them, not around them', () => <GridsSckeleton {...tiles} />, 320, 130],
])('%s', (_, Skeleton, width, height) => {
  render(<Skeleton />);
  expect(screen.getByRole('progressbar', {name: 'Loading'})).toHaveStyle({width, height});
});
