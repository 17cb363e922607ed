import {memo, useState} from 'react';
import {Pressable, Text, View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import type {ImageModel} from '@/documents/details/GenericDetail';
import {DownIcon, UpIcon} from '@/ui/icons/AppIcons';
import {PhotoButton} from '@/ui/images/PhotoButton';
import {TLSeparatorLine} from '@/ui/lines/TLSeparatorLine';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import type {AppTheme, ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getCompletion, type TaskProgress, type TaskProgressExecutor} from './TaskProgress';

/** A process with its state in colour. A press shows who has completed it, and their photos. */
export const TaskProgressItem = memo(function TaskProgressItem({progress}: {progress: TaskProgress}) {
  const {sequCode, processName, departmentName, opType, sharedImages = []} = progress;
  const executors = progress.executors ?? [];
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const [isExpanded, setIsExpanded] = useState(false);
  const state = getState(progress);
  const {background, color} = getStateColors(theme, state.colorScheme);
  const hasExecutors = executors.length > 0;
  const Arrow = isExpanded ? UpIcon : DownIcon;
  const small = {fontSize: fontSizes.sm, color};
  return (
    <View>
      <Pressable
        role={hasExecutors ? 'button' : undefined}
        aria-expanded={hasExecutors ? isExpanded : undefined}
        disabled={!hasExecutors}
        onPress={() => setIsExpanded(!isExpanded)}
        style={({pressed}) => ({
          gap: DEFAULT_SPACE,
          minHeight: TOUCH_TARGET,
          padding: DEFAULT_MARGIN,
          backgroundColor: background,
          opacity: pressed ? 0.5 : 1,
        })}
      >
        <View style={line}>
          <Text numberOfLines={1} style={{flex: 1, fontSize: fontSizes.md, color}}>
            {StringUtils.join('-', sequCode, processName)}
          </Text>
          <Text style={{fontSize: fontSizes.md, color}}>
            {state.name === 'in_progress'
              ? t('check_task_progress_view.progress.in_progress', {percent: state.percent})
              : t(`check_task_progress_view.progress.${state.name}`)}
          </Text>
        </View>
        <View style={line}>
          <Text numberOfLines={1} style={[small, {flex: 1}]}>
            {StringUtils.join(',', departmentName, opType)}
          </Text>
          {hasExecutors && (
            <>
              <Text style={small}>{t('check_task_progress_view.progress.completion_personnel')}</Text>
              <Arrow size={fontSizes.sm} color={color} />
            </>
          )}
        </View>
        <TLSeparatorLine />
      </Pressable>
      {isExpanded && (
        <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
          {sharedImages.length > 0 && (
            <View style={part}>
              <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
                {t('check_task_progress_view.progress.shared_completion_images')}
              </Text>
              <Photos images={sharedImages} />
            </View>
          )}
          {executors.map((executor, place) => (
            <Executor key={place} executor={executor} />
          ))}
        </View>
      )}
    </View>
  );
});

const line = {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE} as const;
const part = {gap: DEFAULT_SPACE, padding: DEFAULT_MARGIN};

type State = {name: 'completed' | 'not_started' | 'in_progress'; colorScheme?: ColorScheme; percent: number};

function getState(progress: TaskProgress): State {
  const percent = getCompletion(progress);
  if (percent === 100) return {name: 'completed', colorScheme: 'success', percent};
  if (percent === 0 && progress.finishProcCount === -1) return {name: 'not_started', percent};
  return {name: 'in_progress', colorScheme: 'primary', percent};
}

/** Without a colour scheme nothing has happened yet. */
function getStateColors({colors, colorScheme: appearance}: AppTheme, colorScheme?: ColorScheme) {
  if (!colorScheme)
    return {background: colors.SecondaryGroupedBackgroundColor, color: colors.SecondaryLabelColor};
  const [background, color] = appearance === 'dark' ? ([500, 900] as const) : ([100, 700] as const);
  return {
    background: colorSchemeToColor(colorScheme, background),
    color: colorSchemeToColor(colorScheme, color),
  };
}

function Executor({executor: {makerName, createTime, images = []}}: {executor: TaskProgressExecutor}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <View style={part}>
      <View style={line}>
        <Text numberOfLines={1} style={{flex: 1, fontSize: fontSizes.md, color: colors.LabelColor}}>
          {makerName}
        </Text>
        <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
          {createTime && DateUtils.dateToString(createTime, 'YYYY-MM-DD HH:mm:ss')}
        </Text>
      </View>
      {images.length > 0 && <Photos images={images} />}
      <TLSeparatorLine />
    </View>
  );
}

function Photos({images}: {images: ImageModel[]}) {
  return (
    <View style={{flexDirection: 'row', gap: DEFAULT_SPACE}}>
      {images.map(({uri, previewUri}, place) => (
        <PhotoButton key={place} photos={images} index={place} uri={previewUri || uri} />
      ))}
    </View>
  );
}
