export { giraffeAnswer as default } from '../../component/giraffe';
