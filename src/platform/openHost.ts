import type { VideoCourse } from './doubles';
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
    playDouble(asked, async () => {
      let course: VideoCourse = 'closed early';
      await pageShell.playVideo(() => {
        course = 'watched';
      });
      return course;
    });
  } else if (detectHostKind() === 'browser') {
    pageShell.open();
  }
}
