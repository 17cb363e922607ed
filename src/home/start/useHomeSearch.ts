import {useState} from 'react';
import {Keyboard} from 'react-native';

const closed = {searching: false, inputText: '', searchKey: ''};

/** The search box of the home screen: whether it is in use, what stands in it and what was last searched for. */
export function useHomeSearch() {
  const [search, setSearch] = useState(closed);
  return {
    ...search,
    open: () => setSearch((current) => ({...current, searching: true})),
    type: (inputText: string) => setSearch((current) => ({...current, inputText})),
    /** Leaving the box counts as searching, but not when it is left because the search is over. */
    submit: (text: string) =>
      setSearch((current) =>
        current.searching ? {searching: true, inputText: text, searchKey: text} : current,
      ),
    close: () => {
      setSearch(closed);
      Keyboard.dismiss(); // a box that kept the focus would not open the search again
    },
  };
}
