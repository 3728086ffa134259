import bear from 'noto:bear';
import cat from 'noto:cat-face';
import frog from 'noto:frog';
import panda from 'noto:panda';
import popper from 'noto:party-popper';
import rabbit from 'noto:rabbit-face';
import { host, type Picture } from '../../engine';
import { Language } from '../../language';
import { fontFamily, lettersFor } from '../../look/letters';
import words from '../words';
import { Countdown } from './countdown';
import style from './videoCard.css?inline';

const SECONDS = 5;
/** Milliseconds of cheering at the end, and those that the card takes to leave. */
const CHEERING = 450;
const LEAVING = 250;
/** Milliseconds in which taps are still meant for what was there before. */
const DEAF = 500;

/** From left to right; one comes up each second, from the middle outwards. */
const puppets: Picture[] = [frog, cat, bear, rabbit, panda];
const order = [2, 1, 3, 0, 4];

const image = ({ svg }: Picture, name: string): string =>
  `<img class="${name}" alt="" src="data:image/svg+xml,${encodeURIComponent(svg)}">`;

const card = (text: string, close: string): string => `
  <style>${style}</style>
  <div class="stage" role="dialog" aria-modal="true" aria-label="${text}">
    <div class="theatre">
      <svg class="sun" viewBox="-100 -100 200 200">
        <circle r="60" />
        <circle class="track" r="78" />
        <circle class="sweep" r="78" pathLength="100" />
      </svg>
      <span class="number" aria-live="polite">${SECONDS}</span>
      ${image(popper, 'popper')}
      <i class="hill"></i><i class="hill near"></i>
      <div class="puppets">${puppets.map((puppet) => image(puppet, 'puppet')).join('')}</div>
      <i class="curtain left"></i><i class="curtain right"></i><i class="valance"></i><i class="front"></i>
    </div>
    <p>${text}</p>
    <button type="button">${close}</button>
  </div>`;

/** Covers the page with a small puppet theatre for five seconds. Tells when the player has seen all of it. */
export function playVideo(onWatched: () => void): Promise<void> {
  const place = document.createElement('div');
  const root = place.attachShadow({ mode: 'open' });
  const { font, lan } = Language.instance;
  const texts = [words.watchToTheEnd[lan], words.giveUpReward[lan]] as const;
  root.innerHTML = card(...texts);
  place.style.fontFamily = fontFamily(font);
  lettersFor(texts.join(''), font);
  const part = (name: string) => root.querySelector<HTMLElement>(name)!;
  const hidden = root.querySelectorAll('.puppet');
  const focused = document.activeElement;

  const callPuppet = (left: number) => hidden[order[SECONDS - left]]?.classList.add('here');

  return new Promise((resolve) => {
    const leave = () => {
      countdown.stop();
      part('.stage').classList.add('leaving');
      host.setTimeout(() => {
        place.remove();
        if (focused instanceof HTMLElement) focused.focus();
        resolve();
      }, LEAVING);
    };
    const countdown = new Countdown(
      SECONDS,
      () => !document.hidden,
      (left) => {
        callPuppet(left);
        part('.number').textContent = String(left || '');
        if (left > 0) return;
        part('.stage').classList.add('over');
        part('button').onclick = null;
        // Whoever closes the page while the audience cheers has seen it.
        onWatched();
        host.setTimeout(leave, CHEERING);
      },
    );

    const opened = host.uptime();
    part('button').onclick = () => {
      if (host.uptime() - opened < DEAF) return;
      part('button').onclick = null;
      leave();
    };
    // The game beneath hears nothing of what happens here.
    for (const kind of ['pointerdown', 'pointermove', 'pointerup', 'touchstart', 'keydown'])
      place.addEventListener(kind, (event) => event.stopPropagation());
    document.body.append(place);
    callPuppet(SECONDS);
    part('button').focus({ preventScroll: true });
  });
}
