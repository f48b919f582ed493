export { write } from '../ui/write';
