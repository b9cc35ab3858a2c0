const usual = ['花粉', '海鲜', '酒精', '花生', '牛奶', '其它'];

export const allergiesOf = (text: string) =>
  text
    .split(/[,，、]/)
    .map((word) => word.trim())
    .filter(Boolean);

/** What can be ticked. A word that came from elsewhere is offered too, so that no save loses it. */
export const allergyChoices = (stored: string) => [...new Set([...usual, ...allergiesOf(stored)])];

export const getFoodAllergy = (choices: string[], ticked: string[]) =>
  choices.filter((word) => ticked.includes(word)).join(',');
