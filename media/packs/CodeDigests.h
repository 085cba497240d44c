// Digests of the code that makes each part of a pack. A digest changes only when this code changes. So after a change
// to one game's drawings, the packs of other games needn't be made again.
#pragma once

#include "media/packs/Code.h"

class CodeDigests {
public:
    explicit CodeDigests(Code code) : code(std::move(code)) {}
    static const CodeDigests& ofThisProgram();

    std::string ofGame(std::string_view id) const;
    // Brands use each other's pictures, so they have one digest together. The code of games' tiles doesn't count.
    std::string ofBrands() const;
    std::string ofTile(std::string_view game) const;
    std::string ofSounds(std::string_view game) const;  // empty `game`: for sounds that belong to no game

private:
    std::string ofPictures(Code::Files) const;

    const Code code;
};
