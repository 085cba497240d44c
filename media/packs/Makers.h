// Which code makes which part of a pack. A digest changes with that code and with little else, so that one game's
// drawings never cost another its pack.
#pragma once

#include "media/packs/Code.h"

class Makers {
public:
    explicit Makers(Code code) : code(std::move(code)) {}
    static const Makers& ofThisProgram();

    std::string ofGame(std::string_view id) const;
    std::string ofBrands() const;  // one for all brands, which borrow from each other; without the games' tiles
    std::string ofTile(std::string_view game) const;
    std::string ofSounds(std::string_view game) const;  // with an empty `game`, of the brands' sounds

private:
    std::string ofPictures(Code::Files) const;

    const Code code;
};
