import {waitFor} from '@testing-library/react-native';
import {NativeAudioPlayer} from './NativeAudioPlayer';

const mockCalls: string[] = [];
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {
    mockCalls.push('mode');
    await Promise.resolve();
    mockCalls.push('refused');
    throw new Error('The phone is in a call');
  },
  createAudioPlayer: () => ({addListener: () => {}, play: () => mockCalls.push('play')}),
}));

test('the mode is set once, before the first sound, which is played also where that fails', async () => {
  NativeAudioPlayer.playAudio('scan_ov_success');
  NativeAudioPlayer.playAudio('proc_rece_success');
  await waitFor(() => expect(mockCalls).toEqual(['mode', 'refused', 'play', 'play']));
});
