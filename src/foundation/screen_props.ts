import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

/** All routes of the app with their parameters; each room declares its own, and the shell puts them together. */
export type AppRoutes = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};

export type ScreenProps<Name extends keyof AppRoutes> = NativeStackScreenProps<AppRoutes, Name>;

/**
 * The screens of a room's routes. Each is asked for when its route is first opened, and only a screen that takes the
 * props of its route fits there.
 */
export type ScreensOf<Routes> = {
  readonly [Name in keyof Routes & keyof AppRoutes]: () => FunctionComponent<ScreenProps<Name>>;
};
