// Where a line may end.
#pragma once

bool isBlank(char32_t);   // hangs over the end of a line
bool isJoiner(char32_t);  // tells how its neighbours are shown, and shows nothing itself
bool joins(char32_t before, char32_t after);
// A character and its marks, or what a joiner joins. Digits and Latin letters, asked for most, have none.
inline bool staysTogether(char32_t before, char32_t after) { return after >= 0x300 && joins(before, after); }
bool mayBreak(char32_t before, char32_t after);  // after blanks and between Chinese characters
bool maySplit(char32_t before, char32_t after);  // in a run that is longer than a line
