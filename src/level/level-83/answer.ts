export { answerWithTwo as default } from '../../component/frisking';
