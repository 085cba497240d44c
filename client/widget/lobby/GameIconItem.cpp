/*
 * Chooses the games that a lobby can show and draws each on a tile. `listed` drops games without a
 * picture and enters a big one twice, for the upper and the lower place. The list then hands
 * entries to `show`, which discards the old face and builds a new one. A timer calls `jackpotLoop`
 * at every tick; it advances the game's meter and does nothing while `jackpotTxt` is null.
 */
#include "client/widget/lobby/GameIconItem.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/widget/put.h"

#include <algorithm>
#include <cmath>

namespace {

// These functions find a game's picture in the lobby's pack. Some games have a second, brighter picture, whose name
// ends in "_active". It is shown while the game can be played.
bool inPack(const std::string& icon) { return assets.lobbyAssetsManager.has(icon); }
std::string plainIcon(const ListedGame& game) {
    return std::string(game.form == ListedGame::Form::small ? "" : bigTileFolder) + game.gameid;
}
bool hasActiveIcon(const ListedGame& game) { return inPack(plainIcon(game) + "_active"); }
// If the pack has "twin" and "twin_active", an active game gets "twin_active" and an inactive one
// "twin".
std::string iconOf(const ListedGame& game) {
    return plainIcon(game) + (game.active() && hasActiveIcon(game) ? "_active" : "");
}

bool existIcon(const ListedGame& game) { return inPack(iconOf(game)); }

// Takes a copy, so that trying the big form leaves the caller's game as it is.
bool existBigIconAndHotOrNew(ListedGame game) {
    game.form = ListedGame::Form::big;
    return (game.feature || game.isNew) && existIcon(game);
}

}  // namespace

std::pair<std::string, std::string> meterDigits(Money amount, std::size_t leastLarge) {
    const std::string digits = std::to_string(amount);
    // 162807 gives "1628" and "07", and 5 gives "" and "5". With `leastLarge` 4, 900 gives "0009"
    // and "00". Both `min` calls keep the unsigned differences from going below zero.
    const std::size_t large = digits.size() - std::min<std::size_t>(2, digits.size());
    return {std::string(leastLarge - std::min(leastLarge, large), '0') + digits.substr(0, large), digits.substr(large)};
}

Caption lastDigitsBeside(const Caption& digits, Caption last) {
    if (Enviroment::moneyRule().places() > 0) return last;
    last.size = digits.size;
    last.at = {digits.at.x + digits.at.width, digits.at.y, last.at.width, digits.at.height};
    last.side = Side::Left;
    return last;
}

void putUnlit(Node& display, Caption digits, std::string_view eights, double alpha) {
    digits.colour = 0x5a5a70;
    put(display, digits, eights).alpha(alpha);
}

GameIconItem::GameIconItem(const GameItemSkin& skin)
    : skin(skin),
      frames(
          scope(), everyTick, 0, [this] { jackpotLoop(); }, Fn{}, this) {
    // The timer also runs before the first `show`, when there is no game yet; the check in
    // `jackpotLoop` covers that.
    frames.start();
}

std::vector<List<ListedGame>::Item> GameIconItem::listed(std::span<const GameEntry> entries, GameMeters& meters) {
    std::vector<List<ListedGame>::Item> big, small;
    for (const GameEntry& entry : entries) {
        // This also passes the new amount to the game's meter, even if the game then turns out to
        // have no picture.
        const ListedGame game(entry, meters);
        // The two entries must stay neighbours, and all pairs must precede the small games. A
        // single small game before them would split a big tile between two columns.
        if (existBigIconAndHotOrNew(game)) {
            for (const auto form : {ListedGame::Form::big, ListedGame::Form::belowBig})
                big.emplace_back(std::make_shared<ListedGame>(game))->form = form;
        } else if (existIcon(game)) {
            small.push_back(std::make_shared<ListedGame>(game));
        }
    }
    big.insert(big.end(), small.begin(), small.end());
    return big;
}

