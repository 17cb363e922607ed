import {useState} from 'react';

/** Where the user is among the steps of a mode. */
export function useSteps<Step extends string>(first: Step) {
  const [{step, done}, setState] = useState<{step: Step; done: readonly Step[]}>({step: first, done: []});
  return {
    step,
    /** A list with a single row needs no tap, until the user has chosen in it once: who comes back wants to see it. */
    choosesAlone: !done.includes(step),
    goOn: (next: Step) => setState({step: next, done: [...done, step]}),
    goBack: (previous: Step) => setState({step: previous, done}),
  };
}
