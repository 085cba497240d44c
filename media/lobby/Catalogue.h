// A brand's pictures and clips by their texture names.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>

namespace art {

struct Order {
    const BrandLook& brand;
    std::string language;
    Size size;  // what the client lays it out for

    Words words(std::string_view key) const { return wordsOf(key, language); }
};

using Painter = std::function<void(cairo_t*, const Order&)>;

struct Clip {
    int frames;
    std::function<void(cairo_t*, const Order&, int frame)> draw;
};

struct Catalogue {
    std::map<std::string, Painter, std::less<>> pictures;
    std::map<std::string, Clip, std::less<>> clips;  // by what their names begin with
};

const Catalogue& lobbyCatalogue();

// Its parts.
void addLogin(Catalogue&);   // login, waiting, pop-ups and their controls
void addLobby(Catalogue&);   // lobby, settings, table chooser, the bar above a game
void addTiles(Catalogue&);   // categories and games
void addAwards(Catalogue&);  // jackpots and prizes

}  // namespace art
