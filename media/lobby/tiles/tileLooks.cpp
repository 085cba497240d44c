// A list of the looks of all games on their tiles: title, colours, metal and figure. Each look is defined beside the
// other pictures of its game.
#include "media/fourd/Tile.h"
#include "media/lobby/tiles/GameTile.h"

namespace art {

// Declares the functions that the same lists call further down, so a game that is added to a list
// gets its declaration and its entry together.
#define EACH(game) namespace game { TileLook tile(); }
#include "media/slots/games.list"
#include "media/tables/cards/games.list"
#include "media/tables/dice/games.list"
#include "media/tables/roulette/games.list"
#include "media/banker/games.list"
#include "media/poker/games.list"
#include "media/boards/games.list"
#include "media/multiplayer/games.list"
#undef EACH

const std::vector<TileLook>& tileLooks() {
    // The first call runs the `tile` functions; later calls return the same vector.
    static const std::vector<TileLook> all{
        lotteryTile(),
#define EACH(game) game::tile(),
#include "media/slots/games.list"
#include "media/tables/cards/games.list"
#include "media/tables/dice/games.list"
#include "media/tables/roulette/games.list"
#include "media/banker/games.list"
#include "media/poker/games.list"
#include "media/boards/games.list"
#include "media/multiplayer/games.list"
#undef EACH
    };
    return all;
}

TileLook titledIn(std::string_view language, TileLook look) {
    // An empty translation and a language that is not named here both give an empty title, and the
    // look then goes back unchanged.
    const std::string title = language == "zh-cn" ? look.chinese : language == "vi" ? look.vietnamese : language == "id" ? look.indonesian
        : language == "th" ? look.thai : "";
    if (title.empty()) return look;
    look.title = title;
    if (language == "zh-cn") look.face = {"Noto Serif CJK SC Bold", 5};
    if (language == "th") look.face = {"Noto Serif Thai Black"};
    // The game's own typeface stays only if it is marked as fit for Vietnamese. Indonesian titles
    // keep it in any case.
    if (language == "vi" && !look.face.vietnamese) look.face = typeface::history;
    return look;
}

}  // namespace art
