export { composerAnswer as default } from '../../component/character-composer';
