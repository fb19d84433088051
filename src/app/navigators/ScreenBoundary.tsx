import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { startWith } from '@/navigation';
import { dropSavedResponses } from '@/state/savedResponses';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

interface BoundaryProps {
  navigation: NavigationProp<ParamListBase>;
  children: ReactNode;
}

/** Error boundary: contains a screen's crash and offers a way back. */
export class ScreenBoundary extends Component<BoundaryProps, { hasError: boolean }> {
  state = { hasError: false };
  hasLeft = false;
  unsubscribe?: () => void;

  static getDerivedStateFromError = () => ({ hasError: true });

  // A tab stays mounted after "Go Back", so it gets another try when it is opened again.
  componentDidMount() {
    this.unsubscribe = this.props.navigation.addListener('focus', () => {
      if (this.hasLeft) this.setState({ hasError: false });
      this.hasLeft = false;
    });
  }

  componentWillUnmount() {
    this.unsubscribe?.();
  }

  leave = () => {
    const { navigation } = this.props;
    dropSavedResponses();
    this.hasLeft = true;
    if (navigation.canGoBack()) navigation.goBack();
    else startWith('SplashScreen');
  };

  render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.page}>
        <CustomText role="alert" size={18} weight="SemiBold" color={colors.darkBlue}>
          Something went wrong!
        </CustomText>
        <CustomGradientButton title="Go Back" style={styles.button} onPress={this.leave} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  button: { width: widthPixels(200), marginTop: heightPixels(24) },
});
