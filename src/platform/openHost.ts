import { detectHostKind } from './hostKind';
import { pageShell } from './page/shell';

/**
 * Puts a host around the game, before anybody asks for the platform. In a browser the page itself is the shell;
 * a development build takes another host's double instead when its address names one, such as `?host=qq`.
 */
export async function openHost(): Promise<void> {
  const asked = import.meta.env.DEV && new URLSearchParams(location.search).get('host');
  if (asked) {
    const { playDouble } = await import('./doubles');
    playDouble(asked, async () => ((await pageShell.playVideo()) ? 'watched' : 'closed early'));
  } else if (detectHostKind() === 'browser') {
    pageShell.open();
  }
}
