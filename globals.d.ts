/** React Native declares a reply's form with less than Node and browsers give. */
interface Response {
  formData(): Promise<FormData>;
}

declare module 'gifenc';
declare module 'leaflet/dist/leaflet.css';
