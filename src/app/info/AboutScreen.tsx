import {useQuery} from '@tanstack/react-query';
import {appInfo} from '@/core/appInfo';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {ServerInfo} from '@/core/state/LoginData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';
import {ScrollScreen} from '@/ui/ScrollScreen';

/** The editions of the server that have a name of their own. */
const editions = ['kalo', 'pemb', 'quornext'] as const;

const twoLines = {numberOfLines: 2};

/** Whose server the app works with, which edition it is, and the app's own version. */
export function AboutScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const {data: server} = useServerInfoData();
  const edition = editions.find((code) => code === server?.sysCode) ?? 'other';
  const rows = [
    [t('about.companyName'), server?.enteName],
    [t('about.productName'), server && t(`about.product_name.${edition}`)],
    [t('about.copyright'), t('about.copyrightText')],
  ] as const;
  return (
    <ScrollScreen title={t('about.title')}>
      {rows.map(([title, desc]) => (
        <TLOptionItem key={title} title={title} desc={desc} descProps={twoLines} />
      ))}
      <TLOptionItem
        title={t('about.privacyPolicy')}
        rightIcon={TLOptionItemRightIcon}
        onPress={() => navigation.navigate('PrivacyPolicy')}
      />
      <TLOptionItem title={t('about.currentVersion')} desc={appInfo.version} descProps={twoLines} />
    </ScrollScreen>
  );
}

/** What the server tells of itself now; the login holds what it told then. */
function useServerInfoData() {
  return useQuery({
    queryKey: ['ServerInfo'],
    queryFn: () => {
      const {host: ip, port} = LoginDataServiceUtils.getServerInfo() ?? {};
      return createHTTPTask<ServerInfo>(ServerEndpoints.queryServerInfo, {ip, port}).promise;
    },
  });
}
