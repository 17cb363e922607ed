import {useState} from 'react';
import {FlatList} from 'react-native';
import type {Privilege} from '@/core/state/LoginData';
import {useTranslation} from '@/i18n/useTranslation';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLNoData} from '@/ui/lists/TLNoData';
import {TLOptionItem, TLOptionItemSelectedIcon, TLOptionItemUnselectedIcon} from '@/ui/rows/TLOptionItem';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';
import {TLScreen} from '@/ui/TLScreen';
import {getSortedOperations} from './getSortedOperations';

/** What the user may do and what not, for who looks into a complaint. No screen leads here. */
export function OperationListScreen() {
  const {t} = useTranslation('screens');
  const [operations] = useState(getSortedOperations);
  const [searchText, setSearchText] = useState('');
  return (
    <TLScreen title={t('operation_list.system_permissions')}>
      <TLSearchBar
        placeholder={t('operation_list.permission_name')}
        onChangeText={(text) => setSearchText(text.trim())}
      />
      <FlatList
        data={operations.filter(({name}) => name.includes(searchText))}
        keyExtractor={({id, code}) => code ?? String(id)}
        renderItem={({item}) => <OperationRow {...item} />}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={TLNoData}
        ListFooterComponent={TLDefaultListFooter}
      />
    </TLScreen>
  );
}

function OperationRow({pid, name, enabled}: Privilege) {
  if (pid === 0) return <SectionTitleRow title={name} />;
  return (
    <TLOptionItem
      title={name}
      rightIcon={enabled === 'Y' ? TLOptionItemSelectedIcon : TLOptionItemUnselectedIcon}
    />
  );
}
