/*
 * Compares what a lobby shows with the server's replies and throws at the first difference. There
 * are three designs, tiled, tabbed and stacked, and the skin that is set decides where a text is
 * read and which rules hold. The checks of game lists meet in judgeTiles, which recognises each
 * tile by its picture, checks its place in the order and hands it on for its texts, brightness and
 * badges. Other checks cover the player, notices, banners, tables and volumes. Several of them let
 * the world run on or tap it, so they change the state that later checks find.
 */
#include "tour/LobbyJudge.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/screens/stacked/HomePage.h"
#include "client/screens/tabbed/JackPotPane.h"
#include "client/widget/account/HeadIcon.h"
#include "client/widget/ClipButton.h"
#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/Marquee.h"
#include "client/widget/PictureButton.h"
#include "client/widget/VolumeKnob.h"
#include "engine/assets/RemoteImage.h"
#include "engine/ui/List.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PageIndicator.h"
#include "engine/ui/Slider.h"
#include "records/skins/TileLobbySkin.h"

#include <algorithm>
#include <cmath>

namespace {

bool flag(const Json& game, const char* key) { return game.value(key, false); }

// The pictures that a pack may hold for a game.
std::vector<Texture> picturesOf(const std::string& game) {
    // The order matters: within a folder the plain picture comes before its "_active" one, and
    // judgeTile takes the first of several for the dim one.
    std::vector<Texture> pictures;
    for (const std::string& folder : {std::string(), std::string(bigTileFolder)})
        for (const char* ending : {"", "_active"})
            if (const std::string name = folder + game + ending; assets.lobbyAssetsManager.has(name))
                pictures.push_back(assets.lobbyAssetsManager.texture(name));
    return pictures;
}

// The texts on a row, without the empty labels of its buttons.
std::vector<std::string> wordsOn(const Node& row) {
    std::vector<std::string> words = textsIn(row);
    std::erase(words, "");
    return words;
}

// Where a finger must press to grab the knob. A slider's thumb travels between points 4 units
// inside its ends: at a width of 108 and a value of 0.5 it stands at 4 + 0.5 * 100 = 54. Any other
// knob is grabbed in its middle.
Point thumbOf(const Node& knob) {
    const auto* slider = dynamic_cast<const Slider*>(&knob);
    if (!slider) return middleOf(knob);
    constexpr double edge = 4;
    return slider->toStage({edge + slider->value() * (slider->width() - 2 * edge), slider->height() / 2});
}

// Finds a tile's game by comparing textures, and returns null if no picture matches. The result
// points into `entries`, which must outlive it; judgeTiles also derives the game's index from that
// address.
const Json* gameOn(const Node& tile, const Json& entries) {
    const Json* found = nullptr;
    eachVisible<Image>(tile, [&](const Image& image) {
        for (const Json& entry : entries)
            if (std::ranges::count(picturesOf(entry.at("gameid")), image.texture()) > 0) found = &entry;
    });
    return found;
}

}  // namespace

void LobbyJudge::player(std::string_view name, Money balance) const {
    same(world.balanceShown(), world.written(balance), "the balance");
    const Node& lobby = *global.lobbyNav->shownScreen();
    // The stacked lobby is the fallback, so its skin must be set when the other two are not.
    const Caption* place = skins.tileLobby     ? &skins.tileLobby->name
                           : skins.tabbedLobby ? &skins.tabbedLobby->user.name
                                               : &skins.stackedLobby->bar.name;
    // With a personal bar the name is sought among everything beside the portrait, as it isn't
    // read from a fixed place there.
    if (skins.stackedLobby && skins.stackedLobby->personalBar)
        must(world.sees(name, in(*world.find<HeadIcon>()->parent())), "the portrait has another name");
    else
        same(textAt(lobby, place->at), std::string(name), "the name");
}

void LobbyJudge::roughlySame(std::string_view seen, Money expected, const std::string& what) const {
    constexpr Money tolerance = 10'000;  // how far a meter that counts up may be from the amount in the reply
    // The limit itself is excluded: a difference of 9,999 passes and one of 10,000 fails.
    must(std::abs(amountIn(seen) - expected) < tolerance,
         what + " reads " + std::string(seen) + " instead of about " + world.written(expected));
}

