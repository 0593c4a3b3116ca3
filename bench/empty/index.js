import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

// The least that the framework can show: what the app is measured against.
registerRootComponent(() => createElement(Text, null, 'Hola'));
