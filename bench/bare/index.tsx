/**
 * The smallest app with the libraries of ours: a login screen, one request, a home screen with tabs and a drawer, and a
 * list of documents with plain rows. What ours takes longer than this is our own doing.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {createDrawerNavigator} from '@react-navigation/drawer';
import {NavigationContainer, useNavigation, useRoute} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {QueryClient, QueryClientProvider, useMutation, useQuery} from '@tanstack/react-query';
import {registerRootComponent} from 'expo';
import {memo, useState} from 'react';
import {FlatList, Image, Pressable, ScrollView, Text, TextInput, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Drawer = createDrawerNavigator();
const client = new QueryClient();

function Login() {
  const navigation = useNavigation<{replace(name: string): void}>();
  const [account, setAccount] = useState('');
  const [password, setPassword] = useState('');
  const {mutate} = useMutation({
    mutationFn: () => fetch('account.json', {method: 'POST', body: JSON.stringify({account, password})}),
    onSuccess: () => navigation.replace('Tabs'),
  });
  return (
    <View>
      <TextInput aria-label="Account" value={account} onChangeText={setAccount} />
      <TextInput aria-label="Password" value={password} onChangeText={setPassword} secureTextEntry />
      <Pressable role="button" onPress={() => mutate()}>
        <Text>Log In</Text>
      </Pressable>
    </View>
  );
}

function Home() {
  const navigation = useNavigation<{navigate(name: string): void}>();
  return (
    <>
      <Pressable role="button" onPress={() => navigation.navigate('List')}>
        <Text>Home</Text>
      </Pressable>
      <Pressable role="button" onPress={() => navigation.navigate('Form')}>
        <Text>Form</Text>
      </Pressable>
    </>
  );
}

function Form() {
  const {params} = useRoute<{key: string; name: string; params?: {hasNewItem: boolean}}>();
  const navigation = useNavigation<{navigate(name: string): void}>();
  const [remarks, setRemarks] = useState('');
  return (
    <ScrollView>
      <TextInput aria-label="Remarks" value={remarks} onChangeText={setRemarks} />
      <Pressable role="button" onPress={() => navigation.navigate('Item')}>
        <Text>Add</Text>
      </Pressable>
      <Items count={params?.hasNewItem ? 61 : 60} />
    </ScrollView>
  );
}

const Items = memo(function Items({count}: {count: number}) {
  return Array.from({length: count}, (_, index) => (
    <Pressable key={index} role="button" aria-label={`Clear Sign ${index + 1}`}>
      <Text>Sign {index + 1}</Text>
    </Pressable>
  ));
});

function Item() {
  const navigation = useNavigation<{popTo(name: string, params: object): void}>();
  return (
    <Pressable role="button" onPress={() => navigation.popTo('Form', {hasNewItem: true})}>
      <Text>Submit</Text>
    </Pressable>
  );
}

type Bill = {id: number; billCode: string; inDate?: string; imageSmall?: string};

function List() {
  const navigation = useNavigation();
  const [isReversed, setIsReversed] = useState(false);
  const {data} = useQuery({
    queryKey: ['rows'],
    queryFn: async () => ((await (await fetch('rows.json')).json()) as {data: {rows: Bill[]}}).data.rows,
  });
  return (
    <FlatList
      ListHeaderComponent={
        <>
          <Pressable role="button" onPress={navigation.goBack}>
            <Text>Back</Text>
          </Pressable>
          <Pressable role="button" onPress={() => setIsReversed(!isReversed)}>
            <Text>Reverse</Text>
          </Pressable>
        </>
      }
      data={isReversed ? data?.toReversed() : data}
      keyExtractor={({id}) => `${id}`}
      renderItem={({item}) => (
        <Pressable role="button" aria-label={item.billCode} style={{height: 130}}>
          <Text>{item.billCode}</Text>
          {item.imageSmall && <Image source={{uri: item.imageSmall}} style={{width: 70, height: 70}} />}
          <Text>{item.inDate}</Text>
        </Pressable>
      )}
    />
  );
}

const HomeDrawer = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Index" component={Home} />
  </Drawer.Navigator>
);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={HomeDrawer} />
  </Tab.Navigator>
);

const BareApp = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <NavigationContainer>
      <QueryClientProvider client={client}>
        <Stack.Navigator>
          <Stack.Screen name="Login" component={Login} />
          <Stack.Screen name="Tabs" component={Tabs} />
          <Stack.Screen name="List" component={List} options={{headerShown: false}} />
          <Stack.Screen name="Form" component={Form} />
          <Stack.Screen name="Item" component={Item} />
        </Stack.Navigator>
      </QueryClientProvider>
    </NavigationContainer>
  </SafeAreaProvider>
);

registerRootComponent(BareApp);
