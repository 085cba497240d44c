// Which screen an id stands for. What isn't here isn't built yet.
#include "client/Enviroment.h"
#include "client/parameters/skins/BrandSkins.h"
#include "client/screens/casino/BetTable.h"
#include "client/screens/Login.h"
#include "client/screens/Screen.h"
#include "client/screens/slot/slot_lissomaScreen.h"
#include "client/screens/slot/slot_quillomarScreen.h"
#include "client/screens/TileLobby.h"

#include <functional>
#include <map>

namespace {

using Maker = std::function<std::unique_ptr<Screen>()>;

// The maker keeps a reference to the record and not a copy, so `spec` must live as long as the
// table, which lasts until the program ends.
template <class Game, class Spec>
Maker game(const Spec& spec) {
    return [&spec] { return std::make_unique<Game>(spec); };
}

// Most slots are their record; the others have a class beside it.
void addSlots(std::map<std::string_view, Maker>& table) {
    // Every slot first gets the general class; the lines below then replace the entries of those
    // with a class of their own. In the other order the loop would overwrite them.
    for (const slots::SlotSpec* spec : slots::all()) table[spec->id] = game<Slot>(*spec);
    table["slot_quillomar"] = game<slot_quillomarScreen>(*slots::find("slot_quillomar"));
    for (const char* id : {"slot_lissoma", "slot_gelvanor"}) table[id] = game<slot_lissomaScreen>(*slots::find(id));
}

std::map<std::string_view, Maker> gameScreen() {
    std::map<std::string_view, Maker> table;
    addSlots(table);
    for (const tables::TableSpec* spec : tables::all()) table[spec->id] = game<tables::BetTable>(*spec);
    for (const Brand& brand : brands()) {
        // A brand without skins gets no entries, and one without a tile lobby gets only its login
        // here.
        if (!brand.skins) continue;
        const BrandSkins& skins = *brand.skins;
        table[brand.loginId] = [&skins] { return std::make_unique<Login>(*skins.login); };
        if (skins.tileLobby) table[brand.lobbyId] = [&skins] { return std::make_unique<TileLobby>(*skins.tileLobby); };
    }
    return table;
}

const Maker* makerOf(std::string_view id) {
    // Built at the first question and kept. The keys are views, so the ids in the records must
    // stay where they are.
    static const auto table = gameScreen();
    const auto        found = table.find(id);
    return found == table.end() ? nullptr : &found->second;
}

}  // namespace

bool isBuilt(std::string_view id) { return makerOf(id) != nullptr; }

std::unique_ptr<Screen> makeScreen(std::string_view id) {
    // An id without an entry gives null, which the caller has to expect.
    const Maker* maker = makerOf(id);
    return maker ? (*maker)() : nullptr;
}
