import {Component, type ReactNode} from 'react';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {TLScreen} from '@/ui/TLScreen';

type State = {hasFailed: boolean};

/**
 * A server's answer of an odd shape may make a screen impossible to draw. Then this one says so, and the screens below
 * it live on with all that was typed there.
 */
export class ScreenErrorBoundary extends Component<{children: ReactNode}, State> {
  override state: State = {hasFailed: false};

  static getDerivedStateFromError(): State {
    return {hasFailed: true};
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <BrokenScreen onRetry={() => this.setState({hasFailed: false})} />;
  }
}

function BrokenScreen({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  return (
    <TLScreen bar={<TLNavigationBar showBackButton={navigation.canGoBack()} />}>
      <TLErrorMessage error={t('screen_error.message')} />
      <TLButtonSubtle
        colorScheme="primary"
        title={t('screen_loading_view.retry')}
        onPress={onRetry}
        containerStyle={{alignSelf: 'center', paddingHorizontal: 2 * DEFAULT_MARGIN}}
      />
    </TLScreen>
  );
}
