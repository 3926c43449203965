const descriptions = [
  [
    'silhouette almost no fat over ribs',
    'silhouette with a slight fat covering',
    'silhouette with much fat covering',
  ],
  [
    'silhouette with a prominent hourglass shape',
    'silhouette with a well proportioned shape',
    'silhouette without visible waist',
  ],
  [
    'silhouette with a pronounced abdominal tuck',
    'silhouette with a minimal abdominal fat pad',
    'silhouette with a moderate to extensive abdominal fat pad',
  ],
];

/** Returns the pictures for the three answers to question `number`: too thin, just right, too heavy. */
export function bodyPictures(typeWord: 'cat' | 'dog', number: number): { icon: string; icon_text: string }[] {
  const Pet = typeWord === 'cat' ? 'Cat' : 'Dog';
  return descriptions[number - 1]!.map((description, index) => ({
    icon: `images/healthypetweightcalculator/${typeWord}_question_0${number}_${'abc'[index]}.png`,
    icon_text: number === 2 ? `Top view of a ${typeWord} ${description}` : `${Pet} ${description}`,
  }));
}
