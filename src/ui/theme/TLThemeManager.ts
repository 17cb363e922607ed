import {Appearance, AppState} from 'react-native';
import {stored} from '@/core/state/stored';
import {StatefulService} from '@/core/state/StatefulService';
import {darkColors, defaultFontSize, lightColors, type AppTheme} from './themeColors';

/** Chooses between the light and the dark colours: as the system does, or as the user has fixed it. */
export class ThemeManager extends StatefulService<AppTheme> {
  isFollowSystemColorScheme = true;
  customColorScheme: 'light' | 'dark' = 'light';

  constructor() {
    super({colors: lightColors, fontSizes: defaultFontSize, colorScheme: 'light'});
    this.tryToChangeColors(); // a dark phone sees no light frame while the user's choice is read
    void this.init();
  }

  get theme() {
    return this.state;
  }

  get colors() {
    return this.state.colors;
  }

  get fontSizes() {
    return this.state.fontSizes;
  }

  get currentColorScheme() {
    if (!this.isFollowSystemColorScheme) return this.customColorScheme;
    const scheme = Appearance.getColorScheme();
    return scheme === 'light' || scheme === 'dark' ? scheme : undefined;
  }

  async setIsFollowSystemColorScheme(flag: boolean) {
    await stored.isFollowSystemColorScheme.set(flag);
    this.isFollowSystemColorScheme = flag;
    this.tryToChangeColors();
  }

  async setCustomColorScheme(scheme: 'light' | 'dark') {
    await stored.customColorScheme.set(scheme);
    this.customColorScheme = scheme;
    this.tryToChangeColors();
  }

  private async init() {
    this.monitorAppState();
    this.monitorSystemColorScheme();
    try {
      this.isFollowSystemColorScheme = (await stored.isFollowSystemColorScheme.get()) ?? true;
      this.customColorScheme = (await stored.customColorScheme.get()) ?? 'light';
    } catch {
      // An unreadable store must not keep the app from starting: the defaults serve.
    }
    this.tryToChangeColors();
  }

  private tryToChangeColors() {
    const colorScheme = this.currentColorScheme;
    const colors = colorScheme === 'dark' ? darkColors : lightColors;
    if (colors !== this.colors) this.state = {...this.state, colors, colorScheme};
  }

  private monitorAppState() {
    AppState.addEventListener('change', (state) => {
      if (state === 'active') this.tryToChangeColors();
    });
  }

  /** In the background the system shows both appearances for a moment, to take pictures of the app. */
  private monitorSystemColorScheme() {
    Appearance.addChangeListener(() => {
      if (AppState.currentState === 'active') this.tryToChangeColors();
    });
  }
}

export const TLThemeManager = new ThemeManager();
