export { BookAnAppointmentScreen } from './BookAnAppointmentScreen';
export { MyAppointmentScreen } from './MyAppointmentScreen';
