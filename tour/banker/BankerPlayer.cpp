/*
 * Plays blackjack and domino against the banker by touching the stage, and reads the result from
 * the nodes of the table and its bar. A move first waits until the table offers it and throws
 * through must if that doesn't happen in time. Replies are ordered from the server before the
 * button that sends the request is pressed. Bar and table are searched anew for each question, so
 * they must be on the screen whenever a method asks for them.
 */
#include "tour/banker/BankerPlayer.h"

#include "client/assets.h"
#include "client/widget/banker/TileBox.h"
#include "client/widget/casino/AmountBox.h"
#include "client/widget/game_header.h"
#include "engine/ui/Button.h"
#include "records/Cards.h"
#include "records/catalogue.h"
#include "tour/reading.h"
#include "tour/tables/TablePlayer.h"
#include "tour/tiles.h"

namespace {

// Sorts the pictures by where their pivots lie on the stage, from left to right; those at the same
// x stay in the order in which they were visited. One picture is entered once for each key that
// has its texture.
void collect(const Node& node, const std::vector<std::string>& keys, std::multimap<double, std::string>& byPlace) {
    if (!node.visible()) return;
    if (const auto* image = dynamic_cast<const Image*>(&node))
        for (const std::string& key : keys)
            if (assets.gameAssetsManager.has(key) && image->texture() == assets.gameAssetsManager.texture(key))
                byPlace.emplace(image->toStage(image->pivot()).x, key);
    for (const auto& child : node.children()) collect(*child, keys, byPlace);
}

}  // namespace

// The game must be in the catalogue and be a banker game; for another kind std::get throws.
BankerPlayer::BankerPlayer(World& world, std::string_view game)
    : world(world), spec(*std::get<const banker::BankerSpec*>(findGame(game)->spec)) {}

void BankerPlayer::enter() {
    must(enterByTile(world, spec.id), "its tile is out of reach");
    // The rules open together with the game, so their appearance shows that it has loaded.
    must(world.runUntil([&] { return world.find<tables::RulesGuide>() != nullptr; }, 60), "the game doesn't open");
    world.run(0.5);
}

void BankerPlayer::startPlaying() {
    must(world.tapPicture(spec.guide.back.up.key), "the rules can't be closed");
    awaitBets();
    world.run(0.4);  // until the controls beneath the rules take touches again
}

void BankerPlayer::place(std::string_view box, int chips) {
    // Blackjack hands and domino boxes are kept in different lists. The id must be in the list of
    // the open game, since the result of the search is used unchecked.
    Spot spot;
    if (const auto* cards = std::get_if<banker::BlackjackSpec>(&spec.game))
        spot = std::ranges::find(cards->hands, box, &banker::HandPlace::id)->at;
    else
        spot = std::ranges::find(std::get<banker::DominoSpec>(spec.game).boxes, box, &banker::TilePlace::id)->ante;
    for (; chips > 0; --chips) tapAt({spot.x, spot.y});
}

void BankerPlayer::tapAt(Point at) { world.tapOn(at, 1, 0.1); }

void BankerPlayer::deal(const std::string& pieces) {
    // Ordered before the press, because the request leaves as soon as the button is tapped.
    scriptReply(spec.deal, pieces);
    press(ButtonAct::deal);
}

void BankerPlayer::scriptReply(std::string_view action, const std::string& outcome) {
    // The result is copied when the reply is made, so latestResult keeps its older value until
    // then.
    world.server.follow({.action = std::string(action), .outcome = outcome, .edit = [reply = reply](Json& sent) {
                             *reply = sent.at("game").at("result");
                         }});
}

// Fits an empty table, where both buttons are grey, as well as one with the chips of REBET, where
// both can be used.
void BankerPlayer::awaitBets() {
    // Before the first chip, DEAL and CLEAR are grey. If only DEAL can be pressed, it repeats a request.
    const auto open = [&] {
        return bar().button(ButtonAct::clear).visible() && offers(ButtonAct::deal) == offers(ButtonAct::clear) &&
               mayLeave();
    };
    must(world.runUntil(open, 60), "betting doesn't open");
}

void BankerPlayer::await(ButtonAct act) {
    must(world.runUntil([&] { return offers(act); }, 60),
         std::string(buttonOf(spec, act).picture.key) + " isn't offered");
}

