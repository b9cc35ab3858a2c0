export interface IdParam {
  id: string;
}

/** A picker calls back with what was picked, then closes. */
export interface CallbackParam<Picked> {
  callBack: (picked: Picked) => void;
}
