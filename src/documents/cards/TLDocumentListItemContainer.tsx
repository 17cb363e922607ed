import {useRef, type ReactNode} from 'react';
import {Pressable, View} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {DotsTwoHorizontalIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentListItemProps} from '../lists/DocumentListItemProps';
import {OperationButtons} from './OperationButtons';
import {TLDocumentOperationButton} from './TLDocumentOperationButton';

type TLDocumentListItemContainerProps<Row extends object> = {
  itemProps: DocumentListItemProps<Row>;
  /** What a screen reader calls the card. Without it, it reads out the whole card. */
  name?: string;
  isDimmed?: boolean;
  children: ReactNode;
};

/** The frame of a card, and the buttons of its operations below the content. The content brings its own space above. */
export function TLDocumentListItemContainer<Row extends object>({
  itemProps,
  name,
  isDimmed = itemProps.selectable && itemProps.isSelected,
  children,
}: TLDocumentListItemContainerProps<Row>) {
  const {item, selectable, isSelected, pressable, hasNormalOperations, frequentOperations = []} = itemProps;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const moreButton = useRef<View>(null);
  const operations = frequentOperations.filter((operation) => operation.isValid(item));
  const hasButtons = hasNormalOperations || operations.length > 0;

  const showMore = () => itemProps.onPressShowOperationButton?.(moreButton.current);
  const run = (operation: (typeof operations)[number]) => itemProps.onPressOperation?.(operation);
  // To the screen reader of an iPhone the card is one thing: the buttons in it are offered as the card's own actions.
  const more = t('document_list.more_operations');
  const actions = [...(hasNormalOperations ? [more] : []), ...operations.map(({name: action}) => action)];
  const runAction = (action: string) => {
    const operation = operations.find(({name: other}) => other === action);
    if (operation) run(operation);
    else showMore();
  };

  const style = {
    marginBottom: DEFAULT_MARGIN,
    marginHorizontal: DEFAULT_MARGIN,
    paddingHorizontal: DEFAULT_MARGIN,
    paddingBottom: hasButtons ? 0 : DEFAULT_MARGIN,
    borderRadius: BORDER_RADIUS_SM,
    backgroundColor: colors.SecondaryGroupedBackgroundColor,
  };
  const content = (
    <>
      {children}
      {hasButtons && (
        <View
          style={{
            flexDirection: 'row',
            justifyContent: 'flex-end',
            gap: DEFAULT_SPACE,
            paddingVertical: DEFAULT_SPACE,
          }}
        >
          {hasNormalOperations && (
            <TLDocumentOperationButton
              ref={moreButton}
              accessibilityLabel={more}
              colorScheme="muted"
              disabled={selectable}
              onPress={showMore}
            >
              <DotsTwoHorizontalIcon
                size={fontSizes.md}
                color={colors.SecondaryLabelColor}
                style={{marginHorizontal: DEFAULT_SPACE}}
              />
            </TLDocumentOperationButton>
          )}
          <OperationButtons operations={operations} disabled={selectable} onPressOperation={run} />
        </View>
      )}
    </>
  );
  // Not a disabled button: what is in a disabled one counts as disabled too.
  if (!pressable) return <View style={[style, {opacity: isDimmed ? 0.5 : 1}]}>{content}</View>;
  return (
    <Pressable
      role={selectable ? 'checkbox' : 'button'}
      aria-checked={selectable ? Boolean(isSelected) : undefined}
      accessibilityLabel={name || undefined}
      accessibilityActions={selectable ? [] : actions.map((action) => ({name: action, label: action}))}
      onAccessibilityAction={({nativeEvent}) => runAction(nativeEvent.actionName)}
      onPress={itemProps.onPress}
      onLongPress={itemProps.onLongPress}
      style={({pressed}) => [style, {opacity: pressed || isDimmed ? 0.5 : 1}]}
    >
      {content}
    </Pressable>
  );
}