void LobbyJudge::jackpot(Money expected) const {
    const std::string seen = jackpotShown();
    // Parsing the text and writing it again must give the same text. This checks the format
    // exactly, though the amount may still be counting up.
    if (skins.tileLobby) same(seen, world.written(amountIn(seen)), "the jackpot");
    roughlySame(seen, expected, "the jackpot");
}

// Returns an empty string while the pane with the jackpot isn't there, which JackpotWatch takes as
// nothing to compare.
std::string LobbyJudge::jackpotShown() const {
    if (skins.tileLobby) return textAt(*global.lobbyNav->shownScreen(), skins.tileLobby->jackpot.amount.at);
    // The cast gives both branches a common type, since the two panes are different classes.
    const Node* pane = skins.tabbedLobby ? static_cast<const Node*>(world.find<JackPotPane>()) : world.find<HomePage>();
    if (!pane) return "";
    // The last two digits are a text of their own.
    const auto read = [pane](const auto& look) {
        return textAt(*pane, look.digits.at) + textAt(*pane, lastDigitsBeside(look.digits, look.lastDigits).at);
    };
    return skins.tabbedLobby ? read(skins.tabbedLobby->jackpot) : read(skins.stackedLobby->home.jackpot);
}

void LobbyJudge::notice(const Json& reply) const {
    const auto* marquee = world.find<Marquee>();
    must(marquee, "no notice runs");
    const std::string expected = reply.at("notice");
    // A notice that has just arrived isn't shown yet.
    world.runUntil([&] { return spaced(textsIn(*marquee)) == expected; }, 1);
    same(spaced(textsIn(*marquee)), expected, "the notice");
}

// Finds a button by the prefix of its animation if `clip` is set, otherwise by the texture of its
// resting picture. Returns null if there is none, which home uses to tell that a promotion isn't
// offered.
const Node* LobbyJudge::buttonWith(const ClipArt& clip, const Picture& picture) const {
    return world.find([&](Node& node) {
        const auto* moving = dynamic_cast<ClipButton*>(&node);
        const auto* still = dynamic_cast<Button*>(&node);
        return clip ? moving && moving->art.prefix == clip.prefix
                    : still && still->look().up.picture == texture(picture);
    });
}

// The lobby must show the kinds of games in the order of their wallets in the reply, and the running promotions side by
// side.
void LobbyJudge::home(const Json& reply) const {
    const HomeSkin& home = skins.stackedLobby->home;
    for (std::size_t place = 0; const Json& wallet : reply.at("wallets")) {
        const auto kind = std::ranges::find(home.categories, textOf(wallet), &WalletCategory::wallet);
        const Node* button = buttonWith(kind->poster, kind->button);
        // The place advances with each wallet of the reply, so the third wallet must stand at the
        // third place, whatever its kind. Less than one unit of deviation is allowed.
        const Spot at = home.places[place++];
        must(button && std::hypot(button->x() - at.x, button->y() - at.y) < 1,
             wallet.dump() + " stands in another wallet's place");
    }
    // Holds the middle of the last icon found. A promotion that isn't offered leaves it as it is,
    // so with icons at 100 and 300 and a missing one between them, 300 is compared with 100.
    double left = 0;
    for (const Promotion& promotion : skins.promotions) {
        const std::string id(promotion.bonus->id);
        const Node* icon = buttonWith(promotion.icon, promotion.still.up);
        // Compares both ways: an icon without a running promotion fails just as a running
        // promotion without an icon does.
        must((icon != nullptr) == (std::ranges::count(reply.at("market"), Json(id)) > 0),
             id + " is offered though it doesn't run, or isn't though it does");
        must(!icon || middleOf(*icon).x > left, id + " is offered in the wrong order");
        left = icon ? middleOf(*icon).x : left;
    }
}

