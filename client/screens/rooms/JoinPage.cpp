/*
 * Polls the server for the public tables of the chosen game and shows them as chips. A reply
 * reaches the page as `listed` or `listFailed`, and either one sets a clock in `pollScope` for the
 * next request, so that requests follow one another. Showing the page starts this loop; hiding it
 * drops the waiting clock, stops the listing and empties the list. `open` has to make the
 * directory first, since without one the page asks for nothing.
 */
#include "client/screens/rooms/JoinPage.h"

#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "records/skins/styles.h"

#include <algorithm>
#include <set>

namespace {

// The side of a row's square. The first chip's size stands for the others, so the pictures of a
// skin have to be equally large.
double sideOfRow(const JoinSkin& skin) { return skin.chips.front().size.height + 24; }

// Cuts the decimals of whole amounts alone: "5.00" becomes "5", but "2.50" stays as it is.
std::string stakeOf(const GameTable& table) {
    std::string text = shownMoney(table.minbet);
    if (text.ends_with(".00")) text.resize(text.size() - 3);
    return text;
}

class RoomItem : public List<TableChip>::ItemRow {
public:
    explicit RoomItem(const JoinSkin& skin) : skin(skin) {
        const double side = sideOfRow(skin);
        Node& chip = make<Node>();
        chip.x((side - skin.chips.front().size.width) / 2);
        bg = &put(chip, Placed{skin.chips.front()});
        tf = &put(chip, skin.stake);
        const auto [width, height] = skin.reconnect.size;
        reconnectImg = &put(*this, {skin.reconnect, {(side - width) / 2, side - height}});
    }

protected:
    void show(const List<TableChip>::Item& chip) override {
        const GameTable& table = chip->table;
        touchable(table.canEnter);
        alpha(table.canEnter ? 1 : 0.5);
        reconnectImg->visible(table.canEnter && table.reconnect);
        // Ranks count from 1, so rank 1 takes the picture at index 0. `calcColor` has to run
        // before the chips get here, as it keeps ranks within the number of pictures.
        bg->texture(skinOf(skin.chips[std::size_t(chip->rank - 1)]).picture);
        showFitted(*tf, skin.stake, stakeOf(table));
    }

private:
    const JoinSkin& skin;
    Image *bg, *reconnectImg;
    Text* tf;
};

// The set sorts the stakes and drops duplicates, so tables with equal stakes share a rank. Stakes
// of 100, 20, 5 and 10 get the ranks 4, 3, 1 and 2. Stakes beyond the last rank share it.
void calcColor(const std::vector<List<TableChip>::Item>& chips, int ranks) {
    std::set<Money> stakes;
    for (const auto& chip : chips) stakes.insert(chip->table.minbet);
    for (const auto& chip : chips)
        chip->rank = std::min(ranks, 1 + int(std::distance(stakes.begin(), stakes.find(chip->table.minbet))));
}

}  // namespace

JoinPage::JoinPage(const JoinSkin& skin)
    : RoomPage(skin.page),
      skin(skin),
      roomList(make<List<TableChip>>([&skin] { return std::make_unique<RoomItem>(skin); },
                                     Tiles{.gapAcross = skin.gap, .gapDown = skin.gap, .across = Align::centre})),
      pollScope(scope()) {
    roomList.rowStyle(styles::NO_ITEM_RENDERER);
    roomList.rowSize({sideOfRow(skin), sideOfRow(skin)});
    roomList.size(skin.list.width, skin.list.height);
    roomList.at(skin.list.x, skin.list.y);
    roomList.tapped.connect(scope(), [this](const auto& chip) { enter(*chip); });
}

void JoinPage::open() {
    openDirectory("public", "group");
    // The signals belong to the directory that was just made, so they have to be connected again
    // at each opening.
    directory->listed.connect(scope(), [this](const auto& listed) { tablesLoaded(listed); });
    directory->listFailed.connect(scope(), [this](bool) { askLater(); });  // meanwhile the player sees that he waits
    shown();
}

void JoinPage::shown() {
    if (!directory) return;
    createLoadingMc(*this, Spot{skin.list.x + skin.list.width / 2, skin.list.y + skin.list.height / 2});
    callServerGetGameRoom();
}

void JoinPage::hidden() {
    pollScope.renew();
    if (directory) directory->stopListing();
    removeLoadingMC(*this);
    // The empty list also tells `tablesLoaded` that the next reply is the first since the page was
    // shown.
    roomList.items({});
}

void JoinPage::callServerGetGameRoom() {
    if (!directory || !stage()) return;
    // Dropping the waiting clock and the current listing first keeps a call from outside from
    // starting a second loop beside the running one.
    pollScope.renew();
    directory->stopListing();
    directory->callServerGetGameRoom();
}

void JoinPage::askLater() {
    pollScope.clock().after(global.pollInterval() / 1000., [this] { callServerGetGameRoom(); });
}

void JoinPage::tablesLoaded(const std::vector<GameTable>& listed) {
    removeLoadingMC(*this);
    std::vector<List<TableChip>::Item> chips;
    for (const GameTable& table : listed) {
        chips.push_back(std::make_shared<TableChip>(TableChip{table}));
        // Set in the chip's own copy, which `enter` later hands to the directory.
        chips.back()->table.multiplier = table.multiplierOfStake;
    }
    calcColor(chips, int(skin.chips.size()));
    const auto reconnectTable = std::ranges::find_if(chips, [](const auto& chip) { return chip->table.reconnect; });
    // Without such a table this equals the number of chips, so the test before `reveal` fails.
    const int own = int(reconnectTable - chips.begin());
    // A player who still sits at a table can enter no other. If several tables are marked, the
    // first one counts.
    if (reconnectTable != chips.end())
        for (const auto& chip : chips) chip->table.canEnter = chip == *reconnectTable;
    // Has to be read before `renew` fills the list. Later polls find chips there and leave the
    // player's scroll position alone.
    const bool opens = roomList.count() == 0;
    roomList.renew(std::move(chips));
    if (opens && own < roomList.count()) roomList.reveal(own);
    askLater();
}

void JoinPage::enter(const TableChip& chip) {
    // A second tap ends here until the directory reports that the table opens or that there is no
    // server.
    if (!startEntering()) return;
    gameInfo.onlineUsers = chip.table.onlineUsers;
    directory->enter(chip.table, directory->genreFields());
}
