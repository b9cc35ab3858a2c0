import { NavigationService } from '@/navigation/NavigationService';
import { EmergencyContactProtectData } from '@/service/ServiceProtect';

/** Opens the form for one of the guardian's emergency contacts, or for a new one. */
export function editContact(contact = new EmergencyContactProtectData()): void {
  const { id_: id, name, phone, relation_type: relationType, address } = contact;
  NavigationService.gotoAddEmergencyContactFromProtect({ id, name, phone, relationType, address });
}
