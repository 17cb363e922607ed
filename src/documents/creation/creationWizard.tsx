import {useState} from 'react';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {Wizard, type WizardStep} from '@/ui/Wizard';
import type {CreateDocument} from './CreateDocument';
import {CreateDocumentScreenView} from './CreateDocumentScreenView';

export type StepView = WizardStep<string>['view'];

type CreationWizard<Name extends string> = {
  title: string;
  /** The steps fill its initial form values. */
  creater: CreateDocument;
  /** What the bar calls the steps: `textsBelow('screens:create.shou_kuan_dan.steps')`. */
  labels: (name: Name) => string;
  /**
   * What the user answers, in its order, and at last the form. `creationSteps` has the views. Asked for again after each
   * answer. `{label: undefined, view}` is a step outside the bar.
   */
  steps: (form: StepView) => Partial<Record<Name, StepView | WizardStep<string>>>;
  /** The first one, if not told. */
  initialStep?: Name;
};

/**
 * The screen of a kind whose new documents need some answers before their form. It is described once, when it opens,
 * with the parameters of its route.
 */
export function creationWizard<Params, Name extends string>(
  describe: (params: Params) => CreationWizard<Name>,
) {
  return function CreationWizardScreen({route}: {route: {params: Params}}) {
    const close = useCloseScreen();
    const [wizard] = useState(() => describe(route.params));
    const form: StepView = ({finish}) => (
      <CreateDocumentScreenView creater={wizard.creater} onRequestClose={close} onSuccess={finish} />
    );
    const getSteps = () => {
      const steps = wizard.steps(form);
      const names = Object.keys(steps) as Name[];
      const toStep = (name: Name) => {
        const step: StepView | WizardStep<string> = steps[name] ?? form;
        return {
          label: wizard.labels(name),
          ...(typeof step === 'function' ? {view: step} : step),
          ...(step === form && {startsWith: JSON.stringify(wizard.creater.initialFormValues)}),
        };
      };
      return Object.fromEntries(names.map((name) => [name, toStep(name)]));
    };
    return <Wizard title={wizard.title} initialStep={wizard.initialStep} steps={getSteps} />;
  };
}
