// Tones and chords by name.
#pragma once

#include <string>
#include <vector>

namespace sound {

int keyOf(const std::string& name);  // "F#3"; A4 is 69
double hertzOf(int key);

struct Chord {
    int root = 0;            // 0 is C
    std::vector<int> tones;  // in semitones above the root

    // The chord's keys close together, so that the tones move little from one chord to the next. Chords of more than
    // three tones lack their root, and those of more than five also their fifth: the bass plays both.
    std::vector<int> close(int lowest) const;
    std::vector<int> wide(int lowest) const;   // root, fifth, seventh or octave, tenth, twelfth, and two above
};
Chord chordOf(const std::string& name);  // "Gm7"

}  // namespace sound
