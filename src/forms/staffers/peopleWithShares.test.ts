import {getSetupPersonParams, getSetupPersons} from './peopleWithShares';

test.each([
  ['two people', ';12:60;15:40;', 'Zhang 60;Wang 40', ['12 Zhang 60', '15 Wang 40']],
  [
    'a name with blanks keeps its person',
    ';12:0.6;15:0.4;',
    'Ann Mary Li 0.6;Wang 0.4',
    ['12 Ann Mary Li 0.6', '15 Wang 0.4'],
  ],
  ['so does one without a share', ';12;15:0.4;', 'Zhang;Wang 0.4', ['12 Zhang ', '15 Wang 0.4']],
  ['nobody knows who is who', ';12:60;', 'Zhang 60;Wang 40', []],
  ['no people', undefined, '', []],
])('people with shares: %s', (_, ids, names, people) => {
  const read = getSetupPersons(ids, names);
  expect(read.map(({stafferId, stafferName, ratio}) => `${stafferId} ${stafferName} ${ratio}`)).toEqual(
    people,
  );
});

test('people are written as they were read', () => {
  const stored = {setupIdStr: ';12:0.6;15:0.4;', setupNameStr: 'Ann Li 0.6;Wang 0.4'};
  const people = getSetupPersons(stored.setupIdStr, stored.setupNameStr);
  expect(getSetupPersonParams(people)).toEqual(stored);
  expect(getSetupPersonParams([])).toEqual({setupIdStr: '', setupNameStr: ''});
});