void LobbyJudge::banner(const Json& reply) const {
    // Tried repeatedly for up to two seconds, since picture and dot need not agree at every
    // moment. The index of the lit dot is the page, and that page's entry in the reply must have
    // the address of the picture in sight.
    const auto fits = [&] {
        const auto* dots = world.find<PageIndicator>();
        const Node* seen =
            world.find([](Node& node) { return dynamic_cast<RemoteImage*>(&node) && inSight(node, middleOf(node)); });
        for (std::size_t page = 0; seen && dots && page < dots->children().size(); ++page)
            if (dynamic_cast<const Image&>(*dots->children()[page]).texture() == dots->look().selected.picture)
                return reply.at("advertise").at(page).at("image") == dynamic_cast<const RemoteImage*>(seen)->url();
        return false;
    };
    must(world.runUntil(fits, 2), "the banner doesn't belong to the lit dot");
}

// Takes a function rather than a list because the amounts change meanwhile: the second look needs
// fresh entries. The wait spans one poll and the counting after it, so an interval of 5000 ms
// makes 8 seconds.
void LobbyJudge::tiles(const std::function<Json()>& entries) const {
    constexpr double catchesUp = 3;  // seconds that jackpots take to count up to their new amounts
    judgeTiles(entries());
    world.run(global.pollInterval() / 1000. + catchesUp);
    judgeTiles(entries());
}

// Expects that the caller has already tapped the arrow to the next page. Pages count from 0, so
// the list must stand at 1 here, and it is back at 0 at the end.
void LobbyJudge::secondPage(const std::function<Json()>& entries) const {
    const auto* list = world.find<ListBase>();
    must(list->page() == 1, "the arrow turns no page");
    judgeTiles(entries());
    const auto isArrow = [](const auto& part) { return dynamic_cast<const PictureButton*>(part.get()); };
    // The arrow to the page before comes first, then the arrow to the next page.
    const auto back = std::ranges::find_if(list->parent()->children(), isArrow);
    must(world.stage.tap(**back), "no arrow leads to the page before");
    world.run(1.1);
    must(list->page() == 0, "the other arrow doesn't turn back");
    judgeTiles(entries());
}

void LobbyJudge::judgeTiles(const Json& entries) const {
    const auto* list = world.find<ListBase>();
    int seen = 0;
    // The place of the last tile judged: first whether it is outside the first group, then its
    // index in the reply.
    std::pair<bool, int> before{};
    for (int row = 0; row < list->count(); ++row) {
        const Node* tile = list->row(row);
        const auto whole = [&] {  // a tile at the edge may belong to another page
            return inSight(*tile, tile->toStage({2, 2})) &&
                   inSight(*tile, tile->toStage({tile->width() - 2, tile->height() - 2}));
        };
        // The null check must come first, since `whole` dereferences the tile. A tile whose
        // picture belongs to no entry is passed over as well.
        const Json* game = tile && whole() ? gameOn(*tile, entries) : nullptr;
        if (!game) continue;
        judgeTile(*tile, *game), ++seen;
        // Pairs compare by group first, and false sorts before true. If only game 1 of the games
        // 0, 1 and 2 is in the first group, the right order 1, 0, 2 gives (false, 1), (true, 0),
        // (true, 2), which rises.
        const std::pair<bool, int> place{isInFirstGroup(*game) == false, int(game - &entries.front())};
        // The first tile is exempt, because its place may equal the initial value of `before`.
        // After that the place must strictly rise, so a game listed twice fails too.
        must(place > before || seen == 1, game->at("gameid").get<std::string>() + " is listed in the wrong order");
        before = place;
    }
    must(seen > 0, "no game is listed");
}

// A lobby lists one group of games before all others, and each group in the operator's order. In a lobby of tiles the
// first group is the games that can be played; elsewhere it is the hot and new games that have a large picture.
bool LobbyJudge::isInFirstGroup(const Json& game) const {
    const std::string big = std::string(bigTileFolder).append(game.at("gameid"));
    const bool active = game.at("status") == "active";
    if (skins.tileLobby) return active;
    const AssetManager& pack = assets.lobbyAssetsManager;
    // A large picture that exists only as "_active" counts just for a game that can be played.
    return (flag(game, "feature") || flag(game, "new")) && (pack.has(big) || (active && pack.has(big + "_active")));
}

