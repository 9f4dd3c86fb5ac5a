/*
 * Gives its children a navigation container and a stack with a single screen, in a box that cuts
 * off what exceeds `height`.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Created once for the module: a navigator made during render would be a new component each time
 * and remount the children.
 */
const Stack = createNativeStackNavigator();

/** For widgets that ask their screen for its focus. */
export const InScreen = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={[styles.frame, { height }]}>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false, contentStyle: styles.card }}>
        <Stack.Screen name="Gallery">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, card: { backgroundColor: 'white' } });
