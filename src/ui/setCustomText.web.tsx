import {Children, type ReactNode, type Ref} from 'react';
import {Text, type TextProps} from 'react-native';
import {evenLines} from './evenLines';

type Render = (props: TextProps, ref: Ref<Text>) => ReactNode;

/** Gives every `Text` even lines. Phones keep a date on one line by themselves; browsers would break it at its hyphens. */
export function setCustomText() {
  const text = Text as unknown as {render: Render}; // each file has its own import of it: only the component is shared
  const {render} = text;
  text.render = (props, ref) => {
    const style = [evenLines(props), props.style];
    return render({...props, style, children: withWholeDates(props.children)}, ref);
  };
}

const DATE = /(\d{4}-\d\d-\d\d)/;

const withWholeDates = (content: ReactNode): ReactNode => {
  if (typeof content === 'string') return DATE.test(content) ? content.split(DATE).map(keepOdd) : content;
  return Array.isArray(content) ? Children.map(content, withWholeDates) : content;
};

const keepOdd = (part: string, i: number) =>
  i % 2 ? (
    <span key={i} style={{whiteSpace: 'nowrap'}}>
      {part}
    </span>
  ) : (
    part
  );
