import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Wizard, type WizardStep} from '@/ui/Wizard';
import type {CreateDocument} from './CreateDocument';
import {CreateDocumentScreenView} from './CreateDocumentScreenView';

export type CreationWizard = {
  title: string;
  /** The steps fill its initial form values. */
  creater: CreateDocument;
  /** What the user answers before the form; `creationSteps` has the views. Asked for again after each answer. */
  steps: () => Record<string, WizardStep<string>>;
  /** The first one, if not told. */
  initialStep?: string;
  /** What the bar calls the form. Its step has the name "confirm". */
  formLabel: string;
  onCreated?: () => void;
};

/**
 * The screen of a kind whose new documents need some answers before their form. It is described once, when it opens,
 * with the parameters of its route.
 */
export function creationWizard<Params>(describe: (params: Params) => CreationWizard) {
  return function CreationWizardScreen({route}: {route: {params: Params}}) {
    const navigation = useNavigation();
    const [{title, creater, steps, initialStep, formLabel, onCreated}] = useState(() =>
      describe(route.params),
    );
    const confirm: WizardStep<string> = {
      label: formLabel,
      view: ({finish}) => (
        <CreateDocumentScreenView
          creater={creater}
          onRequestClose={() => navigation.goBack()}
          onSuccess={() => {
            finish();
            onCreated?.();
          }}
        />
      ),
    };
    return <Wizard title={title} initialStep={initialStep} steps={() => ({...steps(), confirm})} />;
  };
}
