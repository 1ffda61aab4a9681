export { AppColors } from './AppColors';
export { AppFonts } from './AppFonts';
