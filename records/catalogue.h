// Every game that has a record, of whatever kind. Screens, stand-in, pack builder and tour visit the record; a new kind
// is one more alternative, and the compiler names what each of them then lacks.
#pragma once

#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace banker { struct BankerSpec; }
namespace boards { struct BoardSpec; }
namespace fourd { struct FourDSkin; }
namespace multiplayer { struct HostSpec; }
namespace poker { struct PokerSpec; }
namespace slots { struct SlotSpec; }
namespace tables { struct TableSpec; }

struct GameRecord {
    std::string_view         id;     // of its screen, and of its entry in the lobby
    std::vector<std::string> packs;  // the tables of a shared round alternate between two
    std::variant<const banker::BankerSpec*,
                 const boards::BoardSpec*,
                 const fourd::FourDSkin*,
                 const multiplayer::HostSpec*,
                 const poker::PokerSpec*,
                 const slots::SlotSpec*,
                 const tables::TableSpec*> spec;

    template <class Visitor>
    auto visit(Visitor visitor) const {
        return std::visit([&](const auto* record) { return visitor(*record); }, spec);
    }
};

const std::vector<GameRecord>& catalogue();

// Null for any other.
const GameRecord* findGame(std::string_view id);
const GameRecord* gameOfPack(std::string_view pack);