void GameIconItem::show(const List<ListedGame>::Item& entry) {
    game = entry;
    // Both texts belong to the old face, so the pointers must not outlast it. They stay null if
    // the new game has no counter.
    jackpotTxt = jackpotTxt2 = nullptr;
    if (face) face->dispose();
    face = &make<Node>();
    face->touchable(false);
    face->at(skin.at.x, skin.at.y);
    const bool below = game->form == ListedGame::Form::belowBig;
    // The gap between two rows, which a big tile covers.
    const double rowGap = pictureSize().height - height() - skin.size.height;
    // With rows and small pictures 165 high and a big picture 340 high, the gap is 10 and the
    // lower place takes touches over a height of 185.
    look().leastTouch = below ? Size{0, height() + 2 * rowGap} : Size{};
    if (below) return;
    putPicture();
    putBadges();
    if (skin.players) putPlayers();
    if (game->meter && skin.jackpot) putCounter();
}

Extent GameIconItem::pictureSize() const {
    return game->form == ListedGame::Form::small || skin.big.empty() ? skin.size : skin.big.front().size;
}

void GameIconItem::putPicture() {
    const std::string icon = existIcon(*game) ? iconOf(*game) : std::string(skin.unknown.key);
    auto& picture = put(*face, Picture{icon, Media::Lobby}, {0, 0, pictureSize().width, pictureSize().height});
    // A game with an "_active" picture already shows its duller one here, so it isn't greyed as
    // well.
    if (!game->active() && !hasActiveIcon(*game)) picture.tone({.saturation = -0.7f, .brightness = -0.06f});
}

void GameIconItem::putBadges() {
    if (!game->active()) {
        const auto status = std::ranges::find(skin.statuses, game->status, &Picture::key);
        if (status == std::end(skin.statuses)) return;
        const auto [width, height] = status->size;
        put(*face, {*status, {(skin.size.width - width) / 2, (pictureSize().height - height) / 2}});
        return;
    }
    const bool isNew = game->isNew && !(game->feature && skin.hotHidesNew);
    Spot at = skin.badges;
    for (const auto& [has, badge] : {std::pair{isNew, skin.isNew}, {game->feature, skin.isHot}}) {
        if (!has || !badge) continue;
        put(*face, {badge, at});
        // The next badge overlaps this one: a height of 72 moves it down by 72 / 3 + 1 = 25.
        at.y += std::floor(badge.size.height / 3 + 1);
    }
}

void GameIconItem::putPlayers() {
    if (game->onlineUsers < 0 && skin.hidesNegativePlayers) return;
    Node& badge = face->make<Node>();
    Image& ground = put(badge, Placed{skin.players});
    const Text& count = put(badge, skin.playerCount, std::to_string(game->onlineUsers));
    // The ground fits the number, with 10 to spare on the right. Its width must be final before
    // the badge can be aligned with the tile's right edge.
    ground.width(count.x() + count.textBounds().right() + 10);
    badge.x(skin.size.width - ground.width());
}

void GameIconItem::putCounter() {
    const auto [width, height] = skin.jackpot.size;
    Node& counter = face->make<Node>();
    const double overhang = game->form == ListedGame::Form::big ? 0 : skin.overhang;
    // An overhang of 0.25 lets a counter 40 high reach 10 below the picture. On a big tile it ends
    // at the picture's lower edge.
    counter.at((skin.size.width - width) / 2, pictureSize().height - height * (1 - overhang));
    put(counter, Placed{skin.jackpot});
    putUnlit(counter, skin.digits, "888888", 0.1);
    const Caption last = lastDigitsBeside(skin.digits, skin.lastDigits);
    putUnlit(counter, last, "88", 0.1);
    jackpotTxt = &put(counter, skin.digits, "");
    jackpotTxt2 = &put(counter, last, "");
    // Fills the empty texts at once instead of at the next tick. This call advances the meter by
    // one step too.
    jackpotLoop();
}

void GameIconItem::jackpotLoop() {
    if (!jackpotTxt) return;
    // The meter lives in the map of `GameMeters`, whose elements keep their address when others
    // are added. The pointer therefore holds as long as that object does.
    game->meter->tick();
    const auto [large, small] = meterDigits(game->meter->shown());
    showFitted(*jackpotTxt, skin.digits, large);
    jackpotTxt2->text(small);
}
