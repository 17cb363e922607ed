import {useState, type ReactNode} from 'react';
import {Keyboard, View} from 'react-native';
import {TLScreen} from './TLScreen';
import {TLNavigationBarSteps} from './bars/TLNavigationBarSteps';

/** What the view of a step can do. It works only while that step is shown: a double tap never skips the next one. */
export type StepActions<Name extends string> = {
  /** Goes on to the following step in the bar, or to the given one: needed where this very tap changes the steps. */
  next: (step?: Name) => void;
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
   * The answers that the view starts with. While they stay the same, the view is kept behind the steps before it with
   * all that was typed, and the bar leads on to it again.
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
  /** With what the views started that are kept. */
  kept?: Partial<Record<string, string>>;
};

/** A whole screen that leads through steps. A view that isn't kept starts anew when its step is reached again. */
export function Wizard<Name extends string>({title, steps: given, initialStep}: WizardProps<Name>) {
  const steps = typeof given === 'function' ? given() : given;
  const names = Object.keys(steps) as Name[];
  // Each visit of a step is an object of its own, so that what comes late from an earlier one is told apart.
  const [visit, setVisit] = useState<Visit<Name>>({step: initialStep ?? names[0]});
  const current = visit.step && steps[visit.step];
  const isKept = (name: Name) =>
    steps[name].startsWith !== undefined && steps[name].startsWith === visit.kept?.[name];
  const open = names.filter((name) => name === visit.step || isKept(name));

  const bar = visit.isFinished ? [] : names.filter((name) => steps[name].label);
  const labels = bar.map((name) => steps[name].label ?? '');
  const keptLabels = current?.view.isSubmitted
    ? []
    : bar.filter(isKept).map((name) => steps[name].label ?? '');
  const hidesBar = current?.hidesBar && !keptLabels.length;
  const leave = (step: Name | undefined, isFinished = false) => {
    if (!step) return;
    const kept = Object.fromEntries(open.map((name) => [name, steps[name].startsWith]));
    setVisit((now) => (now === visit ? {step, isFinished, kept} : now));
  };
  const following = bar.find((name) => names.indexOf(name) > names.findIndex((one) => one === visit.step));
  const goTo = (label: string) => {
    const step = bar[labels.indexOf(label)];
    if (step === visit.step) return;
    Keyboard.dismiss(); // a row hands over what is being typed when it loses the keyboard
    leave(step);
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
        const {view, startsWith = ''} = steps[name];
        return (
          <View key={name + startsWith} style={{flex: 1, display: isShown ? 'flex' : 'none'}}>
            {view({
              next: (step = following) => isShown && leave(step),
              finish: () => isShown && leave(name, true),
            })}
          </View>
        );
      })}
    </TLScreen>
  );
}
