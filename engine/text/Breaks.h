// Where a line may end.
#pragma once

bool isBlank(char32_t);           // hangs over the end of a line
bool isJoiner(char32_t);          // tells how its neighbours are shown, and shows nothing itself
bool staysTogether(char32_t before, char32_t after);  // a character and its marks, or what a joiner joins
bool mayBreak(char32_t before, char32_t after);  // after blanks and between Chinese characters
bool maySplit(char32_t before, char32_t after);  // in a run that is longer than a line
