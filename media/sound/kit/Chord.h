// Tones and chords by name.
#pragma once

#include <string>
#include <vector>

namespace sound {

int keyOf(const std::string& name);  // "F#3"; A4 is 69
double hertzOf(int key);

struct Chord {
    int root = 0;            // 0 is C
    std::vector<int> tones;  // semitones above the root

    std::vector<int> close(int lowest) const;  // without root, inside one octave: chords slide into each other
    std::vector<int> wide(int lowest) const;   // root, fifth, seventh, tenth, twelfth, and two above
};
Chord chordOf(const std::string& name);  // "Gm7"

}  // namespace sound
