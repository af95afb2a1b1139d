import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { type ReactNode, useLayoutEffect } from 'react';

interface Header {
  title?: string;
  left?: ReactNode;
  right?: ReactNode;
}

/** Gives the header what the screen wants in it, at each drawing; the rest stays as the section has it. */
export function useHeader({ title, left, right }: Header) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    const options: StackNavigationOptions = {};
    if (title !== undefined) options.title = title;
    if (left !== undefined) options.headerLeft = () => left;
    if (right !== undefined) options.headerRight = () => right;
    navigation.setOptions(options);
  }, [navigation, title, left, right]);
}
