import { fitTitle } from './fitTitle';

test.each([
  ['what fits keeps its size', 'Lijstjes', 150, 20],
  ['short words can go to the next line', 'Al je lijstjes en al je producten', 150, 20],
  ['a long word becomes smaller', 'Mijn weekboodschappen', 160, 16],
  ['one that is cut in any case stays readable', 'Verjaardagsfeestjesboodschappen', 150, 20],
])('%s', (_, title, room, size) => expect(fitTitle(title, { room, size: 20 })).toBe(size));
