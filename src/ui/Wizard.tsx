import {useState, type ReactNode} from 'react';
import {Keyboard, View} from 'react-native';
import {useLatest} from '@/core/util/useLatest';
import {TLScreen} from './TLScreen';
import {TLNavigationBarSteps} from './bars/TLNavigationBarSteps';

/** What the view of a step can do. It works only while that step is shown: a double tap never skips the next one. */
export type StepActions<Name extends string> = {
  /** Goes on to the following step in the bar, or to the given one: needed where this very tap changes the steps. */
  next: (step?: Name) => void;
  /** Whether the user is still there. An answer that has to load may come late: it must not change those given since. */
  isCurrent: () => boolean;
  /** The task is done: the view stays, and the bar with the ways back goes. */
  finish: () => void;
};

type StepView<Name extends string> = {
  (actions: StepActions<Name>): ReactNode;
  /** The user enters something there that counts only once it is submitted: the bar doesn't lead past it. */
  isSubmitted?: boolean;
};

export type WizardStep<Name extends string> = {
  /** A step without a label is not in the bar, and only `next` with its name leads to it. */
  label?: string;
  /** While the steps after this one depend on its answer, the bar can't show them, unless the user has been there. */
  hidesBar?: boolean;
  /**
   * The answers that the view starts with: another one begins it anew. Without this every answer does that is given
   * before it, also the same one once more.
   */
  startsWith?: string;
  view: StepView<Name>;
};

type Steps<Name extends string> = Record<Name, WizardStep<Name>>;

type WizardProps<Name extends string> = {
  title: string;
  /** In their order. A function is asked again after each step: an answer may change what follows. */
  steps: Steps<Name> | (() => Steps<Name>);
  /** The first one, if not told. */
  initialStep?: NoInfer<Name>;
};

type Visit<Name extends string> = {
  step?: Name;
  isFinished?: boolean;
  /** How often each step was answered. */
  answers: Partial<Record<string, number>>;
  /** With what the views started that are kept. */
  kept: Partial<Record<string, string>>;
};

/**
 * A whole screen that leads through steps. Whoever goes back finds a step as they left it, with all that was typed, and
 * the bar leads on again to the steps after it, until another answer begins those anew.
 */
export function Wizard<Name extends string>({title, steps: given, initialStep}: WizardProps<Name>) {
  const steps = typeof given === 'function' ? given() : given;
  const names = Object.keys(steps) as Name[];
  // Each visit of a step is an object of its own, so that what comes late from an earlier one is told apart.
  const [visit, setVisit] = useState<Visit<Name>>({step: initialStep ?? names[0], answers: {}, kept: {}});
  const latestVisit = useLatest(visit);
  const current = visit.step && steps[visit.step];
  const startOf = (name: Name) => {
    const before = names.slice(0, names.indexOf(name));
    return steps[name].startsWith ?? before.map((one) => visit.answers[one] ?? 0).join();
  };
  const isKept = (name: Name) => visit.kept[name] === startOf(name);

  const bar = visit.isFinished ? [] : names.filter((name) => steps[name].label);
  const open = names.filter((name) => name === visit.step || (bar.includes(name) && isKept(name)));
  const labels = bar.map((name) => steps[name].label ?? '');
  // A step that begins anew is no gap in the way to those after it.
  const keptLabels = current?.view.isSubmitted
    ? []
    : labels.filter((_, place) => bar.slice(place).some(isKept));
  const hidesBar = current?.hidesBar && !keptLabels.length;
  const following = bar.find((name) => names.indexOf(name) > names.findIndex((one) => one === visit.step));
  const go = (change: Partial<Visit<Name>>) => {
    const kept = Object.fromEntries(open.map((name) => [name, startOf(name)]));
    setVisit((now) => (now === visit ? {...visit, kept, ...change} : now));
  };
  const answer = (name: Name, step = following) => {
    const answers = {...visit.answers, [name]: (visit.answers[name] ?? 0) + 1};
    if (step) go({step, answers});
  };
  const goTo = (label: string) => {
    const step = bar[labels.indexOf(label)];
    if (step === visit.step) return;
    Keyboard.dismiss(); // a row hands over what is being typed when it loses the keyboard
    go({step});
  };
  return (
    <TLScreen
      bar={
        <TLNavigationBarSteps
          title={title}
          steps={labels.length > 1 && !hidesBar ? labels : []}
          step={current?.label}
          keptSteps={keptLabels}
          onPressStep={goTo}
        />
      }
    >
      {open.map((name) => {
        const isShown = name === visit.step;
        return (
          <View key={name + startOf(name)} style={{flex: 1, display: isShown ? 'flex' : 'none'}}>
            {steps[name].view({
              next: (step) => isShown && answer(name, step),
              isCurrent: () => isShown && latestVisit.current === visit,
              finish: () => isShown && go({isFinished: true}),
            })}
          </View>
        );
      })}
    </TLScreen>
  );
}
