// Digests of the code that makes each part of a pack. A digest changes only when that code does, so a change to one
// game's drawings leaves the packs of other games as they are.
#pragma once

#include "media/packs/Code.h"

class CodeDigests {
public:
    explicit CodeDigests(Code code) : code(std::move(code)) {}
    static const CodeDigests& ofThisProgram();

    std::string ofGame(std::string_view id) const;
    // Brands borrow pictures from each other, so they have one digest together. The code of games' tiles doesn't count.
    std::string ofBrands() const;
    std::string ofTile(std::string_view game) const;
    std::string ofSounds(std::string_view game) const;  // with an empty `game`: the digest for the brands' sounds

private:
    std::string ofPictures(Code::Files) const;

    const Code code;
};