void LobbyJudge::judgeTile(const Node& tile, const Json& game) const {
    const std::string id = game.at("gameid");
    const bool active = game.at("status") == "active";
    const Json& jackpot = field(game, "progjp", "b");
    std::vector<std::string> texts = wordsOn(tile);
    if (!skins.tileLobby) {
        if (tileSkin().players) {
            must(!texts.empty(), id + " doesn't show how many play it");
            same(texts.front(), std::to_string(game.at("onlineuser").at("current").get<int>()), "the players of " + id);
            // Once the number of players is gone, only texts of the jackpot may remain.
            texts.erase(texts.begin());
        }
        // Joins the lit figures with their last two digits, so that at most one text is left, as
        // in a lobby of tiles.
        if (!texts.empty()) texts = {texts.at(2) + texts.at(3)};  // the first two texts are unlit figures
    }
    const bool hasMeter = active && !jackpot.is_null() && (skins.tileLobby || tileSkin().jackpot);
    // The flag counts as 0 or 1, so there must be exactly one text with a meter and none without.
    // A game that isn't active must show none even if the reply has an amount for it.
    must(texts.size() == hasMeter, id + (hasMeter ? " shows no jackpot" : " shows a jackpot, though it has none"));
    if (!texts.empty()) roughlySame(texts.front(), jackpot, "the jackpot of " + id);
    if (!texts.empty() && skins.tileLobby)
        same(texts.front(), world.written(amountIn(texts.front())), "the jackpot of " + id);
    eachVisible<Image>(tile, [&](const Image& image) {
        const std::vector<Texture> pictures = picturesOf(id);  // if there are two, the second is the bright one
        if (std::ranges::count(pictures, image.texture()) == 0) return;
        // A game looks unplayable if its picture is drawn with reduced saturation or if the dim
        // one of several pictures is used.
        const bool muted = image.tone().saturation < 0 || (pictures.size() > 1 && image.texture() == pictures[0]);
        must(muted != active, id + (active ? " looks as if it couldn't be played" : " looks as if it could be played"));
    });
    judgeBadges(tile, game);
}

void LobbyJudge::judgeBadges(const Node& tile, const Json& game) const {
    const std::string id = game.at("gameid"), status = game.at("status");
    // A badge must be there when it is due and absent when it isn't. One for which the skin has no
    // picture is not checked.
    const auto badge = [&](const Picture& picture, bool due, const std::string& what) {
        if (picture) must(world.shows(picture.key, in(tile)) == due, id + (due ? " isn't" : " is") + what);
    };
    if (skins.tileLobby) {
        constexpr GameTileSkin skin;
        badge(skin.maintenance, status == "maintenance", " marked as under maintenance");
        // Any status other than these two counts as coming soon.
        badge(skin.comingSoon, status != "maintenance" && status != "active", " marked as coming soon");
        return;
    }
    const GameItemSkin& skin = tileSkin();
    const bool active = status == "active", hot = active && flag(game, "feature");
    badge(skin.isHot, hot, " marked as hot");
    // Where the skin lets hot hide new, a game that is both must show only the hot badge.
    badge(skin.isNew, active && flag(game, "new") && !(hot && skin.hotHidesNew), " marked as new");
    for (const Picture& mark : skin.statuses) badge(mark, mark.key == status, " marked as " + std::string(mark.key));
}

// Not for a lobby of tiles: the callers test for that one first, and the order of those tests has
// to stay.
const GameItemSkin& LobbyJudge::tileSkin() const {
    return skins.tabbedLobby ? skins.tabbedLobby->tile : skins.stackedLobby->games.tile;
}

// The screen must list all tables of the reply, in the same order.
void LobbyJudge::tables(const Json& reply, const std::function<std::vector<std::string>(const Json&)>& textsFor) const {
    const auto* list = world.find<ListBase>();
    int row = 0;
    for (const Json& table : reply.at("gametable")) {
        // A row without a node is still counted, but its texts can't be compared.
        if (const Node* seen = list->row(row)) same(spaced(wordsOn(*seen)), spaced(textsFor(table)), "a table");
        ++row;
    }
    // An empty reply fails as well, as it would leave nothing checked.
    must(row > 0 && row == list->count(), "tables are missing");
}

