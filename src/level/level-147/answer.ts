export { sortingAnswer as default } from '../../component/card-sorting';
