/**
 * The smallest app with the libraries of ours: a login screen, one request, and a home screen with tabs and a drawer.
 * What ours takes longer than this is our own doing.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {createDrawerNavigator} from '@react-navigation/drawer';
import {NavigationContainer, useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {QueryClient, QueryClientProvider, useMutation} from '@tanstack/react-query';
import {registerRootComponent} from 'expo';
import {useState} from 'react';
import {Pressable, Text, TextInput, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';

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

const Home = () => <Text>Home</Text>;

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
  <SafeAreaProvider>
    <NavigationContainer>
      <QueryClientProvider client={client}>
        <Stack.Navigator>
          <Stack.Screen name="Login" component={Login} />
          <Stack.Screen name="Tabs" component={Tabs} />
        </Stack.Navigator>
      </QueryClientProvider>
    </NavigationContainer>
  </SafeAreaProvider>
);

registerRootComponent(BareApp);
