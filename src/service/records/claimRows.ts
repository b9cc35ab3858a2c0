/** The rows and bodies of the earlier claim services. A row's time is the next page's cursor. */

/** What the labels pages read of a row, where the server gives it. */
export interface ClaimRow {
  id: string;
  title?: string;
  /** The claim is switched off. */
  deactivate?: boolean;
}

export class HomeAddressInfo {
  address = '';
  door_code = '';
  home_identity = 0;
  address_type = 0;
}

export class CompanyAddressInfo {
  address = '';
  door_code = '';
  company_name = '';
  company_identity = '';
  business_hours = '';
  company_tele_phone = '';
  company_duty_paragraph = '';
  address_type = 0;
}

/** Its pictures are addresses. */
export class ClaimAddressItem {
  id = '';
  /** 0 a home, anything else a company. */
  is_type = 0;
  home_image = '';
  home_address = '';
  home_identity = 0;
  home_active = '';
  home_sex = 0;
  company_image = '';
  company_name = '';
  company_telephone = '';
  company_active = '';
  company_active_type = '';
  create_time = '';
}

export class CarCodeClaimInfo {
  car_code_number = '';
  car_code_identity = '';
  car_code_phone = '';
  car_model = '';
  car_color = '';
  car_code_sex = 0;
}

export class ClaimCarCodeItem {
  id = '';
  car_code_number = '';
  car_model = '';
  car_color = '';
  car_di_di = '';
  code_sex = 0;
  create_time = '';
}

export class PetClaimInfo {
  pet_img = '';
  pet_name = '';
  pet_type = '';
  pet_varieties = '';
  pet_age = 0;
  pet_color = '';
  pet_sex = 0;
  pet_birth = 0;
}

export class ClaimPetItem {
  id = '';
  pet_head = '';
  pet_name = '';
  pet_varieties = '';
  pet_age = 0;
  pet_sex = 0;
  pet_birth = 0;
  create_time = 0;
}

export class ApplyItem {
  id = '';
  apply_name = '';
  apply_code = '';
  apply_phone = '';
  create_time = '';
}

class CompanyItem {
  id = '';
  time = '';
  label_img = '';
  company = '';
  address = '';
}

export class ApplyCompanyItem extends CompanyItem {
  work_one = '';
  work_two = '';
}

export class ClaimCompanyItem extends CompanyItem {
  company_icon = '';
  address_icon = '';
  work_icon = '';
  work = '';
  work_func = '';
  edit_img = '';
}

export class ClaimCustomItem {
  id = '';
  head_icon = '';
  custom_title = '';
  name = '';
  duty_paragraph = '';
  address = '';
  telephone = '';
  create_time = '';
}

/** The names of the pictures that prove a claim. */
export class ClaimPictures {
  file_name: string[] = [];
}
