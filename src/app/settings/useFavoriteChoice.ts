import {useCallback, useState} from 'react';
import type {Module} from '@/modules/Module';
import type {FavoriteModuleSection, TLSetFavoriteModuleHelper} from './TLSetFavoriteModuleHelper';

/** A double tap adds or drops a module only once. */
const isOther =
  ({code}: Module) =>
  (module: Module) =>
    module.code !== code;

type Choice = {chosen: Module[]; sections: FavoriteModuleSection[]};

/** The modules that the user has chosen so far, and what is left to choose from. */
export function useFavoriteChoice(helper: TLSetFavoriteModuleHelper) {
  const [all] = useState(() => helper.getAllModules());
  const [choice, setChoice] = useState<Choice>(() => {
    const chosen = helper.getInitialFavoriteModules();
    const codes = new Set(chosen.map(({code}) => code));
    const isLeft = ({code}: Module) => !codes.has(code);
    return {chosen, sections: all.map((section) => ({...section, data: section.data.filter(isLeft)}))};
  });

  const add = useCallback(
    (module: Module) =>
      setChoice((now) => ({
        chosen: [...now.chosen.filter(isOther(module)), module],
        sections: now.sections.map((section) => ({...section, data: section.data.filter(isOther(module))})),
      })),
    [],
  );

  /** It goes to the end of the section that it came from. */
  const drop = useCallback(
    (module: Module) => {
      const home = all.findIndex(({data}) => data.some(({code}) => code === module.code));
      setChoice((now) => ({
        chosen: now.chosen.filter(isOther(module)),
        sections: now.sections.map((section, place) =>
          place === home ? {...section, data: [...section.data.filter(isOther(module)), module]} : section,
        ),
      }));
    },
    [all],
  );

  const move = (from: number, to: number) =>
    setChoice((now) => {
      const chosen = [...now.chosen];
      chosen.splice(to, 0, ...chosen.splice(from, 1));
      return {...now, chosen};
    });

  return {
    chosen: choice.chosen,
    sections: choice.sections.filter(({data}) => data.length > 0),
    add,
    drop,
    move,
  };
}