// The colour of a table's chip shows the lowest stake.
void LobbyJudge::chips(const Json& reply) const {
    const auto colours = assets.lobbyAssetsManager.frames(roomTile.chips.prefix);
    for (int row = 0; const Json& table : reply.at("gametable")) {
        std::size_t height = 0;
        // Counts the steps that the stake reaches, which gives the index of the chip's frame: 500
        // reaches 50, 100 and 500 and gives 3, less than 50 gives 0, and 5000 or more gives 5.
        for (const Money least : {50, 100, 500, 1000, 5000}) height += table.at("minbet") >= least;
        const Node* seen = world.find<ListBase>()->row(row++);
        // A row without a node passes. Otherwise one matching image is enough, since the tile's
        // other images are no chips.
        bool fits = !seen;
        const auto look = [&](const Image& image) { fits = fits || image.texture() == colours.at(height); };
        if (seen) eachVisible<Image>(*seen, look);
        must(fits, "the chip of a table has another stake's colour");
    }
}

// Each volume has a knob or a slider beside or below its caption. Moving it must change that volume and no other.
void LobbyJudge::volumes() const {
    const auto isKnob = [](Node& node) { return dynamic_cast<VolumeKnob*>(&node) || dynamic_cast<Slider*>(&node); };
    for (const auto& [words, own] : {std::pair{"backgroundmusic", SoundKind::bg}, {"soundeffect", SoundKind::sfx}}) {
        const Node* caption = world.find([&, words = words](Node& node) {
            const auto* text = dynamic_cast<Text*>(&node);
            return text && text->text() == langText(words);
        });
        must(caption, std::string("the settings lack ") + words);
        const Node* knob = nullptr;
        // Ranks knobs by how far they lie below the caption. Up to 20 units above still counts as
        // beside it; anything higher gets 1000. With the caption at 200, knobs at 190, 260 and 150
        // get -10, 60 and 1000, and the first is chosen.
        const auto far = [&](const Node& node) {
            const double below = middleOf(node).y - middleOf(*caption).y;
            return below < -20 ? 1000 : below;
        };
        // Used only to walk through the nodes: returning false keeps the search going, so that
        // every knob is compared.
        world.find([&](Node& node) {
            if (isKnob(node) && (!knob || far(node) < far(*knob))) knob = &node;
            return false;
        });
        const auto volumeOf = [](SoundKind kind) { return assets.soundManager.volume(kind); };
        const SoundKind other = own == SoundKind::bg ? SoundKind::sfx : SoundKind::bg;
        // Must be read before the first drag, which changes both the volume and the knob's
        // position.
        const double before = volumeOf(other), opened = volumeOf(own), stood = thumbOf(*knob).x;
        double ends[2] = {};
        // Drags to the left end first and then to the right, so each volume is left at its
        // loudest.
        for (const double to : {-600., 600.}) {
            const Point from = thumbOf(*knob);
            world.stage.press(from);
            world.run(0.05);
            world.stage.move({from.x + to, from.y});
            world.run(0.05);
            // A knob that already stands at the left end may stay there, but the drag to the right
            // must move it.
            must((thumbOf(*knob).x > from.x) == (to > 0),
                 "the knob of " + std::string(words) + " doesn't follow the finger");
            world.stage.release();
            world.run(0.05);
            // Rounding to tenths forgives a knob that stops just short of its end: 0.97 counts as
            // full. The other volume must not change at all.
            must(std::round(10 * volumeOf(own)) == (to > 0 ? 10 : 0) && volumeOf(other) == before,
                 std::string(words) + " moves another volume");
            ends[to > 0] = thumbOf(*knob).x;
        }
        // Both ends are known only after the drags, so the opening position is judged last. With
        // ends at 40 and 240, a knob that stood at 140 means 0.5, and the volume at that time must
        // be within 0.06 of it.
        must(std::abs((stood - ends[0]) / (ends[1] - ends[0]) - opened) < 0.06,
             "the knob of " + std::string(words) + " stood at another volume than was heard");
    }
}