void BankerPlayer::press(ButtonAct act) {
    await(act);
    // A button may be offered a moment before a finger can reach it. The result is ignored because
    // the tap that follows fails by itself if the button is still covered.
    world.runUntil([&] { return reaches(act); }, 0.5);
    must(world.stage.tap(bar().button(act)), std::string(buttonOf(spec, act).picture.key) + " is out of reach");
    world.run(0.1);
}

void BankerPlayer::take(const BankerTurn& turn, const Fn& midway) {
    await(turn.act);
    world.run(0.4);
    // `midway` is called once either way: during the drag, or just before the press if no tile
    // moves.
    if (turn.from != turn.to)
        drag(turn.box, turn.from, turn.to, midway);
    else if (midway)
        midway();
    press(turn.act);
}

void BankerPlayer::drag(std::string_view box, int from, int to, const Fn& midway) {
    // Throws if the box holds no tiles or has no such place.
    const auto& tiles = dynamic_cast<banker::TileBox&>(table().box(box)).tiles().tiles();
    // Both places are read before the finger goes down, since the tiles may move during the drag.
    const Point start = tiles.at(std::size_t(from))->toStage({}), end = tiles.at(std::size_t(to))->toStage({});
    world.stage.press(start);
    world.run(0.05);
    // Goes by way of a point above the row: from (100, 500) to (300, 500) it passes (200, 470).
    world.stage.move({(start.x + end.x) / 2, start.y - 30});
    world.run(0.05);
    if (midway) midway();
    world.stage.move(end);
    world.run(0.05);
    world.stage.release();
    world.run(0.3);
}

std::vector<banker::ButtonAct> BankerPlayer::offered() const {
    std::vector<ButtonAct> acts;
    for (const banker::BankerButton& control : spec.buttons)
        if (offers(control.act)) acts.push_back(control.act);
    // The order follows the buttons' places on the screen, not the order in the spec, so tests
    // that compare the list depend on the layout.
    std::ranges::sort(acts, std::greater(), [this](ButtonAct act) { return bar().button(act).x(); });
    return acts;
}

// Says nothing about what lies over the button; that is what reaches asks the stage.
bool BankerPlayer::offers(ButtonAct act) const { return bar().button(act).visible() && bar().button(act).touchable(); }

bool BankerPlayer::reaches(ButtonAct act) const { return world.stage.reachable(bar().button(act)); }

// Takes the first button of either kind in the header as the way out. The header must be there; if
// it has no button, the answer is false.
bool BankerPlayer::mayLeave() const {
    for (const auto& part : world.find<game_header>()->children())
        if (dynamic_cast<PictureButton*>(part.get()) || dynamic_cast<Button*>(part.get())) return part->touchable();
    return false;
}

Money BankerPlayer::shown() const { return balanceInHeader(world); }
Money BankerPlayer::balance() const { return world.balance(spec.id); }
// Relies on the order of the bar's texts: the total is the second and the win the fourth. A new
// text ahead of them would shift both.
std::string BankerPlayer::totalBets() const { return TablePlayer::textsIn(bar()).at(1); }
Money BankerPlayer::lyingOn(std::string_view box) const {
    Money sum = 0;
    // A lambda can't call itself by name, so it gets itself as an argument.
    const auto add = [&](const auto& self, const Node& node) -> void {
        if (dynamic_cast<const tables::AmountBox*>(&node))
            for (const std::string& text : TablePlayer::textsIn(node)) sum += amountIn(text);
        for (const auto& child : node.children()) self(self, *child);
    };
    add(add, table().box(box));
    return sum;
}
std::string BankerPlayer::win() const { return TablePlayer::textsIn(bar()).at(3); }

std::string BankerPlayer::pictures(std::string_view box, const std::vector<std::string>& amongKeys) const {
    std::multimap<double, std::string> byPlace;
    collect(table().box(box), amongKeys, byPlace);
    std::vector<std::string> keys;
    for (const auto& [x, key] : byPlace) keys.push_back(key);
    return spaced(keys);
}

std::string BankerPlayer::pieces(std::string_view box) const {
    // The back of a card isn't among these names, so pieces that lie face down are left out.
    std::vector<std::string> faces = allCards();
    for (const auto tile : rules::domino::allTiles()) faces.push_back(nameOf(tile));
    return pictures(box, faces);
}

std::string BankerPlayer::texts(std::string_view box) const { return spaced(TablePlayer::textsIn(table().box(box))); }

banker::BankerTable& BankerPlayer::table() const {
    auto* table = world.find<banker::BankerTable>();
    must(table != nullptr, "the table is gone");
    return *table;
}
