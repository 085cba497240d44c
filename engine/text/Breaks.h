// Decides where a line of text may end.
#pragma once

bool isBlank(char32_t);   // blanks at the end of a line take no room there
bool isJoiner(char32_t);  // an invisible character that changes how its neighbours are shown
bool joins(char32_t before, char32_t after);
// Whether two characters belong together: a character and its mark, or two that a joiner joins. The first test is quick
// for the most frequent characters, digits and Latin letters, which aren't marks.
inline bool staysTogether(char32_t before, char32_t after) { return after >= 0x300 && joins(before, after); }
// Whether a line may end here: after blanks, and before or after Chinese characters.
bool mayBreak(char32_t before, char32_t after);
bool maySplit(char32_t before, char32_t after);  // the same within a word that is longer than a line
