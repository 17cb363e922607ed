import {View} from 'react-native';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';

/** Shows in the place of the camera that a code is being worked on. */
export function ScanWaitingView() {
  return (
    <View style={{flex: 1, justifyContent: 'center'}}>
      <SimpleScreenLoadingView />
    </View>
  );
}
