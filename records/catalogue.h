// A list of all games that have a record. The client, the stand-in, the pack builder and the tour handle each kind of
// record in its own way. To add a new kind of game, add it to the variant: the compiler then shows where code for the
// new kind is missing.
#pragma once

#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace banker { struct BankerSpec; }
namespace boards { struct BoardSpec; }
namespace fourd { struct FourDSkin; }
namespace multiplayer { struct MultiplayerSpec; }
namespace poker { struct PokerSpec; }
namespace slots { struct SlotSpec; }
namespace tables { struct TableSpec; }

struct GameRecord {
    std::string_view         id;     // also the id of the game's screen, and of its entry in the lobby
    std::vector<std::string> packs;  // the packs of a shared game are used by its tables alternately
    std::variant<const banker::BankerSpec*,
                 const boards::BoardSpec*,
                 const fourd::FourDSkin*,
                 const multiplayer::MultiplayerSpec*,
                 const poker::PokerSpec*,
                 const slots::SlotSpec*,
                 const tables::TableSpec*> spec;

    template <class Visitor>
    auto visit(Visitor visitor) const {
        return std::visit([&](const auto* record) { return visitor(*record); }, spec);
    }
};

const std::vector<GameRecord>& catalogue();

// Null if there is no such game.
const GameRecord* findGame(std::string_view id);
const GameRecord* gameOfPack(std::string_view pack);
