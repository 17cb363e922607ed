import {Fragment, useState, type ReactNode} from 'react';
import {TLScreen} from './TLScreen';
import {TLNavigationBarSteps} from './bars/TLNavigationBarSteps';

/** What the view of a step can do. It works only while that step is shown: a double tap never skips the next one. */
export type StepActions<Name extends string> = {
  /** Goes on to the following step in the bar, or to the given one: needed where this very tap changes the steps. */
  next: (step?: Name) => void;
  /** The task is done: the view stays, and the bar with the ways back goes. */
  finish: () => void;
};

export type WizardStep<Name extends string> = {
  /** A step without a label is not in the bar, and only `next` with its name leads to it. */
  label?: string;
  /** While the steps after this one depend on its answer, the bar can't show them. */
  hidesBar?: boolean;
  view: (actions: StepActions<Name>) => ReactNode;
};

type Steps<Name extends string> = Record<Name, WizardStep<Name>>;

type WizardProps<Name extends string> = {
  title: string;
  /** In their order. A function is asked again after each step: an answer may change what follows. */
  steps: Steps<Name> | (() => Steps<Name>);
  /** The first one, if not told. */
  initialStep?: NoInfer<Name>;
};

/** A whole screen that leads through steps. Each view starts anew when its step is reached, also on a way back. */
export function Wizard<Name extends string>({title, steps: given, initialStep}: WizardProps<Name>) {
  const steps = typeof given === 'function' ? given() : given;
  const names = Object.keys(steps) as Name[];
  // Each visit of a step is an object of its own, so that what comes late from an earlier one is told apart.
  const [visit, setVisit] = useState<{step?: Name; isFinished?: boolean}>({step: initialStep ?? names[0]});
  const current = visit.step && steps[visit.step];

  const bar = visit.isFinished ? [] : names.filter((name) => steps[name].label);
  const labels = bar.map((name) => steps[name].label ?? '');
  const leave = (step: Name | undefined, isFinished = false) => {
    if (step) setVisit((now) => (now === visit ? {step, isFinished} : now));
  };
  const following = bar.find((name) => names.indexOf(name) > names.findIndex((one) => one === visit.step));
  const goBack = (label: string) => {
    const step = bar[labels.indexOf(label)];
    if (step !== visit.step) leave(step);
  };
  return (
    <TLScreen
      bar={
        <TLNavigationBarSteps
          title={title}
          steps={labels.length > 1 && !current?.hidesBar ? labels : []}
          step={current?.label}
          onPressStep={goBack}
        />
      }
    >
      <Fragment key={visit.step}>
        {current?.view({
          next: (step = following) => leave(step),
          finish: () => leave(visit.step, true),
        })}
      </Fragment>
    </TLScreen>
  );
}
