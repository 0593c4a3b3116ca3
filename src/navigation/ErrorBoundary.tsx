import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { errorMessage } from '@/core/answer';
import { LoadingState } from '@/ui/loaders/LoadingState';
import { page } from './styles';

type Props = { children: ReactNode };
type State = { message: string | null };

/** Shows a message and "Reintentar" in place of whatever fails to render below it. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { message: null };
  static getDerivedStateFromError = (error: unknown) => ({ message: errorMessage(error) });

  retry = () => this.setState({ message: null });

  override render() {
    if (!this.state.message) return this.props.children;
    return (
      <View style={page.message}>
        <LoadingState error={this.state.message} retry={this.retry} />
      </View>
    );
  }
}
